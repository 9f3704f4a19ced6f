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
  DraftLineupResponse,
  FootballLineupBuilderLineupRecord,
  LineupBuilderCardRecord,
  LineupBuilderLineupRecord,
} from '@/records/lineupBuilder';
import { createOperation } from '@/store/createOperation';
import { createQueue } from '@/store/createQueue';
import type { AppThunk, RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { showMessage, hideSaveError } from '@/store/utils/messages';
import { getDivisionShortName } from '@/utils/lineupBuilderIds';
import { getLineupCaptainTokenId, getLineupCardsByPosition, isFootballLineup } from '@/utils/lineupCards';
import { withTimeout } from '@/utils/withTimeout';
import {
  changeDraft,
  fetchAllLineupsForDraft,
  findFootballLineup,
  findAmericanLineup,
  reloadDraft,
  reloadDrafts,
  lineupRemovals,
} from './draftOperations';
import { selectDraftById, selectGameweekOfDraft } from './draftSelectors';
import * as types from './operationTypes';
import { getCompetitionOfLineup } from './selectedLineup';
import { selectLineupBuilderSelectedLineupId } from './selectors';

const api = apiConfig.decisionApi;
// Text keys that tell the user why a save was rejected.
const SAVE_FAILED_KEY = 'errors.saveFailed';
export const DRAFT_DELETED_KEY = 'app.gone';
const PLACE_TAKEN_KEY = 'app.placeTaken';
/** Timeout for finding out why a save was refused. It is short because the user is waiting for the result. */
const REFUSAL_CHECK_TIMEOUT_MS = 2000;
const getErrorKey = (result: ApiResultRecord<unknown>) => (result.status === 404 ? DRAFT_DELETED_KEY : SAVE_FAILED_KEY);

const getLineupsPath = (endpoint: string, draftId: string) => `${endpoint}/${encodeURIComponent(draftId)}/lineups`;

const getCardsBody = (lineup: FootballLineupBuilderLineupRecord) => ({
  captain: getLineupCaptainTokenId(lineup),
  cards: Object.values(getLineupCardsByPosition(lineup)).map((lineupCard) => lineupCard?.card.TokenId ?? null),
});
const getFootballBody = (lineup: FootballLineupBuilderLineupRecord) => ({
  ...getCardsBody(lineup),
  createdFor: '',
  divisionId: lineup.competitionId,
  draftId: lineup.draft_id,
  managerTeamId: lineup.managerTeam?.id,
  teamNumber: lineup.lineupTeamNumber,
});

const hasSameCards = (lineup: FootballLineupBuilderLineupRecord, cards?: (LineupBuilderCardRecord | null)[] | null) =>
  JSON.stringify(getCardsBody({ ...lineup, cards: (cards ?? []).filter((lineupCard) => lineupCard?.card) })) ===
  JSON.stringify(getCardsBody(lineup));

/** Each lineup has its own queue, so that its latest change reaches the server last. */
const queues = createSessionMap<ReturnType<typeof createQueue>>();
const getQueue = (id: string) => {
  const queue = queues.get(id) ?? createQueue();
  queues.set(id, queue);
  return queue;
};
/**
 * Runs a change once the lineup's earlier changes have finished. Calls `onFailure` if it fails, unless the user has
 * signed out.
 */
const runInQueue = <Result>(
  lineup: AnyLineupRecord,
  change: () => Promise<Result | undefined>,
  onFailure = () => {},
) => {
  const queue = getQueue(lineup.id);
  const session = getSessionId();
  const removal = lineupRemovals.get(lineup.draftUniqueId);
  if (removal) void queue(() => removal);
  return queue(async () => {
    const result = await change().catch(() => undefined); // a malformed response counts as a failure
    if (!result && session === getSessionId()) onFailure();
    return result;
  }, lineup.draftUniqueId);
};

/** Server ids of lineups that were created in the app, by local id. Screens may still use the local id. */
const serverIds = createSessionMap<string>();
const storeServerId = (id: string, serverId: string) => {
  serverIds.set(id, serverId);
  const queue = queues.get(id);
  if (queue) queues.set(serverId, queue);
};
const withServerId = (lineup: FootballLineupBuilderLineupRecord) => {
  const id = serverIds.get(lineup.id);
  return id ? { ...lineup, id, saved: true } : lineup;
};

/** Functions that look for a lineup whose first save got no response, by lineup id. */
const unconfirmedSaves = createSessionMap<() => ReturnType<typeof findFootballLineup>>();

/**
 * Returns a lineup, with its server id if it has been saved. Returns `undefined` if it is unknown whether a save has
 * reached the server.
 */
const findSavedLineup = async (localLineup: FootballLineupBuilderLineupRecord) => {
  const findOnServer = unconfirmedSaves.get(localLineup.id);
  const savedLineup = findOnServer ? await findOnServer() : null;
  if (savedLineup === undefined) return undefined;
  unconfirmedSaves.delete(localLineup.id);
  if (savedLineup) storeServerId(localLineup.id, savedLineup.id);
  return withServerId(localLineup);
};

/**
 * Saves a football lineup. If no response arrives, the server is searched for a lineup with the same cards: this lineup
 * if it was saved before, otherwise a new one. Saves of the same cards in the same competition run one after the other,
 * so that each finds its own lineup.
 */
const sendFootballLineup = async (getState: () => RootState, lineup: FootballLineupBuilderLineupRecord) => {
  const path = getLineupsPath(POST_CREATE_LINEUP, lineup.draft_id);
  const storedLineups = getState().lineups.entities;
  const isMatch = (id: string) =>
    lineup.saved ? id === lineup.id : !storedLineups[id] && ![...serverIds.values()].includes(id);
  const findResult = () =>
    findFootballLineup({ getState }, lineup, ({ id, cards }) => isMatch(id) && hasSameCards(lineup, cards));
  if (!lineup.saved) unconfirmedSaves.set(lineup.id, findResult);
  const result = await getQueue(lineup.parentCompetitionId + JSON.stringify(getCardsBody(lineup)))(() =>
    QBApi<{ id?: string }>({
      api,
      endpoint: lineup.saved ? `${path}/id/${encodeURIComponent(lineup.id)}` : `${path}/new`,
      method: lineup.saved ? RestMethods.Put : RestMethods.Post,
      body: getFootballBody(lineup),
      findResult,
      retryAfterTimeout: true,
    }),
  );
  if (result && (result.status ?? 500) < 500) unconfirmedSaves.delete(lineup.id);
  return result;
};

/**
 * Whether another device has entered a lineup instead, so that the competition is full or already has a lineup for this
 * team. Lineups without a team aren't compared, because they have the competition's id, which may also be the id of its
 * first team.
 */
const isPlaceTaken = (state: RootState, lineup: FootballLineupBuilderLineupRecord) => {
  const { hasMaxEntriesReached, multiEntryTeams } = getCompetitionOfLineup(state, lineup) ?? {};
  const used = lineup.lineupTeamNumber === undefined ? [] : multiEntryTeams?.used;
  return hasMaxEntriesReached || used?.some((team) => team?.competitionId === lineup.competitionId);
};

/** Saves a football lineup, or deletes it if it has no cards. */
export const saveFootballLineup = createOperation(
  types.saveFootballLineup,
  async ({ lineup: localLineup }, { dispatch, getState, rejectWithValue, requestId }) => {
    if (!localLineup.cards.some((lineupCard) => !!lineupCard)) {
      void dispatch(deleteFootballLineup({ lineup: localLineup }));
      return rejectWithValue(SAVE_FAILED_KEY);
    }
    let errorKey = SAVE_FAILED_KEY;
    const save = async () => {
      const lineup = await findSavedLineup(localLineup);
      if (!lineup) return undefined;
      let result = await sendFootballLineup(getState, lineup);
      // The lineup was deleted on another device, so it is created again.
      if (lineup.saved && hasError(result) && result.status === 404)
        result = await sendFootballLineup(getState, { ...localLineup, saved: false });
      if (!result) return undefined;
      if (hasError(result)) {
        errorKey = getErrorKey(result);
        if (!result.status || errorKey !== SAVE_FAILED_KEY) return undefined;
        const reload = dispatch(fetchAllLineupsForDraft({ draftUniqueId: localLineup.draftUniqueId }));
        if (lineup.saved) return undefined;
        await withTimeout(REFUSAL_CHECK_TIMEOUT_MS, reload);
        if (isPlaceTaken(getState(), lineup)) errorKey = PLACE_TAKEN_KEY;
        return undefined;
      }
      storeServerId(localLineup.id, getData(result)?.id ?? lineup.id);
      return withServerId(localLineup);
    };
    const onFailure = () => {
      // Until a save succeeds, the lineup is stored under its local id.
      const lineup = getState().lineups.edits[localLineup.id] ? localLineup : withServerId(localLineup);
      dispatch(types.lineupSaveRefused({ lineup, requestId }));
    };
    const lineup = await runInQueue(localLineup, save, onFailure);
    if (!lineup) return rejectWithValue(errorKey);
    dispatch(reloadDraft(lineup.draftUniqueId));
    return { lineup };
  },
);

const createAmericanRequest = (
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

type Cards = DraftLineupResponse['cards'];
const getCardsKey = (cards: Cards) =>
  String((cards ?? []).flatMap((lineupCard) => lineupCard?.card?.TokenId ?? []).sort());

/**
 * Contains a key for each set of cards that the user has saved or seen in a lineup. If the server has other cards, they
 * come from another device and must be kept.
 */
const seenCardsKeys = createSessionSet();
const markCardsAsSeen = ({ id }: LineupBuilderLineupRecord, ...cardLists: Cards[]) =>
  cardLists.forEach((cards) => seenCardsKeys.add(id + getCardsKey(cards)));
const hasSeenCards = ({ id }: LineupBuilderLineupRecord, serverLineup?: DraftLineupResponse) =>
  !serverLineup || seenCardsKeys.has(id + getCardsKey(serverLineup.cards));

/**
 * Before each attempt, checks whether another device has saved a lineup for the same competition. Returns `undefined`
 * if it has.
 */
const sendNewLineup = async (
  getState: () => RootState,
  lineup: LineupBuilderLineupRecord,
  request: ApiRequest<object>,
) => {
  const session = getSessionId();
  let isTaken = false;
  const findResult = async () => {
    const serverLineup = await findAmericanLineup({ getState }, lineup);
    isTaken = !hasSeenCards(lineup, serverLineup);
    if (isTaken) return undefined;
    return serverLineup && getCardsKey(serverLineup.cards) === getCardsKey(lineup.cards) ? {} : null;
  };
  await findResult();
  if (isTaken || session !== getSessionId()) return undefined;
  const result = await QBApi({ ...request, findResult, retryAfterTimeout: true, isIdempotent: true });
  return isTaken ? undefined : result;
};

/**
 * Saves a basketball or baseball lineup, which replaces the previous one. A new lineup must not replace one that the
 * user hasn't seen.
 */
export const saveLineup = createOperation(
  types.saveLineup,
  async ({ lineup }, { getState, dispatch, rejectWithValue, requestId }) => {
    const request = createAmericanRequest(getState(), lineup, lineup.cards);
    let errorKey = SAVE_FAILED_KEY;
    const save = async () => {
      // A draft that is missing from the latest response has been deleted.
      if (!selectDraftById(getState(), lineup.draftUniqueId)) {
        errorKey = DRAFT_DELETED_KEY;
        return false;
      }
      markCardsAsSeen(lineup, lineup.cards, lineup.cardsBefore);
      const result = await (lineup.cardsBefore ? sendNewLineup(getState, lineup, request) : QBApi(request));
      errorKey = result ? getErrorKey(result) : PLACE_TAKEN_KEY;
      if (!result) dispatch(reloadDraft(lineup.draftUniqueId));
      return !!result?.success;
    };
    const isSaved = await runInQueue(lineup, save, () => dispatch(types.lineupSaveRefused({ lineup, requestId })));
    if (!isSaved) return rejectWithValue(errorKey);
    dispatch(reloadDraft(lineup.draftUniqueId));
    return { lineup };
  },
);

/** Prevents a lineup from being deleted twice. */
const isNotBeingDeleted = ({ lineup }: { lineup: AnyLineupRecord }, { getState }: { getState: () => RootState }) =>
  !getState().lineups.pendingDeletions[lineup.id];

/** A lineup that was never sent to the server is deleted only in the app. */
export const deleteFootballLineup = createOperation(
  types.lineupDeleted,
  async ({ lineup: localLineup }, { dispatch, rejectWithValue }) => {
    if (!isFootballLineup(localLineup)) return rejectWithValue(SAVE_FAILED_KEY);
    hideSaveError();
    const remove = async () => {
      const lineup = await findSavedLineup(localLineup);
      if (!lineup?.saved) return lineup;
      // Lineups are deleted through the main API, but saved through another one.
      const endpoint = `${getLineupsPath(DELETE_LINEUP, lineup.draft_id)}/id/${encodeURIComponent(lineup.id)}`;
      return hasError(await QBApi({ endpoint, method: RestMethods.Delete })) ? undefined : lineup;
    };
    const deletedLineup = await runInQueue(localLineup, remove, () => dispatch(showMessage('filters.error')));
    // Also needed after a failure, because the deletion may have succeeded although no response arrived.
    if (deletedLineup?.saved !== false) dispatch(reloadDraft(localLineup.draftUniqueId));
    if (!deletedLineup) return rejectWithValue(SAVE_FAILED_KEY);
    return { lineup: deletedLineup };
  },
  { condition: isNotBeingDeleted },
);

/** Five slots even for baseball, whose lineups have seven. */
const EMPTY_LINEUP = Array.from({ length: 5 }, () => null);

/**
 * Replaces a basketball or baseball lineup with an empty one. If another device has saved different cards, they are
 * kept, so that the user sees them first and can then delete them, too.
 */
export const deleteLineup = createOperation(
  types.lineupDeleted,
  async ({ lineup }, { getState, dispatch, rejectWithValue }) => {
    if (isFootballLineup(lineup)) return rejectWithValue(SAVE_FAILED_KEY);
    const request = createAmericanRequest(getState(), lineup, EMPTY_LINEUP);
    markCardsAsSeen(lineup, lineup.cards, getState().lineups.entities[lineup.id]?.cards);
    const remove = async () => {
      const session = getSessionId();
      const serverLineup = await findAmericanLineup({ getState }, lineup);
      if (session !== getSessionId()) return undefined;
      if (hasSeenCards(lineup, serverLineup)) return dispatch(changeDraft(request, 'filters.error'));
      dispatch(showMessage('filters.error'));
      return undefined;
    };
    const isDeleted = await runInQueue(lineup, remove);
    // Replaces earlier requests, whose responses would restore the lineup. Also needed after a failure, because the
    // deletion may have succeeded although no response arrived.
    dispatch(reloadDraft(lineup.draftUniqueId));
    if (!isDeleted) return rejectWithValue(SAVE_FAILED_KEY);
    return { lineup };
  },
  { condition: isNotBeingDeleted },
);

/** Discards unsaved changes when the user leaves a lineup. */
export const leaveLineup = (): AppThunk<void> => (dispatch, getState) => {
  const lineupId = selectLineupBuilderSelectedLineupId(getState());
  const edit = getState().lineups.edits[lineupId];
  dispatch(types.lineupLeft({ lineupId }));
  if (!edit || edit.requestId || !queues.has(lineupId)) return;
  // A save without a response may have reached the server, so the draft is refetched. A refused one may belong to a
  // deleted draft, so the list of drafts is refetched, too.
  dispatch(reloadDraft(edit.lineup.draftUniqueId));
  dispatch(reloadDrafts());
};
