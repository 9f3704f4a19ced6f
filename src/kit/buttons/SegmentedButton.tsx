import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { getSegmentedButtonColors, type SegmentedButtonColorFlags } from '@/theme/buttonColors';
import { getTwoLineProps } from '@/theme/fonts';
import {
  BUTTON_HEIGHT,
  DISABLED_BUTTON_OPACITY,
  DEFAULT_ICON_WIDTH,
  SMALL_ICON_WIDTH,
  BORDER_RADIUS,
  SPACING,
  getVerticalHitSlop,
} from '@/theme/sizes';
import { useSegments, type SegmentsProps } from './segments';

export interface SegmentedButtonProps<Value> extends SegmentsProps<Value>, SegmentedButtonColorFlags {
  /** Shows icons with a size of 24 instead of 16. */
  largeIcons?: boolean;
}

/** Row of equally wide segments that fills its parent. Selected segments differ only in color. */
export const SegmentedButton = <Value,>({
  disabled = false,
  onSurfaceContainer,
  largeIcons = false,
  ...props
}: SegmentedButtonProps<Value>) => {
  const segments = useSegments(props);
  const { backgroundColorRef, separatorColorRef } = getSegmentedButtonColors({ disabled, onSurfaceContainer });
  return (
    <ThemedView
      needsOffscreenAlphaCompositing
      backgroundColorRef={backgroundColorRef}
      style={[styles.container, disabled && styles.disabled]}
    >
      {segments.map(({ key, name, icon, isSelected, pressProps }, index) => {
        const colorRef = disabled ? 'onDisable' : isSelected ? 'primary' : 'onSurfaceVariant';
        return (
          <Fragment key={key}>
            {index > 0 && <Divider colorRef={separatorColorRef} height={24} />}
            <ThemedTouchableOpacity
              {...pressProps}
              disabled={disabled}
              hitSlop={getVerticalHitSlop(BUTTON_HEIGHT)}
              backgroundColorRef="transparent"
              style={styles.segment}
            >
              {icon && (
                <Icon name={icon} colorRef={colorRef} width={largeIcons ? DEFAULT_ICON_WIDTH : SMALL_ICON_WIDTH} />
              )}
              {!!name && (
                <Label size="large" colorRef={colorRef} style={styles.name} {...getTwoLineProps(name)}>
                  {name}
                </Label>
              )}
            </ThemedTouchableOpacity>
          </Fragment>
        );
      })}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    flexDirection: 'row',
    height: BUTTON_HEIGHT,
    width: '100%',
  },
  disabled: { opacity: DISABLED_BUTTON_OPACITY },
  segment: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    gap: SPACING.xxs,
    height: '100%',
    justifyContent: 'center',
    paddingHorizontal: SPACING.xxs,
  },
  name: { flexShrink: 1, includeFontPadding: false, textAlign: 'center' },
});
