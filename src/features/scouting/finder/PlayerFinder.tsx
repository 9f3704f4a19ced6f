import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerFinderTile } from '@/components/players/PlayerFinderTile';
import { LoadingStates } from '@/constants/filters';
import { PLAYERS_FOUND_SEPARATOR_HEIGHT } from '@/features/scouting/scoutingSizes';
import type { ScoutPageProps } from '@/features/scouting/scoutPage';
import { PlayerFoundByNameCard } from '@/features/scouting/search/PlayerFoundByNameCard';
import { useT } from '@/hooks/useT';
import type { TextKey, PlaceholderValues } from '@/i18n/translate';
import { LongList } from '@/kit/lists/LongList';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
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

/** A section title, a player found with filters, or a player found by name or viewed recently. */
type PlayerFinderItem = string | { result: PlayerFinderResultRecord } | { playerWithTeam: PlayerWithTeamRecord };

/**
 * Returns the results of the last search, by filters or by name. Without a search, returns the recently viewed players.
 */
const usePlayerFinderSections = (): readonly PlayerFinderItem[] => {
  const t = useT();
  const filteredResults = useAppSelector(selectPlayerFinderDisplayedFilteredSearchResults);
  const isShowingFilteredResults = useAppSelector(selectPlayerFinderShowFilteredSearchResults);
  const hasSearchedByName = useAppSelector((state) => state.playerFinder.searchByNameState !== LoadingStates.Idle);
  const recentPlayers = useAppSelector(selectPlayerFinderHistory);
  const licensedPlayers = useAppSelector(selectPlayerFinderLicensedPlayers);
  const unlicensedPlayers = useAppSelector(selectPlayerFinderUnlicensedPlayers);
  if (isShowingFilteredResults) return filteredResults.map((result) => ({ result }));
  const createSection = (
    titleKey: TextKey,
    players: readonly PlayerWithTeamRecord[],
    titleValues?: PlaceholderValues,
  ): PlayerFinderItem[] =>
    players.length ? [t(titleKey, titleValues), ...players.map((playerWithTeam) => ({ playerWithTeam }))] : [];
  if (!hasSearchedByName) return createSection('scout.lastViewed', recentPlayers);
  return [
    ...createSection('scout.playerFinder.playersWithCard', licensedPlayers, { count: licensedPlayers.length }),
    ...createSection('scout.playerFinder.playersWithoutCard', unlicensedPlayers, { count: unlicensedPlayers.length }),
  ];
};

/** Loading, error or empty state that is shown while the list has no players. */
const PlayersPlaceholder = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  const isLoading = useAppSelector(selectPlayerFinderLoading);
  const hasFailed = useAppSelector((state) => foundPlayers.select(state).hasFailed);
  const isShowingFilteredResults = useAppSelector(selectPlayerFinderShowFilteredSearchResults);
  const looseFiltersError = useAppSelector(selectPlayerFinderLooseFiltersError);
  const searchByNameState = useAppSelector((state) => state.playerFinder.searchByNameState);
  if (isShowingFilteredResults ? isLoading : searchByNameState === LoadingStates.Pending)
    return <SkeletonColumn count={3} height={PLAYER_FINDER_TILE_HEIGHT} gap={PLAYERS_FOUND_SEPARATOR_HEIGHT} />;
  if (isShowingFilteredResults) {
    if (looseFiltersError) return <SmallEmptyState text={t('scout.playerFinder.tooMany')} />;
    if (hasFailed) return <RequestErrorMessage onRetry={() => void dispatch(updatePlayerFinderFilters())} />;
    return <SmallEmptyState text={t('scout.playerFinder.noResults')} />;
  }
  if (searchByNameState === LoadingStates.Idle) return <SmallEmptyState text={t('scout.playerFinder.searchWithBar')} />;
  if (searchByNameState === LoadingStates.Rejected)
    return <RequestErrorMessage onRetry={() => void dispatch(searchPlayerByName())} />;
  const emptyTexts = [t('scout.playerFinder.noResultName'), t('scout.playerFinder.checkSpell')];
  return <SmallEmptyState text={emptyTexts.join('\n')} />;
};

const getItemKey = (item: PlayerFinderItem) => {
  if (typeof item === 'string') return item;
  return 'result' in item ? (item.result.player?.PlayerId ?? '') : item.playerWithTeam.player.PlayerId;
};
const getItemType = (item: PlayerFinderItem) =>
  typeof item === 'string' ? 'title' : 'result' in item ? 'tile' : 'row';
const renderItem = ({ item }: { item: PlayerFinderItem }) => {
  if (typeof item === 'string')
    return (
      <View style={styles.title}>
        <ListSectionTitle label={item} />
      </View>
    );
  return 'result' in item ? (
    <PlayerFinderTile result={item.result} />
  ) : (
    <PlayerFoundByNameCard playerWithTeam={item.playerWithTeam} />
  );
};
const ItemSeparator = () => <View style={styles.separator} />;
const emptyState = <PlayersPlaceholder />;

/** Lists the results of the last search, or the recently viewed players. */
export const PlayerFinder = ({ modifyScrollY }: ScoutPageProps) => {
  const dispatch = useAppDispatch();
  const items = usePlayerFinderSections();
  const isShowingFilteredResults = useAppSelector(selectPlayerFinderShowFilteredSearchResults);
  const listRef = useRef<FlashListRef<PlayerFinderItem>>(null);
  useScrollToTop(listRef);
  useScrollToTopOnChange(!items.length, listRef);
  return (
    <LongList
      ref={listRef}
      data={items}
      keyExtractor={getItemKey}
      getItemType={getItemType}
      renderItem={renderItem}
      ItemSeparatorComponent={ItemSeparator}
      ListEmptyComponent={emptyState}
      onEndReached={() => isShowingFilteredResults && dispatch(addFilteredSearchResultsBatch())}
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
