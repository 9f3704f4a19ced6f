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
  rigid,
  getLowHitSlop,
  SPACING,
} from '@/theme/sizes';

export interface TextButtonProps extends TextButtonColorFlags {
  title?: string;
  /** Whose it is, where a page has several. Nobody sees it: screen readers say it after the title. */
  of?: string;
  onPress?: () => void;
  icon?: IconName;
  /** The icon follows the title. */
  iconAtEnd?: boolean;
  /** An icon of 24 instead of 18. */
  normalIconSize?: boolean;
  small?: boolean;
  /** The gap of a small button at the normal height. */
  smallGap?: boolean;
  /** As wide as its content; else as its parent. */
  autoWidth?: boolean;
  /** Where a neighbour stands so near that both would feel the same finger. */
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
  hitSlop = getLowHitSlop(small ? XS_BUTTON_HEIGHT : BUTTON_HEIGHT),
  ...flags
}: TextButtonProps) => {
  const colorRef = getTextButtonColor(flags);
  return (
    <ThemedPressableAnimatedOpacity
      role="button"
      aria-label={of ? `${title}, ${of}` : undefined}
      disabled={flags.disabled}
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
    ...rigid(BUTTON_HEIGHT),
    justifyContent: 'center',
  },
  small: rigid(XS_BUTTON_HEIGHT),
  smallGap: { gap: SPACING.xxs },
  iconAtEnd: { flexDirection: 'row-reverse' },
  autoWidth: { alignSelf: 'center', paddingHorizontal: SPACING.m },
  fullWidth: { flexShrink: 1, width: '100%' },
  title: { flexShrink: 1 },
});
