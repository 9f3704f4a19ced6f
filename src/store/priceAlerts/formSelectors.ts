import { createSelector } from '@reduxjs/toolkit';
import { PriceAlertTypes } from '@/constants/market';
import { MINIMUM_FIXED_PRICE } from '@/constants/priceAlerts';
import { getSelectedSeasonsLabel } from '@/i18n/filterLabels';
import { getCardSpecialAttributesList, getSelectedEditionsLabel } from '@/i18n/priceAlertOptions';
import { selectAllFootballSeasonsWithClassic } from '@/store/leagues/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { safelyConvertToNumber } from '@/utils/prices';

// The form in which an alert is made or changed.

export const selectCreatePriceAlertParams = (state: RootState) => state.priceAlertForm.createPriceAlertParams;
export const selectCreatePriceAlertEditions = (state: RootState) => selectCreatePriceAlertParams(state).cardEditions;
export const selectCreatePriceAlertSeasons = (state: RootState) => selectCreatePriceAlertParams(state).seasons;
export const selectCreatePriceAlertParamsAcceptedCurrency = (state: RootState) =>
  selectCreatePriceAlertParams(state).acceptedCurrency;

export const selectCreatePriceAlertFixedPrice = (state: RootState) =>
  selectCreatePriceAlertParams(state).priceFilters.find((one) => one.priceType === 'custom');
/** Of a price below the floor or the valuation. */
export const selectCreatePriceAlertPercentage = (state: RootState, type: 'floor' | 'last_avg') => {
  const condition = selectCreatePriceAlertParams(state).priceFilters.find(({ priceType }) => priceType === type);
  return condition && 'pricePct' in condition ? condition.pricePct : 0;
};

const selectHasPrice = (type: 'custom' | 'floor' | 'last_avg') => (state: RootState) =>
  selectCreatePriceAlertParams(state).priceFilters.some(({ priceType }) => priceType === type);
export const selectCreatePriceAlertParamsFixedPriceEnabled = selectHasPrice('custom');
export const selectCreatePriceAlertParamsFloorEnabled = selectHasPrice('floor');
export const selectCreatePriceAlertParamsLastAvgEnabled = selectHasPrice('last_avg');

// Whether the row above the choices clears them all, or chooses them.
export const selectAllCreatePriceAlertEditionsEnabled = (state: RootState) =>
  selectCreatePriceAlertEditions(state).length > 0;
export const selectAllCreatePriceAlertSeasonsEnabled = (state: RootState) =>
  selectCreatePriceAlertSeasons(state).length > 0;

export const selectCreatePriceAlertSeasonsLabel = createSelector(
  [selectCreatePriceAlertSeasons, selectAllFootballSeasonsWithClassic, selectLocale],
  (seasons, items) => getSelectedSeasonsLabel(seasons, items),
);
export const selectCreatePriceAlertEditionsLabel = createSelector(
  [selectCreatePriceAlertEditions, selectLocale],
  (editions, locale) => getSelectedEditionsLabel(editions, getCardSpecialAttributesList(locale), locale),
);

/** An offer alert needs a price, an auction alert a time. A price that is typed has to be high enough for either. */
export const selectCreatePriceAlertFormIsValid = createSelector(
  [selectCreatePriceAlertParams],
  ({ type, priceFilters, durationsBeforeEnd }) => {
    const needed = type === PriceAlertTypes.Auction ? durationsBeforeEnd : priceFilters;
    const isHighEnough = (price: string) => safelyConvertToNumber(price) > MINIMUM_FIXED_PRICE;
    return needed.length > 0 && priceFilters.every((one) => one.priceType !== 'custom' || isHighEnough(one.price));
  },
);

// The search for a player to watch.
export const selectSearchPlayerForPriceAlertInput = (state: RootState) =>
  state.priceAlertForm.searchPlayerForPriceAlertInput;
export const selectSearchPlayerForPriceAlertResults = (state: RootState) => state.priceAlertForm.searchPlayerResults;
export const selectHasSearchPlayerForPriceAlertFailed = (state: RootState) => state.priceAlertForm.hasSearchFailed;
