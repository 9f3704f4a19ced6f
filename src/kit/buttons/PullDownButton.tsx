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
  rigid,
  getLowHitSlop,
  BORDER_RADIUS,
  SPACING,
} from '@/theme/sizes';
import { DefaultTag, type DefaultTagProps } from './DefaultTag';

export interface PullDownButtonProps extends PullDownButtonColorFlags {
  /** What is chosen now. */
  label?: string;
  /** Opens the picker. */
  onPress?: () => void;
  icon?: IconName;
  /** The address of a logo, in place of an icon. */
  logoUrl?: string;
  /** Puts a dot in its colour there. */
  scarcity?: string;
  /** Ends with a chevron to the right: the press leads to another page. */
  navigateIcon?: boolean;
  tagProps?: DefaultTagProps;
  small?: boolean;
  /** As wide as its content; else as wide as the parent lets it be. */
  autoWidth?: boolean;
  /** Takes the parent's width, and what is left of a row. */
  fullWidth?: boolean;
  /** The label at one end, the chevron at the other. */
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
  ...flags
}: PullDownButtonProps) => {
  const { backgroundColorRef, iconColorRef, pressedBackgroundColorRef, opacity } = getPullDownButtonColorsRefs(flags);
  // An Android phone crops a label at its last whole word, unless it is given the room that is left.
  const room = [styles.shrinking, spaceBetween && styles.growing];
  return (
    <View style={[styles.box, small && styles.smallBox, fullWidth ? styles.fullWidth : autoWidth && styles.autoWidth]}>
      <ThemedPressable
        role="button"
        disabled={flags.disabled}
        hitSlop={getLowHitSlop(small ? SMALL_BUTTON_HEIGHT : BUTTON_HEIGHT)}
        onPress={onPress}
        backgroundColorRef={backgroundColorRef}
        pressedBackgroundColorRef={pressedBackgroundColorRef}
        viewStyle={[styles.pill, small && styles.small, spaceBetween && styles.spaceBetween, { opacity }]}
      >
        <View style={[styles.group, room]}>
          {logoUrl && <TeamImage source={logoUrl} length={SMALL_BUTTON_ICON_WIDTH} />}
          {scarcity && <ScarcityDot scarcity={scarcity} />}
          {icon && <Icon name={icon} colorRef={iconColorRef} width={SMALL_BUTTON_ICON_WIDTH} />}
          {!!label && (
            <Label size="large" colorRef={iconColorRef} style={room} {...singleLineCropped}>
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
  box: { flexShrink: 1, ...rigid(BUTTON_HEIGHT) },
  smallBox: rigid(SMALL_BUTTON_HEIGHT),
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
