import { scaleLinear, scaleTime } from 'd3-scale';
import { area, curveNatural, line } from 'd3-shape';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Svg, { Circle, Path } from 'react-native-svg';
import { localDay, localMonth } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useRoundBigIntegers } from '@/hooks/useRoundBigIntegers';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useWrite } from '@/hooks/useWrite';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { GRAPH_POINT_BORDER_COLOR_REF } from '@/theme/chartColors';
import { SCATTER_POINT_BORDER_WIDTH, SCATTER_POINT_SIZE } from '@/theme/sizes';
import { getColorFromTheme, type ColorRef } from '@/theme/themeColors';
import {
  findNearestDay,
  getSpans,
  getStackedSpans,
  getValuesWithin,
  type GraphPoint,
  type GraphSpan,
} from '@/utils/timeGraph';
import { GraphAxes } from './GraphAxes';

export interface TimeGraphSeries {
  /** The series of a graph have the same days; one without points is not drawn. */
  points: readonly GraphPoint[];
  /** Of its line, and of its mark on the chosen day. */
  colorRef: ColorRef;
  /** Of the area below it. A series without is a line. */
  areaColorRef?: ColorRef;
  /** The first day that can be marked, as a place in the series. */
  markedFrom?: number;
}

export interface TimeGraphProps {
  series: readonly TimeGraphSeries[];
  /** What it reaches from and to. */
  domain: { x: readonly [number, number]; y: readonly [number, number] };
  width: number;
  height: number;
  /** For dates and values, around the graph. */
  room: Readonly<Record<'left' | 'right' | 'top' | 'bottom', number>>;
  /** Each series stands on those before it. */
  isStacked?: boolean;
  /** It hangs from its dates: higher values lie lower. */
  isUpsideDown?: boolean;
  withoutDates?: boolean;
  /** In what the values are. */
  unit?: string;
  /** The values to write beside it, if not round ones. */
  ticks?: readonly number[];
  /** The chosen day, as a place in the series; -1 for none. */
  selected: number;
  onSelect: (selected: number) => void;
}

// Between two texts
const DATE_DISTANCE = 38;
const VALUE_DISTANCE = 36;
/** Not worth a text, which would be long. */
const NEXT_TO_NOTHING = 0.000_000_1;

type Drawing = Omit<TimeGraphProps, 'selected' | 'onSelect'>;

/** Where everything lies. */
const getPlan = ({ series, domain, width, height, room, isStacked, isUpsideDown }: Drawing) => {
  const frame = { left: room.left, right: width - room.right, top: room.top, bottom: height - room.bottom };
  const { left, right, top, bottom } = frame;
  const [lowest, highest] = domain.y;
  const points = series.map((one) => one.points);
  return {
    frame,
    toX: scaleTime(domain.x, [left, right]),
    toY: scaleLinear([lowest, highest > lowest ? highest : lowest + 1], isUpsideDown ? [top, bottom] : [bottom, top]),
    spans: isStacked ? getStackedSpans(points) : getSpans(points),
    longest: points.reduce((most, one) => (one.length > most.length ? one : most), []),
  };
};

/** How values have changed over time. A finger along it chooses a day, which stays when the finger is lifted. */
export const TimeGraph = ({ selected, onSelect, ...drawing }: TimeGraphProps) => {
  const { series, width, height } = drawing;
  const theme = useSafeTheme();
  const write = useWrite();
  const { toX, toY, spans, longest } = getPlan(drawing);
  if (!longest.length) {
    return (
      <View style={[styles.empty, { height, width }]}>
        <XSEmptyState icon="Equalizer" text={write('emptyStates.noData')} />
      </View>
    );
  }
  const choose = ({ x }: { x: number }) => {
    const nearest = findNearestDay(longest, toX.invert(x).getTime());
    if (nearest !== selected) onSelect(nearest);
  };
  const gesture = Gesture.Simultaneous(
    Gesture.Tap().runOnJS(true).onStart(choose),
    // Sideways only: up and down the page scrolls, also under a thumb that moves a little aslant.
    Gesture.Pan().runOnJS(true).activeOffsetX([-3, 3]).failOffsetY([-5, 5]).onUpdate(choose),
  );
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View aria-hidden style={{ height, width }}>
        <Curves {...drawing} />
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
 * In a component of its own, for the compiler: nothing of it is drawn anew while a finger moves, if callers work out
 * series and domain before they read the chosen day.
 */
const Curves = ({
  series,
  domain,
  width,
  height,
  room,
  isStacked,
  isUpsideDown,
  withoutDates = false,
  unit,
  ticks,
}: Drawing) => {
  const theme = useSafeTheme();
  const getDate = useGetLocalizedDate();
  const writeValue = useRoundBigIntegers();
  const { frame, toX, toY, spans } = getPlan({ series, domain, width, height, room, isStacked, isUpsideDown });
  const { left, right, top, bottom } = frame;
  const days = withoutDates ? [] : toX.ticks(Math.floor((right - left) / DATE_DISTANCE));
  const values = getValuesWithin(ticks ?? toY.ticks(Math.floor((bottom - top) / VALUE_DISTANCE)), domain.y);
  const toArea = area<GraphSpan>()
    .x(({ x }) => toX(x))
    .y0(({ from }) => toY(from))
    .y1(({ to }) => toY(to))
    .curve(curveNatural);
  const toLine = line<GraphSpan>()
    .x(({ x }) => toX(x))
    .y(({ to }) => toY(to))
    .curve(curveNatural);
  return (
    <Svg width={width} height={height}>
      <GraphAxes
        frame={frame}
        dates={days.map((day) => ({ x: toX(day), lines: [getDate(day, localDay), getDate(day, localMonth)] }))}
        values={values.map((value) => ({
          y: toY(value),
          text: value > 0 && value <= NEXT_TO_NOTHING ? '' : writeValue(value),
        }))}
        unit={unit}
        datesAbove={isUpsideDown}
      />
      {series.map(({ colorRef, areaColorRef }, i) => {
        const path = (areaColorRef ? toArea : toLine)(spans[i] ?? []);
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
