import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerFinderTile } from '@/components/players/PlayerFinderTile';
import { LoadingStates } from '@/constants/filters';
import { PLAYERS_FOUND_SEPARATOR_HEIGHT } from '@/features/scouting/scoutingSizes';
import type { ScoutPageProps } from '@/features/scouting/scoutPage';
import { PlayerFoundByNameCard } from '@/features/scouting/search/PlayerFoundByNameCard';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey, TextValues } from '@/i18n/translate';
import { LongList } from '@/kit/lists/LongList';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { PlayerFinderResultRecord, PlayerWithTeamRecord } from '@/records/scouting';
import { searchPlayerByName, updatePlayerFinderFilters } from '@/store/scouting/finderOperations';
import {
  addFilteredSearchResultsBatch,
  foundPlayers,
  selectPlayerFinderLoading,
  selectPlayerFinderDisplayedFilteredSearchResults,
} from '@/store/scouting/foundPlayers';
import {
  selectPlayerFinderHistory,
  selectPlayerFinderLicensedPlayers,
  selectPlayerFinderLooseFiltersError,
  selectPlayerFinderShowFilteredSearchResults,
  selectPlayerFinderUnlicensedPlayers,
} from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { PLAYER_FINDER_TILE_HEIGHT } from '@/theme/playerSizes';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** A title, a player found by filters, or one found by his name or looked at before. */
type Item = string | { result: PlayerFinderResultRecord } | { known: PlayerWithTeamRecord };

/** What the manager did last decides what is listed: a search by filters, one by a name, or neither. */
const usePlayerFinderSections = (): readonly Item[] => {
  const write = useWrite();
  const byFilters = useAppSelector(selectPlayerFinderDisplayedFilteredSearchResults);
  const showsFiltered = useAppSelector(selectPlayerFinderShowFilteredSearchResults);
  const hasSearchedByName = useAppSelector((state) => state.playerFinder.searchByNameState !== LoadingStates.Idle);
  const history = useAppSelector(selectPlayerFinderHistory);
  const licensed = useAppSelector(selectPlayerFinderLicensedPlayers);
  const unlicensed = useAppSelector(selectPlayerFinderUnlicensedPlayers);
  if (showsFiltered) return byFilters.map((result) => ({ result }));
  const section = (title: TextKey, players: readonly PlayerWithTeamRecord[], values?: TextValues): Item[] =>
    players.length ? [write(title, values), ...players.map((known) => ({ known }))] : [];
  if (!hasSearchedByName) return section('scout.lastViewed', history);
  return [
    ...section('scout.playerFinder.playersWithCard', licensed, { count: licensed.length }),
    ...section('scout.playerFinder.playersWithoutCard', unlicensed, { count: unlicensed.length }),
  ];
};

/** Why there is nobody, or nobody yet. */
const NoPlayers = () => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const isLoading = useAppSelector(selectPlayerFinderLoading);
  const hasFailed = useAppSelector((state) => foundPlayers.select(state).hasFailed);
  const showsFiltered = useAppSelector(selectPlayerFinderShowFilteredSearchResults);
  const looseFiltersError = useAppSelector(selectPlayerFinderLooseFiltersError);
  const searchByNameState = useAppSelector((state) => state.playerFinder.searchByNameState);
  if (showsFiltered ? isLoading : searchByNameState === LoadingStates.Pending)
    return <SkeletonColumn count={3} height={PLAYER_FINDER_TILE_HEIGHT} gap={PLAYERS_FOUND_SEPARATOR_HEIGHT} />;
  if (showsFiltered) {
    if (looseFiltersError) return <SmallEmptyState text={write('scout.playerFinder.tooMany')} />;
    if (hasFailed) return <RequestFailure onRetry={() => void dispatch(updatePlayerFinderFilters())} />;
    return <SmallEmptyState text={write('scout.playerFinder.noResults')} />;
  }
  if (searchByNameState === LoadingStates.Idle)
    return <SmallEmptyState text={write('scout.playerFinder.searchWithBar')} />;
  if (searchByNameState === LoadingStates.Rejected)
    return <RequestFailure onRetry={() => void dispatch(searchPlayerByName())} />;
  const texts = [write('scout.playerFinder.noResultName'), write('scout.playerFinder.checkSpell')];
  return <SmallEmptyState text={texts.join('\n')} />;
};

const keyOf = (item: Item) => {
  if (typeof item === 'string') return item;
  return 'result' in item ? (item.result.player?.PlayerId ?? '') : item.known.player.PlayerId;
};
const typeOf = (item: Item) => (typeof item === 'string' ? 'title' : 'result' in item ? 'tile' : 'row');
const renderItem = ({ item }: { item: Item }) => {
  if (typeof item === 'string')
    return (
      <View style={styles.title}>
        <ListSectionTitle label={item} />
      </View>
    );
  return 'result' in item ? (
    <PlayerFinderTile result={item.result} />
  ) : (
    <PlayerFoundByNameCard playerWithTeam={item.known} />
  );
};
const Separator = () => <View style={styles.separator} />;
const empty = <NoPlayers />;

/** The players whom a search has found, or those who were opened last. */
export const PlayerFinder = ({ modifyScrollY }: ScoutPageProps) => {
  const dispatch = useAppDispatch();
  const items = usePlayerFinderSections();
  const showsFiltered = useAppSelector(selectPlayerFinderShowFilteredSearchResults);
  const list = useRef<FlashListRef<Item>>(null);
  useScrollToTop(list);
  useScrollToTopWhen(!items.length, list);
  return (
    <LongList
      ref={list}
      data={items}
      keyExtractor={keyOf}
      getItemType={typeOf}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={empty}
      onEndReached={() => showsFiltered && dispatch(addFilteredSearchResultsBatch())}
      onEndReachedThreshold={0.3}
      bounces={false}
      onScroll={({ nativeEvent }) => modifyScrollY?.(nativeEvent.contentOffset.y)}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  content: { paddingVertical: SPACING.l },
  separator: { height: PLAYERS_FOUND_SEPARATOR_HEIGHT },
  title: { marginLeft: MAIN_CONTAINER_PADDING },
});
