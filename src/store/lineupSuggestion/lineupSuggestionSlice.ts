import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { FootballSuggestionTypes, GamesImportance, PreferredProjection } from '@/constants/lineupBuilder';
import { SuggestedLineup, SuggestedPlayers, SuggestionActions } from '@/constants/lineupSuggestion';
import type {
  FootballCardCombination,
  SuggestionAnswerRecord,
  CardIdsBySlot,
  SuggestionSettingsRecord,
} from '@/records/lineupSuggestion';
import { SUPERSEDED } from '@/store/createOperation';
import { addLineupToHistories, resetHistoriesToLineup, type SlotHistories } from '@/utils/slotHistories';
import { getEmptyPositions, getFootballLineupToBrowse, getOrderedBasketballLineup } from '@/utils/suggestedLineups';
import { fetchLineupSuggestion, resetLineupSuggestion } from './operationTypes';

const DEFAULT_SUGGESTION_SETTINGS: SuggestionSettingsRecord = {
  gamesImportance: GamesImportance.Moderately,
  preferredProjection: PreferredProjection.Regular,
  suggestedPlayers: [SuggestedPlayers.Questionable],
};

/** What a suggestion is based on, apart from the locked cards. */
interface SuggestionInput {
  settings: SuggestionSettingsRecord;
  /**
   * Ids of the discarded players, in the order in which the user discarded them. In football, an id combines the player
   * id, scarcity and position. In basketball, it is the player id.
   */
  discardedPlayersIds: string[];
}
/**
 * A suggested lineup with the settings and discarded players that it was requested with, so that they can be restored
 * together.
 */
interface Suggestion extends SuggestionInput {
  cardsIds: CardIdsBySlot;
}

const initialState = {
  settings: DEFAULT_SUGGESTION_SETTINGS,
  discardedPlayersIds: [] as string[],
  /** Ids of cards that every suggestion must contain, by position in football and by card id in basketball. */
  lockedCardsIds: {} as Record<string, string>,

  latestSuggestion: null as Suggestion | null,
  previousSuggestion: null as Suggestion | null,
  selectedSuggestedLineup: SuggestedLineup.Current as SuggestedLineup,
  lastActionOnSuggestion: null as SuggestionActions | null,
  lineupCardsIdsHistory: {} as SlotHistories,
  /** Alternatives to the suggested lineup from the last football response. */
  footballAlternatives: null as Omit<SuggestionAnswerRecord, 'cards' | 'pick_score_map'> | null,
  /** Positions without a suggested card. Cleared once the user has been notified. */
  emptyPositions: [] as string[],

  isLoading: false,
  isLongLoadingTime: false,
  isError: false,

  lockModeEnabled: false,
  showCardBack: false,
};
type LineupSuggestionState = typeof initialState;

const createSuggestion = (
  { settings, discardedPlayersIds }: LineupSuggestionState,
  cardsIds: CardIdsBySlot,
): Suggestion => ({
  cardsIds,
  settings,
  discardedPlayersIds,
});

const replaceLatestSuggestion = (state: LineupSuggestionState, cardsIds: CardIdsBySlot) => {
  state.previousSuggestion = state.latestSuggestion;
  state.latestSuggestion = createSuggestion(state, cardsIds);
  state.lineupCardsIdsHistory = addLineupToHistories(state.lineupCardsIdsHistory, cardsIds);
};

const applyFootballResponse = (
  state: LineupSuggestionState,
  response: SuggestionAnswerRecord,
  { payload, meta }: ReturnType<typeof fetchLineupSuggestion.fulfilled>,
) => {
  const { skipLineupUpdate = false } = meta.arg;
  const { type, combinations, cards_by_position, has_more_players_combinations } = response;
  state.footballAlternatives = { type, combinations, cards_by_position, has_more_players_combinations };
  if (type === FootballSuggestionTypes.Browse) {
    const cardsIds = getFootballLineupToBrowse(response, payload.currentLineupCards);
    state.latestSuggestion = createSuggestion(state, cardsIds);
    state.lineupCardsIdsHistory = resetHistoriesToLineup({}, cardsIds);
  }
  if (skipLineupUpdate) return;
  const bestCombination = combinations?.[0]?.TokenIds;
  if (type === FootballSuggestionTypes.Discard && bestCombination) replaceLatestSuggestion(state, bestCombination);
  state.emptyPositions = getEmptyPositions(state.latestSuggestion?.cardsIds);
};

/** Suggestions for the open lineup, and the user's settings for them. */
export const lineupSuggestionSlice = createSlice({
  name: 'lineupSuggestion',
  initialState,
  reducers: {
    discardPlayer: (state, { payload }: PayloadAction<string>) => {
      // Add the player only once, even if the user taps them again before the next suggestion arrives.
      if (!state.discardedPlayersIds.includes(payload)) state.discardedPlayersIds.push(payload);
      state.lastActionOnSuggestion = SuggestionActions.DiscardPlayer;
    },
    discardedPlayerTakenBack: (state, { payload }: PayloadAction<string>) => {
      state.discardedPlayersIds = state.discardedPlayersIds.filter((id) => id !== payload);
    },
    takeBackAllDiscardedPlayers: (state) => {
      state.discardedPlayersIds = [];
    },
    newCombinationSelected: (state, { payload }: PayloadAction<FootballCardCombination>) =>
      replaceLatestSuggestion(state, payload.TokenIds),
    /** Replaces the card at a position. Set `unshiftCard` when the user goes back to an earlier card. */
    cardBrowsed: (
      state,
      { payload }: PayloadAction<{ newCardId: string; position: string; unshiftCard?: boolean }>,
    ) => {
      const { newCardId, position, unshiftCard = false } = payload;
      if (!state.latestSuggestion) return;
      const cardsIds = { ...state.latestSuggestion.cardsIds, [position]: newCardId };
      state.latestSuggestion.cardsIds = cardsIds;
      const updateHistories = unshiftCard ? resetHistoriesToLineup : addLineupToHistories;
      state.lineupCardsIdsHistory = updateHistories(state.lineupCardsIdsHistory, cardsIds);
    },
    updateSuggestionSettings: (state, { payload }: PayloadAction<Partial<SuggestionSettingsRecord>>) => {
      state.settings = { ...state.settings, ...payload };
      state.lastActionOnSuggestion = SuggestionActions.UpdateSettings;
    },

    setSelectedSuggestedLineup: (state, { payload }: PayloadAction<SuggestedLineup>) => {
      const isPrevious = payload === SuggestedLineup.Previous;
      const shownSuggestion = isPrevious ? state.previousSuggestion : state.latestSuggestion;
      if (!shownSuggestion || payload === state.selectedSuggestedLineup) return;
      const updateHistories = isPrevious ? resetHistoriesToLineup : addLineupToHistories;
      state.lineupCardsIdsHistory = updateHistories(state.lineupCardsIdsHistory, shownSuggestion.cardsIds);
      state.selectedSuggestedLineup = payload;
    },
    /** Restores the previous suggestion with its settings and discarded players. */
    previousLineupRestored: (state) => {
      const { previousSuggestion: previous } = state;
      if (!previous) return;
      const isIn = (cardId: string) => Object.values(previous.cardsIds).includes(cardId);
      state.settings = previous.settings;
      state.discardedPlayersIds = previous.discardedPlayersIds;
      state.lockedCardsIds = Object.fromEntries(
        Object.entries(state.lockedCardsIds).filter(([, cardId]) => isIn(cardId)),
      );
      state.lineupCardsIdsHistory = addLineupToHistories(state.lineupCardsIdsHistory, previous.cardsIds);
      state.latestSuggestion = previous;
      state.previousSuggestion = null;
      state.selectedSuggestedLineup = SuggestedLineup.Current;
      state.lastActionOnSuggestion = null;
    },

    setLockedCardsIds: (state, { payload }: PayloadAction<Record<string, string>>) => {
      state.lockedCardsIds = payload;
    },
    /** Locks or unlocks a card. Pass `position` in football, where only one card per position can be locked. */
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
  extraReducers: (builder) => {
    builder
      .addCase(fetchLineupSuggestion.pending, (state) => {
        state.isLoading = true;
        state.isLongLoadingTime = false;
        state.isError = false;
      })
      .addCase(fetchLineupSuggestion.rejected, (state, { payload }) => {
        if (payload === SUPERSEDED) return; // the user has signed out
        state.isLoading = false;
        state.isLongLoadingTime = false;
        state.isError = true;
      })
      .addCase(fetchLineupSuggestion.fulfilled, (state, action) => {
        const { footballLineup, basketballLineup, baseballLineup } = action.payload;
        state.isLoading = false;
        state.isLongLoadingTime = false;
        if (footballLineup) applyFootballResponse(state, footballLineup, action);
        if (basketballLineup)
          replaceLatestSuggestion(
            state,
            getOrderedBasketballLineup(basketballLineup, state.latestSuggestion?.cardsIds),
          );
        if (baseballLineup) {
          const cardIdEntries = baseballLineup.flatMap(({ position, card }) =>
            position ? [[position, card.TokenId]] : [],
          );
          const cardsIds: CardIdsBySlot = Object.fromEntries(cardIdEntries);
          state.latestSuggestion = createSuggestion(state, cardsIds);
          state.lineupCardsIdsHistory = resetHistoriesToLineup({}, cardsIds);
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
  previousLineupRestored,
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
