import { useId } from 'react';
import { LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { CARD_ICONS } from '@/theme/icons/cardIcons';
import type { ColorRef } from '@/theme/themeColors';
import { SvgIcon } from './SvgIcon';

interface CardIconProps {
  name: keyof typeof CARD_ICONS;
  width?: number;
  /**
   * `onSurfaceVariant` and `onDisable`, which mark options as unselected or disabled, turn the card gray. Other colors
   * are ignored.
   */
  colorRef?: ColorRef;
}

export const CardIcon = ({ name, width, colorRef }: CardIconProps) => {
  const { scarcity, glyph } = CARD_ICONS[name];
  // Common and mixed cards are never gray, because segmented buttons don't offer them.
  const canBeGray = scarcity !== 'common' && scarcity !== 'multi';
  const isGray = canBeGray && (colorRef === 'onSurfaceVariant' || colorRef === 'onDisable');
  const startColor = useThemeColor(isGray ? 'onSurfaceVariant' : `${scarcity}LinearStart`);
  const endColor = useThemeColor(isGray ? 'onSurfaceVariant' : `${scarcity}LinearEnd`);
  // On web, all SVGs of a page share their ids, so each gradient needs a unique one.
  const gradientId = useId();
  return (
    <SvgIcon width={width}>
      <LinearGradient id={gradientId} gradientUnits="userSpaceOnUse" x1="12" y1="2" x2="12" y2="22">
        <Stop offset="0" stopColor={startColor} />
        <Stop offset="1" stopColor={endColor} />
      </LinearGradient>
      <Rect x="4.5" y="2" width="15" height="20" rx="2" fill={`url(#${gradientId})`} />
      <Path d={glyph} fill={useThemeColor('surfaceContainer')} />
    </SvgIcon>
  );
};
