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
import type { EthExchangeRates } from '@/records/prices';
import { createFieldSetter } from '@/store/createFieldSetter';
import { getDefaultPrices } from '@/store/filters/defaults';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { trackStatus, type RequestStatus } from '@/store/requestStatus';
import { profileLoaded } from '@/store/user/operationTypes';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { getConvertedPriceRange } from '@/utils/prices';
import { clearPickScore, fetchPickScores } from './operationTypes';

const initialState = {
  cardsSortOrder: CardsSortOrders.Score_DESC as CardsSortOrders,
  filters: DEFAULT_PICK_SCORES_FILTERS,
  preferences: DEFAULT_PICK_SCORES_PREFERENCES,
  /** Status of the landing page tile's request. */
  status: 'idle' as RequestStatus,
  playersDisplayed: PICK_SCORES_DISPLAYED_BATCH,
  /** Ids of the selected competitions, or only `ALL_STAR` for all competitions. */
  selectedEligibleCompetition: [ALL_STAR],
  searchByNameEnabled: false,
  searchInput: '',
};
type PickScorePrefState = typeof initialState;

const setField = createFieldSetter<PickScorePrefState>();
const createFilterSetter =
  <Field extends keyof PickScoresFilters>(field: Field) =>
  ({ filters }: PickScorePrefState, { payload }: PayloadAction<PickScoresFilters[Field]>) => {
    filters[field] = payload;
  };
type MultiSelectFilter = 'footballPositions' | 'playerStatus' | 'trustIndicator';
const createFilterValueToggle =
  <Field extends MultiSelectFilter>(field: Field) =>
  ({ filters }: PickScorePrefState, { payload }: PayloadAction<PickScoresFilters[Field][number]>) => {
    filters[field] = getNewValuesOnPressItem<unknown>(filters[field], payload) as PickScoresFilters[Field];
  };

const DEFAULT_FILTERS = DEFAULT_PICK_SCORES_FILTERS;
type PriceType = 'floorPrice' | 'latestPrice';
/**
 * Creates a reducer that toggles a price filter. If its range hasn't been changed yet, the range is set to the
 * currency's default.
 */
const createPriceFilterToggle =
  (price: PriceType) =>
  ({ filters, preferences }: PickScorePrefState) => {
    filters[`${price}Filter`] = !filters[`${price}Filter`];
    const hasDefaultRange = String(filters[`${price}Range`]) === String(DEFAULT_FILTERS[`${price}Range`]);
    if (hasDefaultRange) filters[`${price}Range`] = getDefaultPrices(preferences.localCurrency);
  };

type CurrencyChange = { currency: Currencies; priceInfo: EthExchangeRates | null };
/**
 * Changes the currency. The ranges of active price filters are converted, and those of inactive ones are reset. Does
 * nothing if a range can't be converted.
 */
const changeCurrency = ({ filters, preferences }: PickScorePrefState, { currency, priceInfo }: CurrencyChange) => {
  if (currency === preferences.localCurrency) return;
  const getNewRange = (price: PriceType) =>
    filters[`${price}Filter`]
      ? getConvertedPriceRange(filters[`${price}Range`], currency, preferences.localCurrency, priceInfo)
      : DEFAULT_FILTERS[`${price}Range`];
  const [floorPriceRange, latestPriceRange] = [getNewRange('floorPrice'), getNewRange('latestPrice')];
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
    toggleFootballPosition: createFilterValueToggle('footballPositions'),
    togglePlayerStatus: createFilterValueToggle('playerStatus'),
    toggleTrustIndicator: createFilterValueToggle('trustIndicator'),
    setCostRange: createFilterSetter('costRange'),
    setPlayerStatusProbability: createFilterSetter('playerStatusProbability'),
    toggleFloorPriceFilter: createPriceFilterToggle('floorPrice'),
    setFloorPriceRange: createFilterSetter('floorPriceRange'),
    toggleLatestPriceFilter: createPriceFilterToggle('latestPrice'),
    setLatestPriceRange: createFilterSetter('latestPriceRange'),
    resetFilters: (state) => {
      state.filters = DEFAULT_PICK_SCORES_FILTERS;
    },
    setPickScoresPreferences: setField('preferences'),
    setPickScoresCurrency: (state, { payload }: PayloadAction<CurrencyChange>) => changeCurrency(state, payload),
    setCardsSortOrder: setField('cardsSortOrder'),
    setPickScoreSelectedEligibleCompetition: setField('selectedEligibleCompetition'),
    setSearchByNameEnabled: setField('searchByNameEnabled'),
    setSearchInputValue: setField('searchInput'),
    searchByNameDisabled: (state) => {
      state.searchByNameEnabled = false;
      state.searchInput = '';
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(profileLoaded, (state, { payload: { mainCurrency, priceInfo, scarcity } }) => {
        changeCurrency(state, { currency: mainCurrency, priceInfo });
        if (!state.preferences.scarcities.length) state.preferences.scarcities = [scarcity];
      })
      // The landing page tile shows rows of the list, so its status is reset when the list is cleared or the gameweek
      // changes.
      .addMatcher(isAnyOf(clearPickScore, selectedGameweekChanged), (state) => {
        state.status = 'idle';
      });
    trackStatus(builder, fetchPickScores, ({ maxPlayers }) => !!maxPlayers);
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
