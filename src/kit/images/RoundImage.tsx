import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/image';
import { BORDER_RADIUS } from '@/theme/sizes';

interface RoundImageProps {
  uri?: string | null;
  /** Bundled image, shown if there is no `uri`. */
  localPath?: number | '';
  /** Fits the whole image into the circle instead of cropping it. */
  contain?: boolean;
  /** Color value, not a `ColorRef`. */
  backgroundColor?: string;
}

/** Circular image that fills its parent. Renders nothing without a `uri` or `localPath`. */
export const RoundImage = ({ uri, localPath, contain = false, backgroundColor }: RoundImageProps) => {
  const source = uri || localPath;
  if (!source) return null;
  return (
    <View style={[styles.circle, { backgroundColor }]}>
      <Image
        source={source}
        recyclingKey={typeof source === 'string' ? source : undefined}
        contentFit={contain ? 'contain' : 'cover'}
        style={styles.picture}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { borderRadius: BORDER_RADIUS.fullCircle, height: '100%', overflow: 'hidden', width: '100%' },
  picture: { height: '100%', width: '100%' },
});
