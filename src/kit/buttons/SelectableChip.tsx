import { StyleSheet } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import { useAppSelector, type RootState } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING, getVerticalHitSlop } from '@/theme/sizes';

export const CHIP_HEIGHT = 32;

/** Extends the touch area halfway into the gaps between chips, because chips with only two letters are narrow. */
const CHIP_HIT_SLOP = { ...getVerticalHitSlop(CHIP_HEIGHT), left: SPACING.xxs, right: SPACING.xxs };

export interface SelectableChipProps {
  title?: string;
  /** Has to change the state that `isSelectedSelector` reads. */
  onPress?: () => void;
  isSelectedSelector: (state: RootState) => boolean;
}

export const SelectableChip = ({ title, onPress, isSelectedSelector }: SelectableChipProps) => {
  const isSelected = useAppSelector(isSelectedSelector);
  return (
    <ThemedPressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      hitSlop={CHIP_HIT_SLOP}
      backgroundColorRef={isSelected ? 'inverseSurface' : 'surfaceContainer'}
      borderColorRef={isSelected ? 'inverseSurface' : 'outline'}
      pressedBackgroundColorRef={
        isSelected ? 'containersSurfaceInverseSurfaceFocusPress' : 'containersSurfacePressNeutralTint'
      }
      viewStyle={styles.chip}
    >
      {isSelected && <Icon name="CheckSmall" colorRef="inverseOnSurface" width={SMALL_ICON_WIDTH} />}
      <Label size="large" colorRef={isSelected ? 'inverseOnSurface' : 'onSurfaceVariant'} {...singleLineCropped}>
        {title}
      </Label>
    </ThemedPressable>
  );
};

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    alignSelf: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    borderWidth: 1,
    flexDirection: 'row',
    flexShrink: 1,
    gap: SPACING.xxs,
    height: CHIP_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACING.m,
  },
});
