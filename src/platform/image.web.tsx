import type { ImageProps } from 'expo-image';
import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

// Without a picture, browsers draw a broken one.
const NOTHING = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>';
const BOX: CSSProperties = { boxSizing: 'border-box', display: 'block', flexShrink: 0, position: 'relative' };
/** The app's own pictures are records here, which write themselves as their address. */
const addressOf = (source: unknown) => (source ? `${source as string}` : undefined);
const behind = (placeholder: unknown): CSSProperties => ({
  backgroundImage: `url("${addressOf(placeholder)}")`,
  backgroundPosition: 'center',
  backgroundRepeat: 'no-repeat',
  backgroundSize: 'contain',
});

/** The phones' picture library draws each picture in three boxes here, with an animation: lists would move half as well. */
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
  const address = addressOf(source);
  const own = StyleSheet.flatten(style) as CSSProperties | undefined;
  return (
    <img
      // Another picture is another element, or a row that is used again would show the last one's meanwhile.
      key={address}
      src={address ?? NOTHING}
      alt=""
      aria-label={alt}
      onLoad={({ currentTarget }) => {
        if (currentTarget.getAttribute('src') === NOTHING) return;
        if (placeholder) currentTarget.style.backgroundImage = 'none';
        onLoadEnd?.();
      }}
      onError={({ currentTarget }) => {
        currentTarget.src = NOTHING;
        onLoadEnd?.();
      }}
      style={{
        ...BOX,
        // Between two edges, a picture would keep its own size.
        ...(own?.left === 0 && own.right === 0 && { height: '100%', width: '100%' }),
        ...(placeholder && behind(placeholder)),
        objectFit: contentFit,
        objectPosition: contentPosition as string,
        ...own,
      }}
    />
  );
};
