import { useFormatDistanceToNowStrict } from '@/hooks/useFormatDistanceToNowStrict';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import type { PriceAlertRecord } from '@/records/priceAlerts';
import { upperFirst } from '@/utils/upperFirst';

/** When an alert fired, and when it was changed. */
export const PriceAlertLastUpdates = ({ priceAlert }: { priceAlert: PriceAlertRecord }) => {
  const translate = useTranslate();
  const getDistance = useFormatDistanceToNowStrict();
  const { lastSent, lastUpdated } = priceAlert;
  const fired = lastSent
    ? `${upperFirst(translate('notifications.triggered'))} ${getDistance(lastSent)}`
    : upperFirst(translate('notifications.neverTriggered'));
  return (
    <Body size="small" colorRef="onSurfaceVariant">
      {`${fired} · ${upperFirst(translate('notifications.edited'))} ${getDistance(lastUpdated)}`}
    </Body>
  );
};
