import { Image } from 'expo-image';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';

export interface CardImageProps {
  uri?: string;
  width: number;
  /** For a picture that is shown once: it is not kept in memory. */
  noMemo?: boolean;
  /** What a screen reader says of it, where nothing beside it does. */
  label?: string;
}

export const CardImage = ({ uri, width, noMemo = false, label }: CardImageProps) =>
  uri ? (
    <Image
      source={uri}
      recyclingKey={uri}
      cachePolicy={noMemo ? 'disk' : 'memory-disk'}
      accessibilityLabel={label}
      contentFit="contain"
      style={{ height: Math.round(width * CARD_WIDTH_TO_HEIGHT_RATIO), width }}
    />
  ) : null;
