import Svg, { Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { DEFAULT_PENTAGON_SIZE } from '@/theme/badgeSizes';
import type { ColorRef } from '@/theme/themeColors';

export interface PentagonProps {
  colorRef: ColorRef;
  length?: number;
  /** Only draws the outline. */
  empty?: boolean;
}

/** A pentagon that points down. */
export const Pentagon = ({ colorRef, length = DEFAULT_PENTAGON_SIZE, empty = false }: PentagonProps) => {
  const color = useThemeColor(colorRef);
  return (
    <Svg width={length} height={length} viewBox="0 0 32 32">
      <Path
        d="M16 31.4 1.35 20.76 6.95 3.54h18.1l5.6 17.22z"
        fill={empty ? 'none' : color}
        stroke={color}
        strokeLinejoin="round"
      />
    </Svg>
  );
};
