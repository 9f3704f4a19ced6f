import type { PriceAlertRecord, PriceAlertsResponse } from '@/records/priceAlerts';
import { withFields } from '@/utils/withFields';

/**
 * Returns the price alerts in a response. `priceFilters` may be missing from alerts without a price, so it defaults to
 * an empty object.
 */
export const toPriceAlerts = ({ alertConfigs }: PriceAlertsResponse): PriceAlertRecord[] =>
  withFields(alertConfigs, 'alertConfigId', 'playerIds').map((alert) => ({
    ...alert,
    priceFilters: alert.priceFilters ?? {},
  }));
