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
  listOf,
  QBApi,
  recordOf,
  recordWith,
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
  DraftAnswer,
  DraftCompetitionsAnswer,
  DraftLineupsAnswer,
  FootballLineupBuilderLineupRecord,
  FootballLiteDraftsAnswer,
  LineupBuilderCompetitionRecord,
  LineupBuilderLineupRecord,
} from '@/records/lineupBuilder';
import { changesEnded, createQueue } from '@/store/createQueue';
import { operation, type ThunkContext } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { change } from '@/store/utils/change';
import { getDraftUniqueId, getTeamsWithLineup } from '@/utils/lineupBuilderIds';
import { within } from '@/utils/within';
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
const NO_GAMEWEEK = 'No selected gameweek';
const NO_DRAFT = 'No such draft';
const NO_ANSWER = 'No answer';

const pathOf = (endpoint: string, draftId: string) => `${endpoint.replace(/\/$/, '')}/${encodeURIComponent(draftId)}`;

/** A draft as the server knows it. What belongs to it is asked for in its own gameweek, whichever is selected by now. */
const findDraft = ({ getState }: Pick<ThunkContext, 'getState'>, draftUniqueId: string) => {
  const draft = selectDraftById(getState(), draftUniqueId);
  const gameweek = selectGameweekOfDraft(getState(), draftUniqueId);
  return draft && gameweek && { draftId: draft.draft_id, gameweek };
};

// Football

/** An empty list may be left out. But drafts that are held don't go by an answer that says nothing of them. */
const askForLiteDrafts = async (getState: () => RootState, { id, GwNumber }: GameweekRecord) => {
  const endpoint = `${GET_LINEUP_BUILDER_DRAFTS_ENDPOINT}/${Sports.VexaloFootball}/${GwNumber}`;
  const result = await QBApi<FootballLiteDraftsAnswer>({ api, endpoint });
  const areHeld = selectAllFootballDrafts(getState()).some(({ gameweekId }) => gameweekId === id);
  const answer = areHeld ? recordWith('drafts', result) : recordOf(result);
  return answer && { ...answer, drafts: answer.drafts ?? [] };
};

export const fetchFootballLiteDrafts = operation(
  types.fetchFootballLiteDrafts,
  async (_, { getState, rejectWithValue }) => {
    const gameweek = selectLineupBuilderSelectedGameweek(getState());
    if (!gameweek) return rejectWithValue(NO_GAMEWEEK);
    const data = await askForLiteDrafts(getState, gameweek);
    return data ? { data, gameweekId: gameweek.id } : rejectWithValue(NO_ANSWER);
  },
  { question: 'footballDrafts', condition: (_, { getState }) => selectIsLineupBuilderFootball(getState()) },
);

type Draft = NonNullable<ReturnType<typeof findDraft>>;
type Figures = 'suggestionRights' | 'divisionMaxScores' | 'prizePool';
const askForLineups = async ({ draftId, gameweek }: Draft, isAsked: (figures: Figures) => boolean) => {
  const query = new URLSearchParams({
    sport: Sports.VexaloFootball,
    gwNumber: String(gameweek.GwNumber),
    withSuggestionsRights: String(isAsked('suggestionRights')),
    withDivisionMaxScores: String(isAsked('divisionMaxScores')),
    splitTeamsInGroups: 'true',
    groupBy: 'league',
    withPrizePool: String(isAsked('prizePool')),
  });
  const endpoint = `${pathOf(GET_DRAFT_LINEUPS_ENDPOINT, draftId)}/lineups/v2?${query}`;
  return QBApi<DraftLineupsAnswer>({ api, endpoint });
};

/** Some have only their full name. */
const named = (competitions?: (LineupBuilderCompetitionRecord | null)[] | null) =>
  (competitions ?? []).flatMap((one) => (one ? { ...one, shortName: one.shortName ?? one.fullName } : []));

export const fetchDraftLineups = operation(
  types.fetchDraftLineups,
  async ({ draftUniqueId, forceAll = false }, context) => {
    const draft = findDraft(context, draftUniqueId);
    if (!draft) return context.rejectWithValue(NO_DRAFT);
    const held = selectFootballDraftById(context.getState(), draftUniqueId)?.figures;
    const answer = await askForLineups(draft, (figures) => forceAll || !held?.[figures]);
    // Another phone has deleted it.
    if (hasError(answer) && answer.status === 404) context.dispatch(reloadDrafts());
    const data = recordOf(answer);
    if (!data) return context.rejectWithValue(NO_ANSWER);
    const leagues = (data.leagues ?? []).flatMap((league) =>
      league ? { ...league, competitions: named(league.competitions) } : [],
    );
    return { data: { ...data, leagues }, draftId: draft.draftId };
  },
  { question: ({ draftUniqueId }) => `draftLineups ${draftUniqueId}` },
);

/** In milliseconds: on a dead line a second try would only keep the manager waiting. */
const LONGEST_LOOK = 30_000;
/** The same for one of basketball or baseball, which is sent unless its place is known to be filled. */
const SHORT_LOOK = 5000;

/** Asks for a lineup of a football competition: null where the server has none, and undefined while that isn't known. */
export const findFootballLineup = async (
  context: Pick<ThunkContext, 'getState'>,
  { draftUniqueId, parentCompetitionId }: FootballLineupBuilderLineupRecord,
  isIt: (lineup: NonNullable<CompetitionTeamRecord['lineup']>) => boolean,
) => {
  // Another phone may have deleted the draft, with all that it held.
  const draft = findDraft(context, draftUniqueId);
  if (!draft) return null;
  const answer = await within(
    LONGEST_LOOK,
    askForLineups(draft, () => false),
  );
  if (!answer) return undefined;
  if (hasError(answer) && answer.status === 404) return null;
  // An empty list may be left out. But of a draft with lineups, an answer without any says nothing.
  const { entities } = context.getState().lineups;
  const areHeld = Object.values(entities).some((lineup) => lineup.draftUniqueId === draftUniqueId);
  const data = areHeld ? recordWith('leagues', answer) : recordOf(answer);
  const competitions = (data?.leagues ?? []).flatMap((league) => league?.competitions ?? []);
  const teams = competitions.filter((one) => one?.id === parentCompetitionId).flatMap(getTeamsWithLineup);
  return data && (teams.flatMap(({ lineup }) => lineup ?? []).find(isIt) ?? null);
};

export const fetchLineupsForPicker = operation(
  types.fetchLineupsForPicker,
  async ({ draftUniqueId }, context) => {
    const draft = findDraft(context, draftUniqueId);
    if (!draft) return context.rejectWithValue(NO_DRAFT);
    const query = `sport=${Sports.VexaloFootball}&gwNumber=${draft.gameweek.GwNumber}&splitTeamsInGroups=true&groupBy=availability`;
    const endpoint = `${pathOf(GET_DRAFT_LINEUPS_ENDPOINT, draft.draftId)}/lineups/v2?${query}`;
    const data = recordOf(await QBApi<DraftCompetitionsAnswer>({ api, endpoint }));
    // One of the lists may be left out, but a gameweek has competitions.
    if (!data?.availableCompetitions && !data?.unavailableCompetitions) return context.rejectWithValue(NO_ANSWER);
    return {
      data: {
        availableCompetitions: named(data.availableCompetitions),
        unavailableCompetitions: named(data.unavailableCompetitions),
      },
    };
  },
  { question: ({ draftUniqueId }) => `draftCompetitions ${draftUniqueId}` },
);

/** Ends well even when neither of them came: what was held stays. */
export const fetchAllLineupsForDraft = operation(
  types.fetchAllLineupsForDraft,
  async (draft, { dispatch }) => {
    await Promise.all([dispatch(fetchDraftLineups(draft)), dispatch(fetchLineupsForPicker(draft))]);
  },
  { question: ({ draftUniqueId }) => `allLineups ${draftUniqueId}` },
);

// Basketball and baseball

const requestDrafts = ({ sport, GwNumber }: GameweekRecord, draftId = '') => {
  const only = draftId && `drafts=${encodeURIComponent(draftId)}&`;
  const path = `${GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS}/${sport}/${GwNumber}`;
  return QBApi<DraftAnswer[]>({ api, endpoint: `${path}?${only}withSuggestionsRights=true` });
};

/** What the server has in the place of a basketball or baseball lineup; nothing also while that isn't known. */
export const findLineup = async (
  context: Pick<ThunkContext, 'getState'>,
  { competition, draftUniqueId }: LineupBuilderLineupRecord,
) => {
  const draft = findDraft(context, draftUniqueId);
  const answer = draft && (await within(SHORT_LOOK, requestDrafts(draft.gameweek, draft.draftId)));
  const lineups = answer && listOf(answer)?.flatMap((one) => one?.Lineups ?? []);
  return lineups?.find((lineup) => lineup?.competition?.competition_id === competition.competition_id);
};

const askForDrafts = async ({ rejectWithValue }: ThunkContext, gameweek: GameweekRecord, draftId?: string) => {
  const { id: gameweekId, sport } = gameweek;
  const result = await requestDrafts(gameweek, draftId);
  if (hasError(result)) return rejectWithValue(String(result.error));
  const drafts = recordOf(result) ?? [];
  return Array.isArray(drafts) ? { drafts, gameweekId, sport } : rejectWithValue(NO_ANSWER);
};

export const fetchDrafts = operation(
  types.fetchDrafts,
  async (_, context) => {
    const gameweek = selectLineupBuilderSelectedGameweek(context.getState());
    return gameweek ? askForDrafts(context, gameweek) : context.rejectWithValue(NO_GAMEWEEK);
  },
  { question: 'drafts', condition: (_, { getState }) => !selectIsLineupBuilderFootball(getState()) },
);

export const fetchDraft = operation(
  types.fetchDraft,
  async ({ draftUniqueId }, context) => {
    const draft = findDraft(context, draftUniqueId);
    if (!draft) return context.rejectWithValue(NO_DRAFT);
    const answer = await askForDrafts(context, draft.gameweek, draft.draftId);
    // Another phone has deleted it.
    if ('drafts' in answer && !answer.drafts.length) context.dispatch(reloadDrafts());
    return answer;
  },
  { question: ({ draftUniqueId }) => `draft ${draftUniqueId}` },
);

/** The lineups of a draft, and what it may still enter. */
export const reloadDraft =
  (draftUniqueId: string): PlainOperation<void> =>
  (dispatch, getState) => {
    const state = getState();
    const isShown = selectDraftById(state, draftUniqueId)?.gameweekId === selectLineupBuilderSelectedGameweekId(state);
    if (selectFootballDraftById(state, draftUniqueId)) return void dispatch(fetchAllLineupsForDraft({ draftUniqueId }));
    void dispatch(fetchDraft({ draftUniqueId }));
    // The answer that is awaited would show the draft as it was.
    if (isShown && selectLineupBuilderIsLoading(state)) void dispatch(fetchDrafts());
  };

// What the manager does with them. A refusal is told.

export const canCreateDraft = operation(
  types.canCreateDraft,
  async ({ id: gameweekId, GwNumber, sport }, { rejectWithValue }) => {
    const endpoint = `${GET_CAN_CREATE_DRAFT}?gw=${GwNumber}&sport=${sport}`;
    const canCreate = recordOf(await QBApi<{ creationAuthorized?: boolean }>({ api, endpoint }))?.creationAuthorized;
    return canCreate === undefined ? rejectWithValue(NO_ANSWER) : { canCreate, gameweekId };
  },
  { question: ({ id }) => `canCreateDraft ${id}` },
);

const bodyOf = ({ GwNumber, sport }: GameweekRecord, name?: string) => ({
  gw_number: GwNumber,
  name,
  sport,
  target: '',
});

/** The drafts that are shown, and whether there is room for more: in their gameweek, or where one has come or gone. */
export const reloadDrafts =
  (changed?: GameweekRecord): PlainOperation<void> =>
  (dispatch, getState) => {
    const gameweek = changed ?? selectLineupBuilderSelectedGameweek(getState());
    if (gameweek) void dispatch(canCreateDraft(gameweek));
    if (selectIsLineupBuilderFootball(getState())) void dispatch(fetchFootballLiteDrafts());
    else void dispatch(fetchDrafts());
  };

/** Changes a draft or what stands in it. One that another phone has deleted goes from the list. */
export const changeDraft =
  <Answer extends object>(
    request: ApiRequest<Answer>,
    refusal?: TextKey,
  ): PlainOperation<Promise<ApiSuccess<Answer> | undefined>> =>
  (dispatch) =>
    dispatch(change(request, refusal, () => dispatch(reloadDrafts())));

/** Finds a new draft whose answer was lost: one of this name that wasn't known `before`. */
const findNewDraft = async (before: RootState, gameweek: GameweekRecord, name?: string) => {
  const { id, sport } = gameweek;
  const drafts =
    sport === Sports.VexaloFootball
      ? (await askForLiteDrafts(() => before, gameweek))?.drafts
      : listOf(await requestDrafts(gameweek));
  const isKnown = (draftId: string) => !!selectDraftById(before, getDraftUniqueId(draftId, id, sport));
  const made = drafts?.find((draft) => draft?.draft_name === name && !isKnown(draft.draft_id));
  return drafts && (made ? { id: made.draft_id } : null);
};

/** Sends a new draft, then loads what it holds: the manager may look at another gameweek by now. */
const addDraft = async (
  context: ThunkContext,
  gameweek: GameweekRecord,
  request: { endpoint: string; body: ReturnType<typeof bodyOf> },
) => {
  const before = context.getState();
  const findDone = () => findNewDraft(before, gameweek, request.body.name);
  const result = await context.dispatch(
    change<{ id?: string }>({ api, method: RestMethods.Post, ...request, findDone }),
  );
  const id = result && recordOf(result)?.id;
  if (!id) {
    // Another phone may have made the last one that there is room for.
    context.dispatch(reloadDrafts(gameweek));
    return context.rejectWithValue(NO_ANSWER);
  }
  const { id: gameweekId, sport } = gameweek;
  const draftUniqueId = getDraftUniqueId(id, gameweekId, sport);
  context.dispatch(types.draftAdded({ draft_id: id, draft_name: request.body.name ?? '', gameweekId, sport }));
  context.dispatch(reloadDrafts(gameweek));
  if (sport === Sports.VexaloFootball) await context.dispatch(fetchAllLineupsForDraft({ draftUniqueId }));
  else await context.dispatch(fetchDraft({ draftUniqueId }));
  return { draftUniqueId };
};

export const createDraft = operation(types.createDraft, async ({ draftName }, context) => {
  const gameweek = selectLineupBuilderSelectedGameweek(context.getState());
  if (!gameweek) return context.rejectWithValue(NO_GAMEWEEK);
  return addDraft(context, gameweek, { endpoint: POST_CREATE_DRAFT, body: bodyOf(gameweek, draftName) });
});

export const duplicateDraft = operation(types.duplicateDraft, async ({ draft }, context) => {
  const gameweek = selectGameweekOfDraft(context.getState(), draft.id);
  // A lineup that is still on its way there would be missing in the copy.
  if (!gameweek || !(await changesEnded(draft.id))) return context.rejectWithValue(NO_DRAFT);
  const body = { ...bodyOf(gameweek, draft.draft_name), id: draft.draft_id };
  return addDraft(context, gameweek, { endpoint: `${pathOf(POST_DUPLICATE_DRAFT, draft.draft_id)}/duplicate`, body });
});

export const editDraft = operation(types.editDraft, async ({ draftName, draftUniqueId }, context) => {
  const draft = findDraft(context, draftUniqueId);
  if (!draft) return context.rejectWithValue(NO_DRAFT);
  const endpoint = pathOf(POST_EDIT_DRAFT, draft.draftId);
  const request = { api, endpoint, method: RestMethods.Put, body: bodyOf(draft.gameweek, draftName) };
  if (!(await context.dispatch(changeDraft(request)))) return context.rejectWithValue(NO_ANSWER);
});

export const deleteDraft = operation(types.deleteDraft, async ({ draftUniqueId }, context) => {
  const draft = findDraft(context, draftUniqueId);
  if (!draft) return context.rejectWithValue(NO_DRAFT);
  // A lineup that is still on its way there would outlive it.
  if (!(await changesEnded(draftUniqueId))) return context.rejectWithValue(NO_DRAFT);
  const request = { api, endpoint: pathOf(DELETE_DRAFT, draft.draftId), method: RestMethods.Delete };
  const isDeleted = await context.dispatch(change(request, 'filters.error'));
  // What was asked before would bring it back. Where no answer came, it may be gone all the same.
  context.dispatch(reloadDrafts(draft.gameweek));
  if (!isDeleted) return context.rejectWithValue(NO_ANSWER);
});

/** By draft, the last one. What is saved after it was asked for waits for its end, or would be removed as well. */
export const removals = createSessionMap<Promise<unknown>>();

export const removeAllLineups = operation(types.removeAllLineups, async ({ draftUniqueId }, context) => {
  const draft = findDraft(context, draftUniqueId);
  if (!draft) return context.rejectWithValue(NO_DRAFT);
  const { GwNumber: gw_number, sport } = draft.gameweek;
  const endpoint = `${pathOf(REMOVE_ALL_LINEUPS, draft.draftId)}/deleteLineups`;
  const request = { api, endpoint, method: RestMethods.Post, body: { gw_number, sport, created_for: '' } };
  const before = changesEnded(draftUniqueId);
  const remove = async () => ((await before) ? context.dispatch(changeDraft(request, 'filters.error')) : undefined);
  const removal = createQueue()(remove, draftUniqueId); // copies and exports wait for it as well
  removals.set(draftUniqueId, removal);
  const areRemoved = await removal;
  // What was asked before would bring them back. Where no answer came, they may be gone all the same.
  context.dispatch(reloadDraft(draftUniqueId));
  if (!areRemoved) return context.rejectWithValue(NO_ANSWER);
});
