import { StyleSheet } from 'react-native';
import { useT } from '@/hooks/useT';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import { getToggleButtonColorsRefs, type ToggleButtonColorFlags } from '@/theme/buttonColors';
import {
  SMALL_BUTTON_ICON_WIDTH,
  DEFAULT_ICON_WIDTH,
  BORDER_RADIUS,
  getHitSlop,
  type ClosedSides,
} from '@/theme/sizes';
import { ToggleIcon, type ToggleButtonIcons } from './ToggleIcon';

export const DEFAULT_CONTAINER_LENGTH = 40;
export const SMALL_CONTAINER_LENGTH = 32;

export interface ToggleIconButtonProps extends ToggleButtonColorFlags {
  icon: ToggleButtonIcons;
  /** Name of the item that the button belongs to, such as a player. Screen readers read it after the icon's label. */
  of?: string;
  active?: boolean;
  /** Screen readers don't announce whether a disabled button is on or off. */
  disabled?: boolean;
  /** Has to update `active`, because the button has no state of its own. */
  onPress?: () => void;
  small?: boolean;
  /** Sides without extra touch area, such as those next to another button. */
  closed?: ClosedSides;
}

export const ToggleIconButton = ({
  icon,
  of = '',
  active = false,
  onPress,
  small = false,
  closed,
  ...colorFlags
}: ToggleIconButtonProps) => {
  const t = useT();
  const { backgroundColorRef, iconColorRef, pressedBackgroundColorRef, opacity } = getToggleButtonColorsRefs(
    colorFlags,
    active,
  );
  return (
    <ThemedPressable
      role="switch"
      aria-label={t(`app.toggles.${icon}`) + (of && `, ${of}`)}
      hitSlop={getHitSlop(small ? SMALL_CONTAINER_LENGTH : DEFAULT_CONTAINER_LENGTH, closed)}
      aria-checked={colorFlags.disabled ? undefined : active}
      disabled={colorFlags.disabled}
      onPress={onPress}
      backgroundColorRef={backgroundColorRef}
      pressedBackgroundColorRef={pressedBackgroundColorRef}
      viewStyle={[styles.button, small && styles.small, { opacity }]}
    >
      <ToggleIcon
        icon={icon}
        active={active}
        colorRef={iconColorRef}
        width={small ? SMALL_BUTTON_ICON_WIDTH : DEFAULT_ICON_WIDTH}
      />
    </ThemedPressable>
  );
};

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: DEFAULT_CONTAINER_LENGTH,
    justifyContent: 'center',
    width: DEFAULT_CONTAINER_LENGTH,
  },
  small: { height: SMALL_CONTAINER_LENGTH, width: SMALL_CONTAINER_LENGTH },
});
