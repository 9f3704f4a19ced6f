import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTapShield } from '@/kit/TapShield';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { CollapsedSummaryRow } from '@/store/results/resultsRows';
import {
  LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_BIG_HEIGHT,
  LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_MEDIUM_HEIGHT,
  LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_SMALL_HEIGHT,
  LINEUP_SUMMARY_SECTION_HEADER_BIG_HEIGHT,
  LINEUP_SUMMARY_SECTION_HEADER_MEDIUM_HEIGHT,
  LINEUP_SUMMARY_SECTION_HEADER_SMALL_HEIGHT,
} from '@/theme/lineupResultsSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, ELEVATIONS } from '@/theme/sizes';
import type { LineupsOwnerProps, SummaryTileProps } from './useSummaryTileProps';
import { useToggleSummary } from './useToggleSummary';

interface SummaryNotExpandedProps extends LineupsOwnerProps {
  data: CollapsedSummaryRow;
  Tile: ComponentType<SummaryTileProps>;
}

// Heights of a stack with one, two and three tiles.
const STACK_HEIGHTS = [
  LINEUP_SUMMARY_SECTION_HEADER_SMALL_HEIGHT,
  LINEUP_SUMMARY_SECTION_HEADER_MEDIUM_HEIGHT,
  LINEUP_SUMMARY_SECTION_HEADER_BIG_HEIGHT,
] as const;
const HIDDEN_LINEUPS_STACK_HEIGHTS = [
  LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_SMALL_HEIGHT,
  LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_MEDIUM_HEIGHT,
  LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_BIG_HEIGHT,
] as const;

/**
 * The first tiles of a collapsed section, as a stack. Tapping it expands the section. Screen readers use the button in
 * the section's header instead.
 */
export const SummaryNotExpanded = ({ data: { type, lineups }, Tile, ...managerProps }: SummaryNotExpandedProps) => {
  const isHiddenSummary = type === 'hiddenSummaryNotExpanded';
  const toggleSummary = useToggleSummary(managerProps.isUserLineups, isHiddenSummary);
  const blockNextTap = useTapShield();
  const expandSummary = () => {
    blockNextTap(); // a second tap would hit the first tile
    toggleSummary();
  };
  const heightIndex = Math.max(lineups.length - 1, 0) as 0 | 1 | 2;
  const [first, second, third] = lineups;
  return (
    <ThemedTouchableOpacity
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      backgroundColorRef="transparent"
      onPress={expandSummary}
      style={{ height: (isHiddenSummary ? HIDDEN_LINEUPS_STACK_HEIGHTS : STACK_HEIGHTS)[heightIndex] }}
    >
      {third && (
        <View
          style={[
            styles.tile,
            stackStyles.behind,
            stackStyles.third,
            styles.behind,
            isHiddenSummary && styles.hiddenThird,
          ]}
        >
          <Tile {...managerProps} item={third} displayBody={false} />
        </View>
      )}
      {second && (
        <View
          style={[
            styles.tile,
            stackStyles.behind,
            stackStyles.second,
            styles.behind,
            isHiddenSummary && styles.hiddenSecond,
          ]}
        >
          <Tile {...managerProps} item={second} displayBody={false} />
        </View>
      )}
      {first && (
        <View style={styles.tile}>
          <Tile {...managerProps} item={first} />
        </View>
      )}
    </ThemedTouchableOpacity>
  );
};

/** Positions of the tiles behind the first one. */
export const stackStyles = StyleSheet.create({
  behind: { left: 0, position: 'absolute', right: 0, transformOrigin: 'top' },
  // `elevation` is 0, because Android would draw an elevated tile above the first one.
  second: { ...ELEVATIONS.small, elevation: 0, opacity: 0.7, top: 32, transform: [{ scale: 0.9 }] },
  third: { opacity: 0.5, top: 55, transform: [{ scale: 0.8 }] },
});
const styles = StyleSheet.create({
  tile: { paddingHorizontal: MAIN_CONTAINER_PADDING, pointerEvents: 'none' },
  // In browsers, the shadow has the shape of this view instead of its content.
  behind: {
    borderRadius: BORDER_RADIUS.large,
    left: MAIN_CONTAINER_PADDING,
    paddingHorizontal: 0,
    right: MAIN_CONTAINER_PADDING,
  },
  hiddenSecond: { top: 21 },
  hiddenThird: { top: 41 },
});
