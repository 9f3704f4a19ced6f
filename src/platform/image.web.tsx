import type { ImageProps } from 'expo-image';
import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

// Replaces missing images, for which browsers would show a "broken image" icon.
const EMPTY_IMAGE = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>';
const BASE_STYLE: CSSProperties = { boxSizing: 'border-box', display: 'block', flexShrink: 0, position: 'relative' };
/** Returns an image's URL. On web, the app's assets are objects whose `toString` returns it. */
const getUrl = (source: unknown) => (source ? `${source as string}` : undefined);
const getPlaceholderStyle = (placeholder: unknown): CSSProperties => ({
  backgroundImage: `url("${getUrl(placeholder)}")`,
  backgroundPosition: 'center',
  backgroundRepeat: 'no-repeat',
  backgroundSize: 'contain',
});

/**
 * Replaces `expo-image`. On web, that package uses three elements and an animation for each image, which makes lists
 * scroll half as smoothly.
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
  const url = getUrl(source);
  const customStyle = StyleSheet.flatten(style) as CSSProperties | undefined;
  return (
    <img
      // Creates a new element for each image. Otherwise a recycled row would show its previous image until the new one
      // is loaded.
      key={url}
      src={url ?? EMPTY_IMAGE}
      alt=""
      aria-label={alt}
      onLoad={({ currentTarget }) => {
        if (currentTarget.getAttribute('src') === EMPTY_IMAGE) return;
        if (placeholder) currentTarget.style.backgroundImage = 'none';
        onLoadEnd?.();
      }}
      onError={({ currentTarget }) => {
        currentTarget.src = EMPTY_IMAGE;
        onLoadEnd?.();
      }}
      style={{
        ...BASE_STYLE,
        // Stretches images that are positioned between two edges. They would otherwise keep their original size.
        ...(customStyle?.left === 0 && customStyle.right === 0 && { height: '100%', width: '100%' }),
        ...(placeholder && getPlaceholderStyle(placeholder)),
        objectFit: contentFit,
        objectPosition: contentPosition as string,
        ...customStyle,
      }}
    />
  );
};
