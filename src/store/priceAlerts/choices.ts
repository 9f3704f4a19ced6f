import type { CardSpecialAttributes } from '@/constants/cards';
import type { DurationsBeforeEnd } from '@/constants/market';
import { Sports } from '@/constants/sports';
import { getCardEditionsValues } from '@/i18n/priceAlertOptions';
import type { CreatePriceAlertParamsRecord, PriceAlertsFiltersRecord } from '@/records/priceAlerts';
import {
  selectAllFootballEligibleCompetitionsValues,
  selectAllFootballSeasonsValuesWithClassic,
} from '@/store/leagues/selectors';
import { setCreatePriceAlertParams, setPriceAlertsFilters } from '@/store/notifications/notificationsSlice';
import type { PlainOperation, RootState } from '@/store/store';
import { selectFavoriteScarcity } from '@/store/user/selectors';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { getTeams } from '@/utils/teams';
import { DEFAULT_CREATE_PRICE_ALERT_PARAMS } from './defaults';
import { selectCreatePriceAlertParams } from './formSelectors';
import { selectPriceAlertsFilters } from './listSelectors';
import { getAllPriceAlerts } from './operations';
import { selectPriceAlertById } from './selectors';

// What managers press in the filters of their list, and in the form of an alert.

/** Loads the list; `refresh` is for whoever pulls it down. */
export const updatePriceAlerts =
  (refresh = false): PlainOperation =>
  async (dispatch) => {
    await dispatch(getAllPriceAlerts({ refresh }));
  };

export const updatePriceAlertsFilters =
  (filters: Partial<PriceAlertsFiltersRecord>): PlainOperation =>
  async (dispatch) => {
    dispatch(setPriceAlertsFilters(filters));
    await dispatch(getAllPriceAlerts({}));
  };

type ListFilter = 'seasons' | 'teams' | 'competitionsEligible';
const pressed =
  (field: ListFilter) =>
  (value: string): PlainOperation =>
  (dispatch, getState) => {
    const values = getNewValuesOnPressItem(selectPriceAlertsFilters(getState())[field], value);
    return dispatch(updatePriceAlertsFilters({ [field]: values }));
  };
/** The row above the choices: it clears them, or chooses all when there are none. */
const pressedAll =
  (field: ListFilter, selectValues: (state: RootState) => string[]) => (): PlainOperation => (dispatch, getState) => {
    const isAny = selectPriceAlertsFilters(getState())[field].length > 0;
    return dispatch(updatePriceAlertsFilters({ [field]: isAny ? [] : selectValues(getState()) }));
  };

export const updatePriceAlertsSeasons = pressed('seasons');
export const toggleAllPriceAlertsSeasons = pressedAll('seasons', selectAllFootballSeasonsValuesWithClassic);
export const updatePriceAlertsTeams = pressed('teams');
export const togglePriceAlertsSelectAllTeams = pressedAll('teams', () =>
  getTeams(Sports.VexaloFootball).map(({ value }) => value),
);
export const updatePriceAlertsCompetitionsEligible = pressed('competitionsEligible');
export const togglePriceAlertsSelectAllEligibleCompetitions = pressedAll(
  'competitionsEligible',
  selectAllFootballEligibleCompetitionsValues,
);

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
