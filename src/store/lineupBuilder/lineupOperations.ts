import { apiConfig } from '@/api/apiConfig';
import { DELETE_LINEUP, POST_CREATE_LINEUP, POST_CREATE_MLB_LINEUP, POST_CREATE_NBA_LINEUP } from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import type {
  AnyLineupRecord,
  FootballLineupBuilderLineupRecord,
  LineupBuilderCardRecord,
  LineupBuilderLineupRecord,
} from '@/records/lineupBuilder';
import { operation } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { change } from '@/store/utils/change';
import { getDivisionShortName } from '@/utils/lineupBuilderIds';
import {
  getBasketballLineupCards,
  getLineupCaptainTokenId,
  getLineupCardsByPosition,
  isFootballLineup,
} from '@/utils/lineupCards';
import { fetchAllLineupsForDraft, fetchDraft } from './draftOperations';
import * as types from './operationTypes';
import { selectLineupBuilderSelectedLineup } from './selectedLineup';
import { selectLineupBuilderSelectedGameweek, selectLineupBuilderSport } from './selectors';

const api = apiConfig.decisionApi;
const NOBODY = 'No gameweek, or no manager';
const REFUSED = 'Refused';

const canSave = (state: RootState) => !!selectLineupBuilderSelectedGameweek(state) && !!selectVexaloSlug(state);

const lineupsPath = (endpoint: string, draftId: string) => `${endpoint}/${encodeURIComponent(draftId)}/lineups`;

const footballBody = (
  lineup: FootballLineupBuilderLineupRecord,
  draftId: string,
  captain = getLineupCaptainTokenId(lineup),
) => ({
  captain,
  cards: Object.values(getLineupCardsByPosition(lineup)).map((entry) => entry?.card.TokenId ?? null),
  createdFor: '',
  divisionId: lineup.competitionId,
  draftId,
  managerTeamId: lineup.managerTeam?.id,
  teamNumber: lineup.lineupTeamNumber,
});

/** Saves on their way, by the id that the lineup had: each tells the id that it has since. */
const underway = new Map<string, Promise<string | undefined>>();

/** Without cards a lineup is deleted. A second save waits for the first, so that the server holds one lineup, not two. */
export const saveFootballLineup = operation(
  types.saveFootballLineup,
  async ({ lineup: given, newCaptainTokenId, skipFetchDraft }, { getState, dispatch, rejectWithValue }) => {
    if (!canSave(getState())) return rejectWithValue(NOBODY);
    const draftId = getState().lineupBuilder.selectedDraftId || given.draft_id;
    const before = underway.get(given.id);
    const save = async () => {
      const savedId = await before;
      const lineup = savedId ? { ...given, id: savedId, saved: true } : given;
      if (!lineup.cards.some((entry) => !!entry)) {
        void dispatch(deleteFootballLineup({ lineup }));
        return undefined;
      }
      const path = lineupsPath(POST_CREATE_LINEUP, draftId);
      const result = await QBApi<{ id?: string }>({
        api,
        endpoint: lineup.saved ? `${path}/id/${encodeURIComponent(lineup.id)}` : `${path}/new`,
        method: lineup.saved ? RestMethods.Put : RestMethods.Post,
        body: footballBody(lineup, draftId, newCaptainTokenId),
      });
      return hasError(result) ? undefined : { lineup, newLineupId: recordOf(result)?.id ?? lineup.id };
    };
    const saving = save();
    const turn = saving.then((saved) => saved?.newLineupId ?? before);
    underway.set(given.id, turn);
    const saved = await saving;
    if (underway.get(given.id) === turn) underway.delete(given.id);
    if (!saved) return rejectWithValue(REFUSED);
    if (!skipFetchDraft) void dispatch(fetchAllLineupsForDraft({ draftId }));
    return { ...saved, draftId, newCaptainTokenId };
  },
);

const americanRequest = (
  state: RootState,
  { competition }: LineupBuilderLineupRecord,
  draftId: string,
  lineup: (LineupBuilderCardRecord | null)[],
) => ({
  api,
  endpoint:
    selectLineupBuilderSport(state) === Sports.VexaloBasketball ? POST_CREATE_NBA_LINEUP : POST_CREATE_MLB_LINEUP,
  method: RestMethods.Post,
  body: {
    division: getDivisionShortName(competition.competition_id),
    draftId,
    gwNumber: selectLineupBuilderSelectedGameweek(state)?.GwNumber ?? 0,
    lineup,
    manager: selectVexaloSlug(state),
    public: false,
  },
});

/** Of basketball or baseball. */
export const saveLineup = operation(
  types.saveLineup,
  async ({ lineup, newCaptainTokenId, skipFetchDraft }, { getState, dispatch, rejectWithValue }) => {
    if (!canSave(getState())) return rejectWithValue(NOBODY);
    const sport = selectLineupBuilderSport(getState());
    const draftId = getState().lineupBuilder.selectedDraftId || lineup.draft_id;
    const result = await QBApi(americanRequest(getState(), lineup, draftId, lineup.cards));
    if (hasError(result)) return rejectWithValue(REFUSED);
    if (!skipFetchDraft) await dispatch(fetchDraft({ draftId }));
    return {
      lineup,
      draftId,
      sport,
      newLineupId: lineup.id,
      newCaptainTokenId,
      ...(sport === Sports.VexaloBasketball && { newCards: getBasketballLineupCards(lineup) }),
    };
  },
);

/** The server knows nothing of a lineup that was never saved. */
export const deleteFootballLineup = operation(
  types.lineupDeleted,
  async ({ lineup }, { getState, dispatch, rejectWithValue }) => {
    if (!canSave(getState())) return rejectWithValue(NOBODY);
    if (isFootballLineup(lineup) && lineup.saved) {
      // The main part of the API: it is saved by another one.
      const endpoint = `${lineupsPath(DELETE_LINEUP, lineup.draft_id)}/id/${encodeURIComponent(lineup.id)}`;
      const request = { endpoint, method: RestMethods.Delete };
      if (!(await dispatch(change(request, 'filters.error')))) return rejectWithValue(REFUSED);
      void dispatch(fetchAllLineupsForDraft({ draftId: lineup.draft_id }));
    }
    return { lineup };
  },
);

/** As many as basketball's slots, also for baseball. */
const EMPTY_LINEUP = Array.from({ length: 5 }, () => null);

/** Of basketball or baseball: an empty lineup takes its place. */
export const deleteLineup = operation(
  types.lineupDeleted,
  async ({ lineup }, { getState, dispatch, rejectWithValue }) => {
    if (!canSave(getState()) || isFootballLineup(lineup)) return rejectWithValue(NOBODY);
    const request = americanRequest(getState(), lineup, lineup.draft_id, EMPTY_LINEUP);
    const result = await dispatch(change(request, 'filters.error'));
    return result ? { lineup, sport: selectLineupBuilderSport(getState()) } : rejectWithValue(REFUSED);
  },
);

export const deleteCurrentLineup = (): PlainOperation<void> => (dispatch, getState) => {
  const lineup = selectLineupBuilderSelectedLineup(getState());
  if (!lineup) return;
  void dispatch(isFootballLineup(lineup) ? deleteFootballLineup({ lineup }) : deleteLineup({ lineup }));
};

/** The server has it, or will have. */
const isSaved = (lineup: AnyLineupRecord) =>
  isFootballLineup(lineup) ? lineup.saved || underway.has(lineup.id) : !!lineup.lineup_id;

/** Back from a lineup: one that was just begun goes, unless it was saved; of any other the server's state counts again. */
export const leaveLineup =
  (isCreation: boolean): PlainOperation<void> =>
  (dispatch, getState) => {
    const lineup = selectLineupBuilderSelectedLineup(getState());
    if (!lineup) return;
    if (isCreation && !isSaved(lineup)) return dispatch(deleteCurrentLineup());
    const { id, draft_id: draftId } = lineup;
    dispatch(types.lineupLeft({ lineupId: id }));
    if (!isFootballLineup(lineup)) return void dispatch(fetchDraft({ draftId }));
    void Promise.resolve(underway.get(id)).then(() => dispatch(fetchAllLineupsForDraft({ draftId })));
  };

/** Back from the summary of a lineup: what of it was changed and never saved is not to look saved. */
export const leaveSummary = (): PlainOperation<void> => (dispatch, getState) => {
  const { footballLineupBuilderLineups, lineupBuilder } = getState();
  if (footballLineupBuilderLineups.unsent[lineupBuilder.selectedLineupId]) dispatch(leaveLineup(false));
};
