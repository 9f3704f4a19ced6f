import { StyleSheet } from 'react-native';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { getSegmentedButtonV2Colors, type SegmentedButtonV2ColorFlags } from '@/theme/buttonColors';
import { singleLineCropped } from '@/theme/fonts';
import {
  BUTTON_HEIGHT,
  SMALL_BUTTON_HEIGHT,
  XS_BUTTON_HEIGHT,
  BORDER_RADIUS,
  SPACING,
  getVerticalHitSlop,
} from '@/theme/sizes';
import { useSegments, type SegmentsProps } from './segments';

export interface SegmentedButtonV2Props<Value> extends SegmentsProps<Value>, SegmentedButtonV2ColorFlags {
  small?: boolean;
  /** Width of every segment. By default, each is as wide as its label. */
  itemWidth?: number;
}

/**
 * Segmented button that is only as wide as its content. The selected segment has a filled background. Icons aren't
 * supported.
 */
export const SegmentedButtonV2 = <Value,>({ small = false, itemWidth, ...props }: SegmentedButtonV2Props<Value>) => {
  const segments = useSegments(props);
  const colors = getSegmentedButtonV2Colors(props);
  return (
    <ThemedView
      backgroundColorRef={colors.backgroundColorRef}
      style={[styles.container, { height: small ? SMALL_BUTTON_HEIGHT : BUTTON_HEIGHT }]}
    >
      {segments.map(({ key, name, isSelected, pressProps }) => (
        <ThemedTouchableOpacity
          key={key}
          {...pressProps}
          hitSlop={getVerticalHitSlop(small ? XS_BUTTON_HEIGHT : SMALL_BUTTON_HEIGHT)}
          backgroundColorRef={isSelected ? colors.selectedBackgroundColorRef : 'transparent'}
          style={[styles.segment, { height: small ? XS_BUTTON_HEIGHT : SMALL_BUTTON_HEIGHT, width: itemWidth }]}
        >
          <Label
            size="large"
            colorRef={isSelected ? colors.selectedLabelColorRef : colors.labelColorRef}
            {...singleLineCropped}
          >
            {name}
          </Label>
        </ThemedTouchableOpacity>
      ))}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    alignSelf: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    flexDirection: 'row',
    paddingHorizontal: SPACING.xxs,
  },
  segment: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    justifyContent: 'center',
    paddingHorizontal: SPACING.m,
  },
});
