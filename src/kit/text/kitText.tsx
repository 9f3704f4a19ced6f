import { StyleSheet, Text, type TextProps } from 'react-native';
import { useThemeColor, type ThemeOptions } from '@/hooks/useThemeColor';
import { fitText } from '@/platform/fitText';
import { textColorStyle } from '@/theme/colorStyles';
import { fonts } from '@/theme/fonts';
import type { ColorRef } from '@/theme/themeColors';

interface KitTextProps extends Omit<TextProps, 'allowFontScaling' | 'minimumFontScale'>, ThemeOptions {
  size?: 'extraSmall' | 'small' | 'medium' | 'large';
  colorRef?: ColorRef;
}

type FontSize = keyof typeof fonts.sizes;

/**
 * A text component: one face in up to four sizes, which it keeps whatever text size is set on the phone. A caller's own
 * style has the last word.
 */
export const kitText = (
  fontFamily: keyof typeof fonts.families,
  sizes: { extraSmall?: FontSize; small: FontSize; medium: FontSize; large: FontSize },
) => {
  // Android's own room around letters would set each text a tenth of its size too high.
  const style = (size: FontSize) => ({ fontFamily, fontSize: fonts.sizes[size], includeFontPadding: false });
  const styles = StyleSheet.create({
    extraSmall: style(sizes.extraSmall ?? sizes.medium),
    small: style(sizes.small),
    medium: style(sizes.medium),
    large: style(sizes.large),
  });
  const KitText = ({
    size = 'medium',
    colorRef = 'onSurface',
    forceDark,
    forceLight,
    style: own,
    ...rest
  }: KitTextProps) => {
    const color = useThemeColor(colorRef, { forceDark, forceLight });
    return (
      <Text
        {...rest}
        ref={rest.adjustsFontSizeToFit ? fitText : undefined}
        allowFontScaling={false}
        style={[styles[size], textColorStyle(color), own]}
      />
    );
  };
  return KitText;
};
