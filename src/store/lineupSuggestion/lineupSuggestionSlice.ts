import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { FootballSuggestionTypes, GamesImportance, PreferredProjection } from '@/constants/lineupBuilder';
import { SuggestedLineup, SuggestedPlayers, SuggestionActions } from '@/constants/lineupSuggestion';
import type {
  FootballCombination,
  SuggestionAnswerRecord,
  SlotCards,
  SuggestionSettingsRecord,
} from '@/records/lineupSuggestion';
import { ASKED_AGAIN } from '@/store/operation';
import { continueHistories, restartHistories, type SlotHistories } from '@/utils/slotHistories';
import { getEmptyPositions, getFootballLineupToBrowse, getOrderedBasketballLineup } from '@/utils/suggestedLineups';
import { fetchLineupSuggestion, resetLineupSuggestion } from './operationTypes';

const DEFAULT_SUGGESTION_SETTINGS: SuggestionSettingsRecord = {
  gamesImportance: GamesImportance.Moderately,
  preferredProjection: PreferredProjection.Regular,
  suggestedPlayers: [SuggestedPlayers.Questionable],
};

/** What the manager wants of a suggestion. */
interface Wishes {
  settings: SuggestionSettingsRecord;
  /** In the order in which they were discarded: football's own ids, else those of players. */
  discardedPlayersIds: string[];
}
/** A suggested lineup, and the wishes that it answers: with the lineup, they can be taken up again. */
interface Suggestion extends Wishes {
  cardsIds: SlotCards;
}

const initialState = {
  settings: DEFAULT_SUGGESTION_SETTINGS,
  discardedPlayersIds: [] as string[],
  /** The cards that every suggestion keeps: in football by position, else by their own ids. */
  lockedCardsIds: {} as Record<string, string>,

  latestSuggestion: null as Suggestion | null,
  previousSuggestion: null as Suggestion | null,
  selectedSuggestedLineup: SuggestedLineup.Current as SuggestedLineup,
  lastActionOnSuggestion: null as SuggestionActions | null,
  lineupCardsIdsHistory: {} as SlotHistories,
  /** What football's last answer offers beside the lineup. */
  footballOffer: null as Omit<SuggestionAnswerRecord, 'cards' | 'pick_score_map'> | null,
  /** The positions without a card, until the manager has been told. */
  emptyPositions: [] as string[],

  isLoading: false,
  isLongLoadingTime: false,
  isError: false,

  lockModeEnabled: false,
  showCardBack: false,
};
type State = typeof initialState;

const suggestionOf = ({ settings, discardedPlayersIds }: State, cardsIds: SlotCards): Suggestion => ({
  cardsIds,
  settings,
  discardedPlayersIds,
});

const replaceLineup = (state: State, cardsIds: SlotCards) => {
  state.previousSuggestion = state.latestSuggestion;
  state.latestSuggestion = suggestionOf(state, cardsIds);
  state.lineupCardsIdsHistory = continueHistories(state.lineupCardsIdsHistory, cardsIds);
};

const applyFootball = (
  state: State,
  answer: SuggestionAnswerRecord,
  { payload, meta }: ReturnType<typeof fetchLineupSuggestion.fulfilled>,
) => {
  const { skipLineupUpdate = false } = meta.arg;
  const { type, combinations, cards_by_position, has_more_players_combinations } = answer;
  state.footballOffer = { type, combinations, cards_by_position, has_more_players_combinations };
  if (type === FootballSuggestionTypes.Browse) {
    const cardsIds = getFootballLineupToBrowse(answer, payload.currentLineupCards);
    state.latestSuggestion = suggestionOf(state, cardsIds);
    state.lineupCardsIdsHistory = restartHistories({}, cardsIds);
  }
  if (skipLineupUpdate) return;
  const best = combinations?.[0]?.TokenIds;
  if (type === FootballSuggestionTypes.Discard && best) replaceLineup(state, best);
  state.emptyPositions = getEmptyPositions(state.latestSuggestion?.cardsIds);
};

/** What is suggested for the lineup that the manager is building, and how he steers it. */
export const lineupSuggestionSlice = createSlice({
  name: 'lineupSuggestion',
  initialState,
  reducers: {
    discardPlayer: (state, { payload }: PayloadAction<string>) => {
      // Once, however often he is pressed before the next lineup comes.
      if (!state.discardedPlayersIds.includes(payload)) state.discardedPlayersIds.push(payload);
      state.lastActionOnSuggestion = SuggestionActions.DiscardPlayer;
    },
    discardedPlayerTakenBack: (state, { payload }: PayloadAction<string>) => {
      state.discardedPlayersIds = state.discardedPlayersIds.filter((id) => id !== payload);
    },
    takeBackAllDiscardedPlayers: (state) => {
      state.discardedPlayersIds = [];
    },
    newCombinationSelected: (state, { payload }: PayloadAction<FootballCombination>) =>
      replaceLineup(state, payload.TokenIds),
    /** Puts another card at a position; with `unshiftCard` it is one that came before. */
    cardBrowsed: (
      state,
      { payload }: PayloadAction<{ newCardId: string; position: string; unshiftCard?: boolean }>,
    ) => {
      const { newCardId, position, unshiftCard = false } = payload;
      if (!state.latestSuggestion) return;
      const cardsIds = { ...state.latestSuggestion.cardsIds, [position]: newCardId };
      state.latestSuggestion.cardsIds = cardsIds;
      const follow = unshiftCard ? restartHistories : continueHistories;
      state.lineupCardsIdsHistory = follow(state.lineupCardsIdsHistory, cardsIds);
    },
    updateSuggestionSettings: (state, { payload }: PayloadAction<Partial<SuggestionSettingsRecord>>) => {
      state.settings = { ...state.settings, ...payload };
      state.lastActionOnSuggestion = SuggestionActions.UpdateSettings;
    },

    setSelectedSuggestedLineup: (state, { payload }: PayloadAction<SuggestedLineup>) => {
      const isPrevious = payload === SuggestedLineup.Previous;
      const shown = isPrevious ? state.previousSuggestion : state.latestSuggestion;
      if (!shown || payload === state.selectedSuggestedLineup) return;
      const follow = isPrevious ? restartHistories : continueHistories;
      state.lineupCardsIdsHistory = follow(state.lineupCardsIdsHistory, shown.cardsIds);
      state.selectedSuggestedLineup = payload;
    },
    /** The previous suggestion is the current one again, with what the manager wanted then. */
    previousLineupReverted: (state) => {
      const { previousSuggestion: previous } = state;
      if (!previous) return;
      const isIn = (cardId: string) => Object.values(previous.cardsIds).includes(cardId);
      state.settings = previous.settings;
      state.discardedPlayersIds = previous.discardedPlayersIds;
      state.lockedCardsIds = Object.fromEntries(
        Object.entries(state.lockedCardsIds).filter(([, cardId]) => isIn(cardId)),
      );
      state.lineupCardsIdsHistory = continueHistories(state.lineupCardsIdsHistory, previous.cardsIds);
      state.latestSuggestion = previous;
      state.previousSuggestion = null;
      state.selectedSuggestedLineup = SuggestedLineup.Current;
      state.lastActionOnSuggestion = null;
    },

    setLockedCardsIds: (state, { payload }: PayloadAction<Record<string, string>>) => {
      state.lockedCardsIds = payload;
    },
    /** At a position of football one card at most is locked. */
    toggleLockCard: (
      { lockedCardsIds },
      { payload: { cardId, position = cardId } }: PayloadAction<{ cardId: string; position?: string }>,
    ) => {
      if (lockedCardsIds[position] === cardId) delete lockedCardsIds[position];
      else lockedCardsIds[position] = cardId;
    },
    setLineupSuggestionLockModeEnabled: (state, { payload }: PayloadAction<boolean>) => {
      state.lockModeEnabled = payload;
    },

    setIsLongLoadingTime: (state, { payload }: PayloadAction<boolean>) => {
      state.isLongLoadingTime = payload;
    },
    resetSuggestionToastMessage: (state) => {
      state.emptyPositions = [];
    },
    toggleLineupSuggestionShowCardBack: (state) => {
      state.showCardBack = !state.showCardBack;
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(fetchLineupSuggestion.pending, (state) => {
        state.isLoading = true;
        state.isLongLoadingTime = false;
        state.isError = false;
      })
      .addCase(fetchLineupSuggestion.rejected, (state, { payload }) => {
        // The manager has left the suggestion, or the app, since.
        if (payload === ASKED_AGAIN) return;
        state.isLoading = false;
        state.isLongLoadingTime = false;
        state.isError = true;
      })
      .addCase(fetchLineupSuggestion.fulfilled, (state, action) => {
        const { footballLineup, basketballLineup, baseballLineup } = action.payload;
        state.isLoading = false;
        state.isLongLoadingTime = false;
        if (footballLineup) applyFootball(state, footballLineup, action);
        if (basketballLineup)
          replaceLineup(state, getOrderedBasketballLineup(basketballLineup, state.latestSuggestion?.cardsIds));
        if (baseballLineup) {
          const placed = baseballLineup.flatMap(({ position, card }) => (position ? [[position, card.TokenId]] : []));
          const cardsIds: SlotCards = Object.fromEntries(placed);
          state.latestSuggestion = suggestionOf(state, cardsIds);
          state.lineupCardsIdsHistory = restartHistories({}, cardsIds);
        }
        if (action.meta.arg.skipPreviousLineup) state.previousSuggestion = null;
      })
      .addCase(resetLineupSuggestion, () => initialState);
  },
});

export const {
  cardBrowsed,
  discardedPlayerTakenBack,
  discardPlayer,
  newCombinationSelected,
  previousLineupReverted,
  resetSuggestionToastMessage,
  setIsLongLoadingTime,
  setLineupSuggestionLockModeEnabled,
  setLockedCardsIds,
  setSelectedSuggestedLineup,
  takeBackAllDiscardedPlayers,
  toggleLineupSuggestionShowCardBack,
  toggleLockCard,
  updateSuggestionSettings,
} = lineupSuggestionSlice.actions;
