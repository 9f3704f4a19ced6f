import { StyleSheet, Text, type TextProps } from 'react-native';
import { useThemeColor, type ThemeOptions } from '@/hooks/useThemeColor';
import { fitText } from '@/platform/fitText';
import { textColorStyle } from '@/theme/colorStyles';
import type { ColorRef } from '@/theme/themeColors';

export interface ThemedTextProps extends Omit<TextProps, 'allowFontScaling' | 'minimumFontScale'>, ThemeOptions {
  colorRef?: ColorRef;
}

/** Keeps its size, whatever text size is set on the phone. */
export const ThemedText = ({ colorRef = 'onSurface', forceDark, forceLight, style, ...rest }: ThemedTextProps) => {
  const color = useThemeColor(colorRef, { forceDark, forceLight });
  return (
    <Text
      {...rest}
      ref={rest.adjustsFontSizeToFit ? fitText : undefined}
      allowFontScaling={false}
      style={[styles.text, textColorStyle(color), style]}
    />
  );
};

// Android's own room around letters would set each text a tenth of its size too high.
const styles = StyleSheet.create({ text: { includeFontPadding: false } });
