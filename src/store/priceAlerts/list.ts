import { PriceAlertsSortOrders, PriceAlertTypesLocal } from '@/constants/priceAlerts';
import { Sports } from '@/constants/sports';
import type { PriceAlertsAnswer, PriceAlertsFiltersRecord } from '@/records/priceAlerts';
import { filteredList, type FilteredList } from '@/store/lists/filteredList';
import { entriesWith } from '@/utils/entriesWith';
import * as types from './operationTypes';
import { getPriceAlertsQuery } from './requests';
import { wholeAlerts } from './wholeAlerts';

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

/** The ids of the manager's alerts. Some may be deleted since the last answer. */
export const priceAlertsList: FilteredList<PriceAlertsFiltersRecord, string, { refresh?: boolean }> = filteredList({
  name: 'priceAlertsList',
  filters: DEFAULT_PRICE_ALERTS_FILTERS,
  selectSport: () => Sports.VexaloFootball, // its sheet offers football's clubs and competitions for every sport
  first: types.getAllPriceAlerts,
  keepsRows: true,
  onChange: 'load',
  request: (filters) => ({ endpoint: getPriceAlertsQuery(filters) }),
  answer: (body: PriceAlertsAnswer) => ({
    alertConfigs: wholeAlerts(body),
    floorPrices: body.floorPrices ?? {},
    latestValuations: body.latestValuations ?? {},
    players: entriesWith(Object.values(body.players ?? {}), 'playerId'),
  }),
  rows: ({ alertConfigs }) => alertConfigs.map(({ alertConfigId }) => alertConfigId),
});

export const {
  loadFirst: getAllPriceAlerts,
  set: setPriceAlertsFilters,
  change: updatePriceAlertsFilters,
  selectFilters: selectPriceAlertsFilters,
  selectShown: selectPriceAlertsOrder,
} = priceAlertsList;
