import { scaleLinear, scaleTime } from 'd3-scale';
import { area, curveNatural, line } from 'd3-shape';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Svg, { Circle, Path } from 'react-native-svg';
import { localDay, localMonth, ONE_MINUTE_AS_MS } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useRoundBigIntegers } from '@/hooks/useRoundBigIntegers';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useT } from '@/hooks/useT';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { GRAPH_POINT_BORDER_COLOR_REF } from '@/theme/chartColors';
import { SCATTER_POINT_BORDER_WIDTH, SCATTER_POINT_SIZE } from '@/theme/sizes';
import { getColorFromTheme, type ColorRef } from '@/theme/themeColors';
import {
  findNearestDayIndex,
  getUnstackedSpans,
  getStackedSpans,
  getAxisValuesInRange,
  type GraphPoint,
  type VerticalSpan,
} from '@/utils/timeGraph';
import { GraphAxes } from './GraphAxes';

export interface TimeGraphSeries {
  /** Values over time, for the same days in every series of a graph. A series without points isn't drawn. */
  points: readonly GraphPoint[];
  /** Color of the line, and of the marker on the selected day. */
  colorRef: ColorRef;
  /** Fills the area below the series with this color instead of drawing a line. */
  areaColorRef?: ColorRef;
  /** Index of the first day that shows a marker when selected. */
  markedFrom?: number;
}

export interface TimeGraphProps {
  series: readonly TimeGraphSeries[];
  /** Minimum and maximum of each axis. */
  domain: { x: readonly [number, number]; y: readonly [number, number] };
  width: number;
  height: number;
  /** Space around the graph for its labels. */
  margins: Readonly<Record<'left' | 'right' | 'top' | 'bottom', number>>;
  /** Stacks each series on the previous ones. */
  isStacked?: boolean;
  /** Draws the graph upside down, with the dates at the top and higher values further down. */
  isUpsideDown?: boolean;
  withoutDates?: boolean;
  /** Unit of the values. */
  unit?: string;
  /** Values to label on the axis. By default, round values are chosen. */
  ticks?: readonly number[];
  /** Returns the label of a value. By default, large numbers are shortened. */
  formatValue?: (value: number) => string;
  /** Index of the selected day, or -1 if no day is selected. */
  selected: number;
  onSelect: (selected: number) => void;
}

// Approximate distance between two labels of an axis.
const DATE_LABEL_SPACING = 38;
const VALUE_LABEL_SPACING = 36;
const MAX_UNLABELED_VALUE = 0.000_000_1;

type StaticGraphProps = Omit<TimeGraphProps, 'selected' | 'onSelect'>;

/** Returns the scales and positions that the curves and the markers share. */
const getGraphLayout = ({ series, domain, width, height, margins, isStacked, isUpsideDown }: StaticGraphProps) => {
  const frame = { left: margins.left, right: width - margins.right, top: margins.top, bottom: height - margins.bottom };
  const { left, right, top, bottom } = frame;
  const [lowest, highest] = domain.y;
  const points = series.map((item) => item.points);
  return {
    frame,
    toX: scaleTime(domain.x, [left, right]),
    toY: scaleLinear([lowest, highest > lowest ? highest : lowest + 1], isUpsideDown ? [top, bottom] : [bottom, top]),
    spans: isStacked ? getStackedSpans(points) : getUnstackedSpans(points),
    longestPoints: points.reduce((longest, item) => (item.length > longest.length ? item : longest), []),
  };
};

/** Graph of values over time. Tapping or dragging selects a day, which stays selected when the touch ends. */
export const TimeGraph = ({ selected, onSelect, ...graphProps }: TimeGraphProps) => {
  const { series, width, height } = graphProps;
  const theme = useSafeTheme();
  const t = useT();
  const { toX, toY, spans, longestPoints } = getGraphLayout(graphProps);
  if (!longestPoints.length) {
    return (
      <View style={[styles.empty, { height, width }]}>
        <XSEmptyState icon="Equalizer" text={t('emptyStates.noData')} />
      </View>
    );
  }
  const selectDay = ({ x }: { x: number }) => {
    const nearestIndex = findNearestDayIndex(longestPoints, toX.invert(x).getTime());
    if (nearestIndex !== selected) onSelect(nearestIndex);
  };
  const gesture = Gesture.Simultaneous(
    // A long press selects a day too, once it ends
    Gesture.Tap().maxDuration(ONE_MINUTE_AS_MS).runOnJS(true).onStart(selectDay),
    // Only horizontal drags select a day. Vertical drags scroll the page, even if they are slightly diagonal.
    Gesture.Pan().runOnJS(true).activeOffsetX([-3, 3]).failOffsetY([-5, 5]).onUpdate(selectDay),
  );
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View aria-hidden style={{ height, width }}>
        <StaticGraph {...graphProps} />
        <View style={styles.marks}>
          <Svg width={width} height={height}>
            {series.map(({ colorRef, markedFrom = 0 }, i) => {
              const span = selected >= markedFrom && spans[i]?.[selected];
              return (
                span && (
                  <Circle
                    key={i}
                    cx={toX(span.x)}
                    cy={toY(span.to)}
                    r={SCATTER_POINT_SIZE}
                    fill={getColorFromTheme(colorRef, theme)}
                    stroke={getColorFromTheme(GRAPH_POINT_BORDER_COLOR_REF, theme)}
                    strokeWidth={SCATTER_POINT_BORDER_WIDTH}
                  />
                )
              );
            })}
          </Svg>
        </View>
      </View>
    </GestureDetector>
  );
};

/**
 * Axes and curves of the graph. A separate component, so that React Compiler can skip re-rendering it during a drag.
 * This only works if callers compute `series` and `domain` before they read the selected day.
 */
const StaticGraph = ({
  series,
  domain,
  width,
  height,
  margins,
  isStacked,
  isUpsideDown,
  withoutDates = false,
  unit,
  ticks,
  formatValue,
}: StaticGraphProps) => {
  const theme = useSafeTheme();
  const formatDate = useGetLocalizedDate();
  const shortenNumber = useRoundBigIntegers();
  const { frame, toX, toY, spans } = getGraphLayout({
    series,
    domain,
    width,
    height,
    margins,
    isStacked,
    isUpsideDown,
  });
  const { left, right, top, bottom } = frame;
  const days = withoutDates ? [] : toX.ticks(Math.floor((right - left) / DATE_LABEL_SPACING));
  const values = getAxisValuesInRange(ticks ?? toY.ticks(Math.floor((bottom - top) / VALUE_LABEL_SPACING)), domain.y);
  const toAreaPath = area<VerticalSpan>()
    .x(({ x }) => toX(x))
    .y0(({ from }) => toY(from))
    .y1(({ to }) => toY(to))
    .curve(curveNatural);
  const toLinePath = line<VerticalSpan>()
    .x(({ x }) => toX(x))
    .y(({ to }) => toY(to))
    .curve(curveNatural);
  return (
    <Svg width={width} height={height}>
      <GraphAxes
        frame={frame}
        dates={days.map((day) => ({ x: toX(day), lines: [formatDate(day, localDay), formatDate(day, localMonth)] }))}
        values={values.map((value) => ({
          y: toY(value),
          text: value > 0 && value <= MAX_UNLABELED_VALUE ? '' : (formatValue ?? shortenNumber)(value),
        }))}
        unit={unit}
        datesAbove={isUpsideDown}
      />
      {series.map(({ colorRef, areaColorRef }, i) => {
        const path = (areaColorRef ? toAreaPath : toLinePath)(spans[i] ?? []);
        return (
          <Path
            key={i}
            d={path ?? ''}
            fill={areaColorRef ? getColorFromTheme(areaColorRef, theme) : 'none'}
            stroke={areaColorRef ? 'none' : getColorFromTheme(colorRef, theme)}
            strokeWidth={1.5}
          />
        );
      })}
    </Svg>
  );
};

const styles = StyleSheet.create({
  empty: { justifyContent: 'center' },
  marks: { left: 0, pointerEvents: 'none', position: 'absolute', top: 0 },
});
