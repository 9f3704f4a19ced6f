import { StackActions, useNavigation, useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFiltersInForce } from '@/hooks/useFiltersInForce';
import { useFreshPage } from '@/hooks/useFresh';
import { useWrite } from '@/hooks/useWrite';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { Answer } from '@/kit/lists/Answer';
import { LongList } from '@/kit/lists/LongList';
import { MainContainer } from '@/kit/lists/MainContainer';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { WatchlistPlayerRecord, WatchlistRecord } from '@/records/watchlists';
import { requestOf } from '@/store/answer';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { watchlistPlayersSheet } from '@/store/watchlists/pageFilters';
import {
  closeWatchlistPage,
  getWatchlist,
  loadWatchlistPlayers,
  openWatchlistPage,
} from '@/store/watchlists/pageOperations';
import { watchlistPlayers } from '@/store/watchlists/pagePlayers';
import { selectWatchlistPage } from '@/store/watchlists/pageSelectors';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { PLAYER_COMPACT_CARD_HEIGHT, PLAYER_COMPACT_CARD_SEPARATOR_HEIGHT } from '@/theme/playerSizes';
import { SPACING } from '@/theme/sizes';
import { SmallPlayerCard } from './SmallPlayerCard';
import { WatchlistPageHeader } from './WatchlistPageHeader';
import { WatchlistPlayersFilters } from './WatchlistPlayersFilters';

const keyOf = ({ player }: WatchlistPlayerRecord) => player.PlayerId;
const Gap = () => <View style={styles.gap} />;
const loading = (
  <SkeletonColumn count={4} height={PLAYER_COMPACT_CARD_HEIGHT} gap={PLAYER_COMPACT_CARD_SEPARATOR_HEIGHT} />
);

/** Why there is nobody, or nobody yet. */
const NoPlayers = ({ routeId }: { routeId: string }) => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { loading: isLoading, hasFailed } = useAppSelector(watchlistPlayers.of(routeId).select);
  const isFiltered = useAppSelector(watchlistPlayersSheet(routeId).selectActiveFilters) > 0;
  if (isLoading) return loading;
  if (hasFailed) return <RequestFailure onRetry={() => void dispatch(loadWatchlistPlayers(routeId))} />;
  const text = isFiltered ? 'gwCenter.emptyStates.noPlayers' : 'watchlists.watchlistPage.noPlayers';
  return <SmallEmptyState text={write(text)} />;
};

const WatchlistPlayers = ({ routeId, watchlist }: { routeId: string; watchlist: WatchlistRecord }) => {
  const dispatch = useAppDispatch();
  const own = watchlistPlayers.of(routeId);
  const players = useAppSelector(own.selectShown);
  const list = useRef<FlashListRef<WatchlistPlayerRecord>>(null);
  useScrollToTop(list);
  useFiltersInForce(own, () => dispatch(loadWatchlistPlayers(routeId)));
  return (
    <LongList
      ref={list}
      data={players}
      keyExtractor={keyOf}
      renderItem={({ item }) => (
        <SmallPlayerCard row={item} ownWatchlistId={watchlist.isOwned ? watchlist.id : undefined} />
      )}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={<WatchlistPlayersFilters routeId={routeId} watchlist={watchlist} />}
      ListEmptyComponent={<NoPlayers routeId={routeId} />}
      ListFooterComponent={Gap}
      onEndReached={() => players.length > 0 && dispatch(own.showMore())}
      onEndReachedThreshold={0.3}
    />
  );
};

/** The page of one watchlist, with its players. */
export const WatchlistPage = ({ route }: ScreenProps<'WatchlistPage'> & { route: { key: string } }) => {
  const { key: routeId, params } = route;
  const { watchlistId } = params;
  const dispatch = useAppDispatch();
  const watchlist = useAppSelector((state) => selectWatchlistById(state, watchlistId));
  const answer = useAppSelector((state) => selectWatchlistPage(state, routeId)?.answer ?? 'none');
  useEffect(() => {
    void dispatch(openWatchlistPage(routeId, watchlistId));
    return () => dispatch(closeWatchlistPage(routeId));
  }, [dispatch, routeId, watchlistId]);
  useFreshPage(() => Promise.all([dispatch(loadWatchlistPlayers(routeId)), dispatch(getWatchlist(watchlistId))]));

  // The page of a list that was deleted goes along, wherever it lies.
  const navigation = useNavigation();
  const isGone = answer === 'given' && !watchlist;
  useEffect(() => {
    if (isGone) navigation.dispatch({ ...StackActions.pop(), source: routeId, target: navigation.getState()?.key });
  }, [isGone, navigation, routeId]);

  return (
    <MainContainer>
      <CustomStatusbar />
      <WatchlistPageHeader watchlist={watchlist} />
      <StandardPageInnerContainer>
        <Answer
          to={requestOf(answer, () => dispatch(getWatchlist(watchlistId)), watchlist)}
          waiting={<View style={styles.loading}>{loading}</View>}
        >
          {(known) => <WatchlistPlayers routeId={routeId} watchlist={known} />}
        </Answer>
      </StandardPageInnerContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({
  gap: { height: PLAYER_COMPACT_CARD_SEPARATOR_HEIGHT },
  loading: { paddingTop: SPACING.l },
});
