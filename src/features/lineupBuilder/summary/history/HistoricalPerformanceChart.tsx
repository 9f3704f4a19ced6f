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
import { getShownGameweekNumber } from '@/utils/gameweekNumber';
import { getChartDomain, getThresholdLine, getTiersLines, getTiersLinesLabels } from '@/utils/lineupHistory';

const WIDTH = WIDTH_WITH_PADDING - SPACING.m;
/** Above the lower edge: below it stand the gameweeks, above it the scores. */
const AXIS = 20;
/** What a finger finds of a gameweek. */
const COLUMN_WIDTH = 33;
const BAR_WIDTH = 15;
/** Between the cost and the score of a gameweek. */
const BAR_DISTANCE = 18;
const SCORE = { width: 28, height: 16 };
/** A lineup that costs less has no room for the mark. */
const LOWEST_MARKED_COST = 50;
const LABEL_GAP = isShortDevice ? 22 : 16;
const LABELS = { fontFamily: fonts.families.interSemiBold, fontSize: fonts.sizes.xxxs, textAnchor: 'middle' } as const;

interface BarProps {
  /** Its middle. */
  x: number;
  top: number;
  bottom: number;
  fill: string;
  stroke?: string;
}

const Bar = ({ x, top, bottom, ...look }: BarProps) => {
  const [left, right] = [x - BAR_WIDTH / 2, x + BAR_WIDTH / 2];
  const radius = Math.min(BAR_WIDTH / 2 - 0.5, Math.max(0, bottom - top));
  const corner = `a${radius} ${radius} 0 0 1`;
  return (
    <Path
      {...look}
      d={`M${left} ${bottom}V${top + radius}${corner} ${radius} ${-radius}H${right - radius}${corner} ${radius} ${radius}V${bottom}z`}
    />
  );
};

/** An empty range becomes one that something can be drawn in. */
const widen = ([from, to]: [number, number], by: number): [number, number] =>
  from < to ? [from, to] : [from - by, to + by];

interface HistoricalPerformanceChartProps {
  chartHeight: number;
  performance: readonly HistoricalPerformanceEntryRecord[];
  gameweekSelected: number;
  setGameweekSelected: (gameweek: number) => void;
}

/** What a lineup would have scored in past gameweeks, beside what was asked for. A press chooses one of them. */
export const HistoricalPerformanceChart = ({
  chartHeight: height,
  performance,
  gameweekSelected,
  setGameweekSelected,
}: HistoricalPerformanceChartProps) => {
  const theme = useSafeTheme();
  const localize = useLocalizeNumber();
  const rarity = useAppSelector(selectLineupBuilderCompetitionForLineup)?.rarity;
  const { color, transparentColor } = useGetRarityChartColors(rarity);
  const grid = useThemeColor('surfaceContainerHigh');
  const text = useThemeColor('onSurfaceVariant');
  const surface = useThemeColor('surface');
  const pointBorder = useThemeColor(GRAPH_POINT_BORDER_COLOR_REF);
  const thresholdColor = useThemeColor('graphicChartsMulti');
  const [otherCost, validCost, invalidCost] = [
    useThemeColor('surfaceDim'),
    useThemeColor('qualityScaleExcellent35'),
    useThemeColor('qualityScaleTerrible50'),
  ];
  const [selectedMark, otherMark] = [useThemeColor('surfaceContainer'), useThemeColor('surfaceDisable')];

  const thresholds = getThresholdLine(performance);
  const hasThreshold = thresholds.length > 0;
  const tiers = getTiersLines(performance);
  const domain = getChartDomain(performance);
  const [left, right, top, bottom] = [
    SPACING.xxxl,
    // The names of the tiers need more room.
    WIDTH - (hasThreshold && !tiers.length ? SPACING.xl : SPACING.xxxl + SPACING.m),
    SPACING.l,
    height - SPACING.l,
  ];
  const toX = scaleLinear(widen(domain.x, 1), [left + COLUMN_WIDTH / 2, right]);
  const toY = scaleLinear(widen(domain.y, 50), [bottom, top]);
  const straight = line<{ x: number; y: number }>(
    ({ x }) => toX(x),
    ({ y }) => toY(y),
  );
  const bent = line<{ x: number; y: number }>(
    ({ x }) => toX(x),
    ({ y }) => toY(y),
  ).curve(curveCardinal);
  const axis = height - AXIS;

  return (
    <View style={{ height, width: WIDTH }}>
      <Svg aria-hidden width={WIDTH} height={height}>
        {toY.ticks(5).map((value) => (
          <Fragment key={value}>
            <Line x1={left} x2={right} y1={toY(value)} y2={toY(value)} stroke={grid} />
            <Text {...LABELS} x={left - 5} y={toY(value) + 3} textAnchor="end" fill={text}>
              {value}
            </Text>
          </Fragment>
        ))}
        {performance.map(({ gwNumber }) => (
          <Fragment key={gwNumber}>
            <Line x1={toX(gwNumber)} x2={toX(gwNumber)} y1={top} y2={axis} stroke={grid} />
            <Text {...LABELS} x={toX(gwNumber)} y={axis + 13} fill={text}>
              {`#${getShownGameweekNumber(gwNumber)}`}
            </Text>
          </Fragment>
        ))}
        {performance.map(({ gwNumber, totalScore, totalCost, isValidForCap }) => {
          const isSelected = gwNumber === gameweekSelected;
          const stroke = isSelected ? text : undefined;
          const x = toX(gwNumber);
          const side = hasThreshold ? BAR_DISTANCE / 2 : 0;
          const scoreColor = isSelected ? color : text;
          const costColor = isValidForCap ? validCost : invalidCost;
          return (
            <G key={gwNumber}>
              {hasThreshold && (
                <Bar
                  x={x - side}
                  top={toY(Math.max(totalCost, domain.y[0]))}
                  bottom={bottom}
                  fill={isSelected ? costColor : otherCost}
                  stroke={stroke}
                />
              )}
              <Bar
                x={x + side}
                top={toY(Math.max(totalScore, domain.y[0]))}
                bottom={bottom}
                fill={isSelected ? color : transparentColor}
                stroke={stroke}
              />
              <Rect
                {...SCORE}
                x={x - SCORE.width / 2}
                y={axis - SCORE.height}
                rx={BORDER_RADIUS['extra-small']}
                fill={surface}
                stroke={scoreColor}
              />
              <Text {...LABELS} x={x} y={axis - 5} fill={scoreColor}>
                {Math.round(totalScore)}
              </Text>
            </G>
          );
        })}
        {hasThreshold &&
          performance.map(({ gwNumber, totalCost, isValidForCap }) =>
            totalCost > LOWEST_MARKED_COST ? (
              // Half as large as an icon, in the top of the bar.
              <G key={gwNumber} transform={`translate(${toX(gwNumber) - 15} ${toY(totalCost) + 8}) scale(0.5)`}>
                <Path
                  d={ICON_PATHS[isValidForCap ? 'CheckCircle' : 'EmergencyHome']}
                  fill={gwNumber === gameweekSelected ? selectedMark : otherMark}
                />
              </G>
            ) : null,
          )}
        <Path d={straight(thresholds) ?? ''} fill="none" stroke={thresholdColor} strokeWidth={2} strokeDasharray="3" />
        {tiers.map(({ scarcity, tier, points }) => {
          const tierColor = getScarcityChartColor(scarcity, theme);
          return (
            <G key={`${scarcity} ${tier}`}>
              <Path d={bent(points) ?? ''} fill="none" stroke={tierColor} />
              {points.map(({ x, y }) => (
                <Circle
                  key={x}
                  cx={toX(x)}
                  cy={toY(y)}
                  r={SCATTER_POINT_SIZE}
                  fill={tierColor}
                  stroke={pointBorder}
                  strokeWidth={SCATTER_POINT_BORDER_WIDTH}
                />
              ))}
            </G>
          );
        })}
        {getTiersLinesLabels(tiers, domain.x[1], LABEL_GAP).map(({ scarcity, tier, isShifted, x, y }) => (
          <Text
            {...LABELS}
            key={`${scarcity} ${tier}`}
            x={toX(x) + 24 + (isShifted ? 16 : 0)}
            y={toY(y) + 3}
            fill={getScarcityChartColor(scarcity, theme)}
          >
            {tier === 0 ? 'Star' : `T${tier}`}
          </Text>
        ))}
      </Svg>
      {performance.map(({ gwNumber, totalScore }) => (
        <ThemedTouchableOpacity
          key={gwNumber}
          role="radio"
          aria-label={`GW ${getShownGameweekNumber(gwNumber)}: ${localize(totalScore, 2)} pts`}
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
