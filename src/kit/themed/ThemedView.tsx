import { View, type ViewProps } from 'react-native';
import { useThemeColor, type ThemeOptions } from '@/hooks/useThemeColor';
import { getBoxColorStyle } from '@/theme/colorStyles';
import type { ColorRef } from '@/theme/themeColors';

export interface ThemedViewProps extends ViewProps, ThemeOptions {
  backgroundColorRef?: ColorRef;
  /** Visible only if the style sets a border width. */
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
  const themeOptions = { forceDark, forceLight };
  const backgroundColor = useThemeColor(backgroundColorRef, themeOptions);
  const borderColor = useThemeColor(borderColorRef, themeOptions);
  return <View {...rest} style={[getBoxColorStyle(backgroundColor, borderColor), style]} />;
};
