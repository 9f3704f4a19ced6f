import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTapShield } from '@/kit/TapShield';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { ClosedSummaryRow } from '@/store/results/resultsRows';
import {
  LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_BIG_HEIGHT,
  LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_MEDIUM_HEIGHT,
  LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_SMALL_HEIGHT,
  LINEUP_SUMMARY_SECTION_HEADER_BIG_HEIGHT,
  LINEUP_SUMMARY_SECTION_HEADER_MEDIUM_HEIGHT,
  LINEUP_SUMMARY_SECTION_HEADER_SMALL_HEIGHT,
} from '@/theme/lineupResultsSizes';
import { MAIN_CONTAINER_PADDING, ELEVATIONS } from '@/theme/sizes';
import type { ListedManagerProps, SummaryTileProps } from './useSummaryTile';
import { useToggleSummary } from './useToggleSummary';

interface SummaryNotExpandedProps extends ListedManagerProps {
  data: ClosedSummaryRow;
  Tile: ComponentType<SummaryTileProps>;
}

// Of one tile (or none), two and three.
const HEIGHTS = [
  LINEUP_SUMMARY_SECTION_HEADER_SMALL_HEIGHT,
  LINEUP_SUMMARY_SECTION_HEADER_MEDIUM_HEIGHT,
  LINEUP_SUMMARY_SECTION_HEADER_BIG_HEIGHT,
] as const;
const HIDDEN_HEIGHTS = [
  LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_SMALL_HEIGHT,
  LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_MEDIUM_HEIGHT,
  LINEUP_HIDDEN_SUMMARY_SECTION_HEADER_BIG_HEIGHT,
] as const;

/** Up to three tiles behind one another. A press opens them all; screen readers have the button above for that. */
export const SummaryNotExpanded = ({ data: { type, lineups }, Tile, ...manager }: SummaryNotExpandedProps) => {
  const isHiddenSummary = type === 'hiddenSummaryNotExpanded';
  const toggle = useToggleSummary(manager.isUserLineups, isHiddenSummary);
  const raiseShield = useTapShield();
  const open = () => {
    raiseShield(); // the first tile comes under the finger
    toggle();
  };
  const place = Math.max(lineups.length - 1, 0) as 0 | 1 | 2;
  const [first, second, third] = lineups;
  return (
    <ThemedTouchableOpacity
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      backgroundColorRef="transparent"
      onPress={open}
      style={{ height: (isHiddenSummary ? HIDDEN_HEIGHTS : HEIGHTS)[place] }}
    >
      {third && (
        <View style={[styles.tile, styles.behind, styles.third, isHiddenSummary && styles.hiddenThird]}>
          <Tile {...manager} item={third} displayBody={false} />
        </View>
      )}
      {second && (
        <View style={[styles.tile, styles.behind, styles.second, isHiddenSummary && styles.hiddenSecond]}>
          <Tile {...manager} item={second} displayBody={false} />
        </View>
      )}
      {first && (
        <View style={styles.tile}>
          <Tile {...manager} item={first} />
        </View>
      )}
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  tile: { paddingHorizontal: MAIN_CONTAINER_PADDING, pointerEvents: 'none' },
  behind: { left: 0, position: 'absolute', right: 0, transformOrigin: 'top' },
  // Android 9 draws what is raised over the first tile.
  second: { ...ELEVATIONS.small, elevation: 0, opacity: 0.7, top: 32, transform: [{ scale: 0.9 }] },
  hiddenSecond: { top: 21 },
  third: { opacity: 0.5, top: 55, transform: [{ scale: 0.8 }] },
  hiddenThird: { top: 41 },
});
