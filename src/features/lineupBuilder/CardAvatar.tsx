import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { Image } from '@/platform/image';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import { getScarcityGradientColorsRefs, getScarcityTransparentContainersRefs } from '@/theme/scarcityColors';

interface CardAvatarProps {
  entry: LineupBuilderCardRecord;
  style: StyleProp<ViewStyle>;
}

/**
 * Player picture of a football card, on a background in the card's scarcity color. The background is a gradient for
 * cards of the current season.
 */
export const CardAvatar = ({ entry: { card, player }, style }: CardAvatarProps) => {
  const { startColorRef, endColorRef } = getScarcityGradientColorsRefs(card.Scarcity);
  const flatColor = useThemeColor(getScarcityTransparentContainersRefs(card.Scarcity));
  const gradientColors = [useThemeColor(startColorRef), useThemeColor(endColorRef)] as const;
  const source = player.Avatar || card.AvatarUrl;
  return (
    <LinearGradient
      colors={Number(card.CardPower?.season) === 0 ? [flatColor, flatColor] : gradientColors}
      style={[styles.frame, style]}
    >
      <Image source={source} recyclingKey={source} contentFit="contain" style={styles.picture} />
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { height: '100%', width: '100%' },
});
