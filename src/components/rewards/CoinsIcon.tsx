import coins from '@/assets/images/rewards/coins.png';
import { Image } from '@/platform/image';
import { DEFAULT_ICON_WIDTH } from '@/theme/iconSizes';

export const CoinsIcon = ({ size = DEFAULT_ICON_WIDTH }: { size?: number }) => (
  <Image source={coins} style={{ height: size, width: size }} />
);
