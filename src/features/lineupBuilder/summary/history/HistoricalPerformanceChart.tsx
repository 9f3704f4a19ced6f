import { scaleLinear } from 'd3-scale';
import { curveCardinal, line } from 'd3-shape';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Line, Path, Rect, Text } from 'react-native-svg';
import { useGetRarityChartColors } from '@/hooks/useGetRarityChartColors';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useThemeColor } from '@/hooks/useThemeColor';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { HistoricalPerformanceEntryRecord } from '@/records/lineupHistory';
import { selectLineupBuilderCompetitionForLineup } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import { GRAPH_POINT_BORDER_COLOR_REF } from '@/theme/chartColors';
import { fonts } from '@/theme/fonts';
import { ICON_PATHS } from '@/theme/icons/iconPaths';
import { getScarcityChartColor } from '@/theme/scarcityColors';
import {
  isShortDevice,
  SCATTER_POINT_BORDER_WIDTH,
  SCATTER_POINT_SIZE,
  WIDTH_WITH_PADDING,
  ACTIVE_OPACITIES,
  BORDER_RADIUS,
  SPACING,
} from '@/theme/sizes';
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';
import { getChartDomain, getThresholdLine, getTiersLines, getTiersLinesLabels } from '@/utils/lineupHistory';

const CHART_WIDTH = WIDTH_WITH_PADDING - SPACING.m;
/**
 * Distance between the horizontal axis and the bottom edge. Gameweek numbers are below the axis, and scores above it.
 */
const AXIS_BOTTOM_MARGIN = 20;
/** Width of a gameweek's touch area. */
const COLUMN_WIDTH = 33;
const BAR_WIDTH = 15;
/** Distance between the centers of a gameweek's cost and score bars. */
const BAR_DISTANCE = 18;
const SCORE_BOX_SIZE = { width: 28, height: 16 };
/** The bars of cheaper lineups are too short for an icon. */
const MIN_COST_FOR_ICON = 50;
const MIN_TIER_LABEL_DISTANCE = isShortDevice ? 22 : 16;
const LABEL_PROPS = {
  fontFamily: fonts.families.interSemiBold,
  fontSize: fonts.sizes.xxxs,
  textAnchor: 'middle',
} as const;

interface BarProps {
  /** Horizontal center of the bar. */
  x: number;
  top: number;
  bottom: number;
  fill: string;
  stroke?: string;
}

const Bar = ({ x, top, bottom, ...colors }: BarProps) => {
  const [left, right] = [x - BAR_WIDTH / 2, x + BAR_WIDTH / 2];
  const radius = Math.min(BAR_WIDTH / 2 - 0.5, Math.max(0, bottom - top));
  const corner = `a${radius} ${radius} 0 0 1`;
  return (
    <Path
      {...colors}
      d={`M${left} ${bottom}V${top + radius}${corner} ${radius} ${-radius}H${right - radius}${corner} ${radius} ${radius}V${bottom}z`}
    />
  );
};

/** Extends an empty range on both sides so that it can be used for a scale. */
const widenEmptyRange = ([from, to]: [number, number], margin: number): [number, number] =>
  from < to ? [from, to] : [from - margin, to + margin];

interface HistoricalPerformanceChartProps {
  chartHeight: number;
  performance: readonly HistoricalPerformanceEntryRecord[];
  gameweekSelected: number;
  setGameweekSelected: (gameweek: number) => void;
}

/**
 * Chart of the scores that a lineup would have had in past gameweeks, and the scores needed for rewards. Tapping a
 * gameweek selects it.
 */
export const HistoricalPerformanceChart = ({
  chartHeight: height,
  performance,
  gameweekSelected,
  setGameweekSelected,
}: HistoricalPerformanceChartProps) => {
  const theme = useSafeTheme();
  const localizeNumber = useLocalizeNumber();
  const rarity = useAppSelector(selectLineupBuilderCompetitionForLineup)?.rarity;
  const { color, transparentColor } = useGetRarityChartColors(rarity);
  const gridColor = useThemeColor('surfaceContainerHigh');
  const textColor = useThemeColor('onSurfaceVariant');
  const surfaceColor = useThemeColor('surface');
  const pointBorderColor = useThemeColor(GRAPH_POINT_BORDER_COLOR_REF);
  const thresholdColor = useThemeColor('graphicChartsMulti');
  const [unselectedCostColor, validCostColor, invalidCostColor] = [
    useThemeColor('surfaceDim'),
    useThemeColor('qualityScaleExcellent35'),
    useThemeColor('qualityScaleTerrible50'),
  ];
  const [selectedIconColor, unselectedIconColor] = [useThemeColor('surfaceContainer'), useThemeColor('surfaceDisable')];

  const thresholdPoints = getThresholdLine(performance);
  const hasThreshold = thresholdPoints.length > 0;
  const tierLines = getTiersLines(performance);
  const domain = getChartDomain(performance);
  const [left, right, top, bottom] = [
    SPACING.xxxl,
    // Tier labels need a wider right margin than the threshold line.
    CHART_WIDTH - (hasThreshold && !tierLines.length ? SPACING.xl : SPACING.xxxl + SPACING.m),
    SPACING.l,
    height - SPACING.l,
  ];
  const toX = scaleLinear(widenEmptyRange(domain.x, 1), [left + COLUMN_WIDTH / 2, right]);
  const toY = scaleLinear(widenEmptyRange(domain.y, 50), [bottom, top]);
  const getStraightPath = line<{ x: number; y: number }>(
    ({ x }) => toX(x),
    ({ y }) => toY(y),
  );
  const getCurvedPath = line<{ x: number; y: number }>(
    ({ x }) => toX(x),
    ({ y }) => toY(y),
  ).curve(curveCardinal);
  const axisY = height - AXIS_BOTTOM_MARGIN;

  return (
    <View style={{ height, width: CHART_WIDTH }}>
      <Svg aria-hidden width={CHART_WIDTH} height={height}>
        {toY.ticks(5).map((value) => (
          <Fragment key={value}>
            <Line x1={left} x2={right} y1={toY(value)} y2={toY(value)} stroke={gridColor} />
            <Text {...LABEL_PROPS} x={left - 5} y={toY(value) + 3} textAnchor="end" fill={textColor}>
              {value}
            </Text>
          </Fragment>
        ))}
        {performance.map(({ gwNumber }) => (
          <Fragment key={gwNumber}>
            <Line x1={toX(gwNumber)} x2={toX(gwNumber)} y1={top} y2={axisY} stroke={gridColor} />
            <Text {...LABEL_PROPS} x={toX(gwNumber)} y={axisY + 13} fill={textColor}>
              {`#${getDisplayedGameweekNumber(gwNumber)}`}
            </Text>
          </Fragment>
        ))}
        {performance.map(({ gwNumber, totalScore, totalCost, isValidForCap }) => {
          const isSelected = gwNumber === gameweekSelected;
          const stroke = isSelected ? textColor : undefined;
          const x = toX(gwNumber);
          const barOffset = hasThreshold ? BAR_DISTANCE / 2 : 0;
          const scoreColor = isSelected ? color : textColor;
          const costColor = isValidForCap ? validCostColor : invalidCostColor;
          return (
            <G key={gwNumber}>
              {hasThreshold && (
                <Bar
                  x={x - barOffset}
                  top={toY(Math.max(totalCost, domain.y[0]))}
                  bottom={bottom}
                  fill={isSelected ? costColor : unselectedCostColor}
                  stroke={stroke}
                />
              )}
              <Bar
                x={x + barOffset}
                top={toY(Math.max(totalScore, domain.y[0]))}
                bottom={bottom}
                fill={isSelected ? color : transparentColor}
                stroke={stroke}
              />
              <Rect
                {...SCORE_BOX_SIZE}
                x={x - SCORE_BOX_SIZE.width / 2}
                y={axisY - SCORE_BOX_SIZE.height}
                rx={BORDER_RADIUS['extra-small']}
                fill={surfaceColor}
                stroke={scoreColor}
              />
              <Text {...LABEL_PROPS} x={x} y={axisY - 5} fill={scoreColor}>
                {Math.round(totalScore)}
              </Text>
            </G>
          );
        })}
        {hasThreshold &&
          performance.map(({ gwNumber, totalCost, isValidForCap }) =>
            totalCost > MIN_COST_FOR_ICON ? (
              // Half-size icon inside the top of the cost bar.
              <G key={gwNumber} transform={`translate(${toX(gwNumber) - 15} ${toY(totalCost) + 8}) scale(0.5)`}>
                <Path
                  d={ICON_PATHS[isValidForCap ? 'CheckCircle' : 'EmergencyHome']}
                  fill={gwNumber === gameweekSelected ? selectedIconColor : unselectedIconColor}
                />
              </G>
            ) : null,
          )}
        <Path
          d={getStraightPath(thresholdPoints) ?? ''}
          fill="none"
          stroke={thresholdColor}
          strokeWidth={2}
          strokeDasharray="3"
        />
        {tierLines.map(({ scarcity, tier, points }) => {
          const tierColor = getScarcityChartColor(scarcity, theme);
          return (
            <G key={`${scarcity} ${tier}`}>
              <Path d={getCurvedPath(points) ?? ''} fill="none" stroke={tierColor} />
              {points.map(({ x, y }) => (
                <Circle
                  key={x}
                  cx={toX(x)}
                  cy={toY(y)}
                  r={SCATTER_POINT_SIZE}
                  fill={tierColor}
                  stroke={pointBorderColor}
                  strokeWidth={SCATTER_POINT_BORDER_WIDTH}
                />
              ))}
            </G>
          );
        })}
        {getTiersLinesLabels(tierLines, domain.x[1], MIN_TIER_LABEL_DISTANCE).map(
          ({ scarcity, tier, isShifted, x, y }) => (
            <Text
              {...LABEL_PROPS}
              key={`${scarcity} ${tier}`}
              x={toX(x) + 24 + (isShifted ? 16 : 0)}
              y={toY(y) + 3}
              fill={getScarcityChartColor(scarcity, theme)}
            >
              {tier === 0 ? 'Star' : `T${tier}`}
            </Text>
          ),
        )}
      </Svg>
      {performance.map(({ gwNumber, totalScore }) => (
        <ThemedTouchableOpacity
          key={gwNumber}
          role="radio"
          aria-label={`GW ${getDisplayedGameweekNumber(gwNumber)}: ${localizeNumber(totalScore, 2)} pts`}
          aria-checked={gwNumber === gameweekSelected}
          activeOpacity={ACTIVE_OPACITIES.absent}
          backgroundColorRef="transparent"
          onPress={() => setGameweekSelected(gwNumber)}
          style={[styles.column, { left: toX(gwNumber) - COLUMN_WIDTH / 2 }]}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ column: { bottom: 0, position: 'absolute', top: 0, width: COLUMN_WIDTH } });
