import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import type { Currencies } from '@/constants/currencies';
import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { SportShares } from '@/features/gallery/SportShares';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useToday } from '@/hooks/useToday';
import { useWrite } from '@/hooks/useWrite';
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
import { getRosterSeries, getStackedDomain, SCARCITY_SERIES, SPORT_SERIES } from '@/utils/rosterGraph';
import type { GraphPoint } from '@/utils/timeGraph';

export const ROASTER_PRICE_GRAPH_CONTAINER_HEIGHT = 394;
const GRAPH_HEIGHT = 325;
const ROOM = { left: 45, right: 20, top: 40, bottom: 40 };
const LEGEND_HEIGHT = 55;

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
const SCARCITIES = [Limited, Rare, SuperRare, Unique] as const;
type ByScarcity = Record<keyof typeof SCARCITY_SERIES, GraphPoint[]>;
type BySport = Record<keyof typeof SPORT_SERIES, GraphPoint[]>;

const getScarcityAreas = (data: ByScarcity): TimeGraphSeries[] =>
  SCARCITIES.map((scarcity) => {
    const { colorRef, transparentColorRef: areaColorRef } = getScarcityColorRefsForChart(scarcity);
    return { points: data[scarcity], colorRef, areaColorRef };
  });
const getSportAreas = (data: BySport): TimeGraphSeries[] => [
  { points: data.vl_football, colorRef: FOOTBALL_COLOR_REF, areaColorRef: FOOTBALL_TRANSPARENT_COLOR_REF },
  { points: data.vl_baseball, colorRef: BASEBALL_COLOR_REF, areaColorRef: BASEBALL_TRANSPARENT_COLOR_REF },
  { points: data.vl_basketball, colorRef: BASKETBALL_COLOR_REF, areaColorRef: BASKETBALL_TRANSPARENT_COLOR_REF },
];

interface LegendProps<Data> {
  data: Data;
  currencyFilter: Currencies;
  /** -1 for the last day. */
  positionSelected: number;
}
const getValue = (points: readonly GraphPoint[], position: number) => points.at(position)?.y ?? 0;

const ScarcityGraphLegend = ({ data, currencyFilter, positionSelected }: LegendProps<ByScarcity>) => {
  const write = useWrite();
  const formatPrice = useFormatPrice();
  return (
    <View style={styles.legend}>
      {SCARCITIES.map((scarcity, i) => {
        const amount = formatPrice(getValue(data[scarcity], positionSelected), currencyFilter);
        return (
          <View
            key={scarcity}
            accessible
            role="img"
            aria-label={`${write(`scarcities.${scarcity}`)}: ${amount}`}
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

const SportGraphLegend = ({ data, currencyFilter, positionSelected }: LegendProps<BySport>) => {
  const formatPrice = useFormatPrice();
  const figures = {
    [Sports.VexaloFootball]: getValue(data.vl_football, positionSelected),
    [Sports.VexaloBasketball]: getValue(data.vl_basketball, positionSelected),
    [Sports.VexaloBaseball]: getValue(data.vl_baseball, positionSelected),
  };
  const total = Object.values(figures).reduce((sum, figure) => sum + figure, 0);
  return <SportShares figures={figures} total={total} writeFigure={(figure) => formatPrice(figure, currencyFilter)} />;
};

interface RoasterPriceGraphProps {
  history: readonly RosterHistoryItemRecord[];
  filters: Pick<RosterPriceFiltersRecord, 'graphType' | 'graphScarcity' | 'graphSports'>;
  currencyFilter: Currencies;
}

/** In a hook of its own, for the compiler: none of it is worked out anew while a finger moves. */
const useAreas = ({ history, filters: { graphType, graphScarcity, graphSports } }: RoasterPriceGraphProps) => {
  const today = useToday();
  const byScarcity = getRosterSeries(history, SCARCITY_SERIES, graphScarcity, graphScarcity === 'all');
  const bySport = getRosterSeries(history, SPORT_SERIES, graphSports);
  const isByScarcity = graphType === 'scarcity';
  const series = isByScarcity ? getScarcityAreas(byScarcity) : getSportAreas(bySport);
  const points = series.map((area) => [...area.points]);
  const days = points.find(({ length }) => length) ?? [];
  return { byScarcity, bySport, isByScarcity, series, days, domain: getStackedDomain(points, today) };
};

/** What the manager's cards have been worth, by scarcity or by sport. A touched day stays chosen, in either form. */
export const RoasterPriceGraph = (props: RoasterPriceGraphProps) => {
  const { currencyFilter } = props;
  const [touchedDay, setTouchedDay] = useState(-1);
  const { byScarcity, bySport, isByScarcity, series, days, domain } = useAreas(props);
  // Lines that begin later, or show fewer days, have it at another place, or not at all.
  const positionSelected = days.filter(({ x }) => x <= touchedDay).length - 1;
  const legend = { currencyFilter, positionSelected };
  return (
    <ThemedView style={styles.box}>
      <TimeGraph
        isStacked
        series={series}
        domain={domain}
        width={WIDTH_WITH_PADDING}
        height={GRAPH_HEIGHT}
        room={ROOM}
        unit={currencyFilter}
        selected={positionSelected}
        onSelect={(position) => setTouchedDay(days[position]?.x ?? -1)}
      />
      {isByScarcity ? (
        <ScarcityGraphLegend data={byScarcity} {...legend} />
      ) : (
        <SportGraphLegend data={bySport} {...legend} />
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
