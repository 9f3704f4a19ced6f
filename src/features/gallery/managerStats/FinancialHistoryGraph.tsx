import { StyleSheet } from 'react-native';
import { useToday } from '@/hooks/useToday';
import { useWrite } from '@/hooks/useWrite';
import { TimeGraph } from '@/kit/graphs/TimeGraph';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { ThemedView } from '@/kit/themed/ThemedView';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getInstant } from '@/utils/dates';
import {
  getFinancialGraphTicks,
  getGraphDomain,
  getHighestFinancialDataValue,
  getHistorySeries,
  getLowestFinancialDataValue,
} from '@/utils/managerStats';
import { FinancialHistoryLegend } from './FinancialHistoryLegend';
import type { StatsGraphProps } from './RoasterSizeGraph';

const ROOM = { left: 45, right: 20, top: 30, bottom: 40 };

/** What became of the manager's money, and below it the figures of the chosen day. */
export const FinancialHistoryGraph = ({ stats, positionSelected, setPositionSelected }: StatsGraphProps) => {
  const write = useWrite();
  const today = useToday();
  const items = stats.financial_history?.items;
  // The first day stands for no choice, for all but the multiple.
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
  const chosen = positionSelected > 0 ? series[0].points[positionSelected] : undefined;
  // East of the server a day begins before the history has it.
  const last = items?.at(-1);
  const lastDay = last ? Math.min(today, getInstant(last.date)) : today;
  return (
    <>
      <ListSectionTitle label={write('gallery.managerStats.financialGraph')} />
      <ThemedView style={styles.box}>
        <TimeGraph
          series={series}
          domain={domain}
          width={WIDTH_WITH_PADDING}
          height={230}
          room={ROOM}
          unit={currency?.toUpperCase()}
          ticks={getFinancialGraphTicks(getLowestFinancialDataValue(items), getHighestFinancialDataValue(items))}
          selected={positionSelected}
          onSelect={setPositionSelected}
        />
        <FinancialHistoryLegend items={items} currency={currency} date={chosen?.x ?? lastDay} />
      </ThemedView>
    </>
  );
};

const styles = StyleSheet.create({ box: { borderRadius: BORDER_RADIUS.medium, paddingBottom: SPACING.m } });
