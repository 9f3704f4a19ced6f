import { StyleSheet, type Insets } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { getTextButtonColor, type TextButtonColorFlags } from '@/theme/buttonColors';
import { singleLine } from '@/theme/fonts';
import type { IconName } from '@/theme/icons/iconNames';
import {
  BUTTON_HEIGHT,
  SMALL_BUTTON_ICON_WIDTH,
  XS_BUTTON_HEIGHT,
  DEFAULT_ICON_WIDTH,
  getFixedHeightStyle,
  getVerticalHitSlop,
  SPACING,
} from '@/theme/sizes';

export interface TextButtonProps extends TextButtonColorFlags {
  title?: string;
  /**
   * Name of the item that the button belongs to, such as a player. Screen readers read it after the title, to
   * distinguish similar buttons on a page.
   */
  of?: string;
  onPress?: () => void;
  icon?: IconName;
  iconAtEnd?: boolean;
  /** Shows the icon with a size of 24 instead of 18. */
  normalIconSize?: boolean;
  small?: boolean;
  /** Moves the icon as close to the title as in a small button, without making the button smaller. */
  smallGap?: boolean;
  /** Whether the button is as wide as its content instead of its parent. */
  autoWidth?: boolean;
  /** Overrides the touch area if another button is too close. */
  hitSlop?: Insets;
}

export const TextButton = ({
  title,
  of,
  onPress,
  icon,
  iconAtEnd = false,
  normalIconSize = false,
  small = false,
  smallGap = small,
  autoWidth = false,
  hitSlop = getVerticalHitSlop(small ? XS_BUTTON_HEIGHT : BUTTON_HEIGHT),
  ...colorFlags
}: TextButtonProps) => {
  const colorRef = getTextButtonColor(colorFlags);
  return (
    <ThemedPressableAnimatedOpacity
      role="button"
      aria-label={of ? `${title}, ${of}` : undefined}
      disabled={colorFlags.disabled}
      hitSlop={hitSlop}
      onPress={onPress}
      viewStyle={[
        styles.button,
        small && styles.small,
        smallGap && styles.smallGap,
        iconAtEnd && styles.iconAtEnd,
        autoWidth ? styles.autoWidth : styles.fullWidth,
      ]}
    >
      {icon && (
        <Icon name={icon} colorRef={colorRef} width={normalIconSize ? DEFAULT_ICON_WIDTH : SMALL_BUTTON_ICON_WIDTH} />
      )}
      <Label size={small ? 'medium' : 'large'} colorRef={colorRef} style={styles.title} {...singleLine}>
        {title}
      </Label>
    </ThemedPressableAnimatedOpacity>
  );
};

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.xs,
    ...getFixedHeightStyle(BUTTON_HEIGHT),
    justifyContent: 'center',
  },
  small: getFixedHeightStyle(XS_BUTTON_HEIGHT),
  smallGap: { gap: SPACING.xxs },
  iconAtEnd: { flexDirection: 'row-reverse' },
  autoWidth: { alignSelf: 'center', paddingHorizontal: SPACING.m },
  fullWidth: { flexShrink: 1, width: '100%' },
  title: { flexShrink: 1 },
});
