import { StyleSheet, View } from 'react-native';
import type { Currencies } from '@/constants/currencies';
import { longLocalizedDate } from '@/constants/time';
import { useConvertAndFormatPrice } from '@/hooks/useConvertAndFormatPrice';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import type { TransactionValuesRecord } from '@/records/cards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import type { ColorToken } from '@/theme/themeColors';
import { getDealGains } from '@/utils/transactionValues';
import { DetailRow } from './DetailRow';

interface DifferenceCardProps {
  date?: string | null;
  receivedValues?: TransactionValuesRecord;
  sentValues?: TransactionValuesRecord;
  /** Price paid in an auction, in ETH. */
  price?: number;
}

export const getValuationColorRef = (gain: number): ColorToken => {
  if (gain > 0) return 'qualityScaleVeryGoodOnSurfaceContainer';
  return gain < 0 ? 'qualityScaleVeryBadOnSurfaceContainer' : 'onSurface';
};
/** Slightly lowers a gain of exactly -1, because the price formatter treats -1 as a missing price. */
const toFormattableGain = (gain: number) => (gain === -1 ? -1 - Number.EPSILON : gain);

/** The manager's gain or loss from a transaction, at the prices of that day and at today's prices. */
export const DifferenceCard = ({ date, ...deal }: DifferenceCardProps) => {
  const translate = useTranslate();
  const t = useT();
  const getLocalizedDate = useGetLocalizedDate();
  const convertAndFormatPrice = useConvertAndFormatPrice();
  const mainCurrency = useAppSelector(selectMainCurrency);
  const { onDay, today, currency } = getDealGains(deal, mainCurrency);
  // Both values are `undefined` until the response arrives. Until then, no amounts are shown.
  const hasValues = !!(deal.receivedValues ?? deal.sentValues);
  const formatGain = (gain: number, gainCurrency: Currencies) =>
    hasValues ? displayPriceOrDashes(convertAndFormatPrice(toFormattableGain(gain), gainCurrency)) : '';
  return (
    <View style={styles.card}>
      <DetailRow
        prefix={t('gallery.transactions.detail.differenceOn')}
        title={date && getLocalizedDate(date, longLocalizedDate)}
        value={formatGain(onDay, currency)}
        colorRef={getValuationColorRef(onDay)}
      />
      <DetailRow
        prefix={t('gallery.transactions.detail.difference')}
        title={translate('gallery.transactions.detail.today')}
        value={formatGain(today, currency)}
        colorRef={getValuationColorRef(today)}
      />
    </View>
  );
};

const styles = StyleSheet.create({ card: { height: 56, justifyContent: 'space-around', width: '100%' } });
