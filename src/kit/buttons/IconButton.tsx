import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { Icon } from '@/kit/icons/Icon';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import { isBrowser } from '@/platform/operatingSystem';
import { useAppSelector, type RootState } from '@/store/store';
import { getButtonColorsRefs, type IconButtonColorFlags } from '@/theme/buttonColors';
import type { IconName } from '@/theme/icons/iconNames';
import {
  ICON_BUTTON_LENGTH,
  SMALL_BUTTON_ICON_WIDTH,
  SMALL_ICON_BUTTON_LENGTH,
  DEFAULT_ICON_WIDTH,
  BORDER_RADIUS,
  getHitSlop,
  type ClosedSides,
} from '@/theme/sizes';
import { CountBadge } from './CountBadge';
import { iconLabelKeys } from './iconLabelKeys';

type LabeledIconName = keyof typeof iconLabelKeys;

/** `label` is the accessibility label. It is optional for icons that have a default one. */
type IconLabelProps =
  | { icon: LabeledIconName; label?: string }
  | { icon: Exclude<IconName, LabeledIconName>; label: string };

export type IconButtonProps = IconLabelProps &
  IconButtonColorFlags & {
    /**
     * Name of the item that the button belongs to, such as a player. Screen readers read it after the label, to
     * distinguish similar buttons on a page.
     */
    of?: string;
    onPress?: () => void;
    /** Small buttons never show a count. */
    small?: boolean;
    /** Whether the button is inside an input field and clears it. */
    inField?: boolean;
    /** Sides without extra touch area, such as those next to another button. */
    closed?: ClosedSides;
    /** Overrides `notificationCountSelector`, unless it is 0. */
    notificationCount?: number;
    notificationCountSelector?: (state: RootState) => number;
  };

const selectZero = () => 0;

/** In browsers, a click on the button keeps the focus in the input field, and the Tab key skips the button. */
const focusKeepingProps = isBrowser
  ? { tabIndex: -1 as const, onMouseDown: (event: Event) => event.preventDefault() }
  : undefined;

export const IconButton = (props: IconButtonProps) => {
  const { icon, label, of = '', onPress, small = false, disabled = false, inField, closed } = props;
  const t = useT();
  const countFromStore = useAppSelector(props.notificationCountSelector ?? selectZero);
  const count = props.notificationCount || countFromStore;
  const { backgroundColorRef, iconColorRef, pressedBackgroundColorRef, opacity } = getButtonColorsRefs(props);
  return (
    <ThemedPressable
      {...(inField && focusKeepingProps)}
      role="button"
      aria-label={(label ?? t(iconLabelKeys[icon as LabeledIconName])) + (of && `, ${of}`)}
      hitSlop={getHitSlop(small ? SMALL_ICON_BUTTON_LENGTH : ICON_BUTTON_LENGTH, closed)}
      disabled={disabled}
      onPress={onPress}
      backgroundColorRef={backgroundColorRef}
      pressedBackgroundColorRef={pressedBackgroundColorRef}
      viewStyle={[styles.button, small && styles.small, { opacity }]}
    >
      <Icon name={icon} colorRef={iconColorRef} width={small ? SMALL_BUTTON_ICON_WIDTH : DEFAULT_ICON_WIDTH} />
      {!!count && !small && (
        <View style={styles.count}>
          <CountBadge count={count} length={16} />
        </View>
      )}
    </ThemedPressable>
  );
};

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: ICON_BUTTON_LENGTH,
    justifyContent: 'center',
    width: ICON_BUTTON_LENGTH,
  },
  small: { height: SMALL_ICON_BUTTON_LENGTH, width: SMALL_ICON_BUTTON_LENGTH },
  count: { position: 'absolute', right: -2, top: -2 },
});
