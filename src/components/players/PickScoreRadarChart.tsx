import { Fragment } from 'react';
import Svg, { Circle, Line, Polygon, Text, TSpan } from 'react-native-svg';
import type { PickScoreGroups } from '@/constants/games';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import type { PickScoreDetailRecord } from '@/records/scoreSheets';
import { GRAPH_POINT_BORDER_COLOR_REF } from '@/theme/chartColors';
import { getPickScoreColorRef } from '@/theme/figureColors';
import { fonts } from '@/theme/fonts';
import { SCATTER_POINT_BORDER_WIDTH, SCATTER_POINT_SIZE } from '@/theme/sizes';
import { getPolygonPoints, getRadarPoint, getRadarRadius, RADAR_AXES, RADAR_RINGS, RADAR_SIZE } from './pickScoreRadar';

interface PickScoreRadarChartProps {
  detailed?: PickScoreDetailRecord['radar'];
  pickScore?: PickScoreGroups;
}

const [, , OUTER] = RADAR_RINGS;
const LABEL_SIZE = fonts.sizes.xxs;

/** What speaks for a player, and what against him. */
export const PickScoreRadarChart = ({ detailed = {}, pickScore }: PickScoreRadarChartProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const lines = useThemeColor('outlineVariant');
  const ground = useThemeColor('transparentInverseSurfaceLow');
  const area = useThemeColor(getPickScoreColorRef(pickScore));
  const areaBorder = useThemeColor('graphicChartsDefaultChart6');
  const text = useThemeColor('onSurface');
  const faint = useThemeColor('surfaceDisable');
  const point = useThemeColor('graphicChartsDefaultChart3');
  const pointBorder = useThemeColor(GRAPH_POINT_BORDER_COLOR_REF);
  const center = getRadarPoint(0, 0);
  const axes = RADAR_AXES.map((axis, place) => {
    const radius = getRadarRadius(detailed[axis]);
    const isMissing = detailed[axis] == null;
    const words = write(`lineupBuilder.moreStats.pickScoreDetail.${axis}`).split(' ');
    if (isMissing) words.push(translate('lineupBuilder.moreStats.pickScoreDetail.missing'));
    // The topmost label stands close to its point, unless it has a second line.
    const label = getRadarPoint(place, place === 0 && !isMissing ? 44 : 55, 1.2);
    return { axis, radius, isMissing, words, label, place };
  });
  return (
    <Svg width={RADAR_SIZE.width} height={RADAR_SIZE.height}>
      {axes.map(({ axis, place }) => {
        const end = getRadarPoint(place, OUTER);
        return <Line key={axis} x1={center.x} y1={center.y} x2={end.x} y2={end.y} stroke={lines} />;
      })}
      {RADAR_RINGS.map((ring) => (
        <Polygon
          key={ring}
          points={getPolygonPoints(RADAR_AXES.map(() => ring))}
          fill={ring === OUTER ? ground : 'none'}
          stroke={ring === OUTER ? 'none' : lines}
          strokeLinejoin="round"
        />
      ))}
      <Polygon
        points={getPolygonPoints(axes.map(({ radius }) => radius))}
        fill={area}
        fillOpacity={0.6}
        stroke={areaBorder}
      />
      {axes.map(({ axis, place, radius, isMissing, words, label }) => {
        const at = getRadarPoint(place, isMissing ? OUTER : radius);
        return (
          <Fragment key={axis}>
            <Text
              x={label.x}
              y={label.y}
              textAnchor="middle"
              fill={isMissing ? faint : text}
              fontFamily={fonts.families.interMedium}
              fontSize={LABEL_SIZE}
            >
              {words.map((word, line) => (
                <TSpan key={word} x={label.x} dy={line ? 1.2 * LABEL_SIZE : 0}>
                  {word}
                </TSpan>
              ))}
            </Text>
            <Circle
              cx={at.x}
              cy={at.y}
              r={SCATTER_POINT_SIZE}
              fill={isMissing ? faint : point}
              stroke={pointBorder}
              strokeWidth={SCATTER_POINT_BORDER_WIDTH}
            />
          </Fragment>
        );
      })}
    </Svg>
  );
};
