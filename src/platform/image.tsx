import { Image as ExpoImage, type ImageProps } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { isIos } from './operatingSystem';

/** Delay before the first retry of a failed image. It doubles with each retry, up to a minute. */
const FIRST_RETRY_DELAY_MS = 10_000;

/**
 * Retries failed images on iOS, where they would otherwise be missing until their page is closed. Android retries
 * automatically.
 */
const RetryingImage = (props: ImageProps) => {
  const image = useRef<ExpoImage>(null);
  const [retryCount, setRetryCount] = useState(0);
  // Reloads in an effect instead of in the timer, because there is no image while another page covers this one. The
  // effect then waits until this page is visible again.
  useEffect(() => {
    if (retryCount) image.current?.reloadAsync().catch(() => {});
  }, [retryCount]);
  const delayMs = Math.min(FIRST_RETRY_DELAY_MS * 2 ** retryCount, ONE_MINUTE_AS_MS);
  const retryLater = () => void setTimeout(() => setRetryCount(retryCount + 1), delayMs);
  return <ExpoImage ref={image} onError={retryLater} {...props} />;
};

/** Image from a URL or from the app's assets. */
export const Image = isIos ? RetryingImage : ExpoImage;
