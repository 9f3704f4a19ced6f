import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WatchlistsTabs } from '@/constants/watchlists';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { FlatList } from '@/kit/lists/FlatList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FeaturePageProps } from '@/navigation/routeParameters';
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
  selectShownWatchlistIds,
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
import { WatchlistsSkeleton } from './WatchlistsSkeleton';
import { WatchlistTile } from './WatchlistTile';

const renderTile = ({ item }: { item: string }) => <WatchlistTile watchlistId={item} />;
const renderRow = ({ item }: { item: string }) => <CommunityWatchlistRow watchlistId={item} />;
const TileSeparator = () => <View style={styles.gap} />;
const RowSeparator = () => <ThemedView backgroundColorRef="outlineVariant" style={styles.rule} />;
const header = <WatchlistsHeader />;

/** Tab with the watchlists that the user owns or follows, and the community watchlists. */
export const UserWatchlists = ({ modifyScrollY }: FeaturePageProps['Watchlists']) => {
  const dispatch = useAppDispatch();
  const isCommunityTab = useAppSelector(selectWatchlistsSelectedTab) === WatchlistsTabs.Community;
  const watchlistIds = useAppSelector(selectShownWatchlistIds);
  const isLoading = useAppSelector(selectShownWatchlistsAreLoading);
  const isRefreshing = useAppSelector(selectWatchlistsAreRefreshing);
  const headerHeight = useAppSelector(selectWatchlistsHeaderHeight);
  const listRef = useRef<FlatList<string>>(null);
  useScrollToTop(listRef);

  useFocusEffect(() => {
    void dispatch(updateWatchlists());
    void dispatch(getCanCreateNewWatchlist()); // also determines whether disabled watchlists can be reactivated
  });
  const hasFetchedCommunityWatchlists = useRef(false);
  useRefreshWhenStale(() =>
    Promise.all([
      dispatch(updateWatchlists()),
      hasFetchedCommunityWatchlists.current ? dispatch(getCommunityWatchlists({ silent: true })) : undefined,
    ]),
  );
  useEffect(() => {
    if (!isCommunityTab || hasFetchedCommunityWatchlists.current) return;
    hasFetchedCommunityWatchlists.current = true;
    void dispatch(getCommunityWatchlists());
  }, [dispatch, isCommunityTab]);

  const refresh = () => {
    dispatch(setWatchlistsAreRefreshing(true));
    void dispatch(refreshWatchlists());
  };
  const rowHeight = isCommunityTab ? WATCHLISTS_COMMUNITY_CARD_FULL_HEIGHT : WATCHLISTS_CARD_FULL_HEIGHT;
  const firstRowOffset = headerHeight + (isCommunityTab ? 0 : SPACING.l);
  return (
    <FlatList
      ref={listRef}
      // Searching the community watchlists replaces the previous results with placeholders. The other tabs keep their
      // watchlists while loading.
      data={isCommunityTab && isLoading ? [] : watchlistIds}
      renderItem={isCommunityTab ? renderRow : renderTile}
      keyExtractor={(id) => id}
      getItemLayout={(_, index) => ({ length: rowHeight, offset: firstRowOffset + rowHeight * index, index })}
      ItemSeparatorComponent={isCommunityTab ? RowSeparator : TileSeparator}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={!isCommunityTab && styles.header}
      ListEmptyComponent={isLoading ? WatchlistsSkeleton : EmptyWatchlist}
      refreshControl={
        isCommunityTab ? undefined : <RefreshControlCustom refreshing={isRefreshing} onRefresh={refresh} />
      }
      bounces={!isCommunityTab}
      onScroll={({ nativeEvent }) => modifyScrollY?.(nativeEvent.contentOffset.y)}
      contentContainerStyle={!isCommunityTab && styles.content}
    />
  );
};

const styles = StyleSheet.create({
  header: { marginBottom: SPACING.l },
  content: { paddingBottom: GLOBAL_VERTICAL_SEPARATOR_SPACE },
  gap: { height: WATCHLISTS_SEPARATOR_HEIGHT },
  rule: { height: WATCHLISTS_COMMUNITY_CARD_SEPARATOR_HEIGHT },
});
