import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { useThemeColor, type ThemeOptions } from '@/hooks/useThemeColor';
import type { ColorRef } from '@/theme/themeColors';

export interface ThemedPressableProps extends Omit<PressableProps, 'style'>, ThemeOptions {
  backgroundColorRef?: ColorRef;
  pressedBackgroundColorRef?: ColorRef;
  borderColorRef?: ColorRef;
  viewStyle?: StyleProp<ViewStyle>;
}

/** Pressable that shows its pressed color for as long as it is touched. */
export const SimpleThemedPressable = ({
  backgroundColorRef = 'surfaceContainer',
  pressedBackgroundColorRef = 'surfaceContainer',
  borderColorRef = 'transparent',
  forceDark,
  forceLight,
  viewStyle,
  ...rest
}: ThemedPressableProps) => {
  const themeOptions = { forceDark, forceLight };
  const defaultColor = useThemeColor(backgroundColorRef, themeOptions);
  const pressedColor = useThemeColor(pressedBackgroundColorRef, themeOptions);
  const borderColor = useThemeColor(borderColorRef, themeOptions);
  return (
    <Pressable
      {...rest}
      style={({ pressed }) => [{ backgroundColor: pressed ? pressedColor : defaultColor, borderColor }, viewStyle]}
    />
  );
};
