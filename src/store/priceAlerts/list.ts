import { PriceAlertsSortOrders, PriceAlertTypesLocal } from '@/constants/priceAlerts';
import { Sports } from '@/constants/sports';
import type { PriceAlertsResponse, PriceAlertsFiltersRecord } from '@/records/priceAlerts';
import { createFilteredList, type FilteredList } from '@/store/lists/filteredList';
import { withFields } from '@/utils/withFields';
import * as types from './operationTypes';
import { getPriceAlertsQuery } from './requests';
import { toPriceAlerts } from './toPriceAlerts';

export const DEFAULT_PRICE_ALERTS_FILTERS: PriceAlertsFiltersRecord = {
  sport: Sports.VexaloFootball,
  type: PriceAlertTypesLocal.All,
  sortOrder: PriceAlertsSortOrders.TriggerTimeDesc,
  scarcities: [],
  cardEditions: [],
  seasons: [],
  competitionsEligible: [],
  teams: [],
  positions: [],
  playingStatuses: [],
};

/** Ids of the user's price alerts. Some of them may have been deleted since the last response. */
export const priceAlertsList: FilteredList<PriceAlertsFiltersRecord, string, { refresh?: boolean }> =
  createFilteredList({
    name: 'priceAlertsList',
    filters: DEFAULT_PRICE_ALERTS_FILTERS,
    selectSport: () => Sports.VexaloFootball, // the bottom sheet offers football teams and competitions for every sport
    first: types.getAllPriceAlerts,
    keepsRows: true,
    onChange: 'load',
    request: (filters) => ({ endpoint: getPriceAlertsQuery(filters) }),
    parseResponse: (body: PriceAlertsResponse) => ({
      alertConfigs: toPriceAlerts(body),
      floorPrices: body.floorPrices ?? {},
      latestValuations: body.latestValuations ?? {},
      players: withFields(Object.values(body.players ?? {}), 'playerId'),
    }),
    getRows: ({ alertConfigs }) => alertConfigs.map(({ alertConfigId }) => alertConfigId),
  });

export const {
  loadFirst: getAllPriceAlerts,
  set: setPriceAlertsFilters,
  change: updatePriceAlertsFilters,
  selectFilters: selectPriceAlertsFilters,
  selectVisibleRows: selectPriceAlertsOrder,
} = priceAlertsList;
