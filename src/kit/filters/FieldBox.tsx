import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface FieldBoxProps {
  children: ReactNode;
  /** In another box, which has the margins. */
  embedded?: boolean;
}

/** The ground of a field that is more than one row of a filter sheet. */
export const FieldBox = ({ children, embedded = false }: FieldBoxProps) => (
  <ThemedView style={[styles.box, embedded && styles.embedded]}>{children}</ThemedView>
);

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.small, padding: SPACING.m, width: '100%' },
  embedded: { padding: 0 },
});
