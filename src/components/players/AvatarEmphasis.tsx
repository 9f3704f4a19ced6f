import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { AVATAR_EMPHASIS_WIDTH } from '@/theme/playerSizes';

export interface AvatarEmphasisProps {
  diameter: number;
  /** A colour, no token. */
  color: string;
}

/** The share of the circle that is drawn; the gap is at the bottom. */
const SHARE = 0.8;

/** A ring over its parent, open at the bottom. */
export const AvatarEmphasis = ({ diameter, color }: AvatarEmphasisProps) => {
  const radius = (diameter - 2 * AVATAR_EMPHASIS_WIDTH) / 2;
  return (
    <View style={styles.ring}>
      <Svg width={diameter} height={diameter}>
        <Circle
          cx={diameter / 2}
          cy={diameter / 2}
          r={radius}
          fill="none"
          stroke={color}
          strokeWidth={AVATAR_EMPHASIS_WIDTH}
          strokeLinecap="round"
          strokeDasharray={SHARE * 2 * Math.PI * radius}
        />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  ring: { pointerEvents: 'none', position: 'absolute', transform: [{ rotate: '126deg' }] },
});
