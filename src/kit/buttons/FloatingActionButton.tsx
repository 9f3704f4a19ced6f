import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppSelector, type RootState } from '@/store/store';
import { getFloatingButtonColorsRefs, type FloatingButtonColorFlags } from '@/theme/buttonColors';
import { BORDER_RADIUS, ELEVATIONS, SPACING } from '@/theme/sizes';
import { PillButton, type PillButtonBaseProps } from './PillButton';

export interface FloatingActionButtonProps extends Omit<PillButtonBaseProps, 'autoWidth'>, FloatingButtonColorFlags {
  notificationCountSelector?: (state: RootState) => number;
}

const selectZero = () => 0;

/**
 * Button that floats above the end of a list. The list needs `FLOATING_BUTTON_TOTAL_HEIGHT` of free space there, so
 * that the button doesn't cover the last row.
 */
export const FloatingActionButton = ({
  notificationCountSelector = selectZero,
  ...props
}: FloatingActionButtonProps) => {
  const colors = getFloatingButtonColorsRefs(props);
  return (
    <ThemedView backgroundColorRef={colors.backgroundColorRef} style={styles.shell}>
      <PillButton {...props} autoWidth colors={colors} count={useAppSelector(notificationCountSelector)} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  shell: {
    ...ELEVATIONS.medium,
    alignSelf: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    bottom: SPACING.l,
    position: 'absolute',
  },
});
