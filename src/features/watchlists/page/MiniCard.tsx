import Svg, { Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { getScarcityColorRef } from '@/theme/scarcityColors';

interface MiniCardProps {
  scarcities: readonly [string, string];
}

/** A small card in the colours of two scarcities, one on each side of its diagonal. */
export const MiniCard = ({ scarcities: [upper, lower] }: MiniCardProps) => (
  <Svg width={13} height={20} viewBox="0 0 13 20">
    <Path
      d="M1 0h11a1 1 0 0 1 .84.46L.3 19.7A1 1 0 0 1 0 19V1a1 1 0 0 1 1-1z"
      fill={useThemeColor(getScarcityColorRef(upper))}
    />
    <Path
      d="M12.84.46A1 1 0 0 1 13 1v18a1 1 0 0 1-1 1H1a1 1 0 0 1-.7-.3z"
      fill={useThemeColor(getScarcityColorRef(lower))}
    />
    <Path d="M6.5 5.5 10 10l-3.5 4.5L3 10z" fill="white" fillOpacity={0.25} />
  </Svg>
);
