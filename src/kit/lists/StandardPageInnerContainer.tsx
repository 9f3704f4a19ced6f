import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { layout, LIST_CONTAINER_BORDER_RADIUS } from '@/theme/sizes';

/** Page content below a header, with rounded top corners. */
export const StandardPageInnerContainer = ({ children }: { children: ReactNode }) => (
  <ThemedView backgroundColorRef="surface" style={styles.page}>
    {children}
  </ThemedView>
);

const styles = StyleSheet.create({
  page: {
    borderTopLeftRadius: LIST_CONTAINER_BORDER_RADIUS,
    borderTopRightRadius: LIST_CONTAINER_BORDER_RADIUS,
    flex: 1,
    height: layout.height,
    overflow: 'hidden',
    width: layout.width,
    zIndex: 100,
  },
});
