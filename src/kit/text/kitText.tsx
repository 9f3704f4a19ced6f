import { StyleSheet, Text, type TextProps } from 'react-native';
import { useThemeColor, type ThemeOptions } from '@/hooks/useThemeColor';
import { fitText } from '@/platform/fitText';
import { getTextColorStyle } from '@/theme/colorStyles';
import { fonts } from '@/theme/fonts';
import type { ColorRef } from '@/theme/themeColors';

interface TextComponentProps extends Omit<TextProps, 'allowFontScaling' | 'minimumFontScale'>, ThemeOptions {
  size?: 'extraSmall' | 'small' | 'medium' | 'large';
  colorRef?: ColorRef;
}

type FontSizeName = keyof typeof fonts.sizes;

/**
 * Creates a text component with one font family in up to four sizes. It ignores the text size set on the device. The
 * `style` prop overrides all other styles.
 */
export const createTextComponent = (
  fontFamily: keyof typeof fonts.families,
  sizes: { extraSmall?: FontSizeName; small: FontSizeName; medium: FontSizeName; large: FontSizeName },
) => {
  // Turns off Android's extra font padding, which would place Poppins too high, by a tenth of the text's size.
  const getFontStyle = (size: FontSizeName) => ({ fontFamily, fontSize: fonts.sizes[size], includeFontPadding: false });
  const styles = StyleSheet.create({
    extraSmall: getFontStyle(sizes.extraSmall ?? sizes.medium),
    small: getFontStyle(sizes.small),
    medium: getFontStyle(sizes.medium),
    large: getFontStyle(sizes.large),
  });
  const TextComponent = ({
    size = 'medium',
    colorRef = 'onSurface',
    forceDark,
    forceLight,
    style: customStyle,
    ...rest
  }: TextComponentProps) => {
    const color = useThemeColor(colorRef, { forceDark, forceLight });
    return (
      <Text
        {...rest}
        ref={rest.adjustsFontSizeToFit ? fitText : undefined}
        allowFontScaling={false}
        style={[styles[size], getTextColorStyle(color), customStyle]}
      />
    );
  };
  return TextComponent;
};
