import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/kit/buttons/IconButton';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

interface ListControlsProps {
  children: ReactNode;
  onPressFilters: () => void;
  disabled?: boolean;
}

/** The bar above a list, with buttons that open its pickers and its filters. */
export const ListControls = ({ children, onPressFilters, disabled }: ListControlsProps) => (
  <View style={styles.line}>
    <View style={styles.pickers}>{children}</View>
    <IconButton filled neutral icon="FilterAlt" onPress={onPressFilters} disabled={disabled} />
  </View>
);

const styles = StyleSheet.create({
  line: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingVertical: SPACING.s,
  },
  pickers: { flex: 1, flexDirection: 'row', gap: SPACING.s },
});
