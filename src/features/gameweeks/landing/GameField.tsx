import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import { WIDTH_WITH_PADDING } from '@/theme/layout';
import { BORDER_RADIUS } from '@/theme/scales';

/** Of the drawing, which is stretched to the tile. */
const WIDTH = 343;
/** From here on there is room for both ends of the pitch. */
const HEIGHT_WITH_BOTTOM = 300;
const LINE = '#3EA896';

/** The penalty area with its arc, and the goal area. */
const MARKINGS = 'M71-4v82h201V-4M123-4v32h97V-4M136 78q35 36 71 0';

/** A football pitch from above, alike in both themes. */
export const GameField = ({ height }: { height: number }) => (
  <LinearGradient colors={['#1E8F7D', '#0F735B']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.grass}>
    <Svg width={WIDTH_WITH_PADDING} height={height} viewBox={`0 0 ${WIDTH} ${height}`} preserveAspectRatio="none">
      <Path d={MARKINGS} fill="none" stroke={LINE} strokeWidth="3" opacity="0.7" />
      {height > HEIGHT_WITH_BOTTOM && (
        <G transform={`translate(0 ${height}) scale(1 -1)`}>
          <Path d={MARKINGS} fill="none" stroke={LINE} strokeWidth="3" opacity="0.5" />
        </G>
      )}
    </Svg>
    <LinearGradient colors={['#02231F', '#02231F00']} locations={[0.1, 1]} style={styles.shade} />
  </LinearGradient>
);

const styles = StyleSheet.create({
  grass: {
    ...StyleSheet.absoluteFill,
    borderBottomWidth: 1,
    borderColor: LINE,
    borderRadius: BORDER_RADIUS.large,
    borderTopWidth: 1,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  shade: { height: 125, left: 0, opacity: 0.3, position: 'absolute', right: 0, top: 0 },
});
