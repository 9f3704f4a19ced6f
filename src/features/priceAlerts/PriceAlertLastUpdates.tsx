import { useFormatDistanceToNowStrict } from '@/hooks/useFormatDistanceToNowStrict';
import { useT } from '@/hooks/useT';
import { Body } from '@/kit/text/Body';
import type { PriceAlertRecord } from '@/records/priceAlerts';

/** Shows when an alert was last triggered and last edited. */
export const PriceAlertLastUpdates = ({ priceAlert }: { priceAlert: PriceAlertRecord }) => {
  const t = useT();
  const formatDistanceToNow = useFormatDistanceToNowStrict();
  const { lastSent, lastUpdated } = priceAlert;
  const triggeredLabel = lastSent
    ? `${t('notifications.triggered')} ${formatDistanceToNow(lastSent)}`
    : t('notifications.neverTriggered');
  return (
    <Body size="small" colorRef="onSurfaceVariant">
      {`${triggeredLabel} · ${t('notifications.edited')} ${formatDistanceToNow(lastUpdated)}`}
    </Body>
  );
};
