import { StyleSheet } from 'react-native';
import { ThemedText, type ThemedTextProps } from '@/kit/themed/ThemedText';
import { fonts } from '@/theme/fonts';

export interface KitTextProps extends ThemedTextProps {
  size?: 'extraSmall' | 'small' | 'medium' | 'large';
}

type FontSize = keyof typeof fonts.sizes;

/**
 * A text component: one face in up to four sizes. A caller's own style wins over both.
 */
export const kitText = (
  fontFamily: keyof typeof fonts.families,
  sizes: { extraSmall?: FontSize; small: FontSize; medium: FontSize; large: FontSize },
) => {
  const style = (size: FontSize) => ({ fontFamily, fontSize: fonts.sizes[size] });
  const styles = StyleSheet.create({
    extraSmall: style(sizes.extraSmall ?? sizes.medium),
    small: style(sizes.small),
    medium: style(sizes.medium),
    large: style(sizes.large),
  });
  return ({ size = 'medium', style: own, ...rest }: KitTextProps) => (
    <ThemedText {...rest} style={[styles[size], own]} />
  );
};
