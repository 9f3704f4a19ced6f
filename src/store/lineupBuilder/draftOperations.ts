import { apiConfig } from '@/api/apiConfig';
import {
  DELETE_DRAFT,
  GET_CAN_CREATE_DRAFT,
  GET_DRAFT_LINEUPS_ENDPOINT,
  GET_LINEUP_BUILDER_DRAFTS_ENDPOINT,
  GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS,
  POST_CREATE_DRAFT,
  POST_DUPLICATE_DRAFT,
  POST_EDIT_DRAFT,
  REMOVE_ALL_LINEUPS,
} from '@/api/endpoints';
import {
  hasError,
  getList,
  QBApi,
  getData,
  getDataWith,
  RestMethods,
  type ApiRequest,
  type ApiSuccess,
} from '@/api/QBApi';
import { createSessionMap } from '@/api/session';
import { Sports } from '@/constants/sports';
import type { TextKey } from '@/i18n/translate';
import type { GameweekRecord } from '@/records/gameweeks';
import type {
  CompetitionTeamRecord,
  DraftResponse,
  DraftCompetitionsResponse,
  DraftLineupsResponse,
  FootballLineupBuilderLineupRecord,
  FootballLiteDraftsResponse,
  LineupBuilderCompetitionRecord,
  LineupBuilderLineupRecord,
} from '@/records/lineupBuilder';
import { createOperation, type ThunkContext } from '@/store/createOperation';
import { waitForChanges, createQueue } from '@/store/createQueue';
import type { AppThunk, RootState } from '@/store/store';
import { sendChange } from '@/store/utils/sendChange';
import { getDraftUniqueId, getTeamsWithLineup } from '@/utils/lineupBuilderIds';
import { withTimeout } from '@/utils/withTimeout';
import {
  selectAllFootballDrafts,
  selectDraftById,
  selectFootballDraftById,
  selectGameweekOfDraft,
} from './draftSelectors';
import * as types from './operationTypes';
import {
  selectIsLineupBuilderFootball,
  selectLineupBuilderIsLoading,
  selectLineupBuilderSelectedGameweek,
  selectLineupBuilderSelectedGameweekId,
} from './selectors';

const api = apiConfig.decisionApi;
const NO_GAMEWEEK_ERROR = 'No selected gameweek';
const NO_DRAFT_ERROR = 'No such draft';
const NO_RESPONSE_ERROR = 'No response';

const getDraftPath = (endpoint: string, draftId: string) =>
  `${endpoint.replace(/\/$/, '')}/${encodeURIComponent(draftId)}`;

/** Returns a draft's server id and the gameweek it was created for, which may no longer be the selected one. */
const findDraft = ({ getState }: Pick<ThunkContext, 'getState'>, draftUniqueId: string) => {
  const draft = selectDraftById(getState(), draftUniqueId);
  const gameweek = selectGameweekOfDraft(getState(), draftUniqueId);
  return draft && gameweek && { draftId: draft.draft_id, gameweek };
};

// Football

/**
 * Fetches the drafts of a football gameweek. The server may leave out an empty list. If drafts are already stored,
 * though, a response without a list counts as a failure.
 */
const requestLiteDrafts = async (getState: () => RootState, { id, GwNumber }: GameweekRecord) => {
  const endpoint = `${GET_LINEUP_BUILDER_DRAFTS_ENDPOINT}/${Sports.VexaloFootball}/${GwNumber}`;
  const result = await QBApi<FootballLiteDraftsResponse>({ api, endpoint });
  const hasStoredRecords = selectAllFootballDrafts(getState()).some(({ gameweekId }) => gameweekId === id);
  const response = hasStoredRecords ? getDataWith('drafts', result) : getData(result);
  return response && { ...response, drafts: response.drafts ?? [] };
};

export const fetchFootballLiteDrafts = createOperation(
  types.fetchFootballLiteDrafts,
  async (_, { getState, rejectWithValue }) => {
    const gameweek = selectLineupBuilderSelectedGameweek(getState());
    if (!gameweek) return rejectWithValue(NO_GAMEWEEK_ERROR);
    const data = await requestLiteDrafts(getState, gameweek);
    return data ? { data, gameweekId: gameweek.id } : rejectWithValue(NO_RESPONSE_ERROR);
  },
  { takeLatest: 'footballDrafts', condition: (_, { getState }) => selectIsLineupBuilderFootball(getState()) },
);

type Draft = NonNullable<ReturnType<typeof findDraft>>;
type OptionalDataName = 'suggestionRights' | 'divisionMaxScores' | 'prizePool';
const requestLineups = async ({ draftId, gameweek }: Draft, isRequested: (name: OptionalDataName) => boolean) => {
  const query = new URLSearchParams({
    sport: Sports.VexaloFootball,
    gwNumber: String(gameweek.GwNumber),
    withSuggestionsRights: String(isRequested('suggestionRights')),
    withDivisionMaxScores: String(isRequested('divisionMaxScores')),
    splitTeamsInGroups: 'true',
    groupBy: 'league',
    withPrizePool: String(isRequested('prizePool')),
  });
  const endpoint = `${getDraftPath(GET_DRAFT_LINEUPS_ENDPOINT, draftId)}/lineups/v2?${query}`;
  return QBApi<DraftLineupsResponse>({ api, endpoint });
};

/** Uses the full name as the short name if there is none. */
const withShortNames = (competitions?: (LineupBuilderCompetitionRecord | null)[] | null) =>
  (competitions ?? []).flatMap((item) => (item ? { ...item, shortName: item.shortName ?? item.fullName } : []));

export const fetchDraftLineups = createOperation(
  types.fetchDraftLineups,
  async ({ draftUniqueId, forceAll = false }, context) => {
    const draft = findDraft(context, draftUniqueId);
    if (!draft) return context.rejectWithValue(NO_DRAFT_ERROR);
    const loadedData = selectFootballDraftById(context.getState(), draftUniqueId)?.figures;
    const response = await requestLineups(draft, (name) => forceAll || !loadedData?.[name]);
    // If the server doesn't have the draft, it was deleted on another device, so the list of drafts is refetched.
    if (hasError(response) && response.status === 404) context.dispatch(reloadDrafts());
    const data = getData(response);
    if (!data) return context.rejectWithValue(NO_RESPONSE_ERROR);
    const leagues = (data.leagues ?? []).flatMap((league) =>
      league ? { ...league, competitions: withShortNames(league.competitions) } : [],
    );
    return { data: { ...data, leagues }, draftId: draft.draftId };
  },
  { takeLatest: ({ draftUniqueId }) => `draftLineups ${draftUniqueId}` },
);

/**
 * Timeout for finding a football lineup, which only allows for one attempt. On a dead connection, a second attempt
 * would only keep the user waiting.
 */
const FOOTBALL_SEARCH_TIMEOUT_MS = 30_000;
/**
 * Timeout for finding a basketball or baseball lineup. After it, the change is sent as if the server had no such
 * lineup.
 */
const AMERICAN_SEARCH_TIMEOUT_MS = 5000;

/** Fetches a football lineup. Returns `null` if the server doesn't have it, and `undefined` if the request failed. */
export const findFootballLineup = async (
  context: Pick<ThunkContext, 'getState'>,
  { draftUniqueId, parentCompetitionId }: FootballLineupBuilderLineupRecord,
  isMatch: (lineup: NonNullable<CompetitionTeamRecord['lineup']>) => boolean,
) => {
  // If the draft is missing, it has been deleted on another device, together with its lineups.
  const draft = findDraft(context, draftUniqueId);
  if (!draft) return null;
  const response = await withTimeout(
    FOOTBALL_SEARCH_TIMEOUT_MS,
    requestLineups(draft, () => false),
  );
  if (!response) return undefined;
  if (hasError(response) && response.status === 404) return null;
  // The server may leave out an empty list. If the draft has stored lineups, though, a response without a list is
  // inconclusive.
  const { entities } = context.getState().lineups;
  const hasStoredRecords = Object.values(entities).some((lineup) => lineup.draftUniqueId === draftUniqueId);
  const data = hasStoredRecords ? getDataWith('leagues', response) : getData(response);
  const competitions = (data?.leagues ?? []).flatMap((league) => league?.competitions ?? []);
  const teams = competitions.filter((item) => item?.id === parentCompetitionId).flatMap(getTeamsWithLineup);
  return data && (teams.flatMap(({ lineup }) => lineup ?? []).find(isMatch) ?? null);
};

export const fetchLineupsForPicker = createOperation(
  types.fetchLineupsForPicker,
  async ({ draftUniqueId }, context) => {
    const draft = findDraft(context, draftUniqueId);
    if (!draft) return context.rejectWithValue(NO_DRAFT_ERROR);
    const query = `sport=${Sports.VexaloFootball}&gwNumber=${draft.gameweek.GwNumber}&splitTeamsInGroups=true&groupBy=availability`;
    const endpoint = `${getDraftPath(GET_DRAFT_LINEUPS_ENDPOINT, draft.draftId)}/lineups/v2?${query}`;
    const data = getData(await QBApi<DraftCompetitionsResponse>({ api, endpoint }));
    // One of the lists may be missing, but a gameweek always has competitions.
    if (!data?.availableCompetitions && !data?.unavailableCompetitions)
      return context.rejectWithValue(NO_RESPONSE_ERROR);
    return {
      data: {
        availableCompetitions: withShortNames(data.availableCompetitions),
        unavailableCompetitions: withShortNames(data.unavailableCompetitions),
      },
    };
  },
  { takeLatest: ({ draftUniqueId }) => `draftCompetitions ${draftUniqueId}` },
);

/** Succeeds even if both requests fail. The stored data is kept in that case. */
export const fetchAllLineupsForDraft = createOperation(
  types.fetchAllLineupsForDraft,
  async (draft, { dispatch }) => {
    await Promise.all([dispatch(fetchDraftLineups(draft)), dispatch(fetchLineupsForPicker(draft))]);
  },
  { takeLatest: ({ draftUniqueId }) => `allLineups ${draftUniqueId}` },
);

// Basketball and baseball

const requestAmericanDrafts = ({ sport, GwNumber }: GameweekRecord, draftId = '') => {
  const draftFilter = draftId && `drafts=${encodeURIComponent(draftId)}&`;
  const path = `${GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS}/${sport}/${GwNumber}`;
  return QBApi<DraftResponse[]>({ api, endpoint: `${path}?${draftFilter}withSuggestionsRights=true` });
};

/**
 * Fetches the lineup that the server has for the same competition. Returns `undefined` if there is none or if the
 * request failed.
 */
export const findAmericanLineup = async (
  context: Pick<ThunkContext, 'getState'>,
  { competition, draftUniqueId }: LineupBuilderLineupRecord,
) => {
  const draft = findDraft(context, draftUniqueId);
  const response =
    draft && (await withTimeout(AMERICAN_SEARCH_TIMEOUT_MS, requestAmericanDrafts(draft.gameweek, draft.draftId)));
  const lineups = response && getList(response)?.flatMap((item) => item?.Lineups ?? []);
  return lineups?.find((lineup) => lineup?.competition?.competition_id === competition.competition_id);
};

const loadAmericanDrafts = async ({ rejectWithValue }: ThunkContext, gameweek: GameweekRecord, draftId?: string) => {
  const { id: gameweekId, sport } = gameweek;
  const result = await requestAmericanDrafts(gameweek, draftId);
  if (hasError(result)) return rejectWithValue(String(result.error));
  const drafts = getData(result) ?? [];
  return Array.isArray(drafts) ? { drafts, gameweekId, sport } : rejectWithValue(NO_RESPONSE_ERROR);
};

export const fetchDrafts = createOperation(
  types.fetchDrafts,
  async (_, context) => {
    const gameweek = selectLineupBuilderSelectedGameweek(context.getState());
    return gameweek ? loadAmericanDrafts(context, gameweek) : context.rejectWithValue(NO_GAMEWEEK_ERROR);
  },
  { takeLatest: 'drafts', condition: (_, { getState }) => !selectIsLineupBuilderFootball(getState()) },
);

export const fetchDraft = createOperation(
  types.fetchDraft,
  async ({ draftUniqueId }, context) => {
    const draft = findDraft(context, draftUniqueId);
    if (!draft) return context.rejectWithValue(NO_DRAFT_ERROR);
    const response = await loadAmericanDrafts(context, draft.gameweek, draft.draftId);
    // An empty list means that the draft has been deleted on another device.
    if ('drafts' in response && !response.drafts.length) context.dispatch(reloadDrafts());
    return response;
  },
  { takeLatest: ({ draftUniqueId }) => `draft ${draftUniqueId}` },
);

/** Refetches a draft's lineups and the competitions that it can still enter. */
export const reloadDraft =
  (draftUniqueId: string): AppThunk<void> =>
  (dispatch, getState) => {
    const state = getState();
    const isInSelectedGameweek =
      selectDraftById(state, draftUniqueId)?.gameweekId === selectLineupBuilderSelectedGameweekId(state);
    if (selectFootballDraftById(state, draftUniqueId)) return void dispatch(fetchAllLineupsForDraft({ draftUniqueId }));
    void dispatch(fetchDraft({ draftUniqueId }));
    // Replaces the pending request, whose response would show the draft as it was before.
    if (isInSelectedGameweek && selectLineupBuilderIsLoading(state)) void dispatch(fetchDrafts());
  };

// Changes to drafts. The user is notified if the server refuses one.

export const canCreateDraft = createOperation(
  types.canCreateDraft,
  async ({ id: gameweekId, GwNumber, sport }, { rejectWithValue }) => {
    const endpoint = `${GET_CAN_CREATE_DRAFT}?gw=${GwNumber}&sport=${sport}`;
    const canCreate = getData(await QBApi<{ creationAuthorized?: boolean }>({ api, endpoint }))?.creationAuthorized;
    return canCreate === undefined ? rejectWithValue(NO_RESPONSE_ERROR) : { canCreate, gameweekId };
  },
  { takeLatest: ({ id }) => `canCreateDraft ${id}` },
);

const getRequestBody = ({ GwNumber, sport }: GameweekRecord, name?: string) => ({
  gw_number: GwNumber,
  name,
  sport,
  target: '',
});

/**
 * Refetches the drafts of the selected gameweek. Also checks whether another draft can be created in `changedGameweek`,
 * in which a draft was added or deleted. Defaults to the selected gameweek.
 */
export const reloadDrafts =
  (changedGameweek?: GameweekRecord): AppThunk<void> =>
  (dispatch, getState) => {
    const gameweek = changedGameweek ?? selectLineupBuilderSelectedGameweek(getState());
    if (gameweek) void dispatch(canCreateDraft(gameweek));
    if (selectIsLineupBuilderFootball(getState())) void dispatch(fetchFootballLiteDrafts());
    else void dispatch(fetchDrafts());
  };

/** Sends a change to a draft or its lineups. If the draft was deleted on another device, the drafts are refetched. */
export const changeDraft =
  <Data extends object>(
    request: ApiRequest<Data>,
    errorKey?: TextKey,
  ): AppThunk<Promise<ApiSuccess<Data> | undefined>> =>
  (dispatch) =>
    dispatch(sendChange(request, errorKey, () => dispatch(reloadDrafts())));

/**
 * Finds a draft that was created although no response arrived. It has this name and didn't exist in the `before` state.
 */
const findNewDraft = async (before: RootState, gameweek: GameweekRecord, name?: string) => {
  const { id, sport } = gameweek;
  const drafts =
    sport === Sports.VexaloFootball
      ? (await requestLiteDrafts(() => before, gameweek))?.drafts
      : getList(await requestAmericanDrafts(gameweek));
  const existedBefore = (draftId: string) => !!selectDraftById(before, getDraftUniqueId(draftId, id, sport));
  const newDraft = drafts?.find((draft) => draft?.draft_name === name && !existedBefore(draft.draft_id));
  return drafts && (newDraft ? { id: newDraft.draft_id } : null);
};

/**
 * Creates a draft in `gameweek` and loads its lineups, even if the user has selected another gameweek in the meantime.
 */
const addDraft = async (
  context: ThunkContext,
  gameweek: GameweekRecord,
  request: { endpoint: string; body: ReturnType<typeof getRequestBody> },
) => {
  const before = context.getState();
  const findResult = () => findNewDraft(before, gameweek, request.body.name);
  const result = await context.dispatch(
    sendChange<{ id?: string }>({ api, method: RestMethods.Post, ...request, findResult }),
  );
  const id = result && getData(result)?.id;
  if (!id) {
    // The limit may have been reached by a draft that was created on another device and isn't shown yet.
    context.dispatch(reloadDrafts(gameweek));
    return context.rejectWithValue(NO_RESPONSE_ERROR);
  }
  const { id: gameweekId, sport } = gameweek;
  const draftUniqueId = getDraftUniqueId(id, gameweekId, sport);
  context.dispatch(types.draftAdded({ draft_id: id, draft_name: request.body.name ?? '', gameweekId, sport }));
  context.dispatch(reloadDrafts(gameweek));
  if (sport === Sports.VexaloFootball) await context.dispatch(fetchAllLineupsForDraft({ draftUniqueId }));
  else await context.dispatch(fetchDraft({ draftUniqueId }));
  return { draftUniqueId };
};

export const createDraft = createOperation(types.createDraft, async ({ draftName }, context) => {
  const gameweek = selectLineupBuilderSelectedGameweek(context.getState());
  if (!gameweek) return context.rejectWithValue(NO_GAMEWEEK_ERROR);
  return addDraft(context, gameweek, { endpoint: POST_CREATE_DRAFT, body: getRequestBody(gameweek, draftName) });
});

export const duplicateDraft = createOperation(types.duplicateDraft, async ({ draft }, context) => {
  const gameweek = selectGameweekOfDraft(context.getState(), draft.id);
  // Waits, because a lineup that is still being saved would be missing from the copy.
  if (!gameweek || !(await waitForChanges(draft.id))) return context.rejectWithValue(NO_DRAFT_ERROR);
  const body = { ...getRequestBody(gameweek, draft.draft_name), id: draft.draft_id };
  return addDraft(context, gameweek, {
    endpoint: `${getDraftPath(POST_DUPLICATE_DRAFT, draft.draft_id)}/duplicate`,
    body,
  });
});

export const editDraft = createOperation(types.editDraft, async ({ draftName, draftUniqueId }, context) => {
  const draft = findDraft(context, draftUniqueId);
  if (!draft) return context.rejectWithValue(NO_DRAFT_ERROR);
  const endpoint = getDraftPath(POST_EDIT_DRAFT, draft.draftId);
  const request = { api, endpoint, method: RestMethods.Put, body: getRequestBody(draft.gameweek, draftName) };
  if (!(await context.dispatch(changeDraft(request)))) return context.rejectWithValue(NO_RESPONSE_ERROR);
});

export const deleteDraft = createOperation(types.deleteDraft, async ({ draftUniqueId }, context) => {
  const draft = findDraft(context, draftUniqueId);
  if (!draft) return context.rejectWithValue(NO_DRAFT_ERROR);
  // Waits, because a lineup that is still being saved would be added after the deletion.
  if (!(await waitForChanges(draftUniqueId))) return context.rejectWithValue(NO_DRAFT_ERROR);
  const request = { api, endpoint: getDraftPath(DELETE_DRAFT, draft.draftId), method: RestMethods.Delete };
  const isDeleted = await context.dispatch(sendChange(request, 'filters.error'));
  // Replaces earlier requests, whose responses would restore the draft. Also needed after a failure, because the
  // deletion may have succeeded although no response arrived.
  context.dispatch(reloadDrafts(draft.gameweek));
  if (!isDeleted) return context.rejectWithValue(NO_RESPONSE_ERROR);
});

/**
 * The latest removal of all lineups, by draft. Later saves wait for it, otherwise the new lineups would be removed,
 * too.
 */
export const lineupRemovals = createSessionMap<Promise<unknown>>();

export const removeAllLineups = createOperation(types.removeAllLineups, async ({ draftUniqueId }, context) => {
  const draft = findDraft(context, draftUniqueId);
  if (!draft) return context.rejectWithValue(NO_DRAFT_ERROR);
  const { GwNumber: gw_number, sport } = draft.gameweek;
  const endpoint = `${getDraftPath(REMOVE_ALL_LINEUPS, draft.draftId)}/deleteLineups`;
  const request = { api, endpoint, method: RestMethods.Post, body: { gw_number, sport, created_for: '' } };
  const before = waitForChanges(draftUniqueId);
  const remove = async () => ((await before) ? context.dispatch(changeDraft(request, 'filters.error')) : undefined);
  const removal = createQueue()(remove, draftUniqueId); // queued so that copies and exports wait for it, too
  lineupRemovals.set(draftUniqueId, removal);
  const areRemoved = await removal;
  // Replaces earlier requests, whose responses would restore the lineups. Also needed after a failure, because the
  // removal may have succeeded although no response arrived.
  context.dispatch(reloadDraft(draftUniqueId));
  if (!areRemoved) return context.rejectWithValue(NO_RESPONSE_ERROR);
});
