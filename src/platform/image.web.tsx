import type { ImageProps } from 'expo-image';
import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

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
      src={address}
      // As `alt`, it would be written where a picture is missing.
      alt=""
      aria-label={alt}
      onLoad={({ currentTarget }) => {
        if (placeholder) currentTarget.style.backgroundImage = 'none';
        onLoadEnd?.();
      }}
      onError={onLoadEnd}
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
