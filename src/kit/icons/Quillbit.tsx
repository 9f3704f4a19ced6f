import { colors } from '@/theme/colors';
import { WhiteWatermark, type WhiteWatermarkProps } from './WhiteWatermark';

/** The app's mark. */
export const Quillbit = ({
  color = colors.brandGreen,
  width = 40,
  height = 57,
}: Omit<WhiteWatermarkProps, 'opacity'>) => <WhiteWatermark color={color} width={width} height={height} opacity={1} />;
