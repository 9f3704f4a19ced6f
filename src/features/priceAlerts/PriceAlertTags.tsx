import { useTranslate } from '@/hooks/useTranslate';
import { getSeasonLabel } from '@/i18n/filterLabels';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import type { PriceAlertRecord } from '@/records/priceAlerts';
import { upperFirst } from '@/utils/upperFirst';

interface PriceAlertTagsProps {
  priceAlert: PriceAlertRecord;
  /** Whether to leave out the listing type, because the title already contains it. */
  skipListingType?: boolean;
}

/** Tags that describe which cards an alert applies to. */
export const PriceAlertTags = ({ priceAlert, skipListingType = false }: PriceAlertTagsProps) => {
  const translate = useTranslate();
  const { listingType, scarcity, editions, seasons } = priceAlert;
  const labels = [
    ...(skipListingType ? [] : [translate(`notifications.priceAlerts.type.${listingType}`)]),
    translate(`scarcities.${scarcity}`),
    ...(editions ?? []).map((edition) => translate(`card.edition.${edition}`)),
    ...(seasons ?? []).map(getSeasonLabel),
  ];
  return labels.map((label) => <DefaultTag key={label} neutral label={upperFirst(label)} />);
};
