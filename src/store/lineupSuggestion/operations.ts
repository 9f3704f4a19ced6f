import { apiConfig } from '@/api/apiConfig';
import {
  GET_OPTIMAL_LINEUP_ENDPOINT,
  GET_OPTIMAL_BASEBALL_LINEUP_ENDPOINT,
  POST_SUGGEST_FOOTBALL_LINEUP,
} from '@/api/endpoints';
import { getList, QBApi, getData, RestMethods } from '@/api/QBApi';
import { LONG_LOADING_TIME_MS, type SuggestedPlayers } from '@/constants/lineupSuggestion';
import { Sports } from '@/constants/sports';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import type {
  SuggestionAnswerRecord,
  SuggestedBaseballPlayerRecord,
  SuggestedBasketballPlayerRecord,
  SuggestedFootballPlayerRecord,
  SuggestionRequestRecord,
  SuggestionSettingsRecord,
} from '@/records/lineupSuggestion';
import { createOperation } from '@/store/createOperation';
import { waitForQueuedChanges } from '@/store/createQueue';
import { registerRequest, watchForNewerRequest, markAsChanged } from '@/store/latestRequest';
import { setLineupCards } from '@/store/lineupBuilder/lineupsSlice';
import { normalizeAmericanCandidates, normalizeFootballCandidates } from '@/store/lineupBuilder/normalizeCandidates';
import {
  selectLineupBuilderSelectedCompetitionId,
  selectLineupBuilderSelectedLineup,
} from '@/store/lineupBuilder/selectedLineup';
import { selectIsLineupBuilderFootball, selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import type { AppThunk, RootState } from '@/store/store';
import { selectVexaloId } from '@/store/user/selectors';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { isFootballLineup } from '@/utils/lineupCards';
import { getCardCost } from '@/utils/lineupCosts';
import { getDiscardedFootballPlayerId } from '@/utils/suggestedLineups';
import { withTimeout } from '@/utils/withTimeout';
import {
  discardedPlayerTakenBack,
  discardPlayer,
  newCombinationSelected,
  previousLineupRestored,
  setIsLongLoadingTime,
  setLockedCardsIds,
  takeBackAllDiscardedPlayers,
  toggleLockCard,
  updateSuggestionSettings,
} from './lineupSuggestionSlice';
import * as types from './operationTypes';
import { selectBaseballSuggestionQuery, selectBasketballSuggestionQuery } from './requests';
import {
  selectLatestLineup,
  selectLatestLineupFootball,
  selectLineupSuggestionIsLoading,
  selectNextCombination,
  selectSuggestedCaptainCardId,
  selectSuggestedPlayersFilter,
} from './selectors';

const api = apiConfig.suggestionApi;
const SUGGESTION_REQUEST_KEY = 'lineupSuggestion';
const NO_RESPONSE_ERROR = 'No response';
/**
 * Maximum time that a suggestion request waits for pending saves. If the server doesn't respond, a save can take
 * minutes to fail.
 */
const MAX_SAVE_WAIT_MS = 10_000;

const createFootballRequestBody = (state: RootState): SuggestionRequestRecord => {
  const lineup = selectLineupBuilderSelectedLineup(state);
  return {
    division: selectLineupBuilderSelectedCompetitionId(state),
    discarded_cards: state.lineupSuggestion.discardedPlayersIds,
    len_result: 100,
    len_subset: 30,
    locked_cards: state.lineupSuggestion.lockedCardsIds,
    draft_id: lineup?.draft_id ?? '',
    lineup_id: lineup && isFootballLineup(lineup) && lineup.saved ? lineup.id : '',
    user_vexalo_id: selectVexaloId(state) ?? '',
  };
};

const fetchSuggestedCards = async <Suggested extends SuggestedBasketballPlayerRecord | SuggestedBaseballPlayerRecord>(
  endpoint: string,
) => {
  const response = getList(await QBApi<Suggested[]>({ api, endpoint }));
  return response && normalizeAmericanCandidates(response);
};

export const fetchLineupSuggestion = createOperation(
  types.fetchLineupSuggestion,
  async (_, { getState, rejectWithValue }) => {
    const state = getState();
    const lineup = selectLineupBuilderSelectedLineup(state);
    if (!lineup) return rejectWithValue('No lineup');
    const currentLineupCards = lineup.cards;
    switch (selectLineupBuilderSport(state)) {
      case Sports.VexaloFootball: {
        // The server excludes the cards in the draft's other lineups, so pending changes to those must be saved first.
        const isSignedIn = await withTimeout(MAX_SAVE_WAIT_MS, waitForQueuedChanges(lineup.draftUniqueId));
        if (isSignedIn === false) return rejectWithValue(NO_RESPONSE_ERROR);
        const request = {
          api,
          endpoint: POST_SUGGEST_FOOTBALL_LINEUP,
          method: RestMethods.Post,
          body: createFootballRequestBody(getState()),
        };
        const footballLineup = getData(await QBApi<SuggestionAnswerRecord>(request));
        if (!footballLineup?.type) return rejectWithValue(NO_RESPONSE_ERROR);
        // In browse mode, the lineup keeps the user's own cards, but the response may omit them.
        const ownCards = currentLineupCards as (SuggestedFootballPlayerRecord | null)[];
        const candidates = normalizeFootballCandidates([...ownCards, ...Object.values(footballLineup.cards ?? {})]);
        const cards = Object.fromEntries(candidates.map((candidate) => [candidate.card.TokenId, candidate]));
        return { footballLineup: { ...footballLineup, cards }, currentLineupCards };
      }
      case Sports.VexaloBasketball: {
        const endpoint = `${GET_OPTIMAL_LINEUP_ENDPOINT}?${selectBasketballSuggestionQuery(state)}`;
        const basketballLineup = await fetchSuggestedCards<SuggestedBasketballPlayerRecord>(endpoint);
        return basketballLineup ? { basketballLineup, currentLineupCards } : rejectWithValue(NO_RESPONSE_ERROR);
      }
      case Sports.VexaloBaseball: {
        const endpoint = `${GET_OPTIMAL_BASEBALL_LINEUP_ENDPOINT}?${selectBaseballSuggestionQuery(state)}`;
        const baseballLineup = await fetchSuggestedCards<SuggestedBaseballPlayerRecord>(endpoint);
        return baseballLineup ? { baseballLineup, currentLineupCards } : rejectWithValue(NO_RESPONSE_ERROR);
      }
      default:
        return rejectWithValue('No such sport');
    }
  },
  { takeLatest: SUGGESTION_REQUEST_KEY },
);

/** Fetches a new suggestion, and sets `isLongLoadingTime` if that takes long. */
export const fetchLineupSuggestionAction =
  (options: types.SuggestionOptions = {}): AppThunk =>
  async (dispatch) => {
    const request = dispatch(fetchLineupSuggestion(options));
    const hasNewerRequest = watchForNewerRequest(SUGGESTION_REQUEST_KEY);
    const timer = setTimeout(() => {
      if (!hasNewerRequest()) dispatch(setIsLongLoadingTime(true));
    }, LONG_LOADING_TIME_MS);
    await request;
    clearTimeout(timer);
  };

// Opening and closing

/**
 * Locks the cards that are already in the open lineup, except in baseball. Every suggestion keeps them until the user
 * unlocks them.
 */
const initialiseLockedPlayers = (): AppThunk<void> => (dispatch, getState) => {
  const sport = selectLineupBuilderSport(getState());
  if (sport === Sports.VexaloBaseball) return;
  const cards = (selectLineupBuilderSelectedLineup(getState())?.cards ?? []).filter((entry) => !!entry);
  const isFootball = sport === Sports.VexaloFootball;
  const lockEntries = cards.map(({ card, lineup_position }) => [
    isFootball ? lineup_position : card.TokenId,
    card.TokenId,
  ]);
  dispatch(setLockedCardsIds(Object.fromEntries(lockEntries)));
};

/** Clears the suggestion and ignores any pending response. */
export const closeLineupSuggestion = (): AppThunk<void> => (dispatch) => {
  markAsChanged(SUGGESTION_REQUEST_KEY);
  dispatch(types.resetLineupSuggestion());
};

/** Opens a new suggestion. Returns a function that closes it, unless a newer one has been opened. */
export const openLineupSuggestion = (): AppThunk<() => void> => (dispatch) => {
  const hasNewerSuggestion = registerRequest('lineupSuggestionVisit');
  dispatch(closeLineupSuggestion());
  dispatch(initialiseLockedPlayers());
  void dispatch(fetchLineupSuggestion({}));
  return () => {
    if (!hasNewerSuggestion()) dispatch(closeLineupSuggestion());
  };
};

/** Copies the current suggestion to the open lineup, unless the suggestion is empty. */
export const continueWithSuggestedLineup = (): AppThunk<void> => (dispatch, getState) => {
  const state = getState();
  const lineupId = state.lineupBuilder.selectedLineupId;
  if (selectIsLineupBuilderFootball(state)) {
    const captainCardId = selectSuggestedCaptainCardId(state);
    const cards = Object.entries(selectLatestLineupFootball(state)).map(([lineup_position, entry]) => {
      if (!entry) return null;
      return { ...entry, captain: entry.card.TokenId === captainCardId, lineup_position };
    });
    if (cards.some((entry) => !!entry)) dispatch(setLineupCards({ lineupId, cards }));
    return;
  }
  const isBaseball = selectLineupBuilderSport(state) === Sports.VexaloBaseball;
  const cards = Object.entries(selectLatestLineup(state)).map(([slot, entry]): LineupBuilderCardRecord | null => {
    if (!entry) return null;
    const { card, player } = entry;
    const slotFields = isBaseball
      ? { cost: 0, lineup_position: slot }
      : { cost: getCardCost(entry), lineup_position: '' };
    return { card, player, is_captain: false, mnp: 0, ...slotFields };
  });
  if (cards.some((entry) => !!entry)) dispatch(setLineupCards({ lineupId, cards }));
};

// Discarded players

/** Discards a player in basketball and fetches a new suggestion. */
export const discardLineupSuggestionPlayer =
  (playerId: string): AppThunk<void> =>
  (dispatch) => {
    dispatch(discardPlayer(playerId));
    void dispatch(fetchLineupSuggestionAction());
  };

/**
 * Discards a player in football. Uses another combination from the last response if one fits, otherwise fetches a new
 * suggestion.
 */
export const discardLineupSuggestionFootballPlayer =
  (player: SuggestedFootballPlayerRecord): AppThunk<void> =>
  (dispatch, getState) => {
    const discardedId = getDiscardedFootballPlayerId(player);
    const combination = selectNextCombination(getState(), discardedId);
    dispatch(discardPlayer(discardedId));
    if (combination) dispatch(newCombinationSelected(combination));
    else void dispatch(fetchLineupSuggestionAction());
  };

export const takeBackDiscardedPlayer =
  (id: string): AppThunk<void> =>
  (dispatch) => {
    dispatch(discardedPlayerTakenBack(id));
    void dispatch(fetchLineupSuggestionAction({ skipPreviousLineup: true }));
  };

export const takeBackAllDiscardedPlayersAndRefetch = (): AppThunk<void> => (dispatch) => {
  dispatch(takeBackAllDiscardedPlayers());
  void dispatch(fetchLineupSuggestionAction({ skipPreviousLineup: true }));
};

/**
 * Locks or unlocks a card. This refetches the alternatives in football, because they depend on the locked cards. In
 * other sports, it only restarts a pending request, which was sent with the previous locks.
 */
export const toggleLock =
  (cardId: string, position?: string): AppThunk<void> =>
  (dispatch, getState) => {
    const isFootball = selectIsLineupBuilderFootball(getState());
    dispatch(toggleLockCard({ cardId, position: isFootball ? position : undefined }));
    if (isFootball) void dispatch(fetchLineupSuggestionAction({ skipPreviousLineup: true, skipLineupUpdate: true }));
    else if (selectLineupSuggestionIsLoading(getState())) void dispatch(fetchLineupSuggestionAction());
  };

/** Restores the previous suggestion. In football, its alternatives have to be fetched again. */
export const revertPreviousLineup = (): AppThunk<void> => (dispatch, getState) => {
  dispatch(previousLineupRestored());
  if (selectIsLineupBuilderFootball(getState())) void dispatch(fetchLineupSuggestionAction({ skipLineupUpdate: true }));
};

// Basketball settings

export const updateSuggestionsSettingsAndRefetch =
  (changes: Partial<SuggestionSettingsRecord>): AppThunk<void> =>
  (dispatch) => {
    dispatch(updateSuggestionSettings(changes));
    void dispatch(fetchLineupSuggestionAction());
  };

export const updateSuggestedPlayers =
  (option: SuggestedPlayers): AppThunk<void> =>
  (dispatch, getState) => {
    const suggestedPlayers = selectSuggestedPlayersFilter(getState());
    dispatch(
      updateSuggestionsSettingsAndRefetch({ suggestedPlayers: getNewValuesOnPressItem(suggestedPlayers, option) }),
    );
  };
