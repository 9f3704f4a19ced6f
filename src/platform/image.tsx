import { Image as PlainImage, type ImageProps } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { isIos } from './operatingSystem';

/** How soon a picture that has failed is asked for again, in milliseconds; each further time takes twice as long, up to a minute. */
const FIRST_PAUSE = 10_000;

/** Android asks again by itself. On iPhones a picture that fails in a tunnel would be missing for as long as its page is there. */
const PersistentImage = (props: ImageProps) => {
  const image = useRef<PlainImage>(null);
  const [tries, setTries] = useState(0);
  // Not by the timer: under another page there is nothing to call, and this waits until the picture is seen again.
  useEffect(() => {
    if (tries) image.current?.reloadAsync().catch(() => {});
  }, [tries]);
  const pause = Math.min(FIRST_PAUSE * 2 ** tries, ONE_MINUTE_AS_MS);
  const tryLater = () => void setTimeout(() => setTries(tries + 1), pause);
  return <PlainImage ref={image} onError={tryLater} {...props} />;
};

/** A picture with an address, or one of the app's own. */
export const Image = isIos ? PersistentImage : PlainImage;
