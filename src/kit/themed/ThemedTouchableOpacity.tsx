import { TouchableOpacity, View, type AccessibilityRole, type Role, type TouchableOpacityProps } from 'react-native';
import { useThemeColor, type ThemeOptions } from '@/hooks/useThemeColor';
import { isAndroid } from '@/platform/operatingSystem';
import { getBoxColorStyle } from '@/theme/colorStyles';
import { ACTIVE_OPACITIES } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

export interface ThemedTouchableOpacityProps extends Omit<TouchableOpacityProps, 'role'>, ThemeOptions {
  /** Only roles that exist on native, because any other role crashes the app on Android. */
  role?: Extract<Role, AccessibilityRole> | 'img';
  backgroundColorRef?: ColorRef;
  borderColorRef?: ColorRef;
}

/** Pressable that fades to `activeOpacity`, by default `ACTIVE_OPACITIES.middle`, while it is touched. */
export const ThemedTouchableOpacity = ({
  backgroundColorRef = 'surfaceContainer',
  borderColorRef = 'transparent',
  forceDark,
  forceLight,
  role,
  style,
  ...rest
}: ThemedTouchableOpacityProps) => {
  const themeOptions = { forceDark, forceLight };
  const backgroundColor = useThemeColor(backgroundColorRef, themeOptions);
  const borderColor = useThemeColor(borderColorRef, themeOptions);
  const viewStyle = [getBoxColorStyle(backgroundColor, borderColor), style];
  // Uses a plain view, so that screen readers announce text instead of a disabled button.
  if (rest.disabled && !role && rest.accessible !== false) return <View {...rest} accessible style={viewStyle} />;
  return (
    <TouchableOpacity
      // `TouchableOpacity` ignores `role` on native.
      accessibilityRole={role === 'img' ? 'image' : role}
      // On web, the Tab key skips a card that contains buttons and focuses its `CardAccessibilityTarget` instead. Such
      // cards are `accessible={false}`.
      focusable={isAndroid || rest.accessible !== false}
      activeOpacity={ACTIVE_OPACITIES.middle}
      {...rest}
      style={viewStyle}
    />
  );
};
