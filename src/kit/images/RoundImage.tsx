import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/image';
import { BORDER_RADIUS } from '@/theme/sizes';

interface RoundImageProps {
  uri?: string | null;
  /** A picture of the app's own, for a record without an address. */
  localPath?: number | '';
  /** Shows the picture whole; otherwise it covers the circle. */
  contain?: boolean;
  /** A colour value, not a token. */
  backgroundColor?: string;
}

/** Fills its parent with a round picture; with none, there is nothing. */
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
