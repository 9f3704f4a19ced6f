import { StyleSheet, View } from 'react-native';
import Svg, { Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { WIDTH_WITH_PADDING } from '@/theme/layout';

/** Of the drawing, which is stretched to the tile. */
const WIDTH = 343;
/** From here on there is room for both ends of the pitch. */
const HEIGHT_WITH_BOTTOM = 300;
const LINE = '#3EA896';

/** The penalty area with its arc, and the goal area. */
const MARKINGS = 'M71-4v82h201V-4M123-4v32h97V-4M136 78q35 36 71 0';

/** A football pitch from above, alike in both themes. */
export const GameField = ({ height }: { height: number }) => (
  <View style={styles.field}>
    <Svg width={WIDTH_WITH_PADDING} height={height} viewBox={`0 0 ${WIDTH} ${height}`} preserveAspectRatio="none">
      <Defs>
        <LinearGradient id="grass" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#1E8F7D" />
          <Stop offset="1" stopColor="#0F735B" />
        </LinearGradient>
        <LinearGradient id="shade" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0.1" stopColor="#02231F" />
          <Stop offset="1" stopColor="#02231F" stopOpacity="0" />
        </LinearGradient>
      </Defs>
      <Rect width={WIDTH} height={height} rx="16" fill={LINE} />
      <Rect y="1" width={WIDTH} height={height - 2} rx="16" fill="url(#grass)" />
      <Path d={MARKINGS} fill="none" stroke={LINE} strokeWidth="3" opacity="0.7" />
      {height > HEIGHT_WITH_BOTTOM && (
        <G transform={`translate(0 ${height}) scale(1 -1)`}>
          <Path d={MARKINGS} fill="none" stroke={LINE} strokeWidth="3" opacity="0.5" />
        </G>
      )}
      <Rect width={WIDTH} height="125" rx="16" fill="url(#shade)" opacity="0.3" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({ field: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
