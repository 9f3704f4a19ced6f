import { StyleSheet } from 'react-native';
import { longLocalizedDate } from '@/constants/time';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { Body } from '@/kit/text/Body';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { TransactionValuesRecord, TransactionSideValueRecord } from '@/records/cards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { DetailRow } from './DetailRow';

/** Value of one side of a transaction, on the day it took place and today. */
export const ValuationCard = ({ values, date }: { values?: TransactionValuesRecord; date?: string | null }) => {
  const translate = useTranslate();
  const t = useT();
  const getLocalizedDate = useGetLocalizedDate();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const getLabel = (name: 'valueOn' | 'value' | 'floor' | 'average') => t(`gallery.transactions.detail.${name}`);
  const getPriceText = (field: keyof TransactionSideValueRecord) =>
    values ? displayPriceOrDashes(formatPrice(values[`value_${currency}`]?.[field], currency)) : '';
  return (
    <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.box}>
      <DetailRow
        prefix={getLabel('valueOn')}
        title={date && getLocalizedDate(date, longLocalizedDate)}
        value={getPriceText('valuation_history')}
      />
      <Divider colorRef="onSurfaceVariant" />
      <Body>{`${getLabel('value')} ${translate('gallery.transactions.detail.today')}`}</Body>
      <DetailRow title={getLabel('floor')} value={getPriceText('floor')} />
      <DetailRow title={getLabel('average')} value={getPriceText('cards')} />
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
