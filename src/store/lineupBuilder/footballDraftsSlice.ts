import { createEntityAdapter, createSlice, original } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import { Sports } from '@/constants/sports';
import type {
  FootballDraftLeagueRecord,
  FootballDraftRecord,
  LineupBuilderCompetitionRecord,
} from '@/records/lineupBuilder';
import { entriesWith } from '@/utils/entriesWith';
import { findDeletedDrafts, getDraftUniqueId, getTeamsWithLineup } from '@/utils/lineupBuilderIds';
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

type State = ReturnType<typeof footballDraftsAdapter.getInitialState>;
/** What comes again as it was stays the same object, so that its lineups are not drawn again. */
const change = (state: State, id: string, changes: Partial<FootballDraftRecord>) => {
  const held = original(state)?.entities[id];
  if (held) state.entities[id] = copyWithStructuralSharing(held, { ...held, ...changes }) as FootballDraftRecord;
};

const EMPTY = { currentNbEntries: 0, hasMaxEntriesReached: false, hasInvalidLineup: false };
/** A competition as it is for a draft without lineups. */
export const emptied = ({ multiEntryTeams: teams, ...competition }: LineupBuilderCompetitionRecord) => ({
  ...competition,
  ...EMPTY,
  lineupInvalidReasons: [],
  multiEntryTeams: teams && { used: [], remaining: [...(teams.used ?? []), ...(teams.remaining ?? [])] },
});

const countLineups = (leagues: FootballDraftLeagueRecord[]) =>
  leagues.flatMap(({ competitions }) => competitions ?? []).flatMap(getTeamsWithLineup).length;

/** A draft first comes without its lineups; what answers tell of an unknown one is dropped. */
export const footballDraftsSlice = createSlice({
  name: 'footballDrafts',
  initialState: footballDraftsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(fetchFootballLiteDrafts.fulfilled, (state, { payload: { data, gameweekId } }) => {
        const drafts = (data.drafts ?? []).map((draft) => ({
          ...draft,
          gameweekId,
          id: getDraftUniqueId(draft.draft_id, gameweekId, Sports.VexaloFootball),
        }));
        footballDraftsAdapter.removeMany(state, findDeletedDrafts(state, drafts, gameweekId));
        footballDraftsAdapter.upsertMany(state, drafts);
      })
      .addCase(draftAdded, (state, { payload: { sport, ...draft } }) => {
        const id = getDraftUniqueId(draft.draft_id, draft.gameweekId, sport);
        if (sport === Sports.VexaloFootball) footballDraftsAdapter.addOne(state, { ...draft, id });
      })
      .addCase(fetchDraftLineups.pending, (state, { meta }) =>
        change(state, meta.arg.draftUniqueId, { hasFailed: false }),
      )
      .addCase(fetchDraftLineups.rejected, (state, { meta }) =>
        change(state, meta.arg.draftUniqueId, { hasFailed: true }),
      )
      .addCase(fetchDraftLineups.fulfilled, (state, { payload: { data }, meta }) => {
        const { draftUniqueId: id } = meta.arg;
        const held = original(state)?.entities[id];
        const { leagues, ...figures } = data;
        // Only those come that were asked for.
        const known = Object.entries(figures).filter(([, value]) => !!value);
        change(state, id, {
          figures: { ...held?.figures, ...Object.fromEntries(known) },
          ...(leagues.length ? { leagues, total_lineups: countLineups(leagues) } : { leagues: held?.leagues ?? [] }),
        });
      })
      .addCase(fetchLineupsForPicker.pending, (state, { meta }) =>
        change(state, meta.arg.draftUniqueId, { haveCompetitionsFailed: false }),
      )
      .addCase(fetchLineupsForPicker.rejected, (state, { meta }) =>
        change(state, meta.arg.draftUniqueId, { haveCompetitionsFailed: true }),
      )
      .addCase(fetchLineupsForPicker.fulfilled, (state, { payload, meta }) => {
        const availableCompetitions = entriesWith(payload.data.availableCompetitions, 'id');
        const unavailableCompetitions = entriesWith(payload.data.unavailableCompetitions, 'id');
        const allCompetitions = [...availableCompetitions, ...unavailableCompetitions];
        change(state, meta.arg.draftUniqueId, { availableCompetitions, unavailableCompetitions, allCompetitions });
      })
      .addCase(editDraft.fulfilled, (state, { meta: { arg } }) =>
        change(state, arg.draftUniqueId, { draft_name: arg.draftName }),
      )
      .addCase(deleteDraft.fulfilled, (state, { meta }) => {
        footballDraftsAdapter.removeOne(state, meta.arg.draftUniqueId);
      })
      .addCase(removeAllLineups.pending, (state, { meta }) =>
        change(state, meta.arg.draftUniqueId, { isBeingEmptied: true }),
      )
      .addCase(removeAllLineups.rejected, (state, { meta }) =>
        change(state, meta.arg.draftUniqueId, { isBeingEmptied: false }),
      )
      .addCase(removeAllLineups.fulfilled, (state, { meta }) => {
        const draft = state.entities[meta.arg.draftUniqueId];
        if (!draft) return;
        draft.isBeingEmptied = false;
        draft.total_lineups = 0;
        draft.allCompetitions = draft.allCompetitions?.map(emptied);
        draft.availableCompetitions = draft.availableCompetitions?.map(emptied);
        draft.unavailableCompetitions = draft.unavailableCompetitions?.map(emptied);
        draft.leagues = draft.leagues?.map((league) => ({ ...league, ...EMPTY, invalidLineupReasons: [] }));
      });
  },
});
