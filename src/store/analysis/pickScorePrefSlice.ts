import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import {
  CardsSortOrders,
  DEFAULT_PICK_SCORES_FILTERS,
  DEFAULT_PICK_SCORES_PREFERENCES,
  PICK_SCORES_DISPLAYED_BATCH,
} from '@/constants/analysis';
import { ALL_STAR } from '@/i18n/competitionOptions';
import type { PickScoresFilters } from '@/records/analysis';
import { followAnswer, type Answer } from '@/store/answer';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { setterOf } from '@/store/setterOf';
import { profileLoaded } from '@/store/user/operationTypes';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { clearPickScore, fetchPickScores } from './operationTypes';

const initialState = {
  cardsSortOrder: CardsSortOrders.Score_DESC as CardsSortOrders,
  filters: DEFAULT_PICK_SCORES_FILTERS,
  preferences: DEFAULT_PICK_SCORES_PREFERENCES,
  /** To the question for the landing page's tile. */
  answer: 'none' as Answer,
  playersDisplayed: PICK_SCORES_DISPLAYED_BATCH,
  /** Ids of competitions, or the one entry that stands for all of them. */
  selectedEligibleCompetition: [ALL_STAR],
  searchByNameEnabled: false,
  searchInput: '',
};
type PickScorePrefState = typeof initialState;

const set = setterOf<PickScorePrefState>();
const setFilter =
  <Field extends keyof PickScoresFilters>(field: Field) =>
  ({ filters }: PickScorePrefState, { payload }: PayloadAction<PickScoresFilters[Field]>) => {
    filters[field] = payload;
  };
type Listed = 'footballPositions' | 'playerStatus' | 'trustIndicator';
/** Takes a value out of a filter, or adds it. */
const toggle =
  <Field extends Listed>(field: Field) =>
  ({ filters }: PickScorePrefState, { payload }: PayloadAction<PickScoresFilters[Field][number]>) => {
    filters[field] = getNewValuesOnPressItem<unknown>(filters[field], payload) as PickScoresFilters[Field];
  };

export const pickScorePrefSlice = createSlice({
  name: 'pickScoresPref',
  initialState,
  reducers: {
    addPlayersDisplayedBatch: (state) => {
      state.playersDisplayed += PICK_SCORES_DISPLAYED_BATCH;
    },
    toggleFootballPosition: toggle('footballPositions'),
    togglePlayerStatus: toggle('playerStatus'),
    toggleTrustIndicator: toggle('trustIndicator'),
    setCostRange: setFilter('costRange'),
    setPlayerStatusProbability: setFilter('playerStatusProbability'),
    toggleFloorPriceFilter: ({ filters }) => {
      filters.floorPriceFilter = !filters.floorPriceFilter;
    },
    setFloorPriceRange: setFilter('floorPriceRange'),
    toggleLatestPriceFilter: ({ filters }) => {
      filters.latestPriceFilter = !filters.latestPriceFilter;
    },
    setLatestPriceRange: setFilter('latestPriceRange'),
    resetFilters: (state) => {
      state.filters = DEFAULT_PICK_SCORES_FILTERS;
    },
    setPickScoresPreferences: set('preferences'),
    setCardsSortOrder: set('cardsSortOrder'),
    setPickScoreSelectedEligibleCompetition: set('selectedEligibleCompetition'),
    setSearchByNameEnabled: set('searchByNameEnabled'),
    setSearchInputValue: set('searchInput'),
    searchByNameDisabled: (state) => {
      state.searchByNameEnabled = false;
      state.searchInput = '';
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(profileLoaded, ({ preferences }, { payload }) => {
        preferences.localCurrency = payload.mainCurrency;
        if (!preferences.scarcities.length) preferences.scarcities = [payload.scarcity];
      })
      // The tile shows what is held for the list, too.
      .addMatcher(isAnyOf(clearPickScore, selectedGameweekChanged), (state) => {
        state.answer = 'none';
      });
    followAnswer(listen, fetchPickScores, ({ maxPlayers }) => !!maxPlayers);
  },
});

export const {
  addPlayersDisplayedBatch,
  toggleFootballPosition,
  togglePlayerStatus,
  toggleTrustIndicator,
  setCostRange,
  setPlayerStatusProbability,
  toggleFloorPriceFilter,
  setFloorPriceRange,
  toggleLatestPriceFilter,
  setLatestPriceRange,
  resetFilters,
  setPickScoresPreferences,
  setCardsSortOrder,
  setPickScoreSelectedEligibleCompetition,
  setSearchByNameEnabled,
  setSearchInputValue,
  searchByNameDisabled,
} = pickScorePrefSlice.actions;
