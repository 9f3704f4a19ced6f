import { Fragment } from 'react';
import Svg, { Circle, Line, Polygon, Text, TSpan } from 'react-native-svg';
import type { PickScoreGroups } from '@/constants/games';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import type { PickScoreDetailRecord } from '@/records/scoreSheets';
import { GRAPH_POINT_BORDER_COLOR_REF } from '@/theme/chartColors';
import { fonts } from '@/theme/fonts';
import { SCATTER_POINT_BORDER_WIDTH, SCATTER_POINT_SIZE } from '@/theme/sizes';
import { getPickScoreColorRef } from '@/theme/statColors';
import {
  getPolygonPoints,
  getRadarPoint,
  getFactorRadius,
  RADAR_AXES,
  RADAR_RING_RADII,
  RADAR_SIZE,
} from './pickScoreRadar';

interface PickScoreRadarChartProps {
  detailed?: PickScoreDetailRecord['radar'];
  pickScore?: PickScoreGroups;
}

const [, , OUTER_RADIUS] = RADAR_RING_RADII;
const LABEL_FONT_SIZE = fonts.sizes.xxs;

/** A radar chart of the factors that make up a player's pick score. */
export const PickScoreRadarChart = ({ detailed = {}, pickScore }: PickScoreRadarChartProps) => {
  const translate = useTranslate();
  const t = useT();
  const lineColor = useThemeColor('outlineVariant');
  const backgroundColor = useThemeColor('transparentInverseSurfaceLow');
  const areaColor = useThemeColor(getPickScoreColorRef(pickScore));
  const areaBorderColor = useThemeColor('graphicChartsDefaultChart6');
  const textColor = useThemeColor('onSurface');
  const missingColor = useThemeColor('surfaceDisable');
  const pointColor = useThemeColor('graphicChartsDefaultChart3');
  const pointBorderColor = useThemeColor(GRAPH_POINT_BORDER_COLOR_REF);
  const center = getRadarPoint(0, 0);
  const axes = RADAR_AXES.map((axis, place) => {
    const radius = getFactorRadius(detailed[axis]);
    const isMissing = detailed[axis] == null;
    const words = t(`lineupBuilder.moreStats.pickScoreDetail.${axis}`).split(' ');
    if (isMissing) words.push(translate('lineupBuilder.moreStats.pickScoreDetail.missing'));
    // The top label is closer to its point, unless it has a second line
    const label = getRadarPoint(place, place === 0 && !isMissing ? 44 : 55, 1.2);
    return { axis, radius, isMissing, words, label, place };
  });
  return (
    <Svg width={RADAR_SIZE.width} height={RADAR_SIZE.height}>
      {axes.map(({ axis, place }) => {
        const axisEnd = getRadarPoint(place, OUTER_RADIUS);
        return <Line key={axis} x1={center.x} y1={center.y} x2={axisEnd.x} y2={axisEnd.y} stroke={lineColor} />;
      })}
      {RADAR_RING_RADII.map((ringRadius) => (
        <Polygon
          key={ringRadius}
          points={getPolygonPoints(RADAR_AXES.map(() => ringRadius))}
          fill={ringRadius === OUTER_RADIUS ? backgroundColor : 'none'}
          stroke={ringRadius === OUTER_RADIUS ? 'none' : lineColor}
          strokeLinejoin="round"
        />
      ))}
      <Polygon
        points={getPolygonPoints(axes.map(({ radius }) => radius))}
        fill={areaColor}
        fillOpacity={0.6}
        stroke={areaBorderColor}
      />
      {axes.map(({ axis, place, radius, isMissing, words, label }) => {
        const dataPoint = getRadarPoint(place, isMissing ? OUTER_RADIUS : radius);
        return (
          <Fragment key={axis}>
            <Text
              x={label.x}
              y={label.y}
              textAnchor="middle"
              fill={isMissing ? missingColor : textColor}
              fontFamily={fonts.families.interMedium}
              fontSize={LABEL_FONT_SIZE}
            >
              {words.map((word, lineIndex) => (
                <TSpan key={word} x={label.x} dy={lineIndex ? 1.2 * LABEL_FONT_SIZE : 0}>
                  {word}
                </TSpan>
              ))}
            </Text>
            <Circle
              cx={dataPoint.x}
              cy={dataPoint.y}
              r={SCATTER_POINT_SIZE}
              fill={isMissing ? missingColor : pointColor}
              stroke={pointBorderColor}
              strokeWidth={SCATTER_POINT_BORDER_WIDTH}
            />
          </Fragment>
        );
      })}
    </Svg>
  );
};
