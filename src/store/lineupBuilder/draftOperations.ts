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
import { hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import type {
  DraftAnswer,
  DraftCompetitionsAnswer,
  DraftLineupsAnswer,
  FootballLiteDraftsAnswer,
} from '@/records/lineupBuilder';
import { operation, type ThunkContext } from '@/store/operation';
import { change } from '@/store/utils/change';
import { getDraftUniqueId } from '@/utils/lineupBuilderIds';
import { selectAllFootballDrafts, selectAllLineupBuilderDrafts } from './draftSelectors';
import * as types from './operationTypes';
import { selectLineupBuilderSelectedGameweek, selectLineupBuilderSport } from './selectors';

const api = apiConfig.decisionApi;
const NO_GAMEWEEK = 'No selected gameweek';
const NO_ANSWER = 'No answer';

const whereOf = (state: ReturnType<ThunkContext['getState']>) => ({
  gameweek: selectLineupBuilderSelectedGameweek(state),
  sport: selectLineupBuilderSport(state),
});
const pathOf = (endpoint: string, draftId: string) => `${endpoint.replace(/\/$/, '')}/${encodeURIComponent(draftId)}`;

// Football

export const fetchFootballLiteDrafts = operation(
  types.fetchFootballLiteDrafts,
  async (_, { getState, rejectWithValue }) => {
    const { gameweek } = whereOf(getState());
    if (!gameweek) return rejectWithValue(NO_GAMEWEEK);
    const endpoint = `${GET_LINEUP_BUILDER_DRAFTS_ENDPOINT}/${Sports.VexaloFootball}/${gameweek.GwNumber}`;
    const data = recordOf(await QBApi<FootballLiteDraftsAnswer>({ api, endpoint }));
    return data?.drafts ? { data, gameweekId: gameweek.id } : rejectWithValue(NO_ANSWER);
  },
  { question: 'footballDrafts' },
);

export const fetchDraftLineups = operation(
  types.fetchDraftLineups,
  async ({ draftId, forceAll = false }, { getState, rejectWithValue }) => {
    const { gameweek } = whereOf(getState());
    if (!gameweek || !draftId) return rejectWithValue(NO_GAMEWEEK);
    const { maxScores, prizePool, suggestionRights } = getState().lineupBuilder;
    const isAsked = (figures: object | null) => String(forceAll || !figures);
    const query = new URLSearchParams({
      sport: Sports.VexaloFootball,
      gwNumber: String(gameweek.GwNumber),
      withSuggestionsRights: isAsked(suggestionRights),
      withDivisionMaxScores: isAsked(maxScores),
      splitTeamsInGroups: 'true',
      groupBy: 'league',
      withPrizePool: isAsked(prizePool),
    });
    const endpoint = `${pathOf(GET_DRAFT_LINEUPS_ENDPOINT, draftId)}/lineups/v2?${query}`;
    const data = recordOf(await QBApi<DraftLineupsAnswer>({ api, endpoint }));
    return data?.leagues ? { data, draftId, gameweekId: gameweek.id } : rejectWithValue(NO_ANSWER);
  },
  { question: 'draftLineups' },
);

export const fetchLineupsForPicker = operation(
  types.fetchLineupsForPicker,
  async ({ draftId }, { getState, rejectWithValue }) => {
    const { gameweek } = whereOf(getState());
    if (!gameweek || !draftId) return rejectWithValue(NO_GAMEWEEK);
    const query = `sport=${Sports.VexaloFootball}&gwNumber=${gameweek.GwNumber}&splitTeamsInGroups=true&groupBy=availability`;
    const endpoint = `${pathOf(GET_DRAFT_LINEUPS_ENDPOINT, draftId)}/lineups/v2?${query}`;
    const data = recordOf(await QBApi<DraftCompetitionsAnswer>({ api, endpoint }));
    return data ? { data, draftId, gameweekId: gameweek.id } : rejectWithValue(NO_ANSWER);
  },
  { question: 'draftCompetitions' },
);

/** Ends well even when neither of them came: what was held stays. */
export const fetchAllLineupsForDraft = operation(
  types.fetchAllLineupsForDraft,
  async ({ draftId, forceAll }, { dispatch }) => {
    await Promise.all([
      dispatch(fetchDraftLineups({ draftId, forceAll })),
      dispatch(fetchLineupsForPicker({ draftId })),
    ]);
  },
  { question: 'allLineups' },
);

// Basketball and baseball

const askForDrafts = async ({ getState, rejectWithValue }: ThunkContext, draftId?: string) => {
  const { gameweek, sport } = whereOf(getState());
  if (!gameweek) return rejectWithValue(NO_GAMEWEEK);
  const only = draftId === undefined ? '' : `drafts=${encodeURIComponent(draftId)}&`;
  const path = `${GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS}/${sport}/${gameweek.GwNumber}`;
  const result = await QBApi<DraftAnswer[]>({ api, endpoint: `${path}?${only}withSuggestionsRights=true` });
  if (hasError(result)) return rejectWithValue(String(result.error));
  const drafts = recordOf(result) ?? [];
  return Array.isArray(drafts) ? { drafts, gameweekId: gameweek.id, sport } : rejectWithValue(NO_ANSWER);
};

export const fetchDrafts = operation(types.fetchDrafts, async (_, context) => askForDrafts(context), {
  question: 'drafts',
});

export const fetchDraft = operation(types.fetchDraft, async ({ draftId }, context) =>
  draftId ? askForDrafts(context, draftId) : context.rejectWithValue('No draft'),
);

// What the manager does with them. A refusal is told.

export const canCreateDraft = operation(types.canCreateDraft, async (_, { getState, rejectWithValue }) => {
  const { gameweek, sport } = whereOf(getState());
  if (!gameweek) return rejectWithValue(NO_GAMEWEEK);
  const endpoint = `${GET_CAN_CREATE_DRAFT}?gw=${gameweek.GwNumber}&sport=${sport}`;
  const answer = recordOf(await QBApi<{ creationAuthorized?: boolean }>({ api, endpoint }));
  return answer ? { canCreate: !!answer.creationAuthorized } : rejectWithValue(NO_ANSWER);
});

interface NewDraft {
  id?: string;
}

export const createDraft = operation(
  types.createDraft,
  async ({ draftName }, { getState, dispatch, rejectWithValue }) => {
    const { gameweek, sport } = whereOf(getState());
    if (!gameweek) return rejectWithValue(NO_GAMEWEEK);
    const body = { gw_number: gameweek.GwNumber, name: draftName, sport, target: '' };
    const request = { api, endpoint: POST_CREATE_DRAFT, method: RestMethods.Post, body };
    const result = await dispatch(change<NewDraft>(request));
    const id = result && recordOf(result)?.id;
    if (!id) return rejectWithValue(NO_ANSWER);
    if (sport === Sports.VexaloFootball) {
      // Lineups of a draft that is not held yet would be dropped.
      await dispatch(fetchFootballLiteDrafts());
      void dispatch(fetchAllLineupsForDraft({ draftId: id }));
    } else await dispatch(fetchDrafts());
    return { draftUniqueId: getDraftUniqueId(id, gameweek.id, sport) };
  },
);

export const editDraft = operation(
  types.editDraft,
  async ({ draftName, draftId }, { getState, dispatch, rejectWithValue }) => {
    const { gameweek, sport } = whereOf(getState());
    if (!gameweek) return rejectWithValue(NO_GAMEWEEK);
    const body = { gw_number: gameweek.GwNumber, name: draftName, sport, target: '' };
    const endpoint = pathOf(POST_EDIT_DRAFT, draftId);
    const result = await dispatch(change({ api, endpoint, method: RestMethods.Put, body }));
    return result ? { draftName, draftId, gameweekId: gameweek.id, sport } : rejectWithValue(NO_ANSWER);
  },
);

export const deleteDraft = operation(
  types.deleteDraft,
  async ({ draftId }, { getState, dispatch, rejectWithValue }) => {
    const { gameweek, sport } = whereOf(getState());
    if (!gameweek) return rejectWithValue(NO_GAMEWEEK);
    const drafts =
      sport === Sports.VexaloFootball ? selectAllFootballDrafts(getState()) : selectAllLineupBuilderDrafts(getState());
    const endpoint = pathOf(DELETE_DRAFT, draftId);
    const result = await dispatch(change({ api, endpoint, method: RestMethods.Delete }, 'filters.error'));
    return result ? { draftId, gameweekId: gameweek.id, sport, drafts } : rejectWithValue(NO_ANSWER);
  },
);

export const removeAllLineups = operation(
  types.removeAllLineups,
  async ({ draftId }, { getState, dispatch, rejectWithValue }) => {
    const { gameweek, sport } = whereOf(getState());
    if (!gameweek) return rejectWithValue(NO_GAMEWEEK);
    const body = { gw_number: gameweek.GwNumber, sport, created_for: '' };
    const endpoint = `${pathOf(REMOVE_ALL_LINEUPS, draftId)}/deleteLineups`;
    const result = await dispatch(change({ api, endpoint, method: RestMethods.Post, body }, 'filters.error'));
    return result ? { draftId, gameweekId: gameweek.id, sport } : rejectWithValue(NO_ANSWER);
  },
);

const copyDraft = async (
  { draft_id, draft_name }: { draft_id: string; draft_name?: string },
  { getState, dispatch }: ThunkContext,
) => {
  const { gameweek, sport } = whereOf(getState());
  if (!gameweek) return undefined;
  const body = { gw_number: gameweek.GwNumber, id: draft_id, name: draft_name, sport, target: '' };
  const endpoint = `${pathOf(POST_DUPLICATE_DRAFT, draft_id)}/duplicate`;
  const result = await dispatch(change<NewDraft>({ api, endpoint, method: RestMethods.Post, body }));
  const id = result && recordOf(result)?.id;
  return id ? { newDraftId: id, gameweekId: gameweek.id, sport } : undefined;
};

export const duplicateFootballDraft = operation(types.duplicateFootballDraft, async ({ draft }, context) => {
  const copy = await copyDraft(draft, context);
  if (!copy) return context.rejectWithValue(NO_ANSWER);
  await context.dispatch(fetchFootballLiteDrafts());
  void context.dispatch(fetchAllLineupsForDraft({ draftId: copy.newDraftId }));
  return { draftUniqueId: getDraftUniqueId(copy.newDraftId, copy.gameweekId, copy.sport) };
});

/** The copy is not loaded: it is made of what is held. */
export const duplicateDraft = operation(types.duplicateDraft, async ({ draft }, context) => {
  const copy = await copyDraft(draft, context);
  if (!copy) return context.rejectWithValue(NO_ANSWER);
  void context.dispatch(canCreateDraft());
  return { ...copy, draft };
});
