import { StyleSheet, View } from 'react-native';
import { Currencies } from '@/constants/currencies';
import { longDateReadable } from '@/constants/time';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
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
  /** Color of the graph's curve for this value. */
  circleColor?: ColorRef;
  /** Indents the line and makes its text smaller. */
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
  currency?: Currencies;
  date: number;
}

/** The manager's finances on the given day. */
export const FinancialHistoryLegend = ({ items, currency = Currencies.eth, date }: FinancialHistoryLegendProps) => {
  const t = useT();
  const formatDate = useGetLocalizedDate();
  const formatPrice = useFormatPrice();
  const localizeNumber = useLocalizeNumber();
  const finances = getFinancialDataForDate(items, date);
  const renderLine = (legendKey: LegendKey, amount: number, props?: Pick<LegendLineProps, 'circleColor' | 'small'>) => (
    <LegendLine
      subtitle={t(`gallery.managerStats.graphLegends.${legendKey}`)}
      value={formatPrice(amount, currency)}
      {...props}
    />
  );
  return (
    <View>
      <Title size="small" style={styles.title}>
        {formatDate(new Date(date), longDateReadable)}
      </Title>
      <LegendLine subtitle={t('gallery.managerStats.graphLegends.cardsOwned')} value={String(finances.cards_owned)} />
      {renderLine('galleryValue', finances.estimated_gallery_value, { circleColor: 'graphicChartsDefaultChart2' })}
      <Divider style={styles.separator} />
      {renderLine('totalPurchase', finances.total_purchases, { small: true })}
      {renderLine('totalSale', finances.total_sales, { small: true })}
      {renderLine('tradingExposure', finances.total_trading_exposure, { circleColor: 'graphicChartsDefaultChart5' })}
      {renderLine('totalEthWon', finances.total_eth_gains, { small: true })}
      {renderLine('realizedPL', finances.total_exposure, { circleColor: 'graphicChartsDefaultChart1' })}
      <Divider style={styles.separator} />
      {renderLine('totalPL', finances.total_realized_profit_and_loss, { circleColor: 'graphicChartsDefaultChart3' })}
      <LegendLine
        subtitle={t('gallery.managerStats.graphLegends.multiple')}
        value={`${localizeNumber(finances.multiple_on_investment, 2, 2)}x`}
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
