import { apiConfig } from '@/api/apiConfig';
import {
  DELETE_LINEUP,
  POST_CREATE_LINEUP,
  POST_CREATE_BASEBALL_LINEUP,
  POST_CREATE_BASKETBALL_LINEUP,
} from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods, type ApiRequest, type ApiResultRecord } from '@/api/QBApi';
import { createSessionMap, createSessionSet, currentSession } from '@/api/session';
import { Sports } from '@/constants/sports';
import type {
  AnyLineupRecord,
  DraftLineupAnswer,
  FootballLineupBuilderLineupRecord,
  LineupBuilderCardRecord,
  LineupBuilderLineupRecord,
} from '@/records/lineupBuilder';
import { createQueue } from '@/store/createQueue';
import { operation } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { tell, withdrawRefusal } from '@/store/utils/tell';
import { getDivisionShortName } from '@/utils/lineupBuilderIds';
import { getLineupCaptainTokenId, getLineupCardsByPosition, isFootballLineup } from '@/utils/lineupCards';
import { within } from '@/utils/within';
import {
  changeDraft,
  fetchAllLineupsForDraft,
  findFootballLineup,
  findLineup,
  reloadDraft,
  reloadDrafts,
  removals,
} from './draftOperations';
import { selectDraftById, selectGameweekOfDraft } from './draftSelectors';
import * as types from './operationTypes';
import { findCompetition } from './selectedLineup';
import { selectLineupBuilderSelectedLineupId } from './selectors';

const api = apiConfig.decisionApi;
// What a save is rejected with: the text that tells why.
const REFUSED = 'errors.saveFailed';
export const DRAFT_GONE = 'app.gone';
const PLACE_TAKEN = 'app.placeTaken';
/** In milliseconds, to learn why a save was refused. The manager waits for what became of it. */
const SHORT_LOOK = 2000;
const refusalOf = (result: ApiResultRecord<unknown>) => (result.status === 404 ? DRAFT_GONE : REFUSED);

const lineupsPath = (endpoint: string, draftId: string) => `${endpoint}/${encodeURIComponent(draftId)}/lineups`;

const cardsInBody = (lineup: FootballLineupBuilderLineupRecord) => ({
  captain: getLineupCaptainTokenId(lineup),
  cards: Object.values(getLineupCardsByPosition(lineup)).map((entry) => entry?.card.TokenId ?? null),
});
const footballBody = (lineup: FootballLineupBuilderLineupRecord) => ({
  ...cardsInBody(lineup),
  createdFor: '',
  divisionId: lineup.competitionId,
  draftId: lineup.draft_id,
  managerTeamId: lineup.managerTeam?.id,
  teamNumber: lineup.lineupTeamNumber,
});

const hasSameCards = (lineup: FootballLineupBuilderLineupRecord, cards?: (LineupBuilderCardRecord | null)[] | null) =>
  JSON.stringify(cardsInBody({ ...lineup, cards: (cards ?? []).filter((entry) => entry?.card) })) ===
  JSON.stringify(cardsInBody(lineup));

/** Each lineup has its own, so that the server ends with the newest of its changes. */
const queues = createSessionMap<ReturnType<typeof createQueue>>();
const queueOf = (id: string) => {
  const queue = queues.get(id) ?? createQueue();
  queues.set(id, queue);
  return queue;
};
/** `refuse` hears of a change that gave nothing, unless the manager has signed out meanwhile. */
const inTurn = <Changed>(lineup: AnyLineupRecord, change: () => Promise<Changed | undefined>, refuse = () => {}) => {
  const queue = queueOf(lineup.id);
  const session = currentSession();
  const removal = removals.get(lineup.draftUniqueId);
  if (removal) void queue(() => removal);
  return queue(async () => {
    const changed = await change().catch(() => undefined); // an odd answer tells nothing
    if (!changed && session === currentSession()) refuse();
    return changed;
  }, lineup.draftUniqueId);
};

/** What the server calls the lineups that were begun here. A screen may still know one by its first id. */
const savedIds = createSessionMap<string>();
const noteSavedId = (id: string, savedId: string) => {
  savedIds.set(id, savedId);
  const queue = queues.get(id);
  if (queue) queues.set(savedId, queue);
};
const asSaved = (lineup: FootballLineupBuilderLineupRecord) => {
  const id = savedIds.get(lineup.id);
  return id ? { ...lineup, id, saved: true } : lineup;
};

/** By lineup id: finds what a first save has made whose outcome isn't known. */
const unanswered = createSessionMap<() => ReturnType<typeof findFootballLineup>>();

/** A lineup as the server has it, or as a new one; nothing while it isn't known whether a save has reached the server. */
const settle = async (given: FootballLineupBuilderLineupRecord) => {
  const find = unanswered.get(given.id);
  const made = find ? await find() : null;
  if (made === undefined) return undefined;
  unanswered.delete(given.id);
  if (made) noteSavedId(given.id, made.id);
  return asSaved(given);
};

/**
 * Where no answer comes, it looks for a lineup with these cards: a new one is one that nobody knew before. The manager
 * may want the same cards twice in a competition: so that each finds its own, one waits for the other.
 */
const sendFootball = async (getState: () => RootState, lineup: FootballLineupBuilderLineupRecord) => {
  const path = lineupsPath(POST_CREATE_LINEUP, lineup.draft_id);
  const known = getState().lineups.entities;
  const isIt = (id: string) => (lineup.saved ? id === lineup.id : !known[id] && ![...savedIds.values()].includes(id));
  const findDone = () =>
    findFootballLineup({ getState }, lineup, ({ id, cards }) => isIt(id) && hasSameCards(lineup, cards));
  if (!lineup.saved) unanswered.set(lineup.id, findDone);
  const result = await queueOf(lineup.parentCompetitionId + JSON.stringify(cardsInBody(lineup)))(() =>
    QBApi<{ id?: string }>({
      api,
      endpoint: lineup.saved ? `${path}/id/${encodeURIComponent(lineup.id)}` : `${path}/new`,
      method: lineup.saved ? RestMethods.Put : RestMethods.Post,
      body: footballBody(lineup),
      findDone,
      isPatient: true,
    }),
  );
  if (result && (result.status ?? 500) < 500) unanswered.delete(lineup.id);
  return result;
};

/**
 * By another phone: the competition has all the lineups that it takes, or one of this team. Without a team the lineup has
 * the id of the competition, which may also be its first team's.
 */
const isPlaceTaken = (state: RootState, lineup: FootballLineupBuilderLineupRecord) => {
  const { hasMaxEntriesReached, multiEntryTeams } = findCompetition(state, lineup) ?? {};
  const used = lineup.lineupTeamNumber === undefined ? [] : multiEntryTeams?.used;
  return hasMaxEntriesReached || used?.some((team) => team?.competitionId === lineup.competitionId);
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
      const lineup = await settle(given);
      if (!lineup) return undefined;
      let result = await sendFootball(getState, lineup);
      // Another phone has deleted it: it is made anew.
      if (lineup.saved && hasError(result) && result.status === 404)
        result = await sendFootball(getState, { ...given, saved: false });
      if (!result) return undefined;
      if (hasError(result)) {
        refusal = refusalOf(result);
        if (!result.status || refusal !== REFUSED) return undefined;
        const reload = dispatch(fetchAllLineupsForDraft({ draftUniqueId: given.draftUniqueId }));
        if (lineup.saved) return undefined;
        await within(SHORT_LOOK, reload);
        if (isPlaceTaken(getState(), lineup)) refusal = PLACE_TAKEN;
        return undefined;
      }
      noteSavedId(given.id, recordOf(result)?.id ?? lineup.id);
      return asSaved(given);
    };
    const refuse = () => {
      // Until a save succeeds, it stands here by its first id.
      const lineup = getState().lineups.edits[given.id] ? given : asSaved(given);
      dispatch(types.saveRefused({ lineup, requestId }));
    };
    const lineup = await inTurn(given, save, refuse);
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

type Cards = DraftLineupAnswer['cards'];
const tokensOf = (cards: Cards) => String((cards ?? []).flatMap((entry) => entry?.card?.TokenId ?? []).sort());

/** By place: the cards that the manager has put there or has seen there. Others are another phone's, and stay. */
const knownCards = createSessionSet();
const noteCards = ({ id }: LineupBuilderLineupRecord, ...lists: Cards[]) =>
  lists.forEach((cards) => knownCards.add(id + tokensOf(cards)));
const isKnown = ({ id }: LineupBuilderLineupRecord, there?: DraftLineupAnswer) =>
  !there || knownCards.has(id + tokensOf(there.cards));

/** Looks before each try whether another phone has filled the place: then it gives nothing. */
const sendNew = async (getState: () => RootState, lineup: LineupBuilderLineupRecord, request: ApiRequest<object>) => {
  const session = currentSession();
  let isTaken = false;
  const findDone = async () => {
    const there = await findLineup({ getState }, lineup);
    isTaken = !isKnown(lineup, there);
    if (isTaken) return undefined;
    return there && tokensOf(there.cards) === tokensOf(lineup.cards) ? {} : null;
  };
  await findDone();
  if (isTaken || session !== currentSession()) return undefined;
  const result = await QBApi({ ...request, findDone, isPatient: true, isHarmless: true });
  return isTaken ? undefined : result;
};

/** Of basketball or baseball. It takes the place of the one before it, which a new one may not do unseen. */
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
      noteCards(lineup, lineup.cards, lineup.cardsBefore);
      const result = await (lineup.cardsBefore ? sendNew(getState, lineup, request) : QBApi(request));
      refusal = result ? refusalOf(result) : PLACE_TAKEN;
      if (!result) dispatch(reloadDraft(lineup.draftUniqueId));
      return !!result?.success;
    };
    const isSaved = await inTurn(lineup, save, () => dispatch(types.saveRefused({ lineup, requestId })));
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
  async ({ lineup: given }, { dispatch, rejectWithValue }) => {
    if (!isFootballLineup(given)) return rejectWithValue(REFUSED);
    withdrawRefusal();
    const remove = async () => {
      const lineup = await settle(given);
      if (!lineup?.saved) return lineup;
      // The main part of the API: it is saved by another one.
      const endpoint = `${lineupsPath(DELETE_LINEUP, lineup.draft_id)}/id/${encodeURIComponent(lineup.id)}`;
      return hasError(await QBApi({ endpoint, method: RestMethods.Delete })) ? undefined : lineup;
    };
    const deleted = await inTurn(given, remove, () => dispatch(tell('filters.error')));
    // Where no answer came, it may be gone all the same.
    if (deleted?.saved !== false) dispatch(reloadDraft(given.draftUniqueId));
    if (!deleted) return rejectWithValue(REFUSED);
    return { lineup: deleted };
  },
  { condition: isNotLeaving },
);

/** As many as basketball's slots, also for baseball. */
const EMPTY_LINEUP = Array.from({ length: 5 }, () => null);

/**
 * Of basketball or baseball: an empty lineup takes its place, unless another phone has put other cards there since. Those
 * are shown first, and may then be deleted as well.
 */
export const deleteLineup = operation(
  types.lineupDeleted,
  async ({ lineup }, { getState, dispatch, rejectWithValue }) => {
    if (isFootballLineup(lineup)) return rejectWithValue(REFUSED);
    const request = americanRequest(getState(), lineup, EMPTY_LINEUP);
    noteCards(lineup, lineup.cards, getState().lineups.entities[lineup.id]?.cards);
    const remove = async () => {
      const session = currentSession();
      const there = await findLineup({ getState }, lineup);
      if (session !== currentSession()) return undefined;
      if (isKnown(lineup, there)) return dispatch(changeDraft(request, 'filters.error'));
      dispatch(tell('filters.error'));
      return undefined;
    };
    const isDeleted = await inTurn(lineup, remove);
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
