import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Line, Text, TSpan } from 'react-native-svg';
import { Sports } from '@/constants/sports';
import { localMonth } from '@/constants/time';
import { VX5_SCORE_CONTAINER_HEIGHT, VX5_SCORE_GRAPH_HEIGHT } from '@/features/playerPage/playerPageSizes';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useWrite } from '@/hooks/useWrite';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { ThemedView } from '@/kit/themed/ThemedView';
import {
  selectFormattedVX5ScoreGraphData,
  selectMaxValuesForVX5ScoreGraph,
  selectPlayerStatsSport,
  selectVX5ScoreLoading,
  selectVX5ScoreStartDate,
} from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { GRAPH_AXIS_COLOR_REF, GRAPH_POINT_BORDER_COLOR_REF, GRAPH_TICK_COLOR_REF } from '@/theme/chartColors';
import { fonts } from '@/theme/fonts';
import {
  MAIN_CONTAINER_PADDING,
  SCATTER_POINT_BORDER_WIDTH,
  SCATTER_POINT_SIZE,
  WIDTH_WITH_DOUBLE_PADDING,
  BORDER_RADIUS,
} from '@/theme/sizes';
import { getShownGameweekNumber } from '@/utils/gameweekNumber';
import { BY_GAMES } from '@/utils/graphPeriods';
import {
  getDayAt,
  getGameweekAxis,
  getOffsetYBySport,
  getScoreScale,
  getTimeAxis,
  GRAPH,
  SCORE_TICKS,
} from './scoreGraphAxes';

/** Of more points than these the scores would lie over one another. */
const MOST_SCORES_WRITTEN = 20;
const INNER_HEIGHT = 255;

export const VX5ScoreGraphScatter = ({ routeId }: { routeId: string }) => {
  const write = useWrite();
  const getDate = useGetLocalizedDate();
  const theme = useSafeTheme();
  const points = useAppSelector((state) => selectFormattedVX5ScoreGraphData(state, routeId, theme));
  const scores = useAppSelector((state) => selectMaxValuesForVX5ScoreGraph(state, routeId));
  const sport = useAppSelector((state) => selectPlayerStatsSport(state, routeId));
  const isLoading = useAppSelector((state) => selectVX5ScoreLoading(state, routeId));
  const { startDate } = useAppSelector((state) => selectVX5ScoreStartDate(state, routeId));
  const axisColor = useThemeColor(GRAPH_AXIS_COLOR_REF);
  const tickColor = useThemeColor(GRAPH_TICK_COLOR_REF);
  const borderColor = useThemeColor(GRAPH_POINT_BORDER_COLOR_REF);

  if (!points.length) {
    return isLoading ? (
      <ContainerSkeleton height={INNER_HEIGHT} width={WIDTH_WITH_DOUBLE_PADDING} />
    ) : (
      <SmallEmptyState withMarginTop={false} icon="star" text={write('playerPage.noVX5Score')} />
    );
  }
  const byGameweek = sport === Sports.VexaloFootball || startDate === BY_GAMES;
  const { scale: toX, ticks } = byGameweek ? getGameweekAxis(points) : getTimeAxis();
  const toY = getScoreScale(sport, scores);
  const offset = getOffsetYBySport(sport);
  const axisY = offset === undefined ? toY(0) : VX5_SCORE_GRAPH_HEIGHT - offset;

  const writeTick = (tick: number): (string | number)[] => {
    if (points[0]?.lastGamesMode) return [];
    if (byGameweek) {
      const shown = points.find(({ gw }) => String(gw) === String(tick))?.vexaloGwNumber;
      return ['GW', shown ?? getShownGameweekNumber(tick)];
    }
    const day = getDayAt(tick, startDate);
    return [getDate(day, localMonth), getDate(day, 'd')];
  };
  const small = { fontFamily: fonts.families.interSemiBold, fontSize: fonts.sizes.xxs, textAnchor: 'middle' } as const;
  return (
    <Svg aria-hidden width={WIDTH_WITH_DOUBLE_PADDING} height={VX5_SCORE_GRAPH_HEIGHT}>
      {ticks.map((tick) => (
        <G key={tick}>
          <Line x1={toX(tick)} x2={toX(tick)} y1={GRAPH.top} y2={axisY} stroke={axisColor} />
          <Text {...small} fill={tickColor} y={axisY + 14}>
            {writeTick(tick).map((line, i) => (
              <TSpan key={i} x={toX(tick)} dy={i * 12}>
                {line}
              </TSpan>
            ))}
          </Text>
        </G>
      ))}
      {SCORE_TICKS.filter((score) => toY(score) >= GRAPH.top).map((score) => (
        <G key={score}>
          <Line x1={GRAPH.left} x2={GRAPH.right} y1={toY(score)} y2={toY(score)} stroke={axisColor} />
          <Text
            x={GRAPH.left - 6}
            y={toY(score) + 4}
            textAnchor="end"
            fill={tickColor}
            fontFamily={fonts.families.interMedium}
            fontSize={fonts.sizes.xs}
          >
            {score}
          </Text>
        </G>
      ))}
      <Line x1={GRAPH.left} x2={GRAPH.right} y1={axisY} y2={axisY} stroke={axisColor} />
      <Line x1={GRAPH.left} x2={GRAPH.left} y1={GRAPH.top} y2={axisY} stroke={axisColor} />
      {points.map(({ x, y, pointColor }, i) => (
        <Circle
          key={i}
          cx={toX(x)}
          cy={toY(y)}
          r={SCATTER_POINT_SIZE}
          fill={pointColor}
          stroke={borderColor}
          strokeWidth={SCATTER_POINT_BORDER_WIDTH}
        />
      ))}
      {points.length <= MOST_SCORES_WRITTEN &&
        points.map(({ x, y, labelColor }, i) => (
          <Text key={i} {...small} x={toX(x)} y={toY(y) - SCATTER_POINT_SIZE - 3} fill={labelColor}>
            {Math.round(y)}
          </Text>
        ))}
    </Svg>
  );
};

/** A player's scores as points, from the oldest game to the latest. */
export const VX5ScoreGraph = ({ routeId }: { routeId: string }) => (
  <ThemedView style={styles.block}>
    <View style={styles.inner}>
      <VX5ScoreGraphScatter routeId={routeId} />
    </View>
  </ThemedView>
);

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.large,
    height: VX5_SCORE_CONTAINER_HEIGHT,
    justifyContent: 'center',
    marginHorizontal: MAIN_CONTAINER_PADDING,
  },
  inner: { alignItems: 'center', height: INNER_HEIGHT, justifyContent: 'center' },
});
