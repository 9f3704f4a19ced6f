import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { IMPACT_PLAYERS_DISPLAYED_BATCH } from '@/constants/analysis';
import type { ImpactPlayerRecord } from '@/records/analysis';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { trackStatus, type RequestStatus } from '@/store/requestStatus';
import { isListRepeating } from '@/utils/isListRepeating';
import { replacePage } from '@/utils/replacePage';
import { fetchImpactPlayersForCompetition } from './operationTypes';

export const impactPlayersAdapter = createEntityAdapter<ImpactPlayerRecord>();

/** Returns the ids of one tournament's impact players. `divisionId` includes the gameweek. */
const getImpactPlayerIds = ({ ids }: { ids: readonly string[] }, divisionId: string) =>
  ids.filter((id) => id.endsWith(divisionId));

const initialState = impactPlayersAdapter.getInitialState({
  status: 'idle' as RequestStatus,
  /** Whether the most recently fetched list is complete. */
  endReached: true,
  /**
   * Number of valid rows received for each tournament and gameweek, including duplicates. Used as the offset of the
   * next page.
   */
  receivedCounts: {} as Partial<Record<string, number>>,
  /** When the first page of each tournament and gameweek was last received. */
  receivedAt: {} as Partial<Record<string, string>>,
});

/** Loaded impact players of all tournaments and gameweeks. Rows for the landing page aren't stored here. */
export const impactPlayersSlice = createSlice({
  name: 'impactPlayers',
  initialState,
  reducers: {
    clearImpactPlayers: () => initialState,
  },
  extraReducers: (builder) => {
    // A pending request is for the previous gameweek, so its status no longer applies.
    builder.addCase(selectedGameweekChanged, (state) => {
      state.status = 'idle';
    });
    builder.addCase(fetchImpactPlayersForCompetition.fulfilled, (state, { payload, meta }) => {
      const { data = [], endReached, divisionId, offset, isLandingPage } = payload;
      if (isLandingPage) return;
      const receivedAt = new Date().toISOString();
      const rows = data.map((row) => ({ ...row, id: row.player.PlayerId + divisionId, receivedAt }));
      const ids = getImpactPlayerIds(state, divisionId);
      if (meta.arg.refresh?.start !== undefined) {
        const page = { start: offset, size: IMPACT_PLAYERS_DISPLAYED_BATCH, newer: rows };
        const currentRows = ids.flatMap((id) => state.entities[id] ?? []);
        impactPlayersAdapter.removeMany(state, ids);
        impactPlayersAdapter.setMany(
          state,
          replacePage(currentRows, page, ({ id }) => id),
        );
        return;
      }
      if (!offset) {
        impactPlayersAdapter.removeMany(state, ids);
        state.receivedAt[divisionId] = receivedAt;
      }
      impactPlayersAdapter.setMany(state, rows);
      const receivedCount = offset + rows.length;
      state.receivedCounts[divisionId] = receivedCount;
      // An empty page also ends the list, because the next request would have the same offset.
      state.endReached =
        endReached || !rows.length || isListRepeating(receivedCount, getImpactPlayerIds(state, divisionId));
    });
    trackStatus(builder, fetchImpactPlayersForCompetition, (arg) => !arg.isLandingPage && !arg.refresh);
  },
});

export const { clearImpactPlayers } = impactPlayersSlice.actions;
