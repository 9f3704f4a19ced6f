import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WatchlistsTabs } from '@/constants/watchlists';
import { useFreshPage } from '@/hooks/useFresh';
import { FlatList } from '@/kit/lists/FlatList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { InnerPages } from '@/navigation/routeParameters';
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
const Gap = () => <View style={styles.gap} />;
const Rule = () => <ThemedView backgroundColorRef="outlineVariant" style={styles.rule} />;
const header = <WatchlistsHeader />;

/** The watchlists tab: the manager's own lists, those that he follows, and the community's. */
export const UserWatchlists = ({ modifyScrollY }: InnerPages['Watchlists']) => {
  const dispatch = useAppDispatch();
  const isCommunity = useAppSelector(selectWatchlistsSelectedTab) === WatchlistsTabs.Community;
  const ids = useAppSelector(selectShownWatchlistsIds);
  const isLoading = useAppSelector(selectShownWatchlistsAreLoading);
  const isRefreshing = useAppSelector(selectWatchlistsAreRefreshing);
  const headerHeight = useAppSelector(selectWatchlistsHeaderHeight);
  const list = useRef<FlatList<string>>(null);
  useScrollToTop(list);

  useFocusEffect(() => {
    void dispatch(updateWatchlists());
    void dispatch(getCanCreateNewWatchlist()); // which offers to reactivate lists
  });
  const hasAskedCommunity = useRef(false);
  useFreshPage(() =>
    Promise.all([
      dispatch(updateWatchlists()),
      hasAskedCommunity.current ? dispatch(getCommunityWatchlists({ quietly: true })) : undefined,
    ]),
  );
  useEffect(() => {
    if (!isCommunity || hasAskedCommunity.current) return;
    hasAskedCommunity.current = true;
    void dispatch(getCommunityWatchlists());
  }, [dispatch, isCommunity]);

  const refresh = () => {
    dispatch(setWatchlistsAreRefreshing(true));
    void dispatch(refreshWatchlists());
  };
  const rowHeight = isCommunity ? WATCHLISTS_COMMUNITY_CARD_FULL_HEIGHT : WATCHLISTS_CARD_FULL_HEIGHT;
  const rowsBegin = headerHeight + (isCommunity ? 0 : SPACING.l);
  return (
    <FlatList
      ref={list}
      // Another search of the community begins with skeletons; the manager's own lists stay while they load.
      data={isCommunity && isLoading ? [] : ids}
      renderItem={isCommunity ? renderRow : renderTile}
      keyExtractor={(id) => id}
      getItemLayout={(_, index) => ({ length: rowHeight, offset: rowsBegin + rowHeight * index, index })}
      ItemSeparatorComponent={isCommunity ? Rule : Gap}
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
