import { useId } from 'react';
import { Circle, LinearGradient, Stop } from 'react-native-svg';
import type { Rarities } from '@/constants/scarcities';
import { useThemeColor } from '@/hooks/useThemeColor';
import { getScarcityDotGradientColorsRefs } from '@/theme/scarcityColors';
import { IconFrame } from './IconFrame';

interface ScarcityDotProps {
  /** In any spelling. */
  scarcity?: string;
  /** Counts where there is no scarcity. */
  rarity?: string;
}

export const ScarcityDot = ({ scarcity, rarity }: ScarcityDotProps) => {
  const { startColorRef, endColorRef } = getScarcityDotGradientColorsRefs(scarcity, rarity as Rarities);
  const start = useThemeColor(startColorRef);
  const end = useThemeColor(endColorRef);
  // In a browser all drawings of a page share the names in them.
  const gradient = useId();
  return (
    <IconFrame>
      <LinearGradient id={gradient} gradientUnits="userSpaceOnUse" x1="12" y1="6" x2="12" y2="18">
        <Stop offset="0" stopColor={start} />
        <Stop offset="1" stopColor={end} />
      </LinearGradient>
      <Circle cx="12" cy="12" r="6" fill={`url(#${gradient})`} />
    </IconFrame>
  );
};
