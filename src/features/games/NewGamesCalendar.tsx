import { createMaterialTopTabNavigator, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GW_SCREEN_AUTO_REFRESH_INTERVAL } from '@/constants/gameweeks';
import { localDay, localDayOfWeek } from '@/constants/time';
import { useAutoRefresh, useOnReturn } from '@/hooks/useAutoRefresh';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { ErrorBoundary } from '@/kit/ErrorBoundary';
import { TabBar } from '@/kit/lists/TabBar';
import { isBrowser } from '@/platform/operatingSystem';
import { updateGamesList } from '@/store/games/operations';
import { selectAreGamesUpToDate, selectGameweekDays } from '@/store/games/selectors';
import {
  selectGameweekCenterGameweekIsCurrent,
  selectGameweekCenterSelectedGameWeekId,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING } from '@/theme/sizes';
import { GamesListPlaceholder } from './GamesListPlaceholder';
import { NewGamesFlatList } from './NewGamesFlatList';
import { useDefaultDayIndex } from './useDefaultDayIndex';

const Tabs = createMaterialTopTabNavigator<Record<string, { dayDisplayedIndex: number }>>();

/** Tabs for the days of the gameweek. `useDefaultDayIndex` determines the initially selected day. */
export const NewGamesCalendar = () => {
  const dispatch = useAppDispatch();
  const gameweekId = useAppSelector(selectGameweekCenterSelectedGameWeekId);
  const areGamesUpToDate = useAppSelector(selectAreGamesUpToDate);
  useAutoRefresh(() => dispatch(updateGamesList()), GW_SCREEN_AUTO_REFRESH_INTERVAL, {
    reason: `${gameweekId} ${areGamesUpToDate}`,
  });
  const getLocalizedDate = useGetLocalizedDate();
  const days = useAppSelector(selectGameweekDays);
  const defaultDay = useDefaultDayIndex();
  // The tabs are removed briefly after the gameweek changes. If the new tabs replaced them directly, the first day
  // would be selected instead of the default one.
  const [renderedGameweekId, setRenderedGameweekId] = useState(gameweekId);
  useEffect(() => {
    const timer = setTimeout(() => setRenderedGameweekId(gameweekId));
    return () => clearTimeout(timer);
  }, [gameweekId]);
  // Returns a title such as "Sat. 14".
  const getTabTitle = (day: string) =>
    [localDayOfWeek, localDay].map((dateFormat) => getLocalizedDate(day, dateFormat)).join('. ');
  if (!days.length) return <GamesListPlaceholder />;
  if (renderedGameweekId !== gameweekId) return null;
  return (
    <View style={styles.calendar}>
      <Tabs.Navigator
        backBehavior="none"
        initialRouteName={days[defaultDay]}
        initialLayout={{ width: WIDTH_WITH_PADDING }}
        screenLayout={({ children }) => <ErrorBoundary>{children}</ErrorBoundary>}
        screenOptions={{
          animationEnabled: false,
          // There is no `lazyPlaceholder`, because its animation would keep running on days that are never opened.
          lazy: true,
          sceneStyle: styles.day,
          swipeEnabled: !isBrowser, // In browsers, scrolling a row by touch would also change the tab.
        }}
        tabBar={(props) => <DayTabBar {...props} />}
      >
        {days.map((day, dayDisplayedIndex) => (
          <Tabs.Screen
            key={day}
            name={day}
            options={{ title: getTabTitle(day) }}
            component={NewGamesFlatList}
            initialParams={{ dayDisplayedIndex }}
          />
        ))}
      </Tabs.Navigator>
    </View>
  );
};

const DayTabBar = (props: MaterialTopTabBarProps) => {
  const days = useAppSelector(selectGameweekDays);
  const isCurrentGameweek = useAppSelector(selectGameweekCenterGameweekIsCurrent);
  const defaultDay = days[useDefaultDayIndex()];
  useOnReturn(() => defaultDay && props.navigation.navigate(defaultDay));
  return (
    <TabBar
      {...props}
      takeAllScreen
      highlightCurrentDay={isCurrentGameweek}
      noBorderRadius
      outerHorizontalPadding={MAIN_CONTAINER_PADDING}
    />
  );
};

const styles = StyleSheet.create({
  calendar: { flex: 1, paddingHorizontal: MAIN_CONTAINER_PADDING },
  day: { backgroundColor: 'transparent' },
});
