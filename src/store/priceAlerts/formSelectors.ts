import { createSelector } from '@reduxjs/toolkit';
import { PriceAlertTypes } from '@/constants/market';
import { MINIMUM_FIXED_PRICE } from '@/constants/priceAlerts';
import { getSelectedSeasonsLabel } from '@/i18n/filterLabels';
import { getCardSpecialAttributesList, getSelectedEditionsLabel } from '@/i18n/priceAlertOptions';
import { selectAllFootballSeasonsWithClassic } from '@/store/leagues/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { safelyConvertToNumber } from '@/utils/prices';

// The form for creating or editing a price alert.

export const selectCreatePriceAlertParams = (state: RootState) => state.priceAlertForm.createPriceAlertParams;
export const selectCreatePriceAlertEditions = (state: RootState) => selectCreatePriceAlertParams(state).cardEditions;
export const selectCreatePriceAlertSeasons = (state: RootState) => selectCreatePriceAlertParams(state).seasons;
export const selectCreatePriceAlertParamsAcceptedCurrency = (state: RootState) =>
  selectCreatePriceAlertParams(state).acceptedCurrency;

export const selectFixedPriceCondition = (state: RootState) =>
  selectCreatePriceAlertParams(state).priceFilters.find((condition) => condition.priceType === 'custom');
/**
 * Returns the discount in percent that an alert requires below the floor price or the latest valuation, or 0 if it has
 * no such condition.
 */
export const selectPriceAlertDiscountPercentage = (state: RootState, type: 'floor' | 'last_avg') => {
  const condition = selectCreatePriceAlertParams(state).priceFilters.find(({ priceType }) => priceType === type);
  return condition && 'pricePct' in condition ? condition.pricePct : 0;
};

const createHasPriceConditionSelector = (type: 'custom' | 'floor' | 'last_avg') => (state: RootState) =>
  selectCreatePriceAlertParams(state).priceFilters.some(({ priceType }) => priceType === type);
export const selectCreatePriceAlertParamsFixedPriceEnabled = createHasPriceConditionSelector('custom');
export const selectCreatePriceAlertParamsFloorEnabled = createHasPriceConditionSelector('floor');
export const selectCreatePriceAlertParamsLastAvgEnabled = createHasPriceConditionSelector('last_avg');

// Whether any option is selected. If so, the row above the options deselects all of them instead of selecting all.
export const selectAllCreatePriceAlertEditionsEnabled = (state: RootState) =>
  selectCreatePriceAlertEditions(state).length > 0;
export const selectAllCreatePriceAlertSeasonsEnabled = (state: RootState) =>
  selectCreatePriceAlertSeasons(state).length > 0;

export const selectCreatePriceAlertSeasonsLabel = createSelector(
  [selectCreatePriceAlertSeasons, selectAllFootballSeasonsWithClassic, selectLocale],
  (seasons, seasonOptions) => getSelectedSeasonsLabel(seasons, seasonOptions),
);
export const selectCreatePriceAlertEditionsLabel = createSelector(
  [selectCreatePriceAlertEditions, selectLocale],
  (editions, locale) => getSelectedEditionsLabel(editions, getCardSpecialAttributesList(locale), locale),
);

/**
 * Whether the form can be saved. An offer alert needs a price condition, an auction alert a time at which it is sent. A
 * fixed price must be high enough in either case.
 */
export const selectCreatePriceAlertFormIsValid = createSelector(
  [selectCreatePriceAlertParams],
  ({ type, priceFilters, durationsBeforeEnd }) => {
    const requiredConditions = type === PriceAlertTypes.Auction ? durationsBeforeEnd : priceFilters;
    const isHighEnough = (price: string) => safelyConvertToNumber(price) > MINIMUM_FIXED_PRICE;
    return (
      requiredConditions.length > 0 &&
      priceFilters.every((condition) => condition.priceType !== 'custom' || isHighEnough(condition.price))
    );
  },
);

// The search for the player of a new alert.
export const selectSearchPlayerForPriceAlertInput = (state: RootState) =>
  state.priceAlertForm.searchPlayerForPriceAlertInput;
export const selectSearchPlayerForPriceAlertResults = (state: RootState) => state.priceAlertForm.searchPlayerResults;
export const selectHasPlayerSearchFailed = (state: RootState) => state.priceAlertForm.hasSearchFailed;
