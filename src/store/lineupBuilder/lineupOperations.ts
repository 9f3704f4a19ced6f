import { apiConfig } from '@/api/apiConfig';
import { DELETE_LINEUP, POST_CREATE_LINEUP, POST_CREATE_MLB_LINEUP, POST_CREATE_NBA_LINEUP } from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { currentSession } from '@/api/session';
import { Sports } from '@/constants/sports';
import type {
  FootballLineupBuilderLineupRecord,
  LineupBuilderCardRecord,
  LineupBuilderLineupRecord,
} from '@/records/lineupBuilder';
import { changesEnded, createQueue } from '@/store/createQueue';
import { selectFullGameweekById } from '@/store/gameweeks/calendarSelectors';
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
  withCaptain,
} from '@/utils/lineupCards';
import { fetchAllLineupsForDraft, fetchDraft } from './draftOperations';
import { selectLineupBuilderDraftById } from './draftSelectors';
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

/** Each lineup has its own, so that the server ends with the newest of its changes. */
const queues = new Map<string, ReturnType<typeof createQueue>>();
/** `refuse` hears of a change that gave nothing, unless the manager has signed out meanwhile. */
const inTurn = <Changed>(id: string, change: () => Promise<Changed | undefined>, refuse = () => {}) => {
  const queue = queues.get(id) ?? createQueue();
  queues.set(id, queue);
  const session = currentSession();
  return queue(async () => {
    const changed = await change();
    if (!changed && session === currentSession()) refuse();
    return changed;
  });
};

/** What the server calls the lineups that were begun here. A screen may still know one by its first id. */
const savedIds = new Map<string, string>();
const noteSavedId = (id: string, savedId: string) => {
  savedIds.set(id, savedId);
  const queue = queues.get(id);
  if (queue) queues.set(savedId, queue);
};
const asSaved = (lineup: FootballLineupBuilderLineupRecord) => {
  const id = savedIds.get(lineup.id);
  return id ? { ...lineup, id, saved: true } : lineup;
};

/** Without cards a lineup is deleted. */
export const saveFootballLineup = operation(
  types.saveFootballLineup,
  async ({ lineup: given, newCaptainTokenId, skipFetchDraft }, { getState, dispatch, rejectWithValue }) => {
    if (!canSave(getState())) return rejectWithValue(NOBODY);
    const draftId = given.draft_id;
    if (!given.cards.some((entry) => !!entry)) {
      void dispatch(deleteFootballLineup({ lineup: given }));
      return rejectWithValue(REFUSED);
    }
    const save = async () => {
      const lineup = asSaved(given);
      const path = lineupsPath(POST_CREATE_LINEUP, draftId);
      const result = await QBApi<{ id?: string }>({
        api,
        endpoint: lineup.saved ? `${path}/id/${encodeURIComponent(lineup.id)}` : `${path}/new`,
        method: lineup.saved ? RestMethods.Put : RestMethods.Post,
        body: footballBody(lineup, draftId, newCaptainTokenId),
      });
      if (hasError(result)) return undefined;
      const newLineupId = recordOf(result)?.id ?? lineup.id;
      noteSavedId(given.id, newLineupId);
      return { lineup, newLineupId };
    };
    const changed = await inTurn(given.id, save, () => {
      const cards = newCaptainTokenId ? withCaptain(given.cards, newCaptainTokenId) : given.cards;
      dispatch(types.saveRefused({ lineup: { ...asSaved(given), cards } }));
    });
    if (!changed) return rejectWithValue(REFUSED);
    if (!skipFetchDraft) void dispatch(fetchAllLineupsForDraft({ draftId }));
    return { ...changed, draftId, newCaptainTokenId };
  },
);

const americanRequest = (
  state: RootState,
  { competition, draft_id: draftId, draftUniqueId }: LineupBuilderLineupRecord,
  lineup: (LineupBuilderCardRecord | null)[],
) => ({
  api,
  endpoint:
    selectLineupBuilderSport(state) === Sports.VexaloBasketball ? POST_CREATE_NBA_LINEUP : POST_CREATE_MLB_LINEUP,
  method: RestMethods.Post,
  body: {
    division: getDivisionShortName(competition.competition_id),
    draftId,
    // Another gameweek may be the next one since the lineup was opened.
    gwNumber:
      selectFullGameweekById(state, selectLineupBuilderDraftById(state, draftUniqueId)?.gameweekId ?? '')?.GwNumber ??
      0,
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
    const draftId = lineup.draft_id;
    const request = americanRequest(getState(), lineup, lineup.cards);
    const isSaved = await inTurn(
      lineup.id,
      async () => !hasError(await QBApi(request)),
      () => dispatch(types.saveRefused({ lineup })),
    );
    if (!isSaved) return rejectWithValue(REFUSED);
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
  async ({ lineup: given }, { getState, dispatch, rejectWithValue }) => {
    if (!canSave(getState()) || !isFootballLineup(given)) return rejectWithValue(NOBODY);
    const deleted = await inTurn(given.id, async () => {
      const lineup = asSaved(given);
      if (!lineup.saved) return lineup;
      // The main part of the API: it is saved by another one.
      const endpoint = `${lineupsPath(DELETE_LINEUP, lineup.draft_id)}/id/${encodeURIComponent(lineup.id)}`;
      return (await dispatch(change({ endpoint, method: RestMethods.Delete }, 'filters.error'))) && lineup;
    });
    if (!deleted) return rejectWithValue(REFUSED);
    if (deleted.saved) void dispatch(fetchAllLineupsForDraft({ draftId: deleted.draft_id }));
    return { lineup: deleted };
  },
);

/** As many as basketball's slots, also for baseball. */
const EMPTY_LINEUP = Array.from({ length: 5 }, () => null);

/** Of basketball or baseball: an empty lineup takes its place. */
export const deleteLineup = operation(
  types.lineupDeleted,
  async ({ lineup }, { getState, dispatch, rejectWithValue }) => {
    if (!canSave(getState()) || isFootballLineup(lineup)) return rejectWithValue(NOBODY);
    const sport = selectLineupBuilderSport(getState());
    const request = americanRequest(getState(), lineup, EMPTY_LINEUP);
    const isDeleted = await inTurn(lineup.id, () => dispatch(change(request, 'filters.error')));
    return isDeleted ? { lineup, sport } : rejectWithValue(REFUSED);
  },
);

/** Back from a lineup: what the server has of it counts again. One that was just begun goes, unless it is being saved. */
export const leaveLineup = (): PlainOperation<void> => (dispatch, getState) => {
  const lineup = selectLineupBuilderSelectedLineup(getState());
  if (!lineup) return;
  const { id, draft_id: draftId } = lineup;
  dispatch(types.lineupLeft({ lineupId: id }));
  void changesEnded().then(() => {
    if (isFootballLineup(lineup)) void dispatch(fetchAllLineupsForDraft({ draftId }));
    else void dispatch(fetchDraft({ draftId }));
  });
};

/** Back from the summary of a lineup: what of it was changed and never saved is not to look saved. */
export const leaveSummary = (): PlainOperation<void> => (dispatch, getState) => {
  const { footballLineupBuilderLineups, lineupBuilder } = getState();
  if (footballLineupBuilderLineups.unsent[lineupBuilder.selectedLineupId]) dispatch(leaveLineup());
};
