import { PriceAlertTypes } from './market';

/** Filter options for the list of price alerts. */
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

/** The price in a fixed-price alert must be higher than this, regardless of the currency. */
export const MINIMUM_FIXED_PRICE = 0.0003;

// Range, step and default of the required discount on the floor price or the valuation, in percent.
export const MIN_MINIMUM_PERCENTAGE_BELOW_MARKET = 0;
export const MAX_MINIMUM_PERCENTAGE_BELOW_MARKET = 25;
export const STEP_MINIMUM_PERCENTAGE_BELOW_MARKET = 5;
export const DEFAULT_MINIMUM_PERCENTAGE_BELOW_MARKET = 10;
