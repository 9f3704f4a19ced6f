import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { IMPACT_PLAYERS_DISPLAYED_BATCH } from '@/constants/analysis';
import type { ImpactPlayerRecord } from '@/records/analysis';
import { followAnswer, type Answer } from '@/store/answer';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { isRepeating } from '@/utils/isRepeating';
import { withNewerRows } from '@/utils/withNewerRows';
import { fetchImpactPlayersForCompetition } from './operationTypes';

export const impactPlayersAdapter = createEntityAdapter<ImpactPlayerRecord>();

/** Of the players of one tournament in one gameweek. */
const getImpactPlayersIds = ({ ids }: { ids: readonly string[] }, divisionId: string) =>
  ids.filter((id) => id.endsWith(divisionId));

const initialState = impactPlayersAdapter.getInitialState({
  answer: 'none' as Answer,
  /** Of the list that was asked for last. */
  endReached: true,
  /** How many have come of each tournament and gameweek, also twice. The next page begins after them. */
  given: {} as Partial<Record<string, number>>,
  /** When the first rows of each tournament and gameweek last came. */
  answeredAt: {} as Partial<Record<string, string>>,
});

/** The rows of the list, for every tournament and gameweek that was looked at. The landing page keeps its own. */
export const impactPlayersSlice = createSlice({
  name: 'impactPlayers',
  initialState,
  reducers: {
    clearImpactPlayers: () => initialState,
  },
  extraReducers: (listen) => {
    // What is on its way is of the one that was left.
    listen.addCase(selectedGameweekChanged, (state) => {
      state.answer = 'none';
    });
    listen.addCase(fetchImpactPlayersForCompetition.fulfilled, (state, { payload, meta }) => {
      const { data = [], endReached, divisionId, offset, isLandingPage } = payload;
      if (isLandingPage) return;
      const answeredAt = new Date().toISOString();
      const rows = data.map((row) => ({ ...row, id: row.player.PlayerId + divisionId, answeredAt }));
      const ids = getImpactPlayersIds(state, divisionId);
      if (meta.arg.refresh?.start !== undefined) {
        const page = { start: offset, size: IMPACT_PLAYERS_DISPLAYED_BATCH, newer: rows };
        const held = ids.flatMap((id) => state.entities[id] ?? []);
        impactPlayersAdapter.removeMany(state, ids);
        impactPlayersAdapter.setMany(
          state,
          withNewerRows(held, page, ({ id }) => id),
        );
        return;
      }
      if (!offset) {
        impactPlayersAdapter.removeMany(state, ids);
        state.answeredAt[divisionId] = answeredAt;
      }
      impactPlayersAdapter.setMany(state, rows);
      const given = offset + rows.length;
      state.given[divisionId] = given;
      // After a page without rows the next question would be the same.
      state.endReached = endReached || !rows.length || isRepeating(given, getImpactPlayersIds(state, divisionId));
    });
    followAnswer(listen, fetchImpactPlayersForCompetition, (asked) => !asked.isLandingPage && !asked.refresh);
  },
});

export const { clearImpactPlayers } = impactPlayersSlice.actions;
