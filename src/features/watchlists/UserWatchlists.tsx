import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WatchlistsTabs } from '@/constants/watchlists';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { FlatList } from '@/kit/lists/FlatList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { EmbeddedPages } from '@/navigation/routeParameters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import {
  getCanCreateNewWatchlist,
  getCommunityWatchlists,
  refreshWatchlists,
  updateWatchlists,
} from '@/store/watchlists/listOperations';
import { setWatchlistsAreRefreshing } from '@/store/watchlists/scoutWatchlistsSlice';
import {
  selectShownWatchlistsAreLoading,
  selectShownWatchlistsIds,
  selectWatchlistsAreRefreshing,
  selectWatchlistsHeaderHeight,
  selectWatchlistsSelectedTab,
} from '@/store/watchlists/tabSelectors';
import { GLOBAL_VERTICAL_SEPARATOR_SPACE, SPACING } from '@/theme/sizes';
import { CommunityWatchlistRow } from './CommunityWatchlistRow';
import { EmptyWatchlist } from './EmptyWatchlist';
import { WatchlistsHeader } from './WatchlistsHeader';
import {
  WATCHLISTS_CARD_FULL_HEIGHT,
  WATCHLISTS_COMMUNITY_CARD_FULL_HEIGHT,
  WATCHLISTS_COMMUNITY_CARD_SEPARATOR_HEIGHT,
  WATCHLISTS_SEPARATOR_HEIGHT,
} from './watchlistSizes';
import { WatchlistsLoading } from './WatchlistsLoading';
import { WatchlistTile } from './WatchlistTile';

const renderTile = ({ item }: { item: string }) => <WatchlistTile watchlistId={item} />;
const renderRow = ({ item }: { item: string }) => <CommunityWatchlistRow watchlistId={item} />;
const TileSeparator = () => <View style={styles.gap} />;
const RowSeparator = () => <ThemedView backgroundColorRef="outlineVariant" style={styles.rule} />;
const header = <WatchlistsHeader />;

/** Tab with the watchlists that the user owns or follows, and those of the community. */
export const UserWatchlists = ({ modifyScrollY }: EmbeddedPages['Watchlists']) => {
  const dispatch = useAppDispatch();
  const isCommunity = useAppSelector(selectWatchlistsSelectedTab) === WatchlistsTabs.Community;
  const watchlistIds = useAppSelector(selectShownWatchlistsIds);
  const isLoading = useAppSelector(selectShownWatchlistsAreLoading);
  const isRefreshing = useAppSelector(selectWatchlistsAreRefreshing);
  const headerHeight = useAppSelector(selectWatchlistsHeaderHeight);
  const listRef = useRef<FlatList<string>>(null);
  useScrollToTop(listRef);

  useFocusEffect(() => {
    void dispatch(updateWatchlists());
    void dispatch(getCanCreateNewWatchlist()); // also determines whether disabled watchlists can be reactivated
  });
  const hasFetchedCommunity = useRef(false);
  useRefreshWhenStale(() =>
    Promise.all([
      dispatch(updateWatchlists()),
      hasFetchedCommunity.current ? dispatch(getCommunityWatchlists({ silent: true })) : undefined,
    ]),
  );
  useEffect(() => {
    if (!isCommunity || hasFetchedCommunity.current) return;
    hasFetchedCommunity.current = true;
    void dispatch(getCommunityWatchlists());
  }, [dispatch, isCommunity]);

  const refresh = () => {
    dispatch(setWatchlistsAreRefreshing(true));
    void dispatch(refreshWatchlists());
  };
  const rowHeight = isCommunity ? WATCHLISTS_COMMUNITY_CARD_FULL_HEIGHT : WATCHLISTS_CARD_FULL_HEIGHT;
  const firstRowOffset = headerHeight + (isCommunity ? 0 : SPACING.l);
  return (
    <FlatList
      ref={listRef}
      // A search of the community watchlists replaces the previous results with placeholders. The other tabs keep their
      // watchlists while loading.
      data={isCommunity && isLoading ? [] : watchlistIds}
      renderItem={isCommunity ? renderRow : renderTile}
      keyExtractor={(id) => id}
      getItemLayout={(_, index) => ({ length: rowHeight, offset: firstRowOffset + rowHeight * index, index })}
      ItemSeparatorComponent={isCommunity ? RowSeparator : TileSeparator}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={!isCommunity && styles.header}
      ListEmptyComponent={isLoading ? WatchlistsLoading : EmptyWatchlist}
      refreshControl={isCommunity ? undefined : <RefreshControlCustom refreshing={isRefreshing} onRefresh={refresh} />}
      bounces={!isCommunity}
      onScroll={({ nativeEvent }) => modifyScrollY?.(nativeEvent.contentOffset.y)}
      contentContainerStyle={!isCommunity && styles.content}
    />
  );
};

const styles = StyleSheet.create({
  header: { marginBottom: SPACING.l },
  content: { paddingBottom: GLOBAL_VERTICAL_SEPARATOR_SPACE },
  gap: { height: WATCHLISTS_SEPARATOR_HEIGHT },
  rule: { height: WATCHLISTS_COMMUNITY_CARD_SEPARATOR_HEIGHT },
});
