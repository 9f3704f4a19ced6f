import { Circle, G, Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { ICON_PATHS } from '@/theme/icons/iconPaths';
import type { ColorRef } from '@/theme/themeColors';

interface OwnTransactionMarkerProps {
  isSale: boolean;
  colorRef: ColorRef;
  size: number;
  x?: number;
  y?: number;
}

/** The marker for the user's own transactions: a shopping cart for purchases and a price tag for sales. */
export const OwnTransactionMarker = ({ isSale, colorRef, size, x = 0, y = 0 }: OwnTransactionMarkerProps) => {
  const [color, backgroundColor] = [useThemeColor(colorRef), useThemeColor('surfaceContainer')];
  return (
    <G transform={`translate(${x} ${y}) scale(${size / 18})`}>
      <Circle r={8} fill={color} />
      <Circle r={8.5} fill="none" stroke={backgroundColor} />
      <G transform="translate(-6 -6) scale(0.5)">
        <Path d={ICON_PATHS[isSale ? 'Sell' : 'ShoppingCart']} fill={backgroundColor} />
      </G>
    </G>
  );
};
