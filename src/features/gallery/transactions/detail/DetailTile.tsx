import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

export const DETAIL_PICTURE_HEIGHT = 117;

/** A picture with a description next to it. */
export const DetailTile = ({ picture, children }: { picture: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    {picture}
    <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.box}>
      {children}
    </ThemedView>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.s, height: DETAIL_PICTURE_HEIGHT, width: '100%' },
  box: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flex: 1,
    gap: SPACING.s,
    justifyContent: 'center',
    padding: SPACING.s,
  },
});
