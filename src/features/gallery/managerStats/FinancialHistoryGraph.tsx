import { StyleSheet } from 'react-native';
import { useT } from '@/hooks/useT';
import { useToday } from '@/hooks/useToday';
import { TimeGraph } from '@/kit/graphs/TimeGraph';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { ThemedView } from '@/kit/themed/ThemedView';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { toTimestamp } from '@/utils/dates';
import {
  getFinancialGraphTicks,
  getGraphDomain,
  getHighestFinancialValue,
  getHistorySeries,
  getLowestFinancialValue,
} from '@/utils/managerStats';
import { FinancialHistoryLegend } from './FinancialHistoryLegend';
import type { StatsGraphProps } from './RoasterSizeGraph';

const GRAPH_MARGINS = { left: 45, right: 20, top: 30, bottom: 40 };

/** Graph of the manager's finances over time, with the amounts for the selected day below it. */
export const FinancialHistoryGraph = ({ stats, positionSelected, setPositionSelected }: StatsGraphProps) => {
  const t = useT();
  const today = useToday();
  const items = stats.financial_history?.items;
  // Selecting the first day (index 0) counts as no selection, so only the multiple on investment marks that day in the
  // graph.
  const series = [
    {
      points: getHistorySeries(items, 'estimated_gallery_value'),
      colorRef: 'graphicChartsDefaultChart2',
      areaColorRef: 'graphicChartsDefaultTransparentChart2',
      markedFrom: 1,
    },
    {
      points: getHistorySeries(items, 'total_realized_profit_and_loss'),
      colorRef: 'graphicChartsDefaultChart3',
      markedFrom: 1,
    },
    {
      points: getHistorySeries(items, 'total_trading_exposure'),
      colorRef: 'graphicChartsDefaultChart5',
      markedFrom: 1,
    },
    { points: getHistorySeries(items, 'total_exposure'), colorRef: 'graphicChartsDefaultChart1', markedFrom: 1 },
    { points: getHistorySeries(items, 'multiple_on_investment'), colorRef: 'graphicChartsDefaultChart4' },
  ] as const;
  const domain = getGraphDomain(
    series.map(({ points }) => points),
    today,
  );
  const currency = stats.key_stats?.gallery_value?.primary?.currency;
  const selectedPoint = positionSelected > 0 ? series[0].points[positionSelected] : undefined;
  // In time zones ahead of the server's, the history may not contain today yet. The last day is shown instead.
  const lastItem = items?.at(-1);
  const lastDay = lastItem ? Math.min(today, toTimestamp(lastItem.date)) : today;
  return (
    <>
      <ListSectionTitle label={t('gallery.managerStats.financialGraph')} />
      <ThemedView style={styles.box}>
        <TimeGraph
          series={series}
          domain={domain}
          width={WIDTH_WITH_PADDING}
          height={230}
          margins={GRAPH_MARGINS}
          unit={currency?.toUpperCase()}
          ticks={getFinancialGraphTicks(getLowestFinancialValue(items), getHighestFinancialValue(items))}
          selected={positionSelected}
          onSelect={setPositionSelected}
        />
        <FinancialHistoryLegend items={items} currency={currency} date={selectedPoint?.x ?? lastDay} />
      </ThemedView>
    </>
  );
};

const styles = StyleSheet.create({ box: { borderRadius: BORDER_RADIUS.medium, paddingBottom: SPACING.m } });
