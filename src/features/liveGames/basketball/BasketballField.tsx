import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { WhiteWatermark } from '@/kit/icons/WhiteWatermark';
import { colors } from '@/theme/colors';
import { BASKETBALL_GAME_FIELD_HEIGHT as HEIGHT } from '@/theme/liveGameSizes';
import { layout } from '@/theme/sizes';

const WIDTH = layout.width;
const MIDDLE = WIDTH / 2;
const LANES = 18;
const LANE_WIDTH = Math.round((10 * WIDTH) / LANES) / 10;

const KEY_TOP = 172;

interface LineProps {
  line: { stroke: string; strokeOpacity: number; strokeWidth: number };
}
interface AreaProps extends LineProps {
  shadow: { fill: string; fillOpacity: number };
}

/** Half a basketball court from above, the basket at the bottom. Only its width follows the phone's. */
export const BasketballField = () => {
  const line = { stroke: useThemeColor('white'), strokeOpacity: 0.8, strokeWidth: 2 };
  const shadow = { fill: useThemeColor('black'), fillOpacity: 0.3 };
  return (
    <View aria-hidden style={styles.field}>
      <Svg width={WIDTH} height={HEIGHT}>
        {Array.from({ length: LANES / 2 }, (_, pair) => (
          <Rect key={pair} x={2 * pair * LANE_WIDTH} width={LANE_WIDTH} height={HEIGHT} fill={colors.brown3} />
        ))}
        <BasketballMidFieldCircle line={line} shadow={shadow} />
        <BasketballKey line={line} shadow={shadow} />
        <Rect y={6} width={WIDTH} height={2} fill={colors.white} fillOpacity={0.8} />
        <BasketDefensiveArea line={line} />
        <G x={MIDDLE - 16} y={251}>
          <Basket />
        </G>
      </Svg>
      <BasketballFieldWatermark />
    </View>
  );
};

const BasketballMidFieldCircle = ({ line, shadow }: AreaProps) => (
  <Circle cx={MIDDLE} cy={0} r={60} {...shadow} {...line} />
);

/** The three-point line: half a circle that ends in two straight lines. */
const BasketDefensiveArea = ({ line }: LineProps) => (
  <Path d={`M${MIDDLE - 150} ${HEIGHT}V248A150 150 0 0 1 ${MIDDLE + 150} 248V${HEIGHT}`} fill="none" {...line} />
);

const BasketballKey = ({ line, shadow }: AreaProps) => (
  <>
    <Rect x={MIDDLE - 38} y={KEY_TOP} width={76} height={HEIGHT - KEY_TOP} {...shadow} />
    <Rect x={MIDDLE - 50} y={KEY_TOP} width={100} height={120} fill="none" {...line} />
    <Circle cx={MIDDLE} cy={KEY_TOP - 2} r={38} fill="none" strokeDasharray="7 7" {...line} />
  </>
);

const BasketballFieldWatermark = () => (
  <View style={styles.watermark}>
    <WhiteWatermark width={49} height={68} opacity={0.3} />
  </View>
);

const RING = { x: 15.733, y: 14, radius: 12.2 };
/** The strings of the net: chords of the ring, eight in each direction. */
const NET = Array.from({ length: 8 }, (_, string) => {
  const distance = (string - 3.5) * 3;
  const half = Math.sqrt(RING.radius ** 2 - distance ** 2);
  const [near, far] = [(distance - half) * Math.SQRT1_2, (distance + half) * Math.SQRT1_2];
  const { x, y } = RING;
  return `M${x + near} ${y - far}L${x + far} ${y - near}M${x - near} ${y - far}L${x - far} ${y - near}`;
}).join('');

const Basket = () => (
  <>
    <Path d={NET} stroke="#fff" strokeOpacity={0.4} />
    <Circle cx={16} cy={14} r={6} fill="#9D8460" />
    <Circle cx={RING.x} cy={RING.y} r={RING.radius} fill="none" stroke="#fff" strokeWidth={2} />
    <Path d="M0 30H32" stroke="#FF9635" strokeWidth={2} />
  </>
);

const styles = StyleSheet.create({
  field: { backgroundColor: colors.brown2, height: HEIGHT, width: WIDTH },
  watermark: { left: MIDDLE - 24.5, position: 'absolute', top: 196 },
});
