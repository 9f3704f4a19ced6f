import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { WhiteWatermark } from '@/kit/icons/WhiteWatermark';
import { colors } from '@/theme/colors';
import { BASKETBALL_GAME_FIELD_HEIGHT as HEIGHT } from '@/theme/liveGameSizes';
import { layout } from '@/theme/sizes';

const FIELD_WIDTH = layout.width;
const CENTER_X = FIELD_WIDTH / 2;
const STRIPE_COUNT = 18;
const STRIPE_WIDTH = Math.round((10 * FIELD_WIDTH) / STRIPE_COUNT) / 10;

const KEY_TOP = 172;

interface CourtLineProps {
  line: { stroke: string; strokeOpacity: number; strokeWidth: number };
}
interface CourtAreaProps extends CourtLineProps {
  shadow: { fill: string; fillOpacity: number };
}

/** Half a basketball court seen from above, with the basket at the bottom. Only the width adapts to the screen. */
export const BasketballField = () => {
  const line = { stroke: useThemeColor('white'), strokeOpacity: 0.8, strokeWidth: 2 };
  const shadow = { fill: useThemeColor('black'), fillOpacity: 0.3 };
  return (
    <View aria-hidden style={styles.field}>
      <Svg width={FIELD_WIDTH} height={HEIGHT}>
        {Array.from({ length: STRIPE_COUNT / 2 }, (_, index) => (
          <Rect key={index} x={2 * index * STRIPE_WIDTH} width={STRIPE_WIDTH} height={HEIGHT} fill={colors.brown3} />
        ))}
        <BasketballMidFieldCircle line={line} shadow={shadow} />
        <BasketballKey line={line} shadow={shadow} />
        <Rect y={6} width={FIELD_WIDTH} height={2} fill={colors.white} fillOpacity={0.8} />
        <BasketDefensiveArea line={line} />
        <G x={CENTER_X - 16} y={251}>
          <Basket />
        </G>
      </Svg>
      <BasketballFieldWatermark />
    </View>
  );
};

const BasketballMidFieldCircle = ({ line, shadow }: CourtAreaProps) => (
  <Circle cx={CENTER_X} cy={0} r={60} {...shadow} {...line} />
);

/** Three-point line, a semicircle with a straight line at each end. */
const BasketDefensiveArea = ({ line }: CourtLineProps) => (
  <Path d={`M${CENTER_X - 150} ${HEIGHT}V248A150 150 0 0 1 ${CENTER_X + 150} 248V${HEIGHT}`} fill="none" {...line} />
);

const BasketballKey = ({ line, shadow }: CourtAreaProps) => (
  <>
    <Rect x={CENTER_X - 38} y={KEY_TOP} width={76} height={HEIGHT - KEY_TOP} {...shadow} />
    <Rect x={CENTER_X - 50} y={KEY_TOP} width={100} height={120} fill="none" {...line} />
    <Circle cx={CENTER_X} cy={KEY_TOP - 2} r={38} fill="none" strokeDasharray="7 7" {...line} />
  </>
);

const BasketballFieldWatermark = () => (
  <View style={styles.watermark}>
    <WhiteWatermark width={49} height={68} opacity={0.3} />
  </View>
);

const RIM = { x: 15.733, y: 14, radius: 12.2 };
/** Strings of the net, drawn as chords of the rim, eight in each direction. */
const NET_PATH = Array.from({ length: 8 }, (_, index) => {
  const distanceFromCenter = (index - 3.5) * 3;
  const halfLength = Math.sqrt(RIM.radius ** 2 - distanceFromCenter ** 2);
  const [start, end] = [
    (distanceFromCenter - halfLength) * Math.SQRT1_2,
    (distanceFromCenter + halfLength) * Math.SQRT1_2,
  ];
  const { x, y } = RIM;
  return `M${x + start} ${y - end}L${x + end} ${y - start}M${x - start} ${y - end}L${x - end} ${y - start}`;
}).join('');

const Basket = () => (
  <>
    <Path d={NET_PATH} stroke="#fff" strokeOpacity={0.4} />
    <Circle cx={16} cy={14} r={6} fill="#9D8460" />
    <Circle cx={RIM.x} cy={RIM.y} r={RIM.radius} fill="none" stroke="#fff" strokeWidth={2} />
    <Path d="M0 30H32" stroke="#FF9635" strokeWidth={2} />
  </>
);

const styles = StyleSheet.create({
  field: { backgroundColor: colors.brown2, height: HEIGHT, width: FIELD_WIDTH },
  watermark: { left: CENTER_X - 24.5, position: 'absolute', top: 196 },
});
