import { StyleSheet } from 'react-native';
import { COMMUNITY_WATCHLIST_FIRST_COLUMN_WIDTH } from './watchlistSizes';

/** Column styles of the community watchlists, shared by the header row and the watchlist rows. */
export const communityColumnStyles = StyleSheet.create({
  first: { width: COMMUNITY_WATCHLIST_FIRST_COLUMN_WIDTH },
  other: { alignItems: 'center', flex: 1, textAlign: 'center' },
});
