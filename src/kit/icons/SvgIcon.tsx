import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

interface SvgIconProps {
  /** Width and height of the SVG's coordinate system. */
  size?: number;
  width?: number;
  height?: number;
  children: ReactNode;
}

/** Square SVG. Touches pass through to the button or row around it. */
export const SvgIcon = ({ size = 24, width = size, height = width, children }: SvgIconProps) => (
  <View style={styles.untouchable}>
    <Svg width={width} height={height} viewBox={`0 0 ${size} ${size}`}>
      {children}
    </Svg>
  </View>
);

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
