import { apiConfig } from '@/api/apiConfig';
import {
  GET_OPTIMAL_LINEUP_ENDPOINT,
  GET_OPTIMAL_BASEBALL_LINEUP_ENDPOINT,
  POST_SUGGEST_FOOTBALL_LINEUP,
} from '@/api/endpoints';
import { listOf, QBApi, recordOf, RestMethods } from '@/api/QBApi';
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
import { askNewest, followNewest, noteChange } from '@/store/askNewest';
import { changesEnded } from '@/store/createQueue';
import { setLineupCards } from '@/store/lineupBuilder/lineupsSlice';
import {
  selectLineupBuilderSelectedCompetitionId,
  selectLineupBuilderSelectedLineup,
} from '@/store/lineupBuilder/selectedLineup';
import { selectIsLineupBuilderFootball, selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { wholeAmericanCandidates, wholeCandidates } from '@/store/lineupBuilder/wholeCandidates';
import { operation } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { selectVexaloId } from '@/store/user/selectors';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { isFootballLineup } from '@/utils/lineupCards';
import { getCardCost } from '@/utils/lineupCosts';
import { getDiscardedFootballPlayerId } from '@/utils/suggestedLineups';
import { within } from '@/utils/within';
import {
  discardedPlayerTakenBack,
  discardPlayer,
  newCombinationSelected,
  previousLineupReverted,
  setIsLongLoadingTime,
  setLockedCardsIds,
  takeBackAllDiscardedPlayers,
  toggleLockCard,
  updateSuggestionSettings,
} from './lineupSuggestionSlice';
import * as types from './operationTypes';
import { selectBaseballQuery, selectBasketballQuery } from './requests';
import {
  selectLatestLineup,
  selectLatestLineupFootball,
  selectLineupSuggestionIsLoading,
  selectNextCombination,
  selectSuggestedCaptainCardId,
  selectSuggestedPlayersFilter,
} from './selectors';

const api = apiConfig.suggestionApi;
const QUESTION = 'lineupSuggestion';
const NO_ANSWER = 'No answer';
/** In milliseconds: a save without an answer takes minutes to end. */
const LONGEST_SAVE = 10_000;

const footballBody = (state: RootState): SuggestionRequestRecord => {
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

const askForCards = async <Suggested extends SuggestedBasketballPlayerRecord | SuggestedBaseballPlayerRecord>(
  endpoint: string,
) => {
  const answer = listOf(await QBApi<Suggested[]>({ api, endpoint }));
  return answer && wholeAmericanCandidates(answer);
};

export const fetchLineupSuggestion = operation(
  types.fetchLineupSuggestion,
  async (_, { getState, rejectWithValue }) => {
    const state = getState();
    const lineup = selectLineupBuilderSelectedLineup(state);
    if (!lineup) return rejectWithValue('No lineup');
    const currentLineupCards = lineup.cards;
    switch (selectLineupBuilderSport(state)) {
      case Sports.VexaloFootball: {
        // The server leaves out the cards of all other lineups, of which one may still be on its way there.
        const isSignedIn = await within(LONGEST_SAVE, changesEnded(lineup.draftUniqueId));
        if (isSignedIn === false) return rejectWithValue(NO_ANSWER);
        const request = {
          api,
          endpoint: POST_SUGGEST_FOOTBALL_LINEUP,
          method: RestMethods.Post,
          body: footballBody(getState()),
        };
        const footballLineup = recordOf(await QBApi<SuggestionAnswerRecord>(request));
        if (!footballLineup?.type) return rejectWithValue(NO_ANSWER);
        // The manager's cards stay in a lineup to browse; the answer names only those that it offers.
        const own = currentLineupCards as (SuggestedFootballPlayerRecord | null)[];
        const named = wholeCandidates([...own, ...Object.values(footballLineup.cards ?? {})]);
        const cards = Object.fromEntries(named.map((candidate) => [candidate.card.TokenId, candidate]));
        return { footballLineup: { ...footballLineup, cards }, currentLineupCards };
      }
      case Sports.VexaloBasketball: {
        const endpoint = `${GET_OPTIMAL_LINEUP_ENDPOINT}?${selectBasketballQuery(state)}`;
        const basketballLineup = await askForCards<SuggestedBasketballPlayerRecord>(endpoint);
        return basketballLineup ? { basketballLineup, currentLineupCards } : rejectWithValue(NO_ANSWER);
      }
      case Sports.VexaloBaseball: {
        const endpoint = `${GET_OPTIMAL_BASEBALL_LINEUP_ENDPOINT}?${selectBaseballQuery(state)}`;
        const baseballLineup = await askForCards<SuggestedBaseballPlayerRecord>(endpoint);
        return baseballLineup ? { baseballLineup, currentLineupCards } : rejectWithValue(NO_ANSWER);
      }
      default:
        return rejectWithValue('No such sport');
    }
  },
  { question: QUESTION },
);

/** Asks again, and notes when the answer takes long. */
export const fetchLineupSuggestionAction =
  (question: types.SuggestionQuestion = {}): PlainOperation =>
  async (dispatch) => {
    const asked = dispatch(fetchLineupSuggestion(question));
    const outdated = followNewest(QUESTION);
    const timer = setTimeout(() => {
      if (!outdated()) dispatch(setIsLongLoadingTime(true));
    }, LONG_LOADING_TIME_MS);
    await asked;
    clearTimeout(timer);
  };

// The way in and out

/** What the lineup holds already stays in every suggestion, until the manager unlocks it. */
const initialiseLockedPlayers = (): PlainOperation<void> => (dispatch, getState) => {
  const sport = selectLineupBuilderSport(getState());
  if (sport === Sports.VexaloBaseball) return;
  const cards = (selectLineupBuilderSelectedLineup(getState())?.cards ?? []).filter((entry) => !!entry);
  const isFootball = sport === Sports.VexaloFootball;
  const locks = cards.map(({ card, lineup_position }) => [isFootball ? lineup_position : card.TokenId, card.TokenId]);
  dispatch(setLockedCardsIds(Object.fromEntries(locks)));
};

/** An answer that is still to come is for nobody. */
export const leaveLineupSuggestion = (): PlainOperation<void> => (dispatch) => {
  noteChange(QUESTION);
  dispatch(types.resetLineupSuggestion());
};

/** Gives what leaves it again: nothing happens then when the next one was opened meanwhile. */
export const openLineupSuggestion = (): PlainOperation<() => void> => (dispatch) => {
  const isReplaced = askNewest('lineupSuggestionVisit');
  dispatch(leaveLineupSuggestion());
  dispatch(initialiseLockedPlayers());
  void dispatch(fetchLineupSuggestion({}));
  return () => {
    if (!isReplaced()) dispatch(leaveLineupSuggestion());
  };
};

/** Puts the current suggestion into the lineup that the manager is building. One without any card changes nothing. */
export const continueWithSuggestedLineup = (): PlainOperation<void> => (dispatch, getState) => {
  const state = getState();
  const lineupId = state.lineupBuilder.selectedLineupId;
  if (selectIsLineupBuilderFootball(state)) {
    const captain = selectSuggestedCaptainCardId(state);
    const cards = Object.entries(selectLatestLineupFootball(state)).map(([lineup_position, entry]) => {
      if (!entry) return null;
      return { ...entry, captain: entry.card.TokenId === captain, lineup_position };
    });
    if (cards.some((entry) => !!entry)) dispatch(setLineupCards({ lineupId, cards }));
    return;
  }
  const isBaseball = selectLineupBuilderSport(state) === Sports.VexaloBaseball;
  const cards = Object.entries(selectLatestLineup(state)).map(([slot, entry]): LineupBuilderCardRecord | null => {
    if (!entry) return null;
    const { card, player } = entry;
    const place = isBaseball ? { cost: 0, lineup_position: slot } : { cost: getCardCost(entry), lineup_position: '' };
    return { card, player, is_captain: false, mnp: 0, ...place };
  });
  if (cards.some((entry) => !!entry)) dispatch(setLineupCards({ lineupId, cards }));
};

// Players who are not wanted

/** Basketball alone. */
export const discardLineupSuggestionPlayer =
  (playerId: string): PlainOperation<void> =>
  (dispatch) => {
    dispatch(discardPlayer(playerId));
    void dispatch(fetchLineupSuggestionAction());
  };

/** The last answer may hold another lineup that fits. */
export const discardLineupSuggestionFootballPlayer =
  (player: SuggestedFootballPlayerRecord): PlainOperation<void> =>
  (dispatch, getState) => {
    const discardedId = getDiscardedFootballPlayerId(player);
    const combination = selectNextCombination(getState(), discardedId);
    dispatch(discardPlayer(discardedId));
    if (combination) dispatch(newCombinationSelected(combination));
    else void dispatch(fetchLineupSuggestionAction());
  };

export const takeBackDiscardedPlayer =
  (id: string): PlainOperation<void> =>
  (dispatch) => {
    dispatch(discardedPlayerTakenBack(id));
    void dispatch(fetchLineupSuggestionAction({ skipPreviousLineup: true }));
  };

export const takeBackEveryone = (): PlainOperation<void> => (dispatch) => {
  dispatch(takeBackAllDiscardedPlayers());
  void dispatch(fetchLineupSuggestionAction({ skipPreviousLineup: true }));
};

/** Football's other combinations depend on the locks, and so does a lineup that is still to come. */
export const toggleLock =
  (cardId: string, position?: string): PlainOperation<void> =>
  (dispatch, getState) => {
    const isFootball = selectIsLineupBuilderFootball(getState());
    dispatch(toggleLockCard({ cardId, position: isFootball ? position : undefined }));
    if (isFootball) void dispatch(fetchLineupSuggestionAction({ skipPreviousLineup: true, skipLineupUpdate: true }));
    else if (selectLineupSuggestionIsLoading(getState())) void dispatch(fetchLineupSuggestionAction());
  };

/** Football's other combinations are then those of the lineup before. */
export const revertPreviousLineup = (): PlainOperation<void> => (dispatch, getState) => {
  dispatch(previousLineupReverted());
  if (selectIsLineupBuilderFootball(getState())) void dispatch(fetchLineupSuggestionAction({ skipLineupUpdate: true }));
};

// Basketball's settings

export const updateSuggestionsSettingsAndRefetch =
  (changes: Partial<SuggestionSettingsRecord>): PlainOperation<void> =>
  (dispatch) => {
    dispatch(updateSuggestionSettings(changes));
    void dispatch(fetchLineupSuggestionAction());
  };

export const updateSuggestedPlayers =
  (option: SuggestedPlayers): PlainOperation<void> =>
  (dispatch, getState) => {
    const suggestedPlayers = selectSuggestedPlayersFilter(getState());
    dispatch(
      updateSuggestionsSettingsAndRefetch({ suggestedPlayers: getNewValuesOnPressItem(suggestedPlayers, option) }),
    );
  };
