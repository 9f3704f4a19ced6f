import { StyleSheet } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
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
  /** Whom or what it is about. Nobody sees it: screen readers say it after the icon's own name. */
  of?: string;
  active?: boolean;
  /** Then it says neither on nor off. */
  disabled?: boolean;
  /** The caller changes `active`. */
  onPress?: () => void;
  small?: boolean;
  /** Where a neighbour stands so near that both would feel the same finger. */
  closed?: ClosedSides;
}

export const ToggleIconButton = ({
  icon,
  of = '',
  active = false,
  onPress,
  small = false,
  closed,
  ...flags
}: ToggleIconButtonProps) => {
  const write = useWrite();
  const { backgroundColorRef, iconColorRef, pressedBackgroundColorRef, opacity } = getToggleButtonColorsRefs(
    flags,
    active,
  );
  return (
    <ThemedPressable
      role="switch"
      aria-label={write(`app.toggles.${icon}`) + (of && `, ${of}`)}
      hitSlop={getHitSlop(small ? SMALL_CONTAINER_LENGTH : DEFAULT_CONTAINER_LENGTH, closed)}
      aria-checked={flags.disabled ? undefined : active}
      disabled={flags.disabled}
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
