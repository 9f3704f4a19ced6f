import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { ScarcityDot } from '@/kit/icons/ScarcityDot';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import { getPullDownButtonColorsRefs, type PullDownButtonColorFlags } from '@/theme/buttonColors';
import { singleLineCropped } from '@/theme/fonts';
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
import { DefaultTag, type DefaultTagProps } from './DefaultTag';

export interface PullDownButtonProps extends PullDownButtonColorFlags {
  /** Usually the name of the selected option. */
  label?: string;
  onPress?: () => void;
  icon?: IconName;
  /** URL of a logo in place of an icon. */
  logoUrl?: string;
  /** Shows a dot in the color of the scarcity. */
  scarcity?: string;
  /** Shows a right-pointing chevron, for buttons that lead to another page. */
  navigateIcon?: boolean;
  tagProps?: DefaultTagProps;
  small?: boolean;
  /** Makes the button as wide as its content. If `false`, the parent determines the width. */
  autoWidth?: boolean;
  /** Fills the parent, or the rest of a row. */
  fullWidth?: boolean;
  /** Places the label at the start and the chevron at the end. */
  spaceBetween?: boolean;
}

export const PullDownButton = ({
  label = '',
  onPress,
  icon,
  logoUrl,
  scarcity,
  navigateIcon = false,
  tagProps,
  small = false,
  autoWidth = true,
  fullWidth = false,
  spaceBetween = fullWidth,
  ...colorFlags
}: PullDownButtonProps) => {
  const { backgroundColorRef, iconColorRef, pressedBackgroundColorRef, opacity } =
    getPullDownButtonColorsRefs(colorFlags);
  // With `spaceBetween`, the label fills the remaining space, so that Android doesn't truncate it after the last whole
  // word.
  const flexStyle = [styles.shrinking, spaceBetween && styles.growing];
  return (
    <View style={[styles.box, small && styles.smallBox, fullWidth ? styles.fullWidth : autoWidth && styles.autoWidth]}>
      <ThemedPressable
        role="button"
        disabled={colorFlags.disabled}
        hitSlop={getVerticalHitSlop(small ? SMALL_BUTTON_HEIGHT : BUTTON_HEIGHT)}
        onPress={onPress}
        backgroundColorRef={backgroundColorRef}
        pressedBackgroundColorRef={pressedBackgroundColorRef}
        viewStyle={[styles.pill, small && styles.small, spaceBetween && styles.spaceBetween, { opacity }]}
      >
        <View style={[styles.group, flexStyle]}>
          {logoUrl && <TeamImage source={logoUrl} length={SMALL_BUTTON_ICON_WIDTH} />}
          {scarcity && <ScarcityDot scarcity={scarcity} />}
          {icon && <Icon name={icon} colorRef={iconColorRef} width={SMALL_BUTTON_ICON_WIDTH} />}
          {!!label && (
            <Label size="large" colorRef={iconColorRef} style={flexStyle} {...singleLineCropped}>
              {label}
            </Label>
          )}
        </View>
        <View style={styles.group}>
          {tagProps && <DefaultTag {...tagProps} />}
          <Icon
            name={navigateIcon ? 'ChevronRight' : 'ExpandMore'}
            colorRef={iconColorRef}
            width={SMALL_BUTTON_ICON_WIDTH}
          />
        </View>
      </ThemedPressable>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flexShrink: 1, ...getFixedHeightStyle(BUTTON_HEIGHT) },
  smallBox: getFixedHeightStyle(SMALL_BUTTON_HEIGHT),
  autoWidth: { alignSelf: 'center' },
  fullWidth: { flexGrow: 1, width: '100%' },
  pill: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    flexDirection: 'row',
    gap: SPACING.xs,
    height: BUTTON_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACING.m,
  },
  small: { height: SMALL_BUTTON_HEIGHT },
  spaceBetween: { justifyContent: 'space-between' },
  group: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  shrinking: { flexShrink: 1 },
  growing: { flexGrow: 1 },
});
