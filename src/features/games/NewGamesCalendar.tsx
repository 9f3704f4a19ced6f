import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { StyleSheet, View } from 'react-native';
import { localDay, localDayOfWeek } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { TabBar } from '@/kit/lists/TabBar';
import { SafetyNet } from '@/kit/SafetyNet';
import { selectGameweekDays, selectSelectedDayIndex } from '@/store/games/selectors';
import { selectGameweekCenterGameweekIsCurrent } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING } from '@/theme/layout';
import { NewGamesFlatList } from './NewGamesFlatList';
import { NoGames } from './NoGames';
import { useGamesRefresh } from './useGamesRefresh';

const Tabs = createMaterialTopTabNavigator<Record<string, { dayDisplayedIndex: number }>>();

/** A page for each day of the gameweek. It opens on today, later on the day that was last shown. */
export const NewGamesCalendar = () => {
  useGamesRefresh();
  const getLocalizedDate = useGetLocalizedDate();
  const days = useAppSelector(selectGameweekDays);
  const isCurrentGameweek = useAppSelector(selectGameweekCenterGameweekIsCurrent);
  const selectedDayIndex = useAppSelector(selectSelectedDayIndex);
  // "Sat. 14"
  const names = days.map((day) => [localDayOfWeek, localDay].map((part) => getLocalizedDate(day, part)).join('. '));
  if (!names.length) return <NoGames />;
  return (
    <View style={styles.calendar}>
      <Tabs.Navigator
        key={days[0]}
        backBehavior="none"
        initialRouteName={names[selectedDayIndex]}
        initialLayout={{ width: WIDTH_WITH_PADDING }}
        screenLayout={({ children }) => <SafetyNet>{children}</SafetyNet>}
        screenOptions={{
          animationEnabled: false,
          // Without a placeholder: it would stay, and pulse unseen, on every day that is never opened.
          lazy: true,
          sceneStyle: styles.day,
        }}
        tabBar={(props) => (
          <TabBar
            {...props}
            takeAllScreen
            highlightCurrentDay={isCurrentGameweek}
            noBorderRadius
            outerHorizontalPadding={MAIN_CONTAINER_PADDING}
          />
        )}
      >
        {names.map((name, dayDisplayedIndex) => (
          <Tabs.Screen key={name} name={name} component={NewGamesFlatList} initialParams={{ dayDisplayedIndex }} />
        ))}
      </Tabs.Navigator>
    </View>
  );
};

const styles = StyleSheet.create({
  calendar: { flex: 1, paddingHorizontal: MAIN_CONTAINER_PADDING },
  day: { backgroundColor: 'transparent' },
});
