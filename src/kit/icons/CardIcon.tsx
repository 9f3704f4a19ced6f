import { useId } from 'react';
import { LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { CARD_ICONS } from '@/theme/icons/cardIcons';
import type { ColorRef } from '@/theme/themeColors';
import { IconFrame } from './IconFrame';

interface CardIconProps {
  name: keyof typeof CARD_ICONS;
  width?: number;
  /** The colours that choosers give to what is not selected or is disabled turn the card grey; others change nothing. */
  colorRef?: ColorRef;
}

export const CardIcon = ({ name, width, colorRef }: CardIconProps) => {
  const { scarcity, glyph } = CARD_ICONS[name];
  // Choosers never offer these two.
  const canBeGrey = scarcity !== 'common' && scarcity !== 'multi';
  const isGrey = canBeGrey && (colorRef === 'onSurfaceVariant' || colorRef === 'onDisable');
  const start = useThemeColor(isGrey ? 'onSurfaceVariant' : `${scarcity}LinearStart`);
  const end = useThemeColor(isGrey ? 'onSurfaceVariant' : `${scarcity}LinearEnd`);
  // In a browser all drawings of a page share the names in them.
  const gradient = useId();
  return (
    <IconFrame width={width}>
      <LinearGradient id={gradient} gradientUnits="userSpaceOnUse" x1="12" y1="2" x2="12" y2="22">
        <Stop offset="0" stopColor={start} />
        <Stop offset="1" stopColor={end} />
      </LinearGradient>
      <Rect x="4.5" y="2" width="15" height="20" rx="2" fill={`url(#${gradient})`} />
      <Path d={glyph} fill={useThemeColor('surfaceContainer')} />
    </IconFrame>
  );
};
