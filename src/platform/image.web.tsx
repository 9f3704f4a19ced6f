import type { ImageProps } from 'expo-image';
import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

// Replaces missing images, for which browsers would show a "broken image" icon.
const EMPTY_IMAGE_URL = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>';
const BASE_IMAGE_STYLE: CSSProperties = {
  boxSizing: 'border-box',
  display: 'block',
  flexShrink: 0,
  position: 'relative',
};
/** Returns an image's URL. On web, the app's assets are objects whose `toString` returns it. */
const getImageUrl = (source: unknown) => (source ? `${source as string}` : undefined);
const getPlaceholderStyle = (placeholder: unknown): CSSProperties => ({
  backgroundImage: `url("${getImageUrl(placeholder)}")`,
  backgroundPosition: 'center',
  backgroundRepeat: 'no-repeat',
  backgroundSize: 'contain',
});

/**
 * Image from a URL or from the app's assets. Replaces `expo-image`, which uses three elements for each image on web, so
 * that lists scroll only half as smoothly.
 */
export const Image = ({
  source,
  placeholder,
  contentFit = 'cover',
  contentPosition,
  accessibilityLabel,
  alt = accessibilityLabel,
  onLoadEnd,
  style,
}: ImageProps) => {
  const url = getImageUrl(source);
  const customStyle = StyleSheet.flatten(style) as CSSProperties | undefined;
  return (
    <img
      // Creates a new element for each image. Otherwise a recycled row would show its previous image until the new one
      // is loaded.
      key={url}
      src={url ?? EMPTY_IMAGE_URL}
      alt=""
      aria-label={alt}
      onLoad={({ currentTarget }) => {
        if (currentTarget.getAttribute('src') === EMPTY_IMAGE_URL) return;
        if (placeholder) currentTarget.style.backgroundImage = 'none';
        onLoadEnd?.();
      }}
      onError={({ currentTarget }) => {
        currentTarget.src = EMPTY_IMAGE_URL;
        onLoadEnd?.();
      }}
      style={{
        ...BASE_IMAGE_STYLE,
        // Stretches images that are positioned from the left to the right edge. They would otherwise keep their
        // original size.
        ...(customStyle?.left === 0 && customStyle.right === 0 && { height: '100%', width: '100%' }),
        ...(placeholder && getPlaceholderStyle(placeholder)),
        objectFit: contentFit,
        objectPosition: contentPosition as string,
        ...customStyle,
      }}
    />
  );
};
