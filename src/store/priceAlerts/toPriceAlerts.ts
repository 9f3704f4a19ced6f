import type { PriceAlertRecord, PriceAlertsResponse } from '@/records/priceAlerts';
import { withFields } from '@/utils/withFields';

/**
 * Returns the alerts of a response. Alerts without a price may lack `priceFilters`, which is then set to an empty
 * object.
 */
export const toPriceAlerts = ({ alertConfigs }: PriceAlertsResponse): PriceAlertRecord[] =>
  withFields(alertConfigs, 'alertConfigId', 'playerIds').map((alert) => ({
    ...alert,
    priceFilters: alert.priceFilters ?? {},
  }));
