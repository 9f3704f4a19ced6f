import Svg, { G, Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';

// Fixed size of `FootballPlayfield`, which shows half of a pitch with the goal at the bottom.
export const FOOTBALL_PLAYFIELD_WIDTH = 343;
export const FOOTBALL_PLAYFIELD_HEIGHT = 432;
/** Height of the area that `FootballPlayfieldTopMono` shows. */
const PITCH_TOP_HEIGHT = 93;

const SURFACE_PATH = 'M31 3.6H312Q322.5 3.6 323 14L339 416Q339.5 428 327 428H15Q2.6 428 3 416L19.4 14Q19.8 3.6 31 3.6Z';
const BANDS_PATH =
  'M17.3 65.82H325.3L328.2 139.39H14.3ZM12.1 193.72H330.3L333.2 267.29H9.1ZM6.9 321.61H335.3L338.2 395.18H3.9Z';
const LINES_PATH = [
  'M31 6.6H312Q319.7 6.6 320 14L336 416Q336.3 425 327 425H15Q5.8 425 6 416L22.4 14Q22.8 6.6 31 6.6Z',
  'M118 6.6A53.5 53.5 0 0 0 225 6.6',
  'M84.6 424.6V333Q84.6 327.2 90 327.2H252Q257.5 327.2 257.5 333V424.6',
  'M132.5 424.6V386Q132.5 381.3 137 381.3H205Q209.6 381.3 209.6 386V424.6',
].join('');

interface LayerStyle {
  color: string;
  opacity: number;
}

const PitchLayers = ({ surface, bands, lines }: Record<'surface' | 'bands' | 'lines', LayerStyle>) => (
  <>
    <Path d={SURFACE_PATH} fill={surface.color} fillOpacity={surface.opacity} />
    <Path d={BANDS_PATH} fill={bands.color} fillOpacity={bands.opacity} />
    <Path d={LINES_PATH} fill="none" stroke={lines.color} strokeOpacity={lines.opacity} strokeWidth={6} />
  </>
);

export const FootballPlayfield = () => (
  <Svg width={FOOTBALL_PLAYFIELD_WIDTH} height={FOOTBALL_PLAYFIELD_HEIGHT}>
    <PitchLayers
      surface={{ color: useThemeColor('graphicGrassFieldBackground'), opacity: 0.9 }}
      bands={{ color: '#000', opacity: 0.08 }}
      lines={{ color: '#1F1F1F', opacity: 0.15 }}
    />
  </Svg>
);

/** The top of the pitch, next to the halfway line, in a single color. */
export const FootballPlayfieldTopMono = () => {
  const color = useThemeColor('onSurfaceVariant');
  return (
    <Svg
      width={WIDTH_WITH_PADDING}
      height={(WIDTH_WITH_PADDING * PITCH_TOP_HEIGHT) / FOOTBALL_PLAYFIELD_WIDTH}
      viewBox={`0 0 ${FOOTBALL_PLAYFIELD_WIDTH} ${PITCH_TOP_HEIGHT}`}
    >
      <G opacity={0.15}>
        <PitchLayers surface={{ color, opacity: 0.6 }} bands={{ color, opacity: 0.5 }} lines={{ color, opacity: 1 }} />
      </G>
    </Svg>
  );
};
