import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

interface IconFrameProps {
  /** The drawing's coordinates run from 0 to here. */
  size?: number;
  width?: number;
  height?: number;
  children: ReactNode;
}

/** A square drawing. A press on it reaches the button or row around it. */
export const IconFrame = ({ size = 24, width = size, height = width, children }: IconFrameProps) => (
  <View style={styles.untouchable}>
    <Svg width={width} height={height} viewBox={`0 0 ${size} ${size}`}>
      {children}
    </Svg>
  </View>
);

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
