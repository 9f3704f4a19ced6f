import type { PriceAlertRecord, PriceAlertsAnswer } from '@/records/priceAlerts';
import { entriesWith } from '@/utils/entriesWith';

/** Those of an answer, which may leave out the conditions of an alert without a price. */
export const wholeAlerts = ({ alertConfigs }: PriceAlertsAnswer): PriceAlertRecord[] =>
  entriesWith(alertConfigs, 'alertConfigId', 'playerIds').map((alert) => ({
    ...alert,
    priceFilters: alert.priceFilters ?? {},
  }));
