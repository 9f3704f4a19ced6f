import lite from '@/assets/images/rewards/boxLite.png';
import premium from '@/assets/images/rewards/boxPremium.png';
import standard from '@/assets/images/rewards/boxStandard.png';
import { BoxQuality } from '@/constants/rewards';
import { Image } from '@/platform/image';
import { DEFAULT_ICON_WIDTH } from '@/theme/sizes';

const BOX_PICTURES = { [BoxQuality.Lite]: lite, [BoxQuality.Standard]: standard, [BoxQuality.Premium]: premium };

interface LootBoxIconProps {
  quality: BoxQuality;
  width?: number;
}

export const LootBoxIcon = ({ quality, width = DEFAULT_ICON_WIDTH }: LootBoxIconProps) => (
  <Image source={BOX_PICTURES[quality]} style={{ height: width, width }} />
);
