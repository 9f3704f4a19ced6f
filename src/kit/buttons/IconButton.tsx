import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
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
import { CountBubble } from './CountBubble';
import { iconLabels } from './iconLabels';

type SpeakingIcon = keyof typeof iconLabels;

/** What a screen reader says. Icons that mean the same everywhere have a text of their own. */
type Labelled = { icon: SpeakingIcon; label?: string } | { icon: Exclude<IconName, SpeakingIcon>; label: string };

export type IconButtonProps = Labelled &
  IconButtonColorFlags & {
    /** Whose it is, where a page has several. Nobody sees it: screen readers say it after the label. */
    of?: string;
    onPress?: () => void;
    /** Never shows a count. */
    small?: boolean;
    /** Stands in a field and empties it. */
    inField?: boolean;
    /** Where a neighbour stands so near that both would feel the same finger. */
    closed?: ClosedSides;
    /** 0 leaves it to the selector. */
    notificationCount?: number;
    notificationCountSelector?: (state: RootState) => number;
  };

const none = () => 0;

/** Neither Tab nor a press takes a browser's keyboard out of the field. */
const keepsKeyboard = isBrowser
  ? { tabIndex: -1 as const, onMouseDown: (event: Event) => event.preventDefault() }
  : undefined;

export const IconButton = (props: IconButtonProps) => {
  const { icon, label, of = '', onPress, small = false, disabled = false, inField, closed } = props;
  const write = useWrite();
  const selectedCount = useAppSelector(props.notificationCountSelector ?? none);
  const count = props.notificationCount || selectedCount;
  const { backgroundColorRef, iconColorRef, pressedBackgroundColorRef, opacity } = getButtonColorsRefs(props);
  return (
    <ThemedPressable
      {...(inField && keepsKeyboard)}
      role="button"
      aria-label={(label ?? write(iconLabels[icon as SpeakingIcon])) + (of && `, ${of}`)}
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
          <CountBubble count={count} length={16} />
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
