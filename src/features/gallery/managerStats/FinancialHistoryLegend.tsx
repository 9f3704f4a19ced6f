import { StyleSheet, View } from 'react-native';
import { Currencies } from '@/constants/currencies';
import { longDateReadable } from '@/constants/time';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useWrite } from '@/hooks/useWrite';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import type { TextKey } from '@/i18n/translate';
import { DotIndicator } from '@/kit/icons/DotIndicator';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import type { FinancialHistoryItemRecord } from '@/records/managerStats';
import { singleLine } from '@/theme/fonts';
import { SCATTER_POINT_SIZE, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getFinancialDataForDate } from '@/utils/managerStats';

interface LegendLineProps {
  subtitle: string;
  value: string;
  /** That of its line in the graph. */
  circleColor?: ColorRef;
  /** It is a part of the line above or below. */
  small?: boolean;
}

const LegendLine = ({ subtitle, value, circleColor, small = false }: LegendLineProps) => (
  <View style={[styles.line, small && styles.small]}>
    <Label size={small ? 'small' : 'medium'} colorRef="onSurfaceVariant" style={styles.subtitle}>
      {subtitle}
    </Label>
    {circleColor && <DotIndicator colorRef={circleColor} diameter={2 * SCATTER_POINT_SIZE} />}
    <Label size={small ? 'small' : 'medium'} style={styles.value} {...singleLine}>
      {displayPriceOrDashes(value)}
    </Label>
  </View>
);

type LegendKey = TextKey extends infer Key
  ? Key extends `gallery.managerStats.graphLegends.${infer End}`
    ? End
    : never
  : never;

interface FinancialHistoryLegendProps {
  items?: readonly FinancialHistoryItemRecord[];
  /** In which the amounts came. */
  currency?: Currencies;
  date: number;
}

/** How the manager stood on a day. */
export const FinancialHistoryLegend = ({ items, currency = Currencies.eth, date }: FinancialHistoryLegendProps) => {
  const write = useWrite();
  const getDate = useGetLocalizedDate();
  const formatPrice = useFormatPrice();
  const localizeNumber = useLocalizeNumber();
  const day = getFinancialDataForDate(items, date);
  const line = (key: LegendKey, amount: number, rest?: Pick<LegendLineProps, 'circleColor' | 'small'>) => (
    <LegendLine
      subtitle={write(`gallery.managerStats.graphLegends.${key}`)}
      value={formatPrice(amount, currency)}
      {...rest}
    />
  );
  return (
    <View>
      <Title size="small" style={styles.title}>
        {getDate(new Date(date), longDateReadable)}
      </Title>
      <LegendLine subtitle={write('gallery.managerStats.graphLegends.cardsOwned')} value={String(day.cards_owned)} />
      {line('galleryValue', day.estimated_gallery_value, { circleColor: 'graphicChartsDefaultChart2' })}
      <Divider style={styles.separator} />
      {line('totalPurchase', day.total_purchases, { small: true })}
      {line('totalSale', day.total_sales, { small: true })}
      {line('tradingExposure', day.total_trading_exposure, { circleColor: 'graphicChartsDefaultChart5' })}
      {line('totalEthWon', day.total_eth_gains, { small: true })}
      {line('realizedPL', day.total_exposure, { circleColor: 'graphicChartsDefaultChart1' })}
      <Divider style={styles.separator} />
      {line('totalPL', day.total_realized_profit_and_loss, { circleColor: 'graphicChartsDefaultChart3' })}
      <LegendLine
        subtitle={write('gallery.managerStats.graphLegends.multiple')}
        value={`${localizeNumber(day.multiple_on_investment, 2, 2)}x`}
        circleColor="graphicChartsDefaultChart4"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  title: { marginBottom: SPACING.s, marginHorizontal: SPACING.l },
  line: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    marginHorizontal: SPACING.l,
    paddingVertical: SPACING.xxxs,
  },
  small: { paddingLeft: SPACING.l },
  subtitle: { flex: 1 },
  value: { textAlign: 'right', width: 90 },
  separator: { marginBottom: SPACING.xs, marginTop: SPACING.xxs },
});
