import { StyleSheet } from 'react-native';
import { COMMUNITY_WATCHLIST_FIRST_COLUMN_WIDTH } from './watchlistSizes';

/** The head and the rows of the community's table share their columns. */
export const communityColumns = StyleSheet.create({
  first: { width: COMMUNITY_WATCHLIST_FIRST_COLUMN_WIDTH },
  other: { alignItems: 'center', flex: 1, textAlign: 'center' },
});
