import type { CardSpecialAttributes } from '@/constants/cards';
import { PriceAlertTypes, type DurationsBeforeEnd } from '@/constants/market';
import { getCardEditionsValues } from '@/i18n/priceAlertOptions';
import type { CreatePriceAlertParamsRecord } from '@/records/priceAlerts';
import { selectAllFootballSeasonsValuesWithClassic } from '@/store/leagues/selectors';
import type { AppThunk, RootState } from '@/store/store';
import { selectFavoriteScarcity } from '@/store/user/selectors';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { selectCreatePriceAlertParams } from './formSelectors';
import { getAllPriceAlerts } from './list';
import { DEFAULT_CREATE_PRICE_ALERT_PARAMS, setCreatePriceAlertParams } from './priceAlertFormSlice';
import { selectPriceAlertById } from './selectors';

// User actions in the list of price alerts and in the price alert form

/** Fetches the user's price alerts. `refresh` is set for pull to refresh. */
export const updatePriceAlerts =
  (refresh = false): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(getAllPriceAlerts({ refresh }));

/** Creates an action creator that changes the form based on its current values. */
const createFormAction =
  (getChanges: (form: CreatePriceAlertParamsRecord, state: RootState) => Partial<CreatePriceAlertParamsRecord>) =>
  (): AppThunk<void> =>
  (dispatch, getState) =>
    void dispatch(setCreatePriceAlertParams(getChanges(selectCreatePriceAlertParams(getState()), getState())));

export const resetCreatePriceAlertParams = createFormAction((_, state) => ({
  ...DEFAULT_CREATE_PRICE_ALERT_PARAMS,
  scarcity: selectFavoriteScarcity(state),
}));
/** Resets the form for a new alert and selects the user's favorite scarcity. */
export const beginPriceAlert =
  (type: PriceAlertTypes = PriceAlertTypes.Offer): AppThunk<void> =>
  (dispatch) => {
    dispatch(resetCreatePriceAlertParams());
    dispatch(setCreatePriceAlertParams({ type }));
  };
export const updateCreatePriceAlertSeasons = (season: string) =>
  createFormAction(({ seasons }) => ({ seasons: getNewValuesOnPressItem(seasons, season) }))();
export const toggleAllSeasonsToCreatePriceAlert = createFormAction(({ seasons }, state) => ({
  seasons: seasons.length ? [] : selectAllFootballSeasonsValuesWithClassic(state),
}));
export const updateCreatePriceAlertEditions = (edition: CardSpecialAttributes) =>
  createFormAction(({ cardEditions }) => ({ cardEditions: getNewValuesOnPressItem(cardEditions, edition) }))();
export const toggleAllEditionsToCreatePriceAlert = createFormAction(({ cardEditions }) => ({
  cardEditions: cardEditions.length ? [] : getCardEditionsValues(),
}));

type PriceCondition = CreatePriceAlertParamsRecord['priceFilters'][number];
/** Adds a price condition to the form, or replaces the one of the same type. */
export const setPriceCondition = (condition: PriceCondition) =>
  createFormAction(({ priceFilters }) => {
    const hasCondition = priceFilters.some(({ priceType }) => priceType === condition.priceType);
    const updatedFilters = priceFilters.map((priceFilter) =>
      priceFilter.priceType === condition.priceType ? condition : priceFilter,
    );
    return { priceFilters: hasCondition ? updatedFilters : [...priceFilters, condition] };
  })();
export const removePriceCondition = (type: PriceCondition['priceType']) =>
  createFormAction(({ priceFilters }) => ({
    priceFilters: priceFilters.filter(({ priceType }) => priceType !== type),
  }))();
export const togglePriceAlertDuration = (duration: DurationsBeforeEnd) =>
  createFormAction(({ durationsBeforeEnd }) => ({
    durationsBeforeEnd: getNewValuesOnPressItem(durationsBeforeEnd, duration),
  }))();

/** Fills the form with an existing alert for editing. */
export const updatePriceAlertParamsToEdit =
  (alertConfigId: string): AppThunk<void> =>
  (dispatch, getState) => {
    const alert = selectPriceAlertById(getState(), alertConfigId);
    if (!alert) return;
    dispatch(
      setCreatePriceAlertParams({
        type: alert.listingType,
        scarcity: alert.scarcity,
        cardEditions: alert.editions ?? [],
        seasons: alert.seasons ?? [],
        durationsBeforeEnd: alert.durationsBeforeEnd ?? [],
        priceFilters: Object.values(alert.priceFilters).map((priceFilter) =>
          priceFilter.priceType === 'custom' ? { ...priceFilter, price: String(priceFilter.price) } : priceFilter,
        ),
        ...(alert.acceptedCurrency && { acceptedCurrency: alert.acceptedCurrency }),
      }),
    );
  };
