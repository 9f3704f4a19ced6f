import { StyleSheet } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import { isAndroid } from '@/platform/operatingSystem';
import type { ButtonColorsRefs } from '@/theme/buttonColors';
import { singleLine, twoLines } from '@/theme/fonts';
import type { IconName } from '@/theme/icons/iconNames';
import {
  BUTTON_HEIGHT,
  SMALL_BUTTON_HEIGHT,
  SMALL_BUTTON_ICON_WIDTH,
  rigid,
  getLowHitSlop,
  BORDER_RADIUS,
  SPACING,
} from '@/theme/sizes';
import { ActivityIndicator } from './ActivityIndicator';
import { CountBubble } from './CountBubble';

export interface PillButtonProps {
  title?: string;
  onPress?: () => void;
  /** Left of the title. A count takes its place. */
  icon?: IconName;
  small?: boolean;
  /** As wide as its content; else as its parent. */
  autoWidth?: boolean;
  disabled?: boolean;
  /** For the button and its title; its icons follow the app's theme. */
  forceDarkMode?: boolean;
  forceLightMode?: boolean;
}

interface Props extends PillButtonProps {
  colors: ButtonColorsRefs;
  count: number;
  isLoading?: boolean;
  iconRight?: IconName;
}

/** What `FilledButton` and `FloatingActionButton` have in common. */
export const PillButton = ({
  colors: { backgroundColorRef, iconColorRef, pressedBackgroundColorRef, opacity },
  title,
  onPress,
  icon,
  iconRight,
  count,
  isLoading = false,
  small = false,
  autoWidth = false,
  disabled = false,
  forceDarkMode: forceDark,
  forceLightMode: forceLight,
}: Props) => (
  <ThemedPressable
    role="button"
    aria-busy={isAndroid ? undefined : isLoading} // Android would call the button "busy" from then on
    disabled={disabled || isLoading}
    hitSlop={getLowHitSlop(small ? SMALL_BUTTON_HEIGHT : BUTTON_HEIGHT)}
    onPress={onPress}
    backgroundColorRef={backgroundColorRef}
    pressedBackgroundColorRef={pressedBackgroundColorRef}
    forceDark={forceDark}
    forceLight={forceLight}
    viewStyle={[styles.pill, small && styles.small, autoWidth ? styles.autoWidth : styles.fullWidth, { opacity }]}
  >
    {icon && !count && !isLoading && <Icon name={icon} colorRef={iconColorRef} width={SMALL_BUTTON_ICON_WIDTH} />}
    {isLoading && <ActivityIndicator small colorRef={iconColorRef} />}
    {count > 0 && <CountBubble count={count} length={18} />}
    {!!title && (
      <Label
        size="large"
        colorRef={iconColorRef}
        forceDark={forceDark}
        forceLight={forceLight}
        style={styles.title}
        {...(small ? singleLine : twoLines(title))}
      >
        {title}
      </Label>
    )}
    {iconRight && <Icon name={iconRight} colorRef={iconColorRef} width={SMALL_BUTTON_ICON_WIDTH} />}
  </ThemedPressable>
);

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    flexDirection: 'row',
    gap: SPACING.xs,
    ...rigid(BUTTON_HEIGHT),
    justifyContent: 'center',
    paddingHorizontal: SPACING.l,
  },
  small: { ...rigid(SMALL_BUTTON_HEIGHT), paddingHorizontal: SPACING.m },
  autoWidth: { alignSelf: 'center' },
  fullWidth: { flexShrink: 1, width: '100%' },
  title: { flexShrink: 1, includeFontPadding: false, textAlign: 'center' },
});
