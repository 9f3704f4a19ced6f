import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import type { Currencies } from '@/constants/currencies';
import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { SportBreakdown } from '@/features/gallery/SportBreakdown';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useT } from '@/hooks/useT';
import { useToday } from '@/hooks/useToday';
import { TimeGraph, type TimeGraphSeries } from '@/kit/graphs/TimeGraph';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { RosterHistoryItemRecord, RosterPriceFiltersRecord } from '@/records/gallery';
import {
  BASEBALL_COLOR_REF,
  BASEBALL_TRANSPARENT_COLOR_REF,
  BASKETBALL_COLOR_REF,
  BASKETBALL_TRANSPARENT_COLOR_REF,
  FOOTBALL_COLOR_REF,
  FOOTBALL_TRANSPARENT_COLOR_REF,
} from '@/theme/chartColors';
import { singleLine } from '@/theme/fonts';
import { getScarcityColorRefsForChart } from '@/theme/scarcityColors';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getRosterSeries, getStackedDomain, SCARCITY_VALUE_FIELDS, SPORT_VALUE_FIELDS } from '@/utils/rosterGraph';
import type { GraphPoint } from '@/utils/timeGraph';

export const ROASTER_PRICE_GRAPH_CONTAINER_HEIGHT = 394;
const GRAPH_HEIGHT = 325;
const GRAPH_MARGINS = { left: 45, right: 20, top: 40, bottom: 40 };
const LEGEND_HEIGHT = 55;

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
const SCARCITIES = [Limited, Rare, SuperRare, Unique] as const;
type PointsByScarcity = Record<keyof typeof SCARCITY_VALUE_FIELDS, GraphPoint[]>;
type PointsBySport = Record<keyof typeof SPORT_VALUE_FIELDS, GraphPoint[]>;

const toScarcitySeries = (data: PointsByScarcity): TimeGraphSeries[] =>
  SCARCITIES.map((scarcity) => {
    const { colorRef, transparentColorRef: areaColorRef } = getScarcityColorRefsForChart(scarcity);
    return { points: data[scarcity], colorRef, areaColorRef };
  });
const toSportSeries = (data: PointsBySport): TimeGraphSeries[] => [
  { points: data.vl_football, colorRef: FOOTBALL_COLOR_REF, areaColorRef: FOOTBALL_TRANSPARENT_COLOR_REF },
  { points: data.vl_baseball, colorRef: BASEBALL_COLOR_REF, areaColorRef: BASEBALL_TRANSPARENT_COLOR_REF },
  { points: data.vl_basketball, colorRef: BASKETBALL_COLOR_REF, areaColorRef: BASKETBALL_TRANSPARENT_COLOR_REF },
];

interface LegendProps<Data> {
  data: Data;
  currencyFilter: Currencies;
  /** Index of the selected day, or -1 for the last day. */
  positionSelected: number;
}
const getValueAt = (points: readonly GraphPoint[], index: number) => points.at(index)?.y ?? 0;

const ScarcityGraphLegend = ({ data, currencyFilter, positionSelected }: LegendProps<PointsByScarcity>) => {
  const t = useT();
  const formatPrice = useFormatPrice();
  return (
    <View style={styles.legend}>
      {SCARCITIES.map((scarcity, i) => {
        const amount = formatPrice(getValueAt(data[scarcity], positionSelected), currencyFilter);
        return (
          <View
            key={scarcity}
            accessible
            role="img"
            aria-label={`${t(`scarcities.${scarcity}`)}: ${amount}`}
            style={styles.scarcity}
          >
            {i > 0 && <Divider height={24} style={styles.line} />}
            <VexaloCardIcon scarcity={scarcity} />
            <Label style={styles.amount} {...singleLine}>
              {amount}
            </Label>
          </View>
        );
      })}
    </View>
  );
};

const SportGraphLegend = ({ data, currencyFilter, positionSelected }: LegendProps<PointsBySport>) => {
  const formatPrice = useFormatPrice();
  const valuesBySport = {
    [Sports.VexaloFootball]: getValueAt(data.vl_football, positionSelected),
    [Sports.VexaloBasketball]: getValueAt(data.vl_basketball, positionSelected),
    [Sports.VexaloBaseball]: getValueAt(data.vl_baseball, positionSelected),
  };
  const total = Object.values(valuesBySport).reduce((sum, value) => sum + value, 0);
  return (
    <SportBreakdown
      valuesBySport={valuesBySport}
      total={total}
      formatValue={(value) => formatPrice(value, currencyFilter)}
    />
  );
};

interface RoasterPriceGraphProps {
  history: readonly RosterHistoryItemRecord[];
  filters: Pick<RosterPriceFiltersRecord, 'graphType' | 'graphScarcity' | 'graphSports'>;
  currencyFilter: Currencies;
}

/**
 * Returns the graph's series and axis ranges. This is a separate hook, so that the React compiler memoizes them while
 * the user drags along the graph.
 */
const useGraphSeries = ({ history, filters: { graphType, graphScarcity, graphSports } }: RoasterPriceGraphProps) => {
  const today = useToday();
  const byScarcity = getRosterSeries(history, SCARCITY_VALUE_FIELDS, graphScarcity, graphScarcity === 'all');
  const bySport = getRosterSeries(history, SPORT_VALUE_FIELDS, graphSports);
  const isByScarcity = graphType === 'scarcity';
  const series = isByScarcity ? toScarcitySeries(byScarcity) : toSportSeries(bySport);
  const points = series.map((area) => [...area.points]);
  const days = points.find(({ length }) => length) ?? [];
  return { byScarcity, bySport, isByScarcity, series, days, domain: getStackedDomain(points, today) };
};

/**
 * Stacked graph of the value of the manager's cards, by scarcity or by sport. The touched day stays selected when the
 * user switches between the two.
 */
export const RoasterPriceGraph = (props: RoasterPriceGraphProps) => {
  const { currencyFilter } = props;
  const [touchedDay, setTouchedDay] = useState(-1);
  const { byScarcity, bySport, isByScarcity, series, days, domain } = useGraphSeries(props);
  // Find the selected day by date, because its index may differ between series, and some series start later.
  const positionSelected = days.filter(({ x }) => x <= touchedDay).length - 1;
  const legendProps = { currencyFilter, positionSelected };
  return (
    <ThemedView style={styles.box}>
      <TimeGraph
        isStacked
        series={series}
        domain={domain}
        width={WIDTH_WITH_PADDING}
        height={GRAPH_HEIGHT}
        margins={GRAPH_MARGINS}
        unit={currencyFilter}
        selected={positionSelected}
        onSelect={(index) => setTouchedDay(days[index]?.x ?? -1)}
      />
      {isByScarcity ? (
        <ScarcityGraphLegend data={byScarcity} {...legendProps} />
      ) : (
        <SportGraphLegend data={bySport} {...legendProps} />
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.large, height: ROASTER_PRICE_GRAPH_CONTAINER_HEIGHT, width: '100%' },
  legend: { alignItems: 'center', flexDirection: 'row', height: LEGEND_HEIGHT, paddingHorizontal: SPACING.xs },
  scarcity: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.xxs, justifyContent: 'center' },
  line: { left: 0, position: 'absolute' },
  amount: { flexShrink: 1 },
});
