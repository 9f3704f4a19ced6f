import type { CardSpecialAttributes } from '@/constants/cards';
import { PriceAlertTypes, type DurationsBeforeEnd } from '@/constants/market';
import { getCardEditionsValues } from '@/i18n/priceAlertOptions';
import type { CreatePriceAlertParamsRecord } from '@/records/priceAlerts';
import { selectAllFootballSeasonsValuesWithClassic } from '@/store/leagues/selectors';
import type { PlainOperation, RootState } from '@/store/store';
import { selectFavoriteScarcity } from '@/store/user/selectors';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { selectCreatePriceAlertParams } from './formSelectors';
import { getAllPriceAlerts } from './list';
import { DEFAULT_CREATE_PRICE_ALERT_PARAMS, setCreatePriceAlertParams } from './priceAlertFormSlice';
import { selectPriceAlertById } from './selectors';

// What managers press in the form of an alert.

/** Loads the list; `refresh` is for whoever pulls it down. */
export const updatePriceAlerts =
  (refresh = false): PlainOperation<Promise<unknown>> =>
  (dispatch) =>
    dispatch(getAllPriceAlerts({ refresh }));

/** Changes the form by what it holds. */
const changed =
  (change: (form: CreatePriceAlertParamsRecord, state: RootState) => Partial<CreatePriceAlertParamsRecord>) =>
  (): PlainOperation<void> =>
  (dispatch, getState) =>
    void dispatch(setCreatePriceAlertParams(change(selectCreatePriceAlertParams(getState()), getState())));

export const resetCreatePriceAlertParams = changed((_, state) => ({
  ...DEFAULT_CREATE_PRICE_ALERT_PARAMS,
  scarcity: selectFavoriteScarcity(state),
}));
/** For whoever opens the form for a new alert: it begins with the manager's favourite scarcity. */
export const beginPriceAlert =
  (type: PriceAlertTypes = PriceAlertTypes.Offer): PlainOperation<void> =>
  (dispatch) => {
    dispatch(resetCreatePriceAlertParams());
    dispatch(setCreatePriceAlertParams({ type }));
  };
export const updateCreatePriceAlertSeasons = (season: string) =>
  changed(({ seasons }) => ({ seasons: getNewValuesOnPressItem(seasons, season) }))();
export const toggleAllSeasonsToCreatePriceAlert = changed(({ seasons }, state) => ({
  seasons: seasons.length ? [] : selectAllFootballSeasonsValuesWithClassic(state),
}));
export const updateCreatePriceAlertEditions = (edition: CardSpecialAttributes) =>
  changed(({ cardEditions }) => ({ cardEditions: getNewValuesOnPressItem(cardEditions, edition) }))();
export const toggleAllEditionsToCreatePriceAlert = changed(({ cardEditions }) => ({
  cardEditions: cardEditions.length ? [] : getCardEditionsValues(),
}));

type PriceCondition = CreatePriceAlertParamsRecord['priceFilters'][number];
/** Adds a price to the form, or replaces that of its type. */
export const setPriceCondition = (condition: PriceCondition) =>
  changed(({ priceFilters }) => {
    const isHeld = priceFilters.some(({ priceType }) => priceType === condition.priceType);
    const replaced = priceFilters.map((one) => (one.priceType === condition.priceType ? condition : one));
    return { priceFilters: isHeld ? replaced : [...priceFilters, condition] };
  })();
export const removePriceCondition = (type: PriceCondition['priceType']) =>
  changed(({ priceFilters }) => ({ priceFilters: priceFilters.filter(({ priceType }) => priceType !== type) }))();
export const toggleCreatePriceAlertDuration = (duration: DurationsBeforeEnd) =>
  changed(({ durationsBeforeEnd }) => ({
    durationsBeforeEnd: getNewValuesOnPressItem(durationsBeforeEnd, duration),
  }))();

/** Fills the form with an alert that is to be changed. */
export const updatePriceAlertParamsToEdit =
  (alertConfigId: string): PlainOperation<void> =>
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
        priceFilters: Object.values(alert.priceFilters).map((one) =>
          one.priceType === 'custom' ? { ...one, price: String(one.price) } : one,
        ),
        ...(alert.acceptedCurrency && { acceptedCurrency: alert.acceptedCurrency }),
      }),
    );
  };
