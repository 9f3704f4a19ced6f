import { LinearGradient } from 'expo-linear-gradient';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { ThemedView } from './ThemedView';

export interface GraphicBackgroundProps extends Pick<ViewProps, 'children' | 'onLayout' | 'style'> {
  contentStyle?: StyleProp<ViewStyle>;
}

/** Gradient behind the picture and name of a player or club. */
export const GraphicBackground = ({ contentStyle, children, ...gradientProps }: GraphicBackgroundProps) => (
  <LinearGradient {...gradientProps} colors={[useThemeColor('linearOverlayEnd'), useThemeColor('linearOverlayStart')]}>
    <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={contentStyle}>
      {children}
    </ThemedView>
  </LinearGradient>
);
