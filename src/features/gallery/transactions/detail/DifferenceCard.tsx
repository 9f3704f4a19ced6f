import { StyleSheet, View } from 'react-native';
import type { Currencies } from '@/constants/currencies';
import { longLocalizedDate } from '@/constants/time';
import { useConvertAndFormatPrice } from '@/hooks/useConvertAndFormatPrice';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import type { TransactionValuesRecord } from '@/records/cards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import type { ColorToken } from '@/theme/themeColors';
import { getGains } from '@/utils/transactionValues';
import { DetailLine } from './DetailLine';

interface DifferenceCardProps {
  date?: string | null;
  receivedValues?: TransactionValuesRecord;
  sentValues?: TransactionValuesRecord;
  /** In ETH: what an auction cost. */
  price?: number;
}

export const getValuationColorRef = (gain: number): ColorToken => {
  if (gain > 0) return 'qualityScaleVeryGoodOnSurfaceContainer';
  return gain < 0 ? 'qualityScaleVeryBadOnSurfaceContainer' : 'onSurface';
};
/** Exactly -1 would read as no price. */
const asAmount = (gain: number) => (gain === -1 ? -1 - Number.EPSILON : gain);

/** What the manager has won or lost by a deal: on its day, and by today's prices. */
export const DifferenceCard = ({ date, ...deal }: DifferenceCardProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const getDate = useGetLocalizedDate();
  const convertAndFormat = useConvertAndFormatPrice();
  const mainCurrency = useAppSelector(selectMainCurrency);
  const { onDay, today, currency } = getGains(deal, mainCurrency);
  // Until the answer is there, nothing is known of either side.
  const isKnown = !!(deal.receivedValues ?? deal.sentValues);
  const writePrice = (gain: number, from: Currencies) =>
    isKnown ? displayPriceOrDashes(convertAndFormat(asAmount(gain), from)) : '';
  return (
    <View style={styles.card}>
      <DetailLine
        title={[write('gallery.transactions.detail.differenceOn'), date && getDate(date, longLocalizedDate)]
          .filter(Boolean)
          .join(' ')}
        value={writePrice(onDay, currency)}
        colorRef={getValuationColorRef(onDay)}
      />
      <DetailLine
        title={`${write('gallery.transactions.detail.difference')} ${translate('gallery.transactions.detail.today')}`}
        value={writePrice(today, currency)}
        colorRef={getValuationColorRef(today)}
      />
    </View>
  );
};

const styles = StyleSheet.create({ card: { height: 56, justifyContent: 'space-around', width: '100%' } });
