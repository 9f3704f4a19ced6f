import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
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
import { selectPlayersInWatchlistActiveFilters } from '@/store/watchlists/pageFilters';
import {
  getWatchlist,
  initializeWatchlistFilters,
  leaveWatchlistPage,
  loadWatchlistPlayers,
} from '@/store/watchlists/pageOperations';
import {
  addWatchlistPlayersNextBatch,
  selectWatchlistPlayersToDisplay,
  watchlistPlayers,
} from '@/store/watchlists/pagePlayers';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { PLAYER_COMPACT_CARD_HEIGHT, PLAYER_COMPACT_CARD_SEPARATOR_HEIGHT } from '@/theme/playerSizes';
import { SPACING } from '@/theme/sizes';
import { SmallPlayerCard } from './SmallPlayerCard';
import { WatchlistPageHeader } from './WatchlistPageHeader';
import { WatchlistPlayersFilters } from './WatchlistPlayersFilters';

const keyOf = ({ player }: WatchlistPlayerRecord) => player.PlayerId;
const renderOwn = ({ item }: { item: WatchlistPlayerRecord }) => <SmallPlayerCard canRemovePlayer row={item} />;
const renderOther = ({ item }: { item: WatchlistPlayerRecord }) => <SmallPlayerCard row={item} />;
const Gap = () => <View style={styles.gap} />;
const loading = (
  <SkeletonColumn count={4} height={PLAYER_COMPACT_CARD_HEIGHT} gap={PLAYER_COMPACT_CARD_SEPARATOR_HEIGHT} />
);

/** Why there is nobody, or nobody yet. */
const NoPlayers = () => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { loading: isLoading, hasFailed } = useAppSelector(watchlistPlayers.select);
  const isFiltered = useAppSelector(selectPlayersInWatchlistActiveFilters) > 0;
  if (isLoading) return loading;
  if (hasFailed) return <RequestFailure onRetry={() => void dispatch(loadWatchlistPlayers())} />;
  const text = isFiltered ? 'gwCenter.emptyStates.noPlayers' : 'watchlists.watchlistPage.noPlayers';
  return <SmallEmptyState text={write(text)} />;
};
const empty = <NoPlayers />;

const WatchlistPlayers = ({ watchlist }: { watchlist: WatchlistRecord }) => {
  const dispatch = useAppDispatch();
  const players = useAppSelector(selectWatchlistPlayersToDisplay);
  const list = useRef<FlashListRef<WatchlistPlayerRecord>>(null);
  useScrollToTop(list);
  return (
    <LongList
      ref={list}
      data={players}
      keyExtractor={keyOf}
      renderItem={watchlist.isOwned ? renderOwn : renderOther}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={<WatchlistPlayersFilters watchlist={watchlist} />}
      ListEmptyComponent={empty}
      ListFooterComponent={Gap}
      onEndReached={() => players.length > 0 && dispatch(addWatchlistPlayersNextBatch())}
      onEndReachedThreshold={0.3}
    />
  );
};

/** The page of one watchlist, with its players. */
export const WatchlistPage = ({ route }: ScreenProps<'WatchlistPage'>) => {
  const { watchlistId } = route.params;
  const dispatch = useAppDispatch();
  const watchlist = useAppSelector((state) => selectWatchlistById(state, watchlistId));
  const answer = useAppSelector((state) => state.watchlistPage.answer);
  useEffect(() => {
    void dispatch(initializeWatchlistFilters(watchlistId));
    void dispatch(getWatchlist(watchlistId));
    return () => dispatch(leaveWatchlistPage(watchlistId));
  }, [dispatch, watchlistId]);

  return (
    <MainContainer>
      <CustomStatusbar />
      <WatchlistPageHeader watchlist={watchlist} />
      <StandardPageInnerContainer>
        <Answer
          to={requestOf(answer, () => dispatch(getWatchlist(watchlistId)), watchlist)}
          waiting={<View style={styles.loading}>{loading}</View>}
        >
          {(known) => <WatchlistPlayers watchlist={known} />}
        </Answer>
      </StandardPageInnerContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({
  gap: { height: PLAYER_COMPACT_CARD_SEPARATOR_HEIGHT },
  loading: { paddingTop: SPACING.l },
});
