import Svg, { Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';

export const DashedLine = () => (
  <Svg width="100%" height={11}>
    <Path d="M0 .5H2000" stroke={useThemeColor('white')} strokeDasharray="10 6" />
  </Svg>
);
