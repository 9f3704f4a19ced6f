import { StyleSheet } from 'react-native';
import { longLocalizedDate } from '@/constants/time';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { Body } from '@/kit/text/Body';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { TransactionValuesRecord, SideValueRecord } from '@/records/cards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { DetailLine } from './DetailLine';

/** What one side was worth on the day of the deal, and is today. */
export const ValuationCard = ({ values, date }: { values?: TransactionValuesRecord; date?: string | null }) => {
  const translate = useTranslate();
  const write = useWrite();
  const getDate = useGetLocalizedDate();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const getText = (name: 'valueOn' | 'value' | 'floor' | 'average') => write(`gallery.transactions.detail.${name}`);
  const getPrice = (field: keyof SideValueRecord) =>
    values ? displayPriceOrDashes(formatPrice(values[`value_${currency}`]?.[field], currency)) : '';
  return (
    <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.box}>
      <DetailLine
        title={[getText('valueOn'), date && getDate(date, longLocalizedDate)].filter(Boolean).join(' ')}
        value={getPrice('valuation_history')}
      />
      <Divider colorRef="onSurfaceVariant" />
      <Body>{`${getText('value')} ${translate('gallery.transactions.detail.today')}`}</Body>
      <DetailLine title={getText('floor')} value={getPrice('floor')} />
      <DetailLine title={getText('average')} value={getPrice('cards')} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: {
    borderRadius: BORDER_RADIUS.small,
    height: 150,
    justifyContent: 'space-between',
    padding: SPACING.m,
    width: '100%',
  },
});
