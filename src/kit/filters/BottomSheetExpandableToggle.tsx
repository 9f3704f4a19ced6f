import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { BottomSheetToggle, type BottomSheetToggleProps } from './BottomSheetToggle';

interface BottomSheetExpandableToggleProps extends Pick<
  BottomSheetToggleProps,
  'title' | 'subtitle' | 'valueSelector' | 'onToggle' | 'disabled'
> {
  /** Shown below the switch while it is on. */
  children: ReactNode;
}

export const BottomSheetExpandableToggle = ({ children, ...toggleProps }: BottomSheetExpandableToggleProps) => {
  const isOn = useAppSelector(toggleProps.valueSelector);
  return (
    // The switch row has its own background. A second one would make it look less faded while it is disabled.
    <ThemedView backgroundColorRef={isOn ? 'surfaceContainer' : 'transparent'} style={styles.block}>
      <BottomSheetToggle {...toggleProps} />
      {isOn && (
        <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.content}>
          {children}
        </ThemedView>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  block: { borderRadius: BORDER_RADIUS.small, width: '100%' },
  content: { borderTopWidth: 1, gap: SPACING.m, overflow: 'hidden', padding: MAIN_CONTAINER_PADDING },
});
