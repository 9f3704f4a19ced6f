import type { Currencies } from '@/constants/currencies';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { PriceGraphRecord } from '@/records/priceGraph';
import { selectAllFootballSeasonsValuesWithAll } from '@/store/leagues/selectors';
import { setPriceTabCurrency, setPriceTabScarcity } from '@/store/playerPage/playerStatsPageSlice';
import type { AppThunk } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { getPlayerPriceGraphData } from './operations';
import { updatePriceGraph } from './priceGraphSlice';
import { selectPriceGraphPlayerPositions, selectPriceGraphSeasons } from './selectors';

// Actions that change a price graph's filters. Each one refetches the prices.

export const updatePriceGraphFilters =
  (id: string, changes: Partial<PriceGraphRecord>): AppThunk =>
  async (dispatch) => {
    dispatch(updatePriceGraph({ id, changes }));
    await dispatch(getPlayerPriceGraphData({ routeId: id }));
  };

/** Changes the scarcity of the graph and of the other prices on the page. */
export const setPriceGraphScarcity =
  (id: string, scarcity: TradableUppercaseScarcities): AppThunk =>
  (dispatch) => {
    dispatch(setPriceTabScarcity({ priceScarcity: scarcity, id }));
    return dispatch(updatePriceGraphFilters(id, { scarcity }));
  };
export const setPriceGraphCurrency =
  (id: string, currency: Currencies): AppThunk =>
  (dispatch) => {
    dispatch(setPriceTabCurrency({ priceCurrency: currency, id }));
    return dispatch(updatePriceGraphFilters(id, { currency }));
  };

/** Sets a start or end date that the user has picked, and clears the selected period. */
export const setPriceGraphDate = (
  id: string,
  date: Partial<Pick<PriceGraphRecord, 'priceGraphStartDate' | 'priceGraphEndDate'>>,
) => updatePriceGraphFilters(id, { ...date, priceGraphTimeFrame: null });

export const toggleSeasonToPriceGraph =
  (id: string, season: string): AppThunk =>
  (dispatch, getState) =>
    dispatch(
      updatePriceGraphFilters(id, {
        seasons: getNewValuesOnPressItem(selectPriceGraphSeasons(getState(), id), season),
      }),
    );
export const toggleAllSeasonsToPriceGraph =
  (id: string): AppThunk =>
  (dispatch, getState) => {
    const areAllSelected = selectPriceGraphSeasons(getState(), id).includes('all');
    return dispatch(
      updatePriceGraphFilters(id, { seasons: areAllSelected ? [] : selectAllFootballSeasonsValuesWithAll(getState()) }),
    );
  };

/**
 * Selects or deselects a position. Tapping "all" selects or deselects every position. `availablePositions` contains
 * "all" and the positions that the player has cards for.
 */
export const togglePositionToPriceGraph =
  (id: string, position: string, availablePositions: readonly string[]): AppThunk =>
  (dispatch, getState) => {
    const selectedPositions = selectPriceGraphPlayerPositions(getState(), id);
    const allOrNone = selectedPositions.includes('all') ? [] : [...availablePositions];
    const positions = position === 'all' ? allOrNone : getNewValuesOnPressItem(selectedPositions, position);
    return dispatch(updatePriceGraphFilters(id, { positions }));
  };
