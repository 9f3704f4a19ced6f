import { apiConfig } from '@/api/apiConfig';
import {
  DELETE_LINEUP,
  POST_CREATE_LINEUP,
  POST_CREATE_BASEBALL_LINEUP,
  POST_CREATE_BASKETBALL_LINEUP,
} from '@/api/endpoints';
import { hasError, QBApi, getData, RestMethods, type ApiRequest, type ApiResultRecord } from '@/api/QBApi';
import { createSessionMap, createSessionSet, getSessionId } from '@/api/session';
import { Sports } from '@/constants/sports';
import type {
  AnyLineupRecord,
  AmericanDraftLineupResponse,
  FootballLineupBuilderLineupRecord,
  LineupBuilderCardRecord,
  LineupBuilderLineupRecord,
} from '@/records/lineupBuilder';
import type { AppThunk, RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { showMessage, hideSaveError } from '@/store/utils/messages';
import { getDivisionShortName } from '@/utils/lineupBuilderIds';
import { getLineupCaptainTokenId, getLineupCardsByPosition, isFootballLineup } from '@/utils/lineupCards';
import { withTimeout } from '@/utils/withTimeout';
import { createLineupOperation, waitForEarlierChanges } from './createLineupOperation';
import {
  sendDraftChange,
  fetchAllLineupsForDraft,
  fetchFootballLineup,
  fetchAmericanLineup,
  reloadDraft,
  reloadDrafts,
} from './draftOperations';
import { selectDraftById, selectGameweekOfDraft, selectLineupChange } from './draftSelectors';
import { invalidateLineupSummary } from './lineupSummaryApi';
import * as types from './operationTypes';
import {
  getCompetitionOfLineup,
  selectHasSaveOfOpenLineupFailed,
  selectLineupBuilderSelectedLineup,
} from './selectedLineup';
import { selectLineupBuilderSelectedLineupId } from './selectors';

const api = apiConfig.decisionApi;
// Text keys of the errors that are shown if a lineup can't be saved.
const SAVE_FAILED_KEY = 'errors.saveFailed';
export const DRAFT_DELETED_KEY = 'app.gone';
const PLACE_TAKEN_KEY = 'app.placeTaken';
/** Timeout for finding out why a save was refused. It is short because the user is waiting for the result. */
const REFUSAL_CHECK_TIMEOUT_MS = 2000;
const getSaveErrorKey = (result: ApiResultRecord<unknown>) =>
  result.status === 404 ? DRAFT_DELETED_KEY : SAVE_FAILED_KEY;

const getLineupsPath = (endpoint: string, draftId: string) => `${endpoint}/${encodeURIComponent(draftId)}/lineups`;

const getCaptainAndCardIds = (lineup: FootballLineupBuilderLineupRecord) => ({
  captain: getLineupCaptainTokenId(lineup),
  cards: Object.values(getLineupCardsByPosition(lineup)).map((lineupCard) => lineupCard?.card.TokenId ?? null),
});
const getFootballLineupBody = (lineup: FootballLineupBuilderLineupRecord) => ({
  ...getCaptainAndCardIds(lineup),
  createdFor: '',
  divisionId: lineup.competitionId,
  draftId: lineup.draft_id,
  managerTeamId: lineup.managerTeam?.id,
  teamNumber: lineup.lineupTeamNumber,
});

const hasSameCards = (lineup: FootballLineupBuilderLineupRecord, cards?: (LineupBuilderCardRecord | null)[] | null) =>
  JSON.stringify(getCaptainAndCardIds({ ...lineup, cards: (cards ?? []).filter((lineupCard) => lineupCard?.card) })) ===
  JSON.stringify(getCaptainAndCardIds(lineup));

/**
 * Server ids of football lineups saved in this session, by the id that each had before the save. Screens may still use
 * that id.
 */
const serverLineupIds = createSessionMap<string>();
const applyServerLineupId = (lineup: FootballLineupBuilderLineupRecord) => {
  const id = serverLineupIds.get(lineup.id);
  return id ? { ...lineup, id, saved: true } : lineup;
};
/** Returns a lineup with the id under which it is stored. Until a save succeeds, that is its local id. */
const applyStoredLineupId = (state: RootState, lineup: FootballLineupBuilderLineupRecord) =>
  selectLineupChange(state, lineup.id) ? lineup : applyServerLineupId(lineup);

/**
 * Functions that fetch a new lineup whose save is unconfirmed, by the lineup's local id. `sendOnce` also looks for it,
 * but only if the user saves the same cards again.
 */
const unconfirmedLineupFetchers = createSessionMap<() => ReturnType<typeof fetchFootballLineup>>();

/**
 * Returns a lineup, with its server id if it has been saved. Returns `undefined` if it is unknown whether a save has
 * reached the server.
 */
const getLineupWithServerId = async (localLineup: FootballLineupBuilderLineupRecord) => {
  const fetchUnconfirmedLineup = unconfirmedLineupFetchers.get(localLineup.id);
  const savedLineup = fetchUnconfirmedLineup ? await fetchUnconfirmedLineup() : null;
  if (savedLineup === undefined) return undefined;
  unconfirmedLineupFetchers.delete(localLineup.id);
  if (savedLineup) serverLineupIds.set(localLineup.id, savedLineup.id);
  return applyServerLineupId(localLineup);
};

/**
 * Saves a football lineup. If no response arrives, fetches the draft's lineups to look for one with the same cards.
 * That one must have the same id if this lineup was saved before, or a new id if it wasn't.
 */
const sendFootballLineup = async (getState: () => RootState, lineup: FootballLineupBuilderLineupRecord) => {
  const path = getLineupsPath(POST_CREATE_LINEUP, lineup.draft_id);
  const storedLineups = getState().lineups.entities;
  const isMatch = (id: string) =>
    lineup.saved ? id === lineup.id : !storedLineups[id] && ![...serverLineupIds.values()].includes(id);
  const findResult = () =>
    fetchFootballLineup({ getState }, lineup, ({ id, cards }) => isMatch(id) && hasSameCards(lineup, cards));
  if (!lineup.saved) unconfirmedLineupFetchers.set(lineup.id, findResult);
  const result = await QBApi<{ id?: string }>({
    api,
    endpoint: lineup.saved ? `${path}/id/${encodeURIComponent(lineup.id)}` : `${path}/new`,
    method: lineup.saved ? RestMethods.Put : RestMethods.Post,
    body: getFootballLineupBody(lineup),
    findResult,
    retryAfterTimeout: true,
  });
  if ((result.status ?? 500) < 500) unconfirmedLineupFetchers.delete(lineup.id);
  return result;
};

/**
 * Whether another device has entered a lineup instead, so that the competition is full or already has a lineup for this
 * team. Lineups without a team aren't compared, because they have the competition's id, which may also be the id of its
 * first team.
 */
const isPlaceTaken = (state: RootState, lineup: FootballLineupBuilderLineupRecord) => {
  const { hasMaxEntriesReached, multiEntryTeams } = getCompetitionOfLineup(state, lineup) ?? {};
  const usedTeams = lineup.lineupTeamNumber === undefined ? [] : multiEntryTeams?.used;
  return hasMaxEntriesReached || usedTeams?.some((team) => team?.competitionId === lineup.competitionId);
};

/** Saves a football lineup, or deletes it if it has no cards. */
export const saveFootballLineup = createLineupOperation(
  types.saveFootballLineup,
  async ({ lineup: localLineup }, context) => {
    const { dispatch, getState, rejectWithValue } = context;
    if (!localLineup.cards.some((lineupCard) => !!lineupCard)) {
      void dispatch(deleteFootballLineup({ lineup: localLineup }));
      return rejectWithValue(SAVE_FAILED_KEY);
    }
    const lineup = (await waitForEarlierChanges(context)) && (await getLineupWithServerId(localLineup));
    if (!lineup) return rejectWithValue(SAVE_FAILED_KEY);
    let result = await sendFootballLineup(getState, lineup);
    // The lineup was deleted on another device, so it is created again.
    if (lineup.saved && hasError(result) && result.status === 404)
      result = await sendFootballLineup(getState, { ...localLineup, saved: false });
    if (hasError(result)) {
      const errorKey = getSaveErrorKey(result);
      if (!result.status || errorKey !== SAVE_FAILED_KEY) return rejectWithValue(errorKey);
      const reload = dispatch(fetchAllLineupsForDraft({ draftUniqueId: localLineup.draftUniqueId }));
      if (lineup.saved) return rejectWithValue(errorKey);
      await withTimeout(REFUSAL_CHECK_TIMEOUT_MS, reload);
      return rejectWithValue(isPlaceTaken(getState(), lineup) ? PLACE_TAKEN_KEY : errorKey);
    }
    serverLineupIds.set(localLineup.id, getData(result)?.id ?? lineup.id);
    dispatch(reloadDraft(lineup.draftUniqueId));
    return { lineup: applyServerLineupId(localLineup) };
  },
);

const createAmericanLineupRequest = (
  state: RootState,
  { competition, draft_id: draftId, draftUniqueId }: LineupBuilderLineupRecord,
  lineup: (LineupBuilderCardRecord | null)[],
) => {
  const gameweek = selectGameweekOfDraft(state, draftUniqueId);
  return {
    api,
    endpoint: gameweek?.sport === Sports.VexaloBasketball ? POST_CREATE_BASKETBALL_LINEUP : POST_CREATE_BASEBALL_LINEUP,
    method: RestMethods.Post,
    body: {
      division: getDivisionShortName(competition.competition_id),
      draftId,
      gwNumber: gameweek?.GwNumber ?? 0,
      lineup,
      manager: selectVexaloSlug(state),
      public: false,
    },
  };
};

type LineupCards = AmericanDraftLineupResponse['cards'];
const getCardIds = (cards: LineupCards) =>
  (cards ?? []).flatMap((lineupCard) => lineupCard?.card?.TokenId ?? []).sort();

/**
 * Contains a key for each card that the user has saved or seen in a lineup. If the server has others, they come from
 * another device and must be kept.
 */
const seenCardKeys = createSessionSet();
const markCardsAsSeen = ({ id }: LineupBuilderLineupRecord, ...cardLists: LineupCards[]) =>
  cardLists.flatMap(getCardIds).forEach((cardId) => seenCardKeys.add(id + cardId));
const hasSeenCards = ({ id }: LineupBuilderLineupRecord, serverLineup?: AmericanDraftLineupResponse) =>
  getCardIds(serverLineup?.cards).every((cardId) => seenCardKeys.has(id + cardId));

/**
 * Saves a new basketball or baseball lineup. Before each attempt, checks whether another device has saved a lineup for
 * the same competition. Returns `undefined` if it has.
 */
const sendNewAmericanLineup = async (
  getState: () => RootState,
  lineup: LineupBuilderLineupRecord,
  request: ApiRequest<object>,
) => {
  const sessionId = getSessionId();
  let isTaken = false;
  const findResult = async () => {
    const serverLineup = await fetchAmericanLineup({ getState }, lineup);
    isTaken = !hasSeenCards(lineup, serverLineup);
    if (isTaken) return undefined;
    return serverLineup && String(getCardIds(serverLineup.cards)) === String(getCardIds(lineup.cards)) ? {} : null;
  };
  await findResult();
  if (isTaken || sessionId !== getSessionId()) return undefined;
  const result = await QBApi({ ...request, findResult, retryAfterTimeout: true, isIdempotent: true });
  return isTaken ? undefined : result;
};

/**
 * Saves a basketball or baseball lineup, which replaces the previous one. A new lineup must not replace one that the
 * user hasn't seen.
 */
export const saveLineup = createLineupOperation(types.saveLineup, async ({ lineup }, context) => {
  const { getState, dispatch, rejectWithValue } = context;
  const request = createAmericanLineupRequest(getState(), lineup, lineup.cards);
  markCardsAsSeen(lineup, lineup.cards, lineup.cardsBefore);
  if (!(await waitForEarlierChanges(context))) return rejectWithValue(SAVE_FAILED_KEY);
  // A draft that is missing from the latest response has been deleted.
  if (!selectDraftById(getState(), lineup.draftUniqueId)) return rejectWithValue(DRAFT_DELETED_KEY);
  const result = await (lineup.cardsBefore ? sendNewAmericanLineup(getState, lineup, request) : QBApi(request));
  if (result && !result.success) return rejectWithValue(getSaveErrorKey(result));
  dispatch(reloadDraft(lineup.draftUniqueId));
  if (!result) return rejectWithValue(PLACE_TAKEN_KEY);
  dispatch(invalidateLineupSummary());
  return { lineup };
});

/** Prevents a lineup from being deleted twice. */
const isNotBeingDeleted = ({ lineup }: { lineup: AnyLineupRecord }, { getState }: { getState: () => RootState }) => {
  const change = selectLineupChange(getState(), lineup.id);
  return !change || !!change.lineup;
};

/** Returns the deleted lineup, or `undefined` if the request failed. */
const sendFootballDeletion = async (localLineup: FootballLineupBuilderLineupRecord) => {
  const lineup = await getLineupWithServerId(localLineup);
  if (!lineup?.saved) return lineup;
  // Lineups are deleted through the main API, but saved through another one.
  const endpoint = `${getLineupsPath(DELETE_LINEUP, lineup.draft_id)}/id/${encodeURIComponent(lineup.id)}`;
  return hasError(await QBApi({ endpoint, method: RestMethods.Delete })) ? undefined : lineup;
};
const deleteStoredFootballLineup = createLineupOperation(
  types.lineupDeleted,
  async ({ lineup: localLineup }, context) => {
    const { dispatch, rejectWithValue } = context;
    if (!isFootballLineup(localLineup)) return rejectWithValue(SAVE_FAILED_KEY);
    hideSaveError();
    if (!(await waitForEarlierChanges(context))) return rejectWithValue(SAVE_FAILED_KEY);
    const sessionId = getSessionId();
    const lineup = await sendFootballDeletion(localLineup).catch(() => undefined); // if a response is malformed
    if (!lineup && sessionId === getSessionId()) dispatch(showMessage('filters.error'));
    // Also needed after a failure, because the deletion may have succeeded although no response arrived.
    if (lineup?.saved !== false) dispatch(reloadDraft(localLineup.draftUniqueId));
    return lineup ? { lineup } : rejectWithValue(SAVE_FAILED_KEY);
  },
  { condition: isNotBeingDeleted },
);
/**
 * Deletes a football lineup. If it was never sent to the server, it is only removed from the app. Its save may have
 * finished since the user opened the confirmation dialog, so it may be stored under its server id by now.
 */
export const deleteFootballLineup =
  ({ lineup }: { lineup: FootballLineupBuilderLineupRecord }): AppThunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(deleteStoredFootballLineup({ lineup: applyStoredLineupId(getState(), lineup) }));

/** The cards that are sent to empty a lineup. There are five slots even for baseball, whose lineups have seven. */
const EMPTY_LINEUP = Array.from({ length: 5 }, () => null);

/**
 * Replaces a basketball or baseball lineup with an empty one. If another device has saved different cards, they are
 * kept, so that the user sees them first and can then delete them, too.
 */
export const deleteLineup = createLineupOperation(
  types.lineupDeleted,
  async ({ lineup }, context) => {
    const { getState, dispatch, rejectWithValue } = context;
    if (isFootballLineup(lineup)) return rejectWithValue(SAVE_FAILED_KEY);
    const request = createAmericanLineupRequest(getState(), lineup, EMPTY_LINEUP);
    markCardsAsSeen(lineup, lineup.cards, getState().lineups.entities[lineup.id]?.cards);
    if (!(await waitForEarlierChanges(context))) return rejectWithValue(SAVE_FAILED_KEY);
    const sessionId = getSessionId();
    const serverLineup = await fetchAmericanLineup({ getState }, lineup);
    if (sessionId !== getSessionId()) return rejectWithValue(SAVE_FAILED_KEY);
    const canDelete = hasSeenCards(lineup, serverLineup);
    if (!canDelete) dispatch(showMessage('filters.error'));
    const isDeleted = canDelete && (await dispatch(sendDraftChange(request, 'filters.error')));
    // Replaces earlier requests, whose responses would restore the lineup. Also needed after a failure, because the
    // deletion may have succeeded although no response arrived.
    dispatch(reloadDraft(lineup.draftUniqueId));
    return isDeleted ? { lineup } : rejectWithValue(SAVE_FAILED_KEY);
  },
  { condition: isNotBeingDeleted },
);

/** Discards unsaved changes when the user leaves a lineup. */
export const leaveLineup = (): AppThunk<void> => (dispatch, getState) => {
  const lineup = selectLineupBuilderSelectedLineup(getState());
  const hasSaveFailed = selectHasSaveOfOpenLineupFailed(getState());
  dispatch(types.lineupLeft({ lineupId: selectLineupBuilderSelectedLineupId(getState()) }));
  if (!lineup || !hasSaveFailed) return;
  // If a save got no response, the lineup may have reached the server, so the draft is refetched. If a save was
  // refused, the draft may have been deleted, so the list of drafts is refetched, too.
  dispatch(reloadDraft(lineup.draftUniqueId));
  dispatch(reloadDrafts());
};
