import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { AmericanDraftResponse, DraftRecord } from '@/records/lineupBuilder';
import { findDeletedDraftIds, getDraftUniqueId } from '@/utils/lineupBuilderIds';
import { isFootballLineup } from '@/utils/lineupCards';
import {
  deleteDraft,
  draftAdded,
  editDraft,
  fetchDraft,
  fetchDrafts,
  lineupDeleted,
  removeAllLineups,
} from './operationTypes';

export const lineupBuilderDraftsAdapter = createEntityAdapter<DraftRecord>();
const initialState = lineupBuilderDraftsAdapter.getInitialState();
type LineupBuilderDraftsState = typeof initialState;

type DraftsAction = PayloadAction<{ drafts: AmericanDraftResponse[]; gameweekId: string; sport: Sports }>;
const storeDrafts = (state: LineupBuilderDraftsState, { payload: { drafts, gameweekId, sport } }: DraftsAction) => {
  const records = drafts.map((draft) => ({
    ...draft,
    Lineups: undefined,
    Competitions: draft.Competitions ?? [],
    id: getDraftUniqueId(draft.draft_id, gameweekId, sport),
    gameweekId,
    sport,
  }));
  lineupBuilderDraftsAdapter.setMany(state, records);
  return records;
};

/** Basketball and baseball drafts. */
export const lineupBuilderDraftsSlice = createSlice({
  name: 'lineupBuilderDrafts',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(fetchDrafts.fulfilled, (state, action) => {
        const drafts = storeDrafts(state, action);
        lineupBuilderDraftsAdapter.removeMany(state, findDeletedDraftIds(state, drafts, action.payload.gameweekId));
      })
      .addCase(fetchDraft.fulfilled, (state, action) => {
        // The draft may have been deleted in the meantime.
        if (state.entities[action.meta.arg.draftUniqueId]) storeDrafts(state, action);
      })
      .addCase(draftAdded, (state, { payload: draft }) => {
        const id = getDraftUniqueId(draft.draft_id, draft.gameweekId, draft.sport);
        if (draft.sport !== Sports.VexaloFootball) lineupBuilderDraftsAdapter.addOne(state, { ...draft, id });
      })
      .addCase(lineupDeleted.fulfilled, (state, { payload: { lineup } }) => {
        if (isFootballLineup(lineup)) return;
        const competition = state.entities[lineup.draftUniqueId]?.Competitions?.find(
          ({ division_id }) => division_id === lineup.competition.competition_id,
        );
        if (!competition) return;
        competition.max_lineups_reached = false;
        // Never negative, because a lineup that was never saved wasn't counted.
        competition.current_lineups = Math.max(0, competition.current_lineups - 1);
      })
      .addCase(removeAllLineups.fulfilled, (state, { meta }) => {
        for (const competition of state.entities[meta.arg.draftUniqueId]?.Competitions ?? [])
          Object.assign(competition, { max_lineups_reached: false, current_lineups: 0 });
      })
      .addCase(editDraft.fulfilled, (state, { meta: { arg } }) => {
        lineupBuilderDraftsAdapter.updateOne(state, { id: arg.draftUniqueId, changes: { draft_name: arg.draftName } });
      })
      .addCase(deleteDraft.fulfilled, (state, { meta }) => {
        lineupBuilderDraftsAdapter.removeOne(state, meta.arg.draftUniqueId);
      });
  },
});
