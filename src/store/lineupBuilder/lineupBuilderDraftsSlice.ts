import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { AnyLineupRecord, DraftAnswer, DraftRecord } from '@/records/lineupBuilder';
import { getDraftLineupsIds, getDraftUniqueId, getNewLineupsIds } from '@/utils/lineupBuilderIds';
import { isFootballLineup } from '@/utils/lineupCards';
import {
  deleteDraft,
  duplicateDraft,
  editDraft,
  fetchDraft,
  fetchDrafts,
  lineupDeleted,
  removeAllLineups,
} from './operationTypes';

export const lineupBuilderDraftsAdapter = createEntityAdapter<DraftRecord>();

const initialState = lineupBuilderDraftsAdapter.getInitialState({
  /** Where lineups stood that are being deleted, by their id: a refused deletion puts them back. */
  leaving: {} as Record<string, number>,
});
type State = typeof initialState;

const idOf = ({ draftId, gameweekId, sport }: { draftId: string; gameweekId: string; sport: Sports }) =>
  getDraftUniqueId(draftId, gameweekId, sport);

type Drafts = PayloadAction<{ drafts: DraftAnswer[]; gameweekId: string; sport: Sports }>;
const keepDrafts = (state: State, { payload: { drafts, gameweekId, sport } }: Drafts) => {
  const records = drafts.map(({ Lineups, ...draft }) => ({
    ...draft,
    id: idOf({ draftId: draft.draft_id, gameweekId, sport }),
    gameweekId,
    sport,
    lineupsIds: getDraftLineupsIds({ ...draft, Lineups }),
  }));
  lineupBuilderDraftsAdapter.setMany(state, records);
};

const takeOut = (state: State, { id, draftUniqueId }: AnyLineupRecord) => {
  const lineupsIds = state.entities[draftUniqueId]?.lineupsIds;
  const place = lineupsIds?.indexOf(id) ?? -1;
  if (place >= 0) lineupsIds?.splice(place, 1);
  return place;
};

/** The drafts of basketball and baseball. */
export const lineupBuilderDraftsSlice = createSlice({
  name: 'lineupBuilderDrafts',
  initialState,
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(fetchDrafts.fulfilled, keepDrafts)
      .addCase(fetchDraft.fulfilled, keepDrafts)
      .addCase(lineupDeleted.pending, (state, { meta }) => {
        const { lineup } = meta.arg;
        const place = takeOut(state, lineup);
        if (place >= 0) state.leaving[lineup.id] = place;
      })
      .addCase(lineupDeleted.rejected, (state, { meta }) => {
        const { id, draftUniqueId } = meta.arg.lineup;
        const place = state.leaving[id];
        delete state.leaving[id];
        const lineupsIds = state.entities[draftUniqueId]?.lineupsIds;
        if (place !== undefined && !lineupsIds?.includes(id)) lineupsIds?.splice(place, 0, id);
      })
      .addCase(lineupDeleted.fulfilled, (state, { payload: { lineup } }) => {
        delete state.leaving[lineup.id];
        takeOut(state, lineup);
        if (isFootballLineup(lineup)) return;
        const competition = state.entities[lineup.draftUniqueId]?.Competitions?.find(
          ({ division_id }) => division_id === lineup.competition.competition_id,
        );
        if (!competition) return;
        competition.max_lineups_reached = false;
        // A lineup that was never saved did not count.
        competition.current_lineups = Math.max(0, competition.current_lineups - 1);
      })
      .addCase(removeAllLineups.fulfilled, (state, { payload }) => {
        const draft = state.entities[idOf(payload)];
        if (!draft) return;
        draft.lineupsIds = [];
        for (const competition of draft.Competitions ?? [])
          Object.assign(competition, { max_lineups_reached: false, current_lineups: 0 });
      })
      .addCase(duplicateDraft.fulfilled, (state, { payload: { draft, newDraftId, gameweekId, sport } }) => {
        lineupBuilderDraftsAdapter.setOne(state, {
          ...draft,
          id: idOf({ draftId: newDraftId, gameweekId, sport }),
          draft_id: newDraftId,
          gameweekId,
          sport,
          lineupsIds: getNewLineupsIds(draft.lineupsIds ?? [], draft.draft_id, newDraftId),
        });
      })
      .addCase(editDraft.fulfilled, (state, { payload }) => {
        lineupBuilderDraftsAdapter.updateOne(state, { id: idOf(payload), changes: { draft_name: payload.draftName } });
      })
      .addCase(deleteDraft.fulfilled, (state, { payload }) => {
        lineupBuilderDraftsAdapter.removeOne(state, idOf(payload));
      });
  },
});
