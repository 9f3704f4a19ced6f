import { apiConfig } from '@/api/apiConfig';
import {
  DELETE_LINEUP,
  POST_CREATE_LINEUP,
  POST_CREATE_BASEBALL_LINEUP,
  POST_CREATE_BASKETBALL_LINEUP,
} from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { currentSession } from '@/api/session';
import { Sports } from '@/constants/sports';
import type {
  AnyLineupRecord,
  FootballLineupBuilderLineupRecord,
  LineupBuilderCardRecord,
  LineupBuilderLineupRecord,
} from '@/records/lineupBuilder';
import { createQueue } from '@/store/createQueue';
import { operation } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { change } from '@/store/utils/change';
import { getDivisionShortName } from '@/utils/lineupBuilderIds';
import { getLineupCaptainTokenId, getLineupCardsByPosition, isFootballLineup } from '@/utils/lineupCards';
import { reloadDraft } from './draftOperations';
import { selectGameweekOfDraft } from './draftSelectors';
import * as types from './operationTypes';
import { selectLineupBuilderSelectedLineupId } from './selectors';

const api = apiConfig.decisionApi;
const REFUSED = 'Refused';

const lineupsPath = (endpoint: string, draftId: string) => `${endpoint}/${encodeURIComponent(draftId)}/lineups`;

const footballBody = (lineup: FootballLineupBuilderLineupRecord) => ({
  captain: getLineupCaptainTokenId(lineup),
  cards: Object.values(getLineupCardsByPosition(lineup)).map((entry) => entry?.card.TokenId ?? null),
  createdFor: '',
  divisionId: lineup.competitionId,
  draftId: lineup.draft_id,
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
  async ({ lineup: given }, { dispatch, rejectWithValue, requestId }) => {
    if (!given.cards.some((entry) => !!entry)) {
      void dispatch(deleteFootballLineup({ lineup: given }));
      return rejectWithValue(REFUSED);
    }
    const save = async () => {
      const lineup = asSaved(given);
      const path = lineupsPath(POST_CREATE_LINEUP, lineup.draft_id);
      const result = await QBApi<{ id?: string }>({
        api,
        endpoint: lineup.saved ? `${path}/id/${encodeURIComponent(lineup.id)}` : `${path}/new`,
        method: lineup.saved ? RestMethods.Put : RestMethods.Post,
        body: footballBody(lineup),
      });
      if (hasError(result)) return undefined;
      noteSavedId(given.id, recordOf(result)?.id ?? lineup.id);
      return asSaved(given);
    };
    const lineup = await inTurn(given.id, save, () =>
      dispatch(types.saveRefused({ lineup: asSaved(given), requestId })),
    );
    if (!lineup) return rejectWithValue(REFUSED);
    dispatch(reloadDraft(lineup.draftUniqueId));
    return { lineup };
  },
);

const americanRequest = (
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

/** Of basketball or baseball. */
export const saveLineup = operation(
  types.saveLineup,
  async ({ lineup }, { getState, dispatch, rejectWithValue, requestId }) => {
    const request = americanRequest(getState(), lineup, lineup.cards);
    const isSaved = await inTurn(
      lineup.id,
      async () => !hasError(await QBApi(request)),
      () => dispatch(types.saveRefused({ lineup, requestId })),
    );
    if (!isSaved) return rejectWithValue(REFUSED);
    dispatch(reloadDraft(lineup.draftUniqueId));
    return { lineup };
  },
);

/** Once is enough. */
const isNotLeaving = ({ lineup }: { lineup: AnyLineupRecord }, { getState }: { getState: () => RootState }) =>
  !getState().lineups.leaving[lineup.id];

/** The server knows nothing of a lineup that was never saved. */
export const deleteFootballLineup = operation(
  types.lineupDeleted,
  async ({ lineup: given }, { dispatch, rejectWithValue }) => {
    if (!isFootballLineup(given)) return rejectWithValue(REFUSED);
    const deleted = await inTurn(given.id, async () => {
      const lineup = asSaved(given);
      if (!lineup.saved) return lineup;
      // The main part of the API: it is saved by another one.
      const endpoint = `${lineupsPath(DELETE_LINEUP, lineup.draft_id)}/id/${encodeURIComponent(lineup.id)}`;
      return (await dispatch(change({ endpoint, method: RestMethods.Delete }, 'filters.error'))) && lineup;
    });
    if (!deleted) return rejectWithValue(REFUSED);
    if (deleted.saved) dispatch(reloadDraft(deleted.draftUniqueId));
    return { lineup: deleted };
  },
  { condition: isNotLeaving },
);

/** As many as basketball's slots, also for baseball. */
const EMPTY_LINEUP = Array.from({ length: 5 }, () => null);

/** Of basketball or baseball: an empty lineup takes its place. */
export const deleteLineup = operation(
  types.lineupDeleted,
  async ({ lineup }, { getState, dispatch, rejectWithValue }) => {
    if (isFootballLineup(lineup)) return rejectWithValue(REFUSED);
    const request = americanRequest(getState(), lineup, EMPTY_LINEUP);
    const isDeleted = await inTurn(lineup.id, () => dispatch(change(request, 'filters.error')));
    if (!isDeleted) return rejectWithValue(REFUSED);
    // What was asked before would bring it back.
    dispatch(reloadDraft(lineup.draftUniqueId));
    return { lineup };
  },
  { condition: isNotLeaving },
);

/** Back from a lineup: what was changed and not saved is given up. */
export const leaveLineup = (): PlainOperation<void> => (dispatch, getState) =>
  void dispatch(types.lineupLeft({ lineupId: selectLineupBuilderSelectedLineupId(getState()) }));
