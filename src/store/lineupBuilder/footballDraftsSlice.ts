import { createEntityAdapter, createSlice, original } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import { Sports } from '@/constants/sports';
import type {
  FootballDraftLeagueRecord,
  FootballDraftRecord,
  LineupBuilderCompetitionRecord,
} from '@/records/lineupBuilder';
import { findDeletedDraftIds, getDraftUniqueId, getTeamsWithLineup } from '@/utils/lineupBuilderIds';
import { withFields } from '@/utils/withFields';
import {
  deleteDraft,
  draftAdded,
  editDraft,
  fetchDraftLineups,
  fetchFootballLiteDrafts,
  fetchLineupsForPicker,
  removeAllLineups,
} from './operationTypes';

export const footballDraftsAdapter = createEntityAdapter<FootballDraftRecord>();

type FootballDraftsState = ReturnType<typeof footballDraftsAdapter.getInitialState>;
/** Updates a draft. Unchanged nested objects are kept, so that the draft's lineups don't re-render. */
const updateDraft = (state: FootballDraftsState, id: string, changes: Partial<FootballDraftRecord>) => {
  const storedDraft = original(state)?.entities[id];
  if (storedDraft)
    state.entities[id] = copyWithStructuralSharing(storedDraft, { ...storedDraft, ...changes }) as FootballDraftRecord;
};

const NO_ENTRIES = { currentNbEntries: 0, hasMaxEntriesReached: false, hasInvalidLineup: false };
/** Returns a competition as it is in a draft without lineups. */
export const resetCompetitionEntries = ({
  multiEntryTeams: teams,
  ...competition
}: LineupBuilderCompetitionRecord) => ({
  ...competition,
  ...NO_ENTRIES,
  lineupInvalidReasons: [],
  multiEntryTeams: teams && { used: [], remaining: [...(teams.used ?? []), ...(teams.remaining ?? [])] },
});

const countLineups = (leagues: FootballDraftLeagueRecord[]) =>
  leagues.flatMap(({ competitions }) => competitions ?? []).flatMap(getTeamsWithLineup).length;

/**
 * Football drafts. The list of drafts is fetched before their lineups. Data for drafts that aren't in the list is
 * ignored.
 */
export const footballDraftsSlice = createSlice({
  name: 'footballDrafts',
  initialState: footballDraftsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(fetchFootballLiteDrafts.fulfilled, (state, { payload: { data, gameweekId } }) => {
        const drafts = (data.drafts ?? []).map((draft) => ({
          ...draft,
          gameweekId,
          id: getDraftUniqueId(draft.draft_id, gameweekId, Sports.VexaloFootball),
        }));
        footballDraftsAdapter.removeMany(state, findDeletedDraftIds(state, drafts, gameweekId));
        footballDraftsAdapter.upsertMany(state, drafts);
      })
      .addCase(draftAdded, (state, { payload: { sport, ...draft } }) => {
        const id = getDraftUniqueId(draft.draft_id, draft.gameweekId, sport);
        if (sport === Sports.VexaloFootball) footballDraftsAdapter.addOne(state, { ...draft, id });
      })
      .addCase(fetchDraftLineups.pending, (state, { meta }) =>
        updateDraft(state, meta.arg.draftUniqueId, { hasFailed: false }),
      )
      .addCase(fetchDraftLineups.rejected, (state, { meta }) =>
        updateDraft(state, meta.arg.draftUniqueId, { hasFailed: true }),
      )
      .addCase(fetchDraftLineups.fulfilled, (state, { payload: { data }, meta }) => {
        const { draftUniqueId: id } = meta.arg;
        const storedDraft = original(state)?.entities[id];
        const { leagues, ...optionalData } = data;
        // The response only contains the optional data that was requested, so the rest is kept.
        const receivedEntries = Object.entries(optionalData).filter(([, value]) => !!value);
        updateDraft(state, id, {
          figures: { ...storedDraft?.figures, ...Object.fromEntries(receivedEntries) },
          ...(leagues.length
            ? { leagues, total_lineups: countLineups(leagues) }
            : { leagues: storedDraft?.leagues ?? [] }),
        });
      })
      .addCase(fetchLineupsForPicker.pending, (state, { meta }) =>
        updateDraft(state, meta.arg.draftUniqueId, { haveCompetitionsFailed: false }),
      )
      .addCase(fetchLineupsForPicker.rejected, (state, { meta }) =>
        updateDraft(state, meta.arg.draftUniqueId, { haveCompetitionsFailed: true }),
      )
      .addCase(fetchLineupsForPicker.fulfilled, (state, { payload, meta }) => {
        const availableCompetitions = withFields(payload.data.availableCompetitions, 'id');
        const unavailableCompetitions = withFields(payload.data.unavailableCompetitions, 'id');
        const allCompetitions = [...availableCompetitions, ...unavailableCompetitions];
        updateDraft(state, meta.arg.draftUniqueId, { availableCompetitions, unavailableCompetitions, allCompetitions });
      })
      .addCase(editDraft.fulfilled, (state, { meta: { arg } }) =>
        updateDraft(state, arg.draftUniqueId, { draft_name: arg.draftName }),
      )
      .addCase(deleteDraft.fulfilled, (state, { meta }) => {
        footballDraftsAdapter.removeOne(state, meta.arg.draftUniqueId);
      })
      .addCase(removeAllLineups.fulfilled, (state, { meta }) => {
        const draft = state.entities[meta.arg.draftUniqueId];
        if (!draft) return;
        draft.total_lineups = 0;
        draft.allCompetitions = draft.allCompetitions?.map(resetCompetitionEntries);
        draft.availableCompetitions = draft.availableCompetitions?.map(resetCompetitionEntries);
        draft.unavailableCompetitions = draft.unavailableCompetitions?.map(resetCompetitionEntries);
        draft.leagues = draft.leagues?.map((league) => ({ ...league, ...NO_ENTRIES, invalidLineupReasons: [] }));
      });
  },
});
