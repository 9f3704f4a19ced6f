import { StyleSheet } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import { layout, SPACING } from '@/theme/sizes';
import { Cage, MidField } from './pitchLines';

/** An empty football pitch as a placeholder for a game of any sport. `text` explains why it's empty. */
export const SummarySkeleton = ({ text }: { text?: string }) => {
  const color = useThemeColor('skeletonFrom');
  return (
    <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.pitch}>
      <Cage color={color} />
      {!!text && <Body colorRef="onSurfaceVariant">{text}</Body>}
      <MidField color={color} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  pitch: {
    alignItems: 'center',
    flex: 1,
    justifyContent: 'space-between',
    marginBottom: SPACING.l,
    paddingBottom: 60,
    width: layout.width,
  },
});
