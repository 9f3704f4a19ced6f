import { Image } from '@/platform/image';
import { isIos } from '@/platform/operatingSystem';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { usePendingImage } from './pendingImages';

export interface CardImageProps {
  uri?: string;
  width: number;
  /** Caches the picture only on disk, not in memory. */
  noMemo?: boolean;
  /** The label for screen readers. Not needed if text next to the picture says the same. */
  label?: string;
}

const Picture = ({ uri, width, noMemo = false, label }: CardImageProps) => (
  <Image
    source={uri}
    onLoadEnd={usePendingImage()}
    recyclingKey={uri}
    cachePolicy={noMemo ? 'disk' : 'memory-disk'}
    accessible={isIos && !!label} // iOS only reads the labels of accessible elements
    accessibilityLabel={label}
    contentFit="contain"
    style={{ height: Math.round(width * CARD_WIDTH_TO_HEIGHT_RATIO), width }}
  />
);

export const CardImage = (props: CardImageProps) => (props.uri ? <Picture {...props} /> : null);
