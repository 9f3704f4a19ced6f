import { createEntityAdapter, createSlice, original } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import { Sports } from '@/constants/sports';
import type { FootballDraftRecord } from '@/records/lineupBuilder';
import { getDraftUniqueId, getLineupsIdsFromCompetition, getLineupsIdsFromLeague } from '@/utils/lineupBuilderIds';
import {
  deleteDraft,
  editDraft,
  fetchDraftLineups,
  fetchFootballLiteDrafts,
  fetchLineupsForPicker,
  removeAllLineups,
} from './operationTypes';

export const footballDraftsAdapter = createEntityAdapter<FootballDraftRecord>();

const idOf = ({ draftId, gameweekId }: { draftId: string; gameweekId: string }) =>
  getDraftUniqueId(draftId, gameweekId, Sports.VexaloFootball);

type State = ReturnType<typeof footballDraftsAdapter.getInitialState>;
/** What comes again as it was stays the same object, so that its lineups are not drawn again. */
const change = (state: State, draft: Parameters<typeof idOf>[0], changes: Partial<FootballDraftRecord>) => {
  const id = idOf(draft);
  const held = original(state)?.entities[id];
  if (held) state.entities[id] = copyWithStructuralSharing(held, { ...held, ...changes }) as FootballDraftRecord;
};

const EMPTY = { currentNbEntries: 0, hasMaxEntriesReached: false, hasInvalidLineup: false };
const emptied = <Competition extends object>(competitions?: Competition[]) =>
  competitions?.map((competition) => ({ ...competition, ...EMPTY, lineupInvalidReasons: [] }));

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
          id: idOf({ draftId: draft.draft_id, gameweekId }),
        }));
        footballDraftsAdapter.upsertMany(state, drafts);
      })
      .addCase(fetchDraftLineups.fulfilled, (state, { payload }) => {
        const leagues = payload.data.leagues?.filter((league) => !!league);
        if (!leagues?.length) {
          const draft = state.entities[idOf(payload)];
          if (draft) draft.leagues ??= [];
          return;
        }
        const changes = {
          total_lineups: leagues.flatMap(getLineupsIdsFromLeague).length,
          leagues: leagues.map((league) => ({
            ...league,
            lineupsIds: getLineupsIdsFromLeague(league),
            competitions: (league.competitions ?? []).map((competition) => ({
              ...competition,
              lineupsIds: getLineupsIdsFromCompetition(competition),
            })),
          })),
        };
        change(state, payload, changes);
      })
      .addCase(fetchLineupsForPicker.fulfilled, (state, { payload }) => {
        const { availableCompetitions = [], unavailableCompetitions = [] } = payload.data;
        const allCompetitions = [...availableCompetitions, ...unavailableCompetitions];
        change(state, payload, { availableCompetitions, unavailableCompetitions, allCompetitions });
      })
      .addCase(editDraft.fulfilled, (state, { payload }) => {
        if (payload.sport === Sports.VexaloFootball) change(state, payload, { draft_name: payload.draftName });
      })
      .addCase(deleteDraft.fulfilled, (state, { payload }) => {
        if (payload.sport === Sports.VexaloFootball) footballDraftsAdapter.removeOne(state, idOf(payload));
      })
      .addCase(removeAllLineups.fulfilled, (state, { payload }) => {
        const draft = payload.sport === Sports.VexaloFootball && state.entities[idOf(payload)];
        if (!draft) return;
        draft.total_lineups = 0;
        draft.allCompetitions = emptied(draft.allCompetitions);
        draft.availableCompetitions = emptied(draft.availableCompetitions);
        draft.unavailableCompetitions = emptied(draft.unavailableCompetitions);
        draft.leagues = draft.leagues?.map((league) => ({
          ...league,
          ...EMPTY,
          invalidLineupReasons: [],
          lineupsIds: [],
        }));
      });
  },
});
