import { LinearGradient } from 'expo-linear-gradient';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { ThemedView } from './ThemedView';

export interface GraphicGroundProps extends Pick<ViewProps, 'children' | 'onLayout' | 'style'> {
  contentStyle?: StyleProp<ViewStyle>;
}

/** What the picture and the name of a player or a club lie on. */
export const GraphicGround = ({ contentStyle, children, ...frame }: GraphicGroundProps) => (
  <LinearGradient {...frame} colors={[useThemeColor('linearOverlayEnd'), useThemeColor('linearOverlayStart')]}>
    <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={contentStyle}>
      {children}
    </ThemedView>
  </LinearGradient>
);
