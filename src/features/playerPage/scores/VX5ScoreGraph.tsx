import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Line, Text, TSpan } from 'react-native-svg';
import { Sports } from '@/constants/sports';
import { localMonth } from '@/constants/time';
import { VX5_SCORE_CONTAINER_HEIGHT, VX5_SCORE_GRAPH_HEIGHT } from '@/features/playerPage/playerPageSizes';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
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
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';
import { LAST_GAMES_MARKER } from '@/utils/graphPeriods';
import {
  getDateInPeriod,
  getGameweekAxis,
  getOffsetYBySport,
  getScoreScale,
  getTimeAxis,
  PLOT_EDGES,
  SCORE_TICKS,
} from './scoreGraphAxes';

/** Maximum number of points for which the graph shows score labels. More labels would overlap. */
const MAX_SCORE_LABELS = 20;
const GRAPH_CONTENT_HEIGHT = 255;

export const VX5ScoreGraphScatter = ({ routeId }: { routeId: string }) => {
  const t = useT();
  const formatDate = useGetLocalizedDate();
  const theme = useSafeTheme();
  const points = useAppSelector((state) => selectFormattedVX5ScoreGraphData(state, routeId, theme));
  const scoreRange = useAppSelector((state) => selectMaxValuesForVX5ScoreGraph(state, routeId));
  const sport = useAppSelector((state) => selectPlayerStatsSport(state, routeId));
  const isLoading = useAppSelector((state) => selectVX5ScoreLoading(state, routeId));
  const { startDate } = useAppSelector((state) => selectVX5ScoreStartDate(state, routeId));
  const axisColor = useThemeColor(GRAPH_AXIS_COLOR_REF);
  const tickColor = useThemeColor(GRAPH_TICK_COLOR_REF);
  const borderColor = useThemeColor(GRAPH_POINT_BORDER_COLOR_REF);

  if (!points.length) {
    return isLoading ? (
      <ContainerSkeleton height={GRAPH_CONTENT_HEIGHT} width={WIDTH_WITH_DOUBLE_PADDING} />
    ) : (
      <SmallEmptyState withMarginTop={false} icon="star" text={t('playerPage.noVX5Score')} />
    );
  }
  const hasGameweekAxis = sport === Sports.VexaloFootball || startDate === LAST_GAMES_MARKER;
  const { scale: toX, ticks } = hasGameweekAxis ? getGameweekAxis(points) : getTimeAxis();
  const toY = getScoreScale(sport, scoreRange);
  const axisOffset = getOffsetYBySport(sport);
  const axisY = axisOffset === undefined ? toY(0) : VX5_SCORE_GRAPH_HEIGHT - axisOffset;

  const getTickLabelLines = (tick: number): (string | number)[] => {
    if (points[0]?.lastGamesMode) return [];
    if (hasGameweekAxis) {
      const gameweekNumber = points.find(({ gw }) => String(gw) === String(tick))?.vexaloGwNumber;
      return ['GW', gameweekNumber ?? getDisplayedGameweekNumber(tick)];
    }
    const day = getDateInPeriod(tick, startDate);
    return [formatDate(day, localMonth), formatDate(day, 'd')];
  };
  const smallTextProps = {
    fontFamily: fonts.families.interSemiBold,
    fontSize: fonts.sizes.xxs,
    textAnchor: 'middle',
  } as const;
  return (
    <Svg aria-hidden width={WIDTH_WITH_DOUBLE_PADDING} height={VX5_SCORE_GRAPH_HEIGHT}>
      {ticks.map((tick) => (
        <G key={tick}>
          <Line x1={toX(tick)} x2={toX(tick)} y1={PLOT_EDGES.top} y2={axisY} stroke={axisColor} />
          <Text {...smallTextProps} fill={tickColor} y={axisY + 14}>
            {getTickLabelLines(tick).map((line, i) => (
              <TSpan key={i} x={toX(tick)} dy={i * 12}>
                {line}
              </TSpan>
            ))}
          </Text>
        </G>
      ))}
      {SCORE_TICKS.filter((score) => toY(score) >= PLOT_EDGES.top).map((score) => (
        <G key={score}>
          <Line x1={PLOT_EDGES.left} x2={PLOT_EDGES.right} y1={toY(score)} y2={toY(score)} stroke={axisColor} />
          <Text
            x={PLOT_EDGES.left - 6}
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
      <Line x1={PLOT_EDGES.left} x2={PLOT_EDGES.right} y1={axisY} y2={axisY} stroke={axisColor} />
      <Line x1={PLOT_EDGES.left} x2={PLOT_EDGES.left} y1={PLOT_EDGES.top} y2={axisY} stroke={axisColor} />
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
      {points.length <= MAX_SCORE_LABELS &&
        points.map(({ x, y, labelColor }, i) => (
          <Text key={i} {...smallTextProps} x={toX(x)} y={toY(y) - SCATTER_POINT_SIZE - 3} fill={labelColor}>
            {Math.round(y)}
          </Text>
        ))}
    </Svg>
  );
};

/** Graph of a player's scores, from the oldest to the latest game. */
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
  inner: { alignItems: 'center', height: GRAPH_CONTENT_HEIGHT, justifyContent: 'center' },
});
