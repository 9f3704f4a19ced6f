import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { useThemeColor, type ThemeOptions } from '@/hooks/useThemeColor';
import type { ColorRef } from '@/theme/themeColors';

export interface ThemedPressableProps extends Omit<PressableProps, 'style'>, ThemeOptions {
  backgroundColorRef?: ColorRef;
  pressedBackgroundColorRef?: ColorRef;
  borderColorRef?: ColorRef;
  viewStyle?: StyleProp<ViewStyle>;
}

/** Has its pressed colour for as long as the finger is down. */
export const SimpleThemedPressable = ({
  backgroundColorRef = 'surfaceContainer',
  pressedBackgroundColorRef = 'surfaceContainer',
  borderColorRef = 'transparent',
  forceDark,
  forceLight,
  viewStyle,
  ...rest
}: ThemedPressableProps) => {
  const options = { forceDark, forceLight };
  const normal = useThemeColor(backgroundColorRef, options);
  const held = useThemeColor(pressedBackgroundColorRef, options);
  const borderColor = useThemeColor(borderColorRef, options);
  return (
    <Pressable
      {...rest}
      style={({ pressed }) => [{ backgroundColor: pressed ? held : normal, borderColor }, viewStyle]}
    />
  );
};
