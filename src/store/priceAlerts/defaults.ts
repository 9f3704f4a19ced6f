import { PriceAlertTypes, PurchaseOptions } from '@/constants/market';
import { PriceAlertsSortOrders, PriceAlertTypesLocal } from '@/constants/priceAlerts';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import type { CreatePriceAlertParamsRecord, PriceAlertsFiltersRecord } from '@/records/priceAlerts';

export const DEFAULT_CREATE_PRICE_ALERT_PARAMS: CreatePriceAlertParamsRecord = {
  type: PriceAlertTypes.Offer,
  scarcity: TradableUppercaseScarcities.Limited,
  cardEditions: [],
  seasons: [],
  priceFilters: [],
  acceptedCurrency: PurchaseOptions.All,
  durationsBeforeEnd: [],
};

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
