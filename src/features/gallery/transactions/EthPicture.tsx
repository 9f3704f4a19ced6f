import { StyleSheet } from 'react-native';
import { Ethereum } from '@/components/rewards/Ethereum';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS } from '@/theme/sizes';

/** Card-shaped picture that represents the money in a transaction. */
export const EthPicture = ({ width, height }: { width: number; height: number }) => (
  <ThemedView
    backgroundColorRef="surfaceContainerHighest"
    borderColorRef="outlineVariant"
    style={[styles.card, { height, width }]}
  >
    <Ethereum length={width * 0.6} />
  </ThemedView>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', borderRadius: BORDER_RADIUS.xs, borderWidth: 1, justifyContent: 'center' },
});
