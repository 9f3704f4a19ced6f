import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface FieldBoxProps {
  children: ReactNode;
  /** Whether the box is inside another one, which already has padding. */
  embedded?: boolean;
}

/** Box around a field that takes up more than one row. */
export const FieldBox = ({ children, embedded = false }: FieldBoxProps) => (
  <ThemedView style={[styles.box, embedded && styles.embedded]}>{children}</ThemedView>
);

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.small, padding: SPACING.m, width: '100%' },
  embedded: { padding: 0 },
});
