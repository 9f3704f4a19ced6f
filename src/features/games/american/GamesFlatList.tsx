import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GW_SCREEN_AUTO_REFRESH_INTERVAL } from '@/constants/gameweeks';
import { GamesFiltersButton } from '@/features/games/GamesFiltersButton';
import { NoGames } from '@/features/games/NoGames';
import { useDayToOpen } from '@/features/games/useDayToOpen';
import { useFresh, useReturn } from '@/hooks/useFresh';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { animateHeaderOnScroll } from '@/kit/lists/animateHeaderOnScroll';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
import type { InnerPages } from '@/navigation/routeParameters';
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

const Separator = () => <View style={{ height: GAMEWEEK_SEPARATOR_SPACE }} />;

/** The basketball or baseball games of the selected gameweek, one day at a time. */
export const GamesFlatList = ({ gameweekCenterScrollY }: InnerPages['AmericanGames']) => {
  const dispatch = useAppDispatch();
  const gameweekId = useAppSelector(selectGameweekCenterSelectedGameWeekId);
  const areUpToDate = useAppSelector(selectAreGamesUpToDate);
  const dayIndex = useAppSelector(selectSelectedDayIndex);
  const games = useAppSelector((state) => selectFilteredGamesToDisplayIds(state, dayIndex));
  const isRefreshing = useAppSelector(selectGamesListRefreshing);
  useFresh(() => dispatch(updateGamesList()), GW_SCREEN_AUTO_REFRESH_INTERVAL, {
    reason: `${gameweekId} ${areUpToDate}`,
    when: !!gameweekId,
  });
  const dayToOpen = useDayToOpen();
  const openDay = useEffectEvent(() => void dispatch(updateSelectedDay(dayToOpen)));
  useEffect(() => openDay(), []);
  useReturn(() => dispatch(updateSelectedDay(dayToOpen)));
  const list = useRef<FlashListRef<GameListEntryRecord>>(null);
  const { modifyScrollY } = useScrollToTopBeforeDefault(list);
  useScrollToTopWhen([gameweekId, dayIndex, useAppSelector(selectGamesPreferences)], list);
  const pull = () => {
    dispatch(setRefreshingGames(true));
    dispatch(setAreGamesUpToDate(false));
  };
  return (
    <View style={styles.page}>
      <LongList
        ref={list}
        data={games}
        keyExtractor={({ id }) => id}
        getItemType={({ hasGalleryPlayers }) => (hasGalleryPlayers ? 'game with players' : 'game')}
        renderItem={({ item }) => <AmericanGameCard gameId={item.id} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={DaysOfGameweek}
        ListEmptyComponent={NoGames}
        renderScrollComponent={animateHeaderOnScroll(gameweekCenterScrollY)}
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) => modifyScrollY(nativeEvent.contentOffset.y)}
        refreshControl={
          <RefreshControlCustom
            refreshing={isRefreshing}
            onRefresh={pull}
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
