import box from '@/assets/images/rewards/box.png';
import { Image } from '@/platform/image';
import { DEFAULT_ICON_WIDTH } from '@/theme/sizes';

export const LootBoxDefaultReward = ({ width = DEFAULT_ICON_WIDTH }: { width?: number }) => (
  <Image source={box} style={{ height: width, width }} />
);
