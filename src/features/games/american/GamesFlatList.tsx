import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GW_SCREEN_AUTO_REFRESH_INTERVAL } from '@/constants/gameweeks';
import { GamesFiltersButton } from '@/features/games/GamesFiltersButton';
import { GamesListPlaceholder } from '@/features/games/GamesListPlaceholder';
import { useDefaultDayIndex } from '@/features/games/useDefaultDayIndex';
import { useAutoRefresh, useOnReturn } from '@/hooks/useAutoRefresh';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { animateHeaderOnScroll } from '@/kit/lists/animateHeaderOnScroll';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import type { FeaturePageProps } from '@/navigation/routeParameters';
import type { GameListEntryRecord } from '@/records/games';
import { setAreGamesUpToDate, setRefreshingGames, updateSelectedDay } from '@/store/games/gamesSlice';
import { updateGamesList } from '@/store/games/operations';
import {
  selectAreGamesUpToDate,
  selectFilteredGamesToDisplayIds,
  selectGamesListRefreshing,
  selectGamesPreferences,
  selectSelectedDayIndex,
} from '@/store/games/selectors';
import { selectGameweekCenterSelectedGameWeekId } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GAMEWEEK_SEPARATOR_SPACE } from '@/theme/gamesListSizes';
import { GAMEWEEK_CENTER_PADDING_TOP, GAMEWEEK_CENTER_TOP_OFFSET } from '@/theme/gameweekCenterSizes';
import { FLOATING_BUTTON_TOTAL_HEIGHT, MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { AmericanGameCard } from './AmericanGameCard';
import { DaysOfGameweek } from './DaysOfGameweek';

const GameSeparator = () => <View style={{ height: GAMEWEEK_SEPARATOR_SPACE }} />;

/** The basketball or baseball games of the selected gameweek, one day at a time. */
export const GamesFlatList = ({ gameweekCenterScrollY }: FeaturePageProps['AmericanGames']) => {
  const dispatch = useAppDispatch();
  const gameweekId = useAppSelector(selectGameweekCenterSelectedGameWeekId);
  const areGamesUpToDate = useAppSelector(selectAreGamesUpToDate);
  const dayIndex = useAppSelector(selectSelectedDayIndex);
  const gameEntries = useAppSelector((state) => selectFilteredGamesToDisplayIds(state, dayIndex));
  const isRefreshing = useAppSelector(selectGamesListRefreshing);
  useAutoRefresh(() => dispatch(updateGamesList()), GW_SCREEN_AUTO_REFRESH_INTERVAL, {
    reason: `${gameweekId} ${areGamesUpToDate}`,
    enabled: !!gameweekId,
  });
  const defaultDayIndex = useDefaultDayIndex();
  const selectDefaultDay = useEffectEvent(() => void dispatch(updateSelectedDay(defaultDayIndex)));
  useEffect(() => selectDefaultDay(), []);
  useOnReturn(() => dispatch(updateSelectedDay(defaultDayIndex)));
  const listRef = useRef<FlashListRef<GameListEntryRecord>>(null);
  const { modifyScrollY } = useScrollToTopBeforeDefault(listRef);
  useScrollToTopOnChange([gameweekId, dayIndex, useAppSelector(selectGamesPreferences)], listRef);
  const refresh = () => {
    dispatch(setRefreshingGames(true));
    dispatch(setAreGamesUpToDate(false));
  };
  return (
    <View style={styles.page}>
      <LongList
        ref={listRef}
        data={gameEntries}
        keyExtractor={({ id }) => id}
        getItemType={({ hasGalleryPlayers }) => (hasGalleryPlayers ? 'game with players' : 'game')}
        renderItem={({ item }) => <AmericanGameCard gameId={item.id} />}
        ItemSeparatorComponent={GameSeparator}
        ListHeaderComponent={DaysOfGameweek}
        ListEmptyComponent={GamesListPlaceholder}
        renderScrollComponent={animateHeaderOnScroll(gameweekCenterScrollY)}
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) => modifyScrollY(nativeEvent.contentOffset.y)}
        refreshControl={
          <RefreshControlCustom
            refreshing={isRefreshing}
            onRefresh={refresh}
            progressViewOffset={GAMEWEEK_CENTER_TOP_OFFSET}
          />
        }
        contentContainerStyle={styles.content}
      />
      <GamesFiltersButton />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: GAMEWEEK_CENTER_PADDING_TOP,
  },
});
