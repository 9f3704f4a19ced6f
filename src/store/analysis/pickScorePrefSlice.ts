import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import {
  CardsSortOrders,
  DEFAULT_PICK_SCORES_FILTERS,
  DEFAULT_PICK_SCORES_PREFERENCES,
  PICK_SCORES_DISPLAYED_BATCH,
} from '@/constants/analysis';
import type { Currencies } from '@/constants/currencies';
import { ALL_STAR } from '@/i18n/competitionOptions';
import type { PickScoresFilters } from '@/records/analysis';
import type { PriceInfo } from '@/records/prices';
import { followAnswer, type Answer } from '@/store/answer';
import { getDefaultPrices } from '@/store/filters/defaults';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { setterOf } from '@/store/setterOf';
import { profileLoaded } from '@/store/user/operationTypes';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { getConvertedPriceRange } from '@/utils/prices';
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

const USUAL = DEFAULT_PICK_SCORES_FILTERS;
type Prices = 'floorPrice' | 'latestPrice';
/** Switched on for the first time, a price filter offers what is usual in the currency. */
const switchPrice =
  (price: Prices) =>
  ({ filters, preferences }: PickScorePrefState) => {
    filters[`${price}Filter`] = !filters[`${price}Filter`];
    const isUntouched = String(filters[`${price}Range`]) === String(USUAL[`${price}Range`]);
    if (isUntouched) filters[`${price}Range`] = getDefaultPrices(preferences.localCurrency);
  };

type CurrencyChange = { currency: Currencies; priceInfo: PriceInfo | null };
/** A price filter that is on goes along; else it begins anew. */
const changeCurrency = ({ filters, preferences }: PickScorePrefState, { currency, priceInfo }: CurrencyChange) => {
  if (currency === preferences.localCurrency) return;
  const rangeOf = (price: Prices) =>
    filters[`${price}Filter`]
      ? getConvertedPriceRange(filters[`${price}Range`], currency, preferences.localCurrency, priceInfo)
      : USUAL[`${price}Range`];
  const [floorPriceRange, latestPriceRange] = [rangeOf('floorPrice'), rangeOf('latestPrice')];
  if (!floorPriceRange || !latestPriceRange) return;
  Object.assign(filters, { floorPriceRange, latestPriceRange });
  preferences.localCurrency = currency;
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
    toggleFloorPriceFilter: switchPrice('floorPrice'),
    setFloorPriceRange: setFilter('floorPriceRange'),
    toggleLatestPriceFilter: switchPrice('latestPrice'),
    setLatestPriceRange: setFilter('latestPriceRange'),
    resetFilters: (state) => {
      state.filters = DEFAULT_PICK_SCORES_FILTERS;
    },
    setPickScoresPreferences: set('preferences'),
    setPickScoresCurrency: (state, { payload }: PayloadAction<CurrencyChange>) => changeCurrency(state, payload),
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
      .addCase(profileLoaded, (state, { payload: { mainCurrency, priceInfo, scarcity } }) => {
        changeCurrency(state, { currency: mainCurrency, priceInfo });
        if (!state.preferences.scarcities.length) state.preferences.scarcities = [scarcity];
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
  setPickScoresCurrency,
  setCardsSortOrder,
  setPickScoreSelectedEligibleCompetition,
  setSearchByNameEnabled,
  setSearchInputValue,
  searchByNameDisabled,
} = pickScorePrefSlice.actions;
