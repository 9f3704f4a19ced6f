import { Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { SvgIcon } from '@/kit/icons/SvgIcon';
import type { ColorRef } from '@/theme/themeColors';

interface UnknownPlayerProps {
  colorRef?: ColorRef;
  width?: number;
  height?: number;
}

const HEAD_PATH = 'M20 8a8 8 0 1 1 0 16 8 8 0 0 1 0-16z';
const SHOULDERS_PATH = 'M4 40v-2.4C4 30.8 10.8 26 20 26s16 4.8 16 11.6V40z';

/** Placeholder for a manager or player without a picture. */
export const UnknownPlayer = ({ colorRef = 'outline', width, height }: UnknownPlayerProps) => (
  <SvgIcon size={40} width={width} height={height}>
    <Path d={HEAD_PATH + SHOULDERS_PATH} fill={useThemeColor(colorRef)} />
  </SvgIcon>
);
