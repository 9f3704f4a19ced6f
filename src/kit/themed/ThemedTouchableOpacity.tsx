import { TouchableOpacity, View, type AccessibilityRole, type Role, type TouchableOpacityProps } from 'react-native';
import { useThemeColor, type ThemeOptions } from '@/hooks/useThemeColor';
import { isAndroid } from '@/platform/operatingSystem';
import { boxColorStyle } from '@/theme/colorStyles';
import type { ColorRef } from '@/theme/themeColors';

export interface ThemedTouchableOpacityProps extends Omit<TouchableOpacityProps, 'role'>, ThemeOptions {
  /** Only those that phones know: Android ends the app at any other. */
  role?: Extract<Role, AccessibilityRole> | 'img';
  backgroundColorRef?: ColorRef;
  borderColorRef?: ColorRef;
}

/** Its content fades to `activeOpacity` while a finger is on it; without one the library leaves a fifth. */
export const ThemedTouchableOpacity = ({
  backgroundColorRef = 'surfaceContainer',
  borderColorRef = 'transparent',
  forceDark,
  forceLight,
  role,
  style,
  ...rest
}: ThemedTouchableOpacityProps) => {
  const options = { forceDark, forceLight };
  const backgroundColor = useThemeColor(backgroundColorRef, options);
  const borderColor = useThemeColor(borderColorRef, options);
  const look = [boxColorStyle(backgroundColor, borderColor), style];
  // What has no role is a text now, no button that is switched off.
  if (rest.disabled && !role && rest.accessible !== false) return <View {...rest} accessible style={look} />;
  return (
    <TouchableOpacity
      // Phones pass a `role` over here.
      accessibilityRole={role === 'img' ? 'image' : role}
      // A card with buttons leaves the browser's keyboard to its face.
      focusable={isAndroid || rest.accessible !== false}
      {...rest}
      style={look}
    />
  );
};
