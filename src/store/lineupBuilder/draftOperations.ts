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
  getDataWithList,
  RestMethods,
  type ApiRequest,
  type ApiSuccess,
} from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import type { TextKey } from '@/i18n/translate';
import type { GameweekRecord } from '@/records/gameweeks';
import type {
  CompetitionTeamRecord,
  AmericanDraftResponse,
  DraftCompetitionsResponse,
  DraftLineupsResponse,
  FootballLineupBuilderLineupRecord,
  FootballDraftsResponse,
  LineupBuilderCompetitionRecord,
  LineupBuilderLineupRecord,
} from '@/records/lineupBuilder';
import { createOperation, type ThunkContext } from '@/store/createOperation';
import { fetchUntilUnchanged, markAsChanged } from '@/store/latestRequest';
import type { AppThunk, RootState } from '@/store/store';
import { sendChange } from '@/store/utils/sendChange';
import { getDraftUniqueId, getTeamsWithLineup } from '@/utils/lineupBuilderIds';
import { withTimeout } from '@/utils/withTimeout';
import { createLineupOperation, waitForEarlierChanges } from './createLineupOperation';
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
} from './selectors';

const api = apiConfig.decisionApi;
const FOOTBALL_DRAFTS_KEY = 'footballDrafts';
const AMERICAN_DRAFTS_KEY = 'drafts';
/** Identifies changes to football lineups. The list of drafts contains the number of lineups in each draft. */
const LINEUP_CHANGES_KEY = 'footballLineups';
const NO_GAMEWEEK_ERROR = 'No selected gameweek';
const NO_DRAFT_ERROR = 'No such draft';
const NO_RESPONSE_ERROR = 'No response';

const getDraftPath = (endpoint: string, draftId: string) =>
  `${endpoint.replace(/\/$/, '')}/${encodeURIComponent(draftId)}`;

/** Returns a draft's server id and the gameweek it was created for, which may no longer be the selected one. */
const getDraftIdAndGameweek = ({ getState }: Pick<ThunkContext, 'getState'>, draftUniqueId: string) => {
  const draft = selectDraftById(getState(), draftUniqueId);
  const gameweek = selectGameweekOfDraft(getState(), draftUniqueId);
  return draft && gameweek && { draftId: draft.draft_id, gameweek };
};

// Football

/**
 * Fetches the drafts of a football gameweek. The server may leave out an empty list. If drafts are already stored,
 * though, a response without a list counts as a failure.
 */
const requestFootballDrafts = async (getState: () => RootState, { id, GwNumber }: GameweekRecord) => {
  const endpoint = `${GET_LINEUP_BUILDER_DRAFTS_ENDPOINT}/${Sports.VexaloFootball}/${GwNumber}`;
  const result = await QBApi<FootballDraftsResponse>({ api, endpoint });
  const hasStoredRecords = selectAllFootballDrafts(getState()).some(({ gameweekId }) => gameweekId === id);
  const response = hasStoredRecords ? getDataWithList('drafts', result) : getData(result);
  return response && { ...response, drafts: response.drafts ?? [] };
};

export const fetchFootballLiteDrafts = createOperation(
  types.fetchFootballLiteDrafts,
  async (_, { getState, rejectWithValue }) => {
    const gameweek = selectLineupBuilderSelectedGameweek(getState());
    if (!gameweek) return rejectWithValue(NO_GAMEWEEK_ERROR);
    const data = await fetchUntilUnchanged(LINEUP_CHANGES_KEY, () => requestFootballDrafts(getState, gameweek));
    return data ? { data, gameweekId: gameweek.id } : rejectWithValue(NO_RESPONSE_ERROR);
  },
  { takeLatest: FOOTBALL_DRAFTS_KEY, condition: (_, { getState }) => selectIsLineupBuilderFootball(getState()) },
);

type Draft = NonNullable<ReturnType<typeof getDraftIdAndGameweek>>;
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

/** Uses the full name for competitions that have no short name. */
const addMissingShortNames = (competitions?: (LineupBuilderCompetitionRecord | null)[] | null) =>
  (competitions ?? []).flatMap((item) => (item ? { ...item, shortName: item.shortName ?? item.fullName } : []));

export const fetchDraftLineups = createOperation(
  types.fetchDraftLineups,
  async ({ draftUniqueId, forceAll = false }, context) => {
    const draft = getDraftIdAndGameweek(context, draftUniqueId);
    if (!draft) return context.rejectWithValue(NO_DRAFT_ERROR);
    const loadedOptionalData = selectFootballDraftById(context.getState(), draftUniqueId)?.figures;
    const response = await requestLineups(draft, (name) => forceAll || !loadedOptionalData?.[name]);
    // If the server doesn't have the draft, it was deleted on another device, so the list of drafts is refetched.
    if (hasError(response) && response.status === 404) context.dispatch(reloadDrafts());
    const data = getData(response);
    if (!data) return context.rejectWithValue(NO_RESPONSE_ERROR);
    const leagues = (data.leagues ?? []).flatMap((league) =>
      league ? { ...league, competitions: addMissingShortNames(league.competitions) } : [],
    );
    return { data: { ...data, leagues }, draftId: draft.draftId };
  },
  { takeLatest: ({ draftUniqueId }) => `draftLineups ${draftUniqueId}` },
);

/**
 * Timeout for fetching a football lineup. It leaves time for only one attempt, because a second one on a dead
 * connection would just keep the user waiting.
 */
const FOOTBALL_LINEUP_TIMEOUT_MS = 30_000;
/**
 * Timeout for fetching a basketball or baseball lineup. If it expires, the change is sent as if the server had no such
 * lineup.
 */
const AMERICAN_LINEUP_TIMEOUT_MS = 5000;

/** Fetches a football lineup. Returns `null` if the server doesn't have it, and `undefined` if the request failed. */
export const fetchFootballLineup = async (
  context: Pick<ThunkContext, 'getState'>,
  { draftUniqueId, parentCompetitionId }: FootballLineupBuilderLineupRecord,
  isMatch: (lineup: NonNullable<CompetitionTeamRecord['lineup']>) => boolean,
) => {
  // If the draft is missing, it has been deleted, together with its lineups.
  const draft = getDraftIdAndGameweek(context, draftUniqueId);
  if (!draft) return null;
  const response = await withTimeout(
    FOOTBALL_LINEUP_TIMEOUT_MS,
    requestLineups(draft, () => false),
  );
  if (!response) return undefined;
  if (hasError(response) && response.status === 404) return null;
  // The server may leave out an empty list. If the draft has stored lineups, though, a response without a list is
  // inconclusive.
  const { entities } = context.getState().lineups;
  const hasStoredRecords = Object.values(entities).some((lineup) => lineup.draftUniqueId === draftUniqueId);
  const data = hasStoredRecords ? getDataWithList('leagues', response) : getData(response);
  const competitions = (data?.leagues ?? []).flatMap((league) => league?.competitions ?? []);
  const teams = competitions.filter((item) => item?.id === parentCompetitionId).flatMap(getTeamsWithLineup);
  return data && (teams.flatMap(({ lineup }) => lineup ?? []).find(isMatch) ?? null);
};

export const fetchLineupsForPicker = createOperation(
  types.fetchLineupsForPicker,
  async ({ draftUniqueId }, context) => {
    const draft = getDraftIdAndGameweek(context, draftUniqueId);
    if (!draft) return context.rejectWithValue(NO_DRAFT_ERROR);
    const query = `sport=${Sports.VexaloFootball}&gwNumber=${draft.gameweek.GwNumber}&splitTeamsInGroups=true&groupBy=availability`;
    const endpoint = `${getDraftPath(GET_DRAFT_LINEUPS_ENDPOINT, draft.draftId)}/lineups/v2?${query}`;
    const data = getData(await QBApi<DraftCompetitionsResponse>({ api, endpoint }));
    // One of the lists may be missing, but not both, because a gameweek always has competitions.
    if (!data?.availableCompetitions && !data?.unavailableCompetitions)
      return context.rejectWithValue(NO_RESPONSE_ERROR);
    return {
      data: {
        availableCompetitions: addMissingShortNames(data.availableCompetitions),
        unavailableCompetitions: addMissingShortNames(data.unavailableCompetitions),
      },
    };
  },
  { takeLatest: ({ draftUniqueId }) => `draftCompetitions ${draftUniqueId}` },
);

/**
 * Fetches a draft's lineups and competitions. Succeeds even if both requests fail, and keeps the stored data in that
 * case.
 */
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
  return QBApi<AmericanDraftResponse[]>({ api, endpoint: `${path}?${draftFilter}withSuggestionsRights=true` });
};

/**
 * Fetches the server's lineup for the competition of the given lineup. Returns `undefined` if there is none or if the
 * request failed.
 */
export const fetchAmericanLineup = async (
  context: Pick<ThunkContext, 'getState'>,
  { competition, draftUniqueId }: LineupBuilderLineupRecord,
) => {
  const draft = getDraftIdAndGameweek(context, draftUniqueId);
  const response =
    draft && (await withTimeout(AMERICAN_LINEUP_TIMEOUT_MS, requestAmericanDrafts(draft.gameweek, draft.draftId)));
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
  { takeLatest: AMERICAN_DRAFTS_KEY, condition: (_, { getState }) => !selectIsLineupBuilderFootball(getState()) },
);

export const fetchDraft = createOperation(
  types.fetchDraft,
  async ({ draftUniqueId }, context) => {
    const draft = getDraftIdAndGameweek(context, draftUniqueId);
    if (!draft) return context.rejectWithValue(NO_DRAFT_ERROR);
    const response = await loadAmericanDrafts(context, draft.gameweek, draft.draftId);
    // An empty list means that the draft has been deleted on another device.
    if ('drafts' in response && !response.drafts.length) context.dispatch(reloadDrafts());
    return response;
  },
  { takeLatest: ({ draftUniqueId }) => `draft ${draftUniqueId}` },
);

/** Refetches a draft's lineups and competitions. */
export const reloadDraft =
  (draftUniqueId: string): AppThunk<void> =>
  (dispatch, getState) => {
    const state = getState();
    if (selectFootballDraftById(state, draftUniqueId)) {
      markAsChanged(LINEUP_CHANGES_KEY);
      return void dispatch(fetchAllLineupsForDraft({ draftUniqueId }));
    }
    void dispatch(fetchDraft({ draftUniqueId }));
    // Cancels the pending request for all drafts, whose response would contain the old version of this draft.
    if (selectIsLineupBuilderFootball(state)) markAsChanged(AMERICAN_DRAFTS_KEY);
    else if (selectLineupBuilderIsLoading(state)) void dispatch(fetchDrafts());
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

const getDraftRequestBody = ({ GwNumber, sport }: GameweekRecord, name?: string) => ({
  gw_number: GwNumber,
  name,
  sport,
  target: '',
});

/**
 * Refetches the drafts of the selected gameweek. Also checks whether another draft can be created in `changedGameweek`,
 * the gameweek in which a draft was added or deleted. It defaults to the selected gameweek.
 */
export const reloadDrafts =
  (changedGameweek?: GameweekRecord): AppThunk<void> =>
  (dispatch, getState) => {
    const gameweek = changedGameweek ?? selectLineupBuilderSelectedGameweek(getState());
    if (gameweek) void dispatch(canCreateDraft(gameweek));
    // Cancels pending requests for the changed drafts even if the user has switched to another sport.
    markAsChanged(gameweek?.sport === Sports.VexaloFootball ? FOOTBALL_DRAFTS_KEY : AMERICAN_DRAFTS_KEY);
    if (selectIsLineupBuilderFootball(getState())) void dispatch(fetchFootballLiteDrafts());
    else void dispatch(fetchDrafts());
  };

/** Sends a change to a draft or its lineups. If the draft was deleted on another device, the drafts are refetched. */
export const sendDraftChange =
  <Data extends object>(
    request: ApiRequest<Data>,
    errorKey?: TextKey,
  ): AppThunk<Promise<ApiSuccess<Data> | undefined>> =>
  (dispatch) =>
    dispatch(sendChange(request, errorKey, () => dispatch(reloadDrafts())));

/**
 * Fetches a new draft if the response to its creation was lost. The draft has the given name and didn't exist in the
 * `before` state.
 */
const fetchCreatedDraft = async (before: RootState, gameweek: GameweekRecord, name?: string) => {
  const { id, sport } = gameweek;
  const drafts =
    sport === Sports.VexaloFootball
      ? (await requestFootballDrafts(() => before, gameweek))?.drafts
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
  request: { endpoint: string; body: ReturnType<typeof getDraftRequestBody> },
) => {
  const before = context.getState();
  const findResult = () => fetchCreatedDraft(before, gameweek, request.body.name);
  const result = await context.dispatch(
    sendChange<{ id?: string }>({ api, method: RestMethods.Post, ...request, findResult }),
  );
  const id = result && getData(result)?.id;
  if (!id) {
    // The draft limit may have been reached on another device, whose new drafts aren't shown yet.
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
  return addDraft(context, gameweek, { endpoint: POST_CREATE_DRAFT, body: getDraftRequestBody(gameweek, draftName) });
});

/** Copies a draft once its lineups are saved, because they would be missing from the copy. */
export const duplicateDraft = createLineupOperation(types.duplicateDraft, async ({ draft }, context) => {
  const gameweek = selectGameweekOfDraft(context.getState(), draft.id);
  if (!gameweek || !(await waitForEarlierChanges(context))) return context.rejectWithValue(NO_DRAFT_ERROR);
  const body = { ...getDraftRequestBody(gameweek, draft.draft_name), id: draft.draft_id };
  const endpoint = `${getDraftPath(POST_DUPLICATE_DRAFT, draft.draft_id)}/duplicate`;
  return addDraft(context, gameweek, { endpoint, body });
});

export const editDraft = createOperation(types.editDraft, async ({ draftName, draftUniqueId }, context) => {
  const draft = getDraftIdAndGameweek(context, draftUniqueId);
  if (!draft) return context.rejectWithValue(NO_DRAFT_ERROR);
  const endpoint = getDraftPath(POST_EDIT_DRAFT, draft.draftId);
  const request = { api, endpoint, method: RestMethods.Put, body: getDraftRequestBody(draft.gameweek, draftName) };
  if (!(await context.dispatch(sendDraftChange(request)))) return context.rejectWithValue(NO_RESPONSE_ERROR);
});

export const deleteDraft = createLineupOperation(types.deleteDraft, async ({ draftUniqueId }, context) => {
  const draft = getDraftIdAndGameweek(context, draftUniqueId);
  if (!draft || !(await waitForEarlierChanges(context))) return context.rejectWithValue(NO_DRAFT_ERROR);
  const request = { api, endpoint: getDraftPath(DELETE_DRAFT, draft.draftId), method: RestMethods.Delete };
  const isDeleted = await context.dispatch(sendChange(request, 'filters.error'));
  // Replaces earlier requests, whose responses would restore the draft. Also needed after a failure, because the
  // deletion may have succeeded although no response arrived.
  context.dispatch(reloadDrafts(draft.gameweek));
  if (!isDeleted) return context.rejectWithValue(NO_RESPONSE_ERROR);
});

export const removeAllLineups = createLineupOperation(types.removeAllLineups, async ({ draftUniqueId }, context) => {
  const draft = getDraftIdAndGameweek(context, draftUniqueId);
  if (!draft || !(await waitForEarlierChanges(context))) return context.rejectWithValue(NO_DRAFT_ERROR);
  const { GwNumber: gw_number, sport } = draft.gameweek;
  const endpoint = `${getDraftPath(REMOVE_ALL_LINEUPS, draft.draftId)}/deleteLineups`;
  const request = { api, endpoint, method: RestMethods.Post, body: { gw_number, sport, created_for: '' } };
  const areRemoved = await context.dispatch(sendDraftChange(request, 'filters.error'));
  // Replaces earlier requests, whose responses would restore the lineups. Also needed after a failure, because the
  // removal may have succeeded although no response arrived.
  context.dispatch(reloadDraft(draftUniqueId));
  if (!areRemoved) return context.rejectWithValue(NO_RESPONSE_ERROR);
});
