import { createMaterialTopTabNavigator, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GW_SCREEN_AUTO_REFRESH_INTERVAL } from '@/constants/gameweeks';
import { localDay, localDayOfWeek } from '@/constants/time';
import { useFresh, useReturn } from '@/hooks/useFresh';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { TabBar } from '@/kit/lists/TabBar';
import { SafetyNet } from '@/kit/SafetyNet';
import { isBrowser } from '@/platform/operatingSystem';
import { updateGamesList } from '@/store/games/operations';
import { selectAreGamesUpToDate, selectGameweekDays } from '@/store/games/selectors';
import {
  selectGameweekCenterGameweekIsCurrent,
  selectGameweekCenterSelectedGameWeekId,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING } from '@/theme/sizes';
import { NewGamesFlatList } from './NewGamesFlatList';
import { NoGames } from './NoGames';
import { useDayToOpen } from './useDayToOpen';

const Tabs = createMaterialTopTabNavigator<Record<string, { dayDisplayedIndex: number }>>();

/** A page for each day of the gameweek. It opens on today, or on the day that was chosen today. */
export const NewGamesCalendar = () => {
  const dispatch = useAppDispatch();
  const gameweekId = useAppSelector(selectGameweekCenterSelectedGameWeekId);
  const areUpToDate = useAppSelector(selectAreGamesUpToDate);
  useFresh(() => dispatch(updateGamesList()), GW_SCREEN_AUTO_REFRESH_INTERVAL, {
    reason: `${gameweekId} ${areUpToDate}`,
  });
  const getLocalizedDate = useGetLocalizedDate();
  const days = useAppSelector(selectGameweekDays);
  const dayToOpen = useDayToOpen();
  // Another gameweek's days come a moment later: tabs that follow others at once begin with the first, not with today.
  const [shownId, setShownId] = useState(gameweekId);
  useEffect(() => {
    const timer = setTimeout(() => setShownId(gameweekId));
    return () => clearTimeout(timer);
  }, [gameweekId]);
  // "Sat. 14"
  const getTitle = (day: string) => [localDayOfWeek, localDay].map((part) => getLocalizedDate(day, part)).join('. ');
  if (!days.length) return <NoGames />;
  if (shownId !== gameweekId) return null;
  return (
    <View style={styles.calendar}>
      <Tabs.Navigator
        backBehavior="none"
        initialRouteName={days[dayToOpen]}
        initialLayout={{ width: WIDTH_WITH_PADDING }}
        screenLayout={({ children }) => <SafetyNet>{children}</SafetyNet>}
        screenOptions={{
          animationEnabled: false,
          // Without a placeholder: it would stay, and pulse unseen, on every day that is never opened.
          lazy: true,
          sceneStyle: styles.day,
          swipeEnabled: !isBrowser, // as in "PageTabs"
        }}
        tabBar={(props) => <Days {...props} />}
      >
        {days.map((day, dayDisplayedIndex) => (
          <Tabs.Screen
            key={day}
            name={day}
            options={{ title: getTitle(day) }}
            component={NewGamesFlatList}
            initialParams={{ dayDisplayedIndex }}
          />
        ))}
      </Tabs.Navigator>
    </View>
  );
};

const Days = (props: MaterialTopTabBarProps) => {
  const days = useAppSelector(selectGameweekDays);
  const isCurrentGameweek = useAppSelector(selectGameweekCenterGameweekIsCurrent);
  const dayToOpen = days[useDayToOpen()];
  useReturn(() => dayToOpen && props.navigation.navigate(dayToOpen));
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
