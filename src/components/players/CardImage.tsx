import { Image } from '@/platform/image';
import { isIos } from '@/platform/operatingSystem';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { useAwaitedImage } from './awaitedImages';

export interface CardImageProps {
  uri?: string;
  width: number;
  /** For a picture that is shown once: it is not kept in memory. */
  noMemo?: boolean;
  /** What a screen reader says of it, where nothing beside it does. */
  label?: string;
}

const Picture = ({ uri, width, noMemo = false, label }: CardImageProps) => (
  <Image
    source={uri}
    onLoadEnd={useAwaitedImage()}
    recyclingKey={uri}
    cachePolicy={noMemo ? 'disk' : 'memory-disk'}
    accessible={isIos && !!label} // as in `Spoken`
    accessibilityLabel={label}
    contentFit="contain"
    style={{ height: Math.round(width * CARD_WIDTH_TO_HEIGHT_RATIO), width }}
  />
);

export const CardImage = (props: CardImageProps) => (props.uri ? <Picture {...props} /> : null);
