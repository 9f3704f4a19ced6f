import { Image as PlainImage, type ImageProps } from 'expo-image';
import { useRef } from 'react';
import { isIos } from './operatingSystem';

/** How soon a picture that has failed is asked for again, in milliseconds; each further time takes twice as long. */
const FIRST_PAUSE = 10_000;

/** Android asks again by itself. On iPhones a picture that fails in a tunnel would be missing for as long as its page is there. */
const PersistentImage = (props: ImageProps) => {
  const image = useRef<PlainImage>(null);
  const pause = useRef(FIRST_PAUSE);
  const tryLater = () => {
    setTimeout(() => image.current?.reloadAsync().catch(() => {}), pause.current);
    pause.current *= 2;
  };
  return <PlainImage ref={image} onError={tryLater} {...props} />;
};

/** A picture with an address, or one of the app's own. */
export const Image = isIos ? PersistentImage : PlainImage;
