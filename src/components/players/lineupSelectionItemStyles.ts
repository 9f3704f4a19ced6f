import { StyleSheet } from 'react-native';
import {
  LARGE_STATS_COLUMN_WIDTH,
  LINEUP_SELECTION_ITEM_THIRD_ROW_HEIGHT,
  SMALL_STATS_COLUMN_WIDTH,
  STATS_COLUMN_WIDTH,
} from '@/theme/lineupBuilderSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** What rows of players have in common: the player and his figures, a line, and more figures below it. */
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
    height: '100%',
    justifyContent: 'flex-end',
  },
  statsColumn: {
    alignItems: 'center',
    flexGrow: 1,
    height: '100%',
    justifyContent: 'center',
    maxWidth: STATS_COLUMN_WIDTH,
  },
  smallColumn: { maxWidth: SMALL_STATS_COLUMN_WIDTH },
  largeStatsColumn: { maxWidth: LARGE_STATS_COLUMN_WIDTH },
  /** Between things in a line. */
});
