import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CHIP_HEIGHT } from '@/kit/buttons/SelectableChip';
import { Icon as KitIcon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import { singleLineCropped } from '@/theme/fonts';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, getVerticalHitSlop, SPACING } from '@/theme/sizes';

const MAX_CHIP_WIDTH = 200;

interface RemovableChipProps {
  title: string;
  onPress: () => void;
  Icon?: ReactNode;
}

/** Chip for a selected item. Tapping it removes the item. */
export const RemovableChip = ({ title, onPress, Icon }: RemovableChipProps) => (
  <ThemedPressable
    role="checkbox"
    aria-checked
    aria-label={title}
    hitSlop={getVerticalHitSlop(CHIP_HEIGHT)}
    onPress={onPress}
    backgroundColorRef="transparentInverseSurfaceLow"
    pressedBackgroundColorRef="containersSurfacePressNeutralTint"
    viewStyle={styles.chip}
  >
    {Icon}
    <Label size="large" colorRef="onSurfaceVariant" {...singleLineCropped} style={styles.title}>
      {title}
    </Label>
    <KitIcon name="Close" colorRef="onSurfaceVariant" width={SMALL_ICON_WIDTH} />
  </ThemedPressable>
);

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    flexDirection: 'row',
    gap: SPACING.xs,
    height: CHIP_HEIGHT,
    maxWidth: MAX_CHIP_WIDTH,
    paddingHorizontal: SPACING.s,
  },
  title: { flexShrink: 1 },
});
