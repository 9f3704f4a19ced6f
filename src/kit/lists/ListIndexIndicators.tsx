import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { CAROUSEL_INDICATOR_HEIGHT } from '@/theme/lineupBuilderSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

export const INDICATOR_WIDTH = 9;
export const INDICATOR_SPACING_WIDTH = 12;

export interface ListIndexIndicatorsProps {
  numberOfItems: number;
  activeIndex: number;
  /** Shows every dot in the color of the active one, so that the active dot only differs in width. */
  highContrast?: boolean;
  forceLight?: boolean;
}

/** Pagination dots of a carousel. */
export const ListIndexIndicators = ({ numberOfItems, activeIndex, ...colorProps }: ListIndexIndicatorsProps) => {
  if (numberOfItems < 1) return null;
  const width = INDICATOR_SPACING_WIDTH * (numberOfItems - 1) + INDICATOR_WIDTH * numberOfItems;
  return (
    <View style={[styles.row, { width }]}>
      {Array.from({ length: numberOfItems }, (_, index) => (
        <GreyDotIndicator key={index} isActive={index === activeIndex} {...colorProps} />
      ))}
    </View>
  );
};

interface GreyDotIndicatorProps extends Pick<ListIndexIndicatorsProps, 'highContrast' | 'forceLight'> {
  isActive: boolean;
}

const GreyDotIndicator = memo(({ isActive, highContrast = false, forceLight }: GreyDotIndicatorProps) => (
  <ThemedView
    backgroundColorRef={isActive || highContrast ? 'outlineVariant' : 'transparentInverseSurfaceLow'}
    forceLight={forceLight}
    style={[styles.dot, isActive && styles.active]}
  />
));

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    height: CAROUSEL_INDICATOR_HEIGHT,
    justifyContent: 'space-between',
  },
  dot: { borderRadius: BORDER_RADIUS.halfCircle, height: SPACING.s, width: SPACING.s },
  active: { width: SPACING.l },
});
