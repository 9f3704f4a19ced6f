import { StackActions, useNavigation, useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useReloadOnFilterChange } from '@/hooks/useReloadOnFilterChange';
import { useT } from '@/hooks/useT';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { LongList } from '@/kit/lists/LongList';
import { MainContainer } from '@/kit/lists/MainContainer';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import type { ScreenProps } from '@/navigation/routeParameters';
import { areScreensRemounting } from '@/platform/navigation';
import type { WatchlistPlayerRecord, WatchlistRecord } from '@/records/watchlists';
import { toRequestState } from '@/store/requestStatus';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getWatchlistPlayersFilterSheet } from '@/store/watchlists/pageFilters';
import { closeWatchlistPage, getWatchlist, openWatchlistPage } from '@/store/watchlists/pageOperations';
import { getWatchlistPlayers, watchlistPlayers } from '@/store/watchlists/pagePlayers';
import { selectWatchlistPage } from '@/store/watchlists/pageSelectors';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { PLAYER_COMPACT_CARD_HEIGHT, PLAYER_COMPACT_CARD_SEPARATOR_HEIGHT } from '@/theme/playerSizes';
import { SPACING } from '@/theme/sizes';
import { SmallPlayerCard } from './SmallPlayerCard';
import { WatchlistPageHeader } from './WatchlistPageHeader';
import { WatchlistPlayersFilters } from './WatchlistPlayersFilters';

const getPlayerId = ({ player }: WatchlistPlayerRecord) => player.PlayerId;
const PlayerSeparator = () => <View style={styles.gap} />;
const playersSkeleton = (
  <SkeletonColumn count={4} height={PLAYER_COMPACT_CARD_HEIGHT} gap={PLAYER_COMPACT_CARD_SEPARATOR_HEIGHT} />
);

/** Replaces the list of players while it loads, after a failed request or if it is empty. */
const PlayersPlaceholder = ({ routeId }: { routeId: string }) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const { loading: isLoading, hasFailed, receivedCount } = useAppSelector(watchlistPlayers.of(routeId).select);
  const isFiltered = useAppSelector(getWatchlistPlayersFilterSheet(routeId).selectActiveFilters) > 0;
  // If players were received but none is left, the user has removed them. No need to wait until the list is refetched.
  if (isLoading && !receivedCount) return playersSkeleton;
  if (hasFailed) return <RequestErrorMessage onRetry={() => void dispatch(getWatchlistPlayers({ routeId }))} />;
  const textKey = isFiltered ? 'gwCenter.emptyStates.noPlayers' : 'watchlists.watchlistPage.noPlayers';
  return <SmallEmptyState text={t(textKey)} />;
};

const WatchlistPlayers = ({ routeId, watchlist }: { routeId: string; watchlist: WatchlistRecord }) => {
  const dispatch = useAppDispatch();
  const playerList = watchlistPlayers.of(routeId);
  const players = useAppSelector(playerList.selectVisibleRows);
  const listRef = useRef<FlashListRef<WatchlistPlayerRecord>>(null);
  useScrollToTop(listRef);
  useReloadOnFilterChange(playerList, () => dispatch(getWatchlistPlayers({ routeId })));
  return (
    <LongList
      ref={listRef}
      data={players}
      keyExtractor={getPlayerId}
      renderItem={({ item }) => (
        <SmallPlayerCard row={item} ownWatchlistId={watchlist.isOwned ? watchlist.id : undefined} />
      )}
      ItemSeparatorComponent={PlayerSeparator}
      ListHeaderComponent={<WatchlistPlayersFilters routeId={routeId} watchlist={watchlist} />}
      ListEmptyComponent={<PlayersPlaceholder routeId={routeId} />}
      ListFooterComponent={PlayerSeparator}
      onEndReached={() => players.length > 0 && dispatch(playerList.showMore())}
      onEndReachedThreshold={0.3}
    />
  );
};

/** Page with a watchlist's details and players. */
export const WatchlistPage = ({ route }: ScreenProps<'WatchlistPage'> & { route: { key: string } }) => {
  const { key: routeId, params } = route;
  const { watchlistId } = params;
  const dispatch = useAppDispatch();
  const watchlist = useAppSelector((state) => selectWatchlistById(state, watchlistId));
  const requestStatus = useAppSelector((state) => selectWatchlistPage(state, routeId)?.status ?? 'idle');
  useEffect(() => {
    void dispatch(openWatchlistPage(routeId, watchlistId));
    return () => {
      if (!areScreensRemounting()) dispatch(closeWatchlistPage(routeId));
    };
  }, [dispatch, routeId, watchlistId]);
  useRefreshWhenStale(() =>
    Promise.all([dispatch(getWatchlistPlayers({ routeId })), dispatch(getWatchlist(watchlistId))]),
  );

  // Removes this page from the stack if its watchlist has been deleted, even if other pages cover it.
  const navigation = useNavigation();
  const isDeleted = requestStatus === 'succeeded' && !watchlist;
  useEffect(() => {
    if (isDeleted) navigation.dispatch({ ...StackActions.pop(), source: routeId, target: navigation.getState()?.key });
  }, [isDeleted, navigation, routeId]);

  return (
    <MainContainer>
      <CustomStatusbar />
      <WatchlistPageHeader watchlist={watchlist} />
      <StandardPageInnerContainer>
        <RequestResult
          request={toRequestState(requestStatus, () => dispatch(getWatchlist(watchlistId)), watchlist)}
          loading={<View style={styles.loading}>{playersSkeleton}</View>}
        >
          {(loadedWatchlist) => <WatchlistPlayers routeId={routeId} watchlist={loadedWatchlist} />}
        </RequestResult>
      </StandardPageInnerContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({
  gap: { height: PLAYER_COMPACT_CARD_SEPARATOR_HEIGHT },
  loading: { paddingTop: SPACING.l },
});
