import { apiConfig } from '@/api/apiConfig';
import {
  DELETE_LINEUP,
  POST_CREATE_LINEUP,
  POST_CREATE_BASEBALL_LINEUP,
  POST_CREATE_BASKETBALL_LINEUP,
} from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods, type ApiResultRecord } from '@/api/QBApi';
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
import { changeDraft, findSavedLineup, reloadDraft, reloadDrafts } from './draftOperations';
import { selectDraftById, selectGameweekOfDraft } from './draftSelectors';
import * as types from './operationTypes';
import { selectLineupBuilderSelectedLineupId } from './selectors';

const api = apiConfig.decisionApi;
const REFUSED = 'Refused';
/** What a save is rejected with whose draft is no longer there. */
export const DRAFT_GONE = 'The draft is gone';
const refusalOf = (result: ApiResultRecord<unknown>) => (result.status === 404 ? DRAFT_GONE : REFUSED);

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

const hasSameCards = (lineup: FootballLineupBuilderLineupRecord, cards?: (LineupBuilderCardRecord | null)[] | null) =>
  JSON.stringify(footballBody({ ...lineup, cards: (cards ?? []).filter((entry) => entry?.card) })) ===
  JSON.stringify(footballBody(lineup));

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

/**
 * What the server calls the lineups that were begun here; "" for one that has gone from there. A screen may still know
 * one by its first id.
 */
const savedIds = new Map<string, string>();
const noteSavedId = (id: string, savedId: string) => {
  savedIds.set(id, savedId);
  const queue = queues.get(id);
  if (queue && savedId) queues.set(savedId, queue);
};
const asSaved = (lineup: FootballLineupBuilderLineupRecord) => {
  const id = savedIds.get(lineup.id);
  return id === undefined ? lineup : { ...lineup, id: id || lineup.id, saved: !!id };
};

/** As `findSavedLineup`. Another lineup that was begun for the same place is not taken for this one. */
const findSaved = async (context: Parameters<typeof findSavedLineup>[0], given: FootballLineupBuilderLineupRecord) => {
  const there = await findSavedLineup(context, given);
  const isAnother = !!there && there.id !== asSaved(given).id && [...savedIds.values()].includes(there.id);
  return isAnother ? undefined : there;
};

const sendFootball = (lineup: FootballLineupBuilderLineupRecord) => {
  const path = lineupsPath(POST_CREATE_LINEUP, lineup.draft_id);
  return QBApi<{ id?: string }>({
    api,
    endpoint: lineup.saved ? `${path}/id/${encodeURIComponent(lineup.id)}` : `${path}/new`,
    method: lineup.saved ? RestMethods.Put : RestMethods.Post,
    body: footballBody(lineup),
  });
};

/** Without cards a lineup is deleted. */
export const saveFootballLineup = operation(
  types.saveFootballLineup,
  async ({ lineup: given }, { dispatch, getState, rejectWithValue, requestId }) => {
    if (!given.cards.some((entry) => !!entry)) {
      void dispatch(deleteFootballLineup({ lineup: given }));
      return rejectWithValue(REFUSED);
    }
    let refusal = REFUSED;
    const save = async () => {
      let result = await sendFootball(asSaved(given));
      if (hasError(result)) {
        refusal = refusalOf(result);
        const { id, saved } = asSaved(given);
        const there = await findSaved({ getState }, given);
        if (there === undefined) return undefined;
        const isKnown = there ? saved && there.id === id : !saved;
        noteSavedId(given.id, there?.id ?? '');
        // It was saved, and the answer was lost.
        if (there && hasSameCards(given, there.cards)) return asSaved(given);
        // Else it was changed since, or another phone has deleted it, and it is made anew.
        if (isKnown) return undefined;
        result = await sendFootball(asSaved(given));
      }
      if (hasError(result)) return undefined;
      noteSavedId(given.id, recordOf(result)?.id ?? asSaved(given).id);
      return asSaved(given);
    };
    const lineup = await inTurn(given.id, save, () =>
      dispatch(types.saveRefused({ lineup: asSaved(given), requestId })),
    );
    if (!lineup) return rejectWithValue(refusal);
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
    let refusal = REFUSED;
    const save = async () => {
      // The newest list of drafts may have come without it.
      if (!selectDraftById(getState(), lineup.draftUniqueId)) {
        refusal = DRAFT_GONE;
        return false;
      }
      const result = await QBApi(request);
      refusal = refusalOf(result);
      return result.success;
    };
    const isSaved = await inTurn(lineup.id, save, () => dispatch(types.saveRefused({ lineup, requestId })));
    if (!isSaved) return rejectWithValue(refusal);
    dispatch(reloadDraft(lineup.draftUniqueId));
    return { lineup };
  },
);

/** Once is enough. */
const isNotLeaving = ({ lineup }: { lineup: AnyLineupRecord }, { getState }: { getState: () => RootState }) =>
  !getState().lineups.leaving[lineup.id];

/** The server knows nothing of a lineup that was never sent there. */
export const deleteFootballLineup = operation(
  types.lineupDeleted,
  async ({ lineup: given }, { dispatch, getState, rejectWithValue }) => {
    if (!isFootballLineup(given)) return rejectWithValue(REFUSED);
    const wasSent = queues.has(given.id);
    const deleted = await inTurn(given.id, async () => {
      if (wasSent && !asSaved(given).saved) {
        const there = await findSaved({ getState }, given);
        if (there) noteSavedId(given.id, there.id);
      }
      const lineup = asSaved(given);
      if (!lineup.saved) return lineup;
      // The main part of the API: it is saved by another one.
      const endpoint = `${lineupsPath(DELETE_LINEUP, lineup.draft_id)}/id/${encodeURIComponent(lineup.id)}`;
      return (await dispatch(change({ endpoint, method: RestMethods.Delete }, 'filters.error'))) && lineup;
    });
    // Where no answer came, it may be gone all the same.
    if (deleted?.saved !== false) dispatch(reloadDraft(given.draftUniqueId));
    if (!deleted) return rejectWithValue(REFUSED);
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
    const isDeleted = await inTurn(lineup.id, () => dispatch(changeDraft(request, 'filters.error')));
    // What was asked before would bring it back. Where no answer came, it may be gone all the same.
    dispatch(reloadDraft(lineup.draftUniqueId));
    if (!isDeleted) return rejectWithValue(REFUSED);
    return { lineup };
  },
  { condition: isNotLeaving },
);

/** Back from a lineup: what was changed and not saved is given up. */
export const leaveLineup = (): PlainOperation<void> => (dispatch, getState) => {
  const lineupId = selectLineupBuilderSelectedLineupId(getState());
  const edit = getState().lineups.edits[lineupId];
  dispatch(types.lineupLeft({ lineupId }));
  if (!edit || edit.requestId || !queues.has(lineupId)) return;
  // A save that got no answer may have reached the server, and what was refused may belong to a deleted draft.
  dispatch(reloadDraft(edit.lineup.draftUniqueId));
  dispatch(reloadDrafts());
};
