import { View, type ViewProps } from 'react-native';
import { useThemeColor, type ThemeOptions } from '@/hooks/useThemeColor';
import { boxColorStyle } from '@/theme/colorStyles';
import type { ColorRef } from '@/theme/themeColors';

export interface ThemedViewProps extends ViewProps, ThemeOptions {
  backgroundColorRef?: ColorRef;
  /** Shows only where the style gives the border a width. */
  borderColorRef?: ColorRef;
}

export const ThemedView = ({
  backgroundColorRef = 'surfaceContainer',
  borderColorRef = 'transparent',
  forceDark,
  forceLight,
  style,
  ...rest
}: ThemedViewProps) => {
  const options = { forceDark, forceLight };
  const backgroundColor = useThemeColor(backgroundColorRef, options);
  const borderColor = useThemeColor(borderColorRef, options);
  return <View {...rest} style={[boxColorStyle(backgroundColor, borderColor), style]} />;
};
