import { useIsFocused } from '@react-navigation/native';
import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import type { FootballGamesListRow } from '@/records/games';
import { setAreGamesUpToDate, setRefreshingGames, updateSelectedDay } from '@/store/games/gamesSlice';
import {
  selectFootballGamesToDisplayIds,
  selectGamesListRefreshing,
  selectGamesPreferences,
  selectPinnedGamesLength,
  selectTotalGamesLength,
} from '@/store/games/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GAMEWEEK_SEPARATOR_SPACE } from '@/theme/gamesListSizes';
import { FLOATING_BUTTON_TOTAL_HEIGHT, SPACING } from '@/theme/sizes';
import { GamesListPlaceholder } from './GamesListPlaceholder';
import { GameweekGameCard } from './GameweekGameCard';
import { SectionListHeader } from './SectionListHeader';

/** Returns a row's key. It contains the index, because pinned games are listed twice. */
const getRowKey = (row: FootballGamesListRow, index: number) => (typeof row === 'string' ? row : `${row.id}-${index}`);
const getRowType = (row: FootballGamesListRow) => {
  if (typeof row === 'string') return row;
  return row.hasGalleryPlayers ? 'game with players' : 'game';
};

const Separator = ({ leadingItem }: { leadingItem: FootballGamesListRow }) => (
  <View style={{ height: leadingItem === 'pinnedGames' ? SPACING.xs : GAMEWEEK_SEPARATOR_SPACE }} />
);

const GamesSectionHeader = ({ type, dayIndex }: { type: 'pinnedGames' | 'allGames'; dayIndex: number }) => {
  const selectGameCount = type === 'pinnedGames' ? selectPinnedGamesLength : selectTotalGamesLength;
  return <SectionListHeader type={type} numberOfGames={useAppSelector((state) => selectGameCount(state, dayIndex))} />;
};

const renderRow: ListRenderItem<FootballGamesListRow> = ({ item, extraData }) =>
  typeof item === 'string' ? (
    <GamesSectionHeader type={item} dayIndex={extraData as number} />
  ) : (
    <GameweekGameCard gameId={item.id} />
  );

/** The football games of a single day: first the pinned ones, then all of them. */
export const NewGamesFlatList = ({ route }: { route: { params: { dayDisplayedIndex: number } } }) => {
  const index = route.params.dayDisplayedIndex;
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const rows = useAppSelector((state) => selectFootballGamesToDisplayIds(state, index));
  const isRefreshing = useAppSelector(selectGamesListRefreshing);

  // The store has to know the visible day, because the filters show the number of results for that day.
  useEffect(() => {
    if (isFocused) dispatch(updateSelectedDay(index));
  }, [dispatch, index, isFocused]);

  const listRef = useRef<FlashListRef<FootballGamesListRow>>(null);
  const { modifyScrollY } = useScrollToTopBeforeDefault(listRef, 2);
  useScrollToTopOnChange(useAppSelector(selectGamesPreferences), listRef);
  const refresh = () => {
    dispatch(setRefreshingGames(true));
    dispatch(setAreGamesUpToDate(false));
  };
  const hasRows = rows.length > 0;
  return (
    <LongList
      ref={listRef}
      data={rows}
      extraData={index}
      keyExtractor={getRowKey}
      getItemType={getRowType}
      renderItem={renderRow}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={<GamesListPlaceholder withTitle />}
      bounces={hasRows}
      scrollEnabled={hasRows}
      showsVerticalScrollIndicator={false}
      onScroll={({ nativeEvent }) => modifyScrollY(nativeEvent.contentOffset.y)}
      // On iOS, a visible refresh indicator moves the content of its list, so it is limited to the visible day.
      refreshControl={<RefreshControlCustom refreshing={isRefreshing && isFocused} onRefresh={refresh} />}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT, paddingTop: SPACING.s },
});
