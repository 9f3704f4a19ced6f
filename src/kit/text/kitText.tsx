import { StyleSheet } from 'react-native';
import { ThemedText, type ThemedTextProps } from '@/kit/themed/ThemedText';
import { fonts } from '@/theme/fonts';

export interface KitTextProps extends ThemedTextProps {
  size?: 'extraSmall' | 'small' | 'medium' | 'large';
}

type FontSize = keyof typeof fonts.sizes;

/**
 * A text component: one face in up to four sizes. A caller's own style wins over both. Where the text must fit, it
 * shrinks to `smallest` of its size, then ends with an ellipsis.
 */
export const kitText = (
  fontFamily: keyof typeof fonts.families,
  sizes: { extraSmall?: FontSize; small: FontSize; medium: FontSize; large: FontSize },
  smallest?: number,
) => {
  const style = (size: FontSize) => ({ fontFamily, fontSize: fonts.sizes[size] });
  const styles = StyleSheet.create({
    extraSmall: style(sizes.extraSmall ?? sizes.medium),
    small: style(sizes.small),
    medium: style(sizes.medium),
    large: style(sizes.large),
  });
  return ({ size = 'medium', style: own, ...rest }: KitTextProps) => (
    <ThemedText minimumFontScale={smallest} {...rest} style={[styles[size], own]} />
  );
};
