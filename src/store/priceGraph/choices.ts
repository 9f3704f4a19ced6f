import type { Currencies } from '@/constants/currencies';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { PriceGraphRecord } from '@/records/priceGraph';
import { selectAllFootballSeasonsValuesWithAll } from '@/store/leagues/selectors';
import { setPriceTabCurrency, setPriceTabScarcity } from '@/store/playerPage/playerStatsPageSlice';
import type { PlainOperation } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { getPlayerPriceGraphData } from './operations';
import { updatePriceGraph } from './priceGraphSlice';
import { selectPriceGraphPlayerPositions, selectPriceGraphSeasons } from './selectors';

// What managers press in the filters of a graph. Each asks for the prices anew.

export const changePriceGraph =
  (id: string, changes: Partial<PriceGraphRecord>): PlainOperation =>
  async (dispatch) => {
    dispatch(updatePriceGraph({ id, changes }));
    await dispatch(getPlayerPriceGraphData({ routeId: id }));
  };

/** The prices beside the graph follow. */
export const setPriceGraphScarcity =
  (id: string, scarcity: TradableUppercaseScarcities): PlainOperation =>
  (dispatch) => {
    dispatch(setPriceTabScarcity({ priceScarcity: scarcity, id }));
    return dispatch(changePriceGraph(id, { scarcity }));
  };
export const setPriceGraphCurrency =
  (id: string, currency: Currencies): PlainOperation =>
  (dispatch) => {
    dispatch(setPriceTabCurrency({ priceCurrency: currency, id }));
    return dispatch(changePriceGraph(id, { currency }));
  };

/** A date that is picked by hand belongs to no period. */
export const setPriceGraphDate = (
  id: string,
  date: Partial<Pick<PriceGraphRecord, 'priceGraphStartDate' | 'priceGraphEndDate'>>,
) => changePriceGraph(id, { ...date, priceGraphTimeFrame: null });

export const toggleSeasonToPriceGraph =
  (id: string, season: string): PlainOperation =>
  (dispatch, getState) =>
    dispatch(
      changePriceGraph(id, { seasons: getNewValuesOnPressItem(selectPriceGraphSeasons(getState(), id), season) }),
    );
export const toggleAllSeasonsToPriceGraph =
  (id: string): PlainOperation =>
  (dispatch, getState) => {
    const isWhole = selectPriceGraphSeasons(getState(), id).includes('all');
    return dispatch(
      changePriceGraph(id, { seasons: isWhole ? [] : selectAllFootballSeasonsValuesWithAll(getState()) }),
    );
  };

/** "all" among the positions takes the others along. `offered` are those of which the player has cards. */
export const togglePositionToPriceGraph =
  (id: string, position: string, offered: readonly string[]): PlainOperation =>
  (dispatch, getState) => {
    const chosen = selectPriceGraphPlayerPositions(getState(), id);
    const whole = chosen.includes('all') ? [] : [...offered];
    const positions = position === 'all' ? whole : getNewValuesOnPressItem(chosen, position);
    return dispatch(changePriceGraph(id, { positions }));
  };
