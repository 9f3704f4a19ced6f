import { Circle, G, Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { ICON_PATHS } from '@/theme/icons/iconPaths';
import type { ColorRef } from '@/theme/themeColors';

interface OwnMarkProps {
  isSale: boolean;
  colorRef: ColorRef;
  size: number;
  x?: number;
  y?: number;
}

/** What the manager has bought or sold himself: a cart or a price tag on a disc. */
export const OwnMark = ({ isSale, colorRef, size, x = 0, y = 0 }: OwnMarkProps) => {
  const [color, background] = [useThemeColor(colorRef), useThemeColor('surfaceContainer')];
  return (
    <G transform={`translate(${x} ${y}) scale(${size / 18})`}>
      <Circle r={8} fill={color} />
      <Circle r={8.5} fill="none" stroke={background} />
      <G transform="translate(-6 -6) scale(0.5)">
        <Path d={ICON_PATHS[isSale ? 'Sell' : 'ShoppingCart']} fill={background} />
      </G>
    </G>
  );
};
