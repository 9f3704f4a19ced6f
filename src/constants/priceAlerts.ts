import { PriceAlertTypes } from './market';

/** The alerts that the list shows. */
export const PriceAlertTypesLocal = { All: 'all', ...PriceAlertTypes } as const;
export type PriceAlertTypesLocal = (typeof PriceAlertTypesLocal)[keyof typeof PriceAlertTypesLocal];

export const PriceAlertsSortOrders = {
  PriceAsc: 'alert_price_asc',
  PriceDesc: 'alert_price_desc',
  FloorPriceAsc: 'floor_price_asc',
  FloorPriceDesc: 'floor_price_desc',
  LatestValuationAsc: 'last_avg_asc',
  LatestValuationDesc: 'last_avg_desc',
  TriggerTimeAsc: 'last_trigger_asc',
  TriggerTimeDesc: 'last_trigger_desc',
  EditionTimeAsc: 'updated_at_asc',
  EditionTimeDesc: 'updated_at_desc',
} as const;
export type PriceAlertsSortOrders = (typeof PriceAlertsSortOrders)[keyof typeof PriceAlertsSortOrders];

/** In any currency; a fixed price must be higher. */
export const MINIMUM_FIXED_PRICE = 0.0003;

// How far below the floor or the valuation a price has to lie, in per cent.
export const MIN_MINIMUM_PERCENTAGE_BELOW_MARKET = 0;
export const MAX_MINIMUM_PERCENTAGE_BELOW_MARKET = 25;
export const STEP_MINIMUM_PERCENTAGE_BELOW_MARKET = 5;
export const DEFAULT_MINIMUM_PERCENTAGE_BELOW_MARKET = 10;
