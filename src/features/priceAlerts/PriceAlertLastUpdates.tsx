import { useFormatDistanceToNowStrict } from '@/hooks/useFormatDistanceToNowStrict';
import { useWrite } from '@/hooks/useWrite';
import { Body } from '@/kit/text/Body';
import type { PriceAlertRecord } from '@/records/priceAlerts';

/** When an alert fired, and when it was changed. */
export const PriceAlertLastUpdates = ({ priceAlert }: { priceAlert: PriceAlertRecord }) => {
  const write = useWrite();
  const getDistance = useFormatDistanceToNowStrict();
  const { lastSent, lastUpdated } = priceAlert;
  const fired = lastSent
    ? `${write('notifications.triggered')} ${getDistance(lastSent)}`
    : write('notifications.neverTriggered');
  return (
    <Body size="small" colorRef="onSurfaceVariant">
      {`${fired} · ${write('notifications.edited')} ${getDistance(lastUpdated)}`}
    </Body>
  );
};
