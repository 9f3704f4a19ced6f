import { StyleSheet } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import { isAndroid } from '@/platform/operatingSystem';
import type { ButtonColorRefs } from '@/theme/buttonColors';
import { singleLine, getTwoLineProps } from '@/theme/fonts';
import type { IconName } from '@/theme/icons/iconNames';
import {
  BUTTON_HEIGHT,
  SMALL_BUTTON_HEIGHT,
  SMALL_BUTTON_ICON_WIDTH,
  getFixedHeightStyle,
  getVerticalHitSlop,
  BORDER_RADIUS,
  SPACING,
} from '@/theme/sizes';
import { ActivityIndicator } from './ActivityIndicator';
import { CountBadge } from './CountBadge';

export interface PillButtonBaseProps {
  title?: string;
  onPress?: () => void;
  /** Icon before the title. A count or the spinner replaces it. */
  icon?: IconName;
  small?: boolean;
  /** Whether the button is as wide as its content instead of its parent. */
  autoWidth?: boolean;
  disabled?: boolean;
  /** Forces a theme for the button and its title. Icons keep the app's theme. */
  forceDarkMode?: boolean;
  forceLightMode?: boolean;
}

interface PillButtonProps extends PillButtonBaseProps {
  colors: ButtonColorRefs;
  count: number;
  isLoading?: boolean;
  iconRight?: IconName;
}

/** Shared layout of `FilledButton` and `FloatingActionButton`. */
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
}: PillButtonProps) => (
  <ThemedPressable
    role="button"
    // Not set on Android, which would keep announcing the button as "busy" after loading.
    aria-busy={isAndroid ? undefined : isLoading}
    disabled={disabled || isLoading}
    hitSlop={getVerticalHitSlop(small ? SMALL_BUTTON_HEIGHT : BUTTON_HEIGHT)}
    onPress={onPress}
    backgroundColorRef={backgroundColorRef}
    pressedBackgroundColorRef={pressedBackgroundColorRef}
    forceDark={forceDark}
    forceLight={forceLight}
    viewStyle={[styles.pill, small && styles.small, autoWidth ? styles.autoWidth : styles.fullWidth, { opacity }]}
  >
    {icon && !count && !isLoading && <Icon name={icon} colorRef={iconColorRef} width={SMALL_BUTTON_ICON_WIDTH} />}
    {isLoading && <ActivityIndicator small colorRef={iconColorRef} />}
    {count > 0 && <CountBadge count={count} length={18} />}
    {!!title && (
      <Label
        size="large"
        colorRef={iconColorRef}
        forceDark={forceDark}
        forceLight={forceLight}
        style={styles.title}
        {...(small ? singleLine : getTwoLineProps(title))}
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
    ...getFixedHeightStyle(BUTTON_HEIGHT),
    justifyContent: 'center',
    paddingHorizontal: SPACING.l,
  },
  small: { ...getFixedHeightStyle(SMALL_BUTTON_HEIGHT), paddingHorizontal: SPACING.m },
  autoWidth: { alignSelf: 'center' },
  fullWidth: { flexShrink: 1, width: '100%' },
  title: { flexShrink: 1, includeFontPadding: false, textAlign: 'center' },
});
