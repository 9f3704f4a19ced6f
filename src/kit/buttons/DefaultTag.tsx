import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { getTagColorsRefs, type TagColorFlags } from '@/theme/buttonColors';
import { singleLineCropped } from '@/theme/fonts';
import type { IconName } from '@/theme/icons/iconNames';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, DISABLED_OPACITY, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

export const TAG_MEDIUM_HEIGHT = 20;

export interface DefaultTagProps extends TagColorFlags {
  label?: string;
  icon?: IconName;
  /** Logo or flag in place of the icon. Must be `SMALL_ICON_WIDTH` wide. */
  picture?: ReactElement;
  rightIcon?: IconName;
  rightIconColorRef?: ColorRef;
  small?: boolean;
  /** Truncates the label if it doesn't fit. */
  cropped?: boolean;
  disabled?: boolean;
  /** Overrides the background color set by the flags. */
  graphicBackgroundColorRef?: ColorRef;
  /** Overrides the color of the label and icons. */
  graphicColorRef?: ColorRef;
}

export const DefaultTag = ({
  label,
  icon,
  picture,
  rightIcon,
  rightIconColorRef,
  small = false,
  cropped = false,
  disabled = false,
  graphicBackgroundColorRef,
  graphicColorRef,
  ...colorFlags
}: DefaultTagProps) => {
  const colors = getTagColorsRefs(colorFlags);
  const colorRef = graphicColorRef ?? colors.colorRef;
  return (
    <ThemedView
      backgroundColorRef={graphicBackgroundColorRef ?? colors.backgroundColorRef}
      style={[styles.tag, small && styles.small, disabled && styles.disabled]}
    >
      {icon && <Icon name={icon} colorRef={colorRef} width={SMALL_ICON_WIDTH} />}
      {picture}
      {!!label && (
        <Label
          size={small ? 'small' : 'medium'}
          colorRef={colorRef}
          style={[styles.label, cropped && styles.cropped]}
          {...(cropped && singleLineCropped)}
        >
          {label}
        </Label>
      )}
      {rightIcon && <Icon name={rightIcon} colorRef={rightIconColorRef ?? colorRef} width={SMALL_ICON_WIDTH} />}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  tag: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    flexDirection: 'row',
    gap: SPACING.xxxs,
    height: TAG_MEDIUM_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACING.xs,
  },
  small: { height: 14, paddingHorizontal: SPACING.xxs },
  disabled: { opacity: DISABLED_OPACITY },
  label: { textAlign: 'center' },
  cropped: { flexShrink: 1 },
});
