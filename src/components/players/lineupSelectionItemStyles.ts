import { StyleSheet } from 'react-native';
import {
  LARGE_STATS_COLUMN_WIDTH,
  LINEUP_SELECTION_ITEM_THIRD_ROW_HEIGHT,
  SMALL_STATS_COLUMN_WIDTH,
  STATS_COLUMN_WIDTH,
} from '@/theme/lineupBuilderSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/**
 * Styles shared by the items of player lists. An item consists of a first row with the player and their stats, a
 * divider, and a third row with more stats.
 */
export const lineupSelectionItemStyles = StyleSheet.create({
  container: { alignItems: 'center', borderRadius: BORDER_RADIUS.small, justifyContent: 'flex-end', width: '100%' },
  firstRow: {
    flexDirection: 'row',
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingLeft: SPACING.m,
    paddingVertical: SPACING.s,
    width: '100%',
  },
  thirdRow: {
    alignItems: 'center',
    flexDirection: 'row',
    height: LINEUP_SELECTION_ITEM_THIRD_ROW_HEIGHT,
    paddingLeft: SPACING.m,
    width: '100%',
  },
  statsContainer: {
    alignItems: 'center',
    flexDirection: 'row',
    flexGrow: 1,
    justifyContent: 'flex-end',
  },
  statsColumn: {
    alignItems: 'center',
    flexShrink: 1,
    justifyContent: 'center',
    width: STATS_COLUMN_WIDTH,
  },
  smallColumn: { width: SMALL_STATS_COLUMN_WIDTH },
  largeStatsColumn: { width: LARGE_STATS_COLUMN_WIDTH },
});
