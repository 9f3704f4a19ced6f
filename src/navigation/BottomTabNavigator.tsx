import { createBottomTabNavigator, type BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute, useNavigationState } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useSnackbar } from '@/hooks/useSnackbar';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { isIos } from '@/platform/operatingSystem';
import { colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons/iconNames';
import { layout } from '@/theme/sizes';
import type { Tab } from './route';
import type { TabPages, TabRoutes } from './routeParameters';
import { routesOf } from './routes';
import { RouteStack } from './RouteStack';
import { TabItem } from './TabItem';

interface TabOptions {
  name: Tab;
  /** The page that it starts with. */
  home: keyof TabPages;
  title: TextKey;
  icon?: IconName;
  /** Starts anew each time it is chosen. */
  forgets?: boolean;
}
const TABS: TabOptions[] = [
  { name: 'GameweekCenterNavigator', home: 'GameweekCenter', title: 'bottomBar.gwCenter', icon: 'GwCenter' },
  { name: 'ScoutNavigator', home: 'ScoutPlayers', title: 'bottomBar.scout', icon: 'Scout' },
  {
    name: 'LineupBuilderNavigator',
    home: 'LineupBuilder',
    title: 'bottomBar.lineupBuilder',
    icon: 'LineupBuilder',
    forgets: true,
  },
  { name: 'MarketNavigator', home: 'MarketPage', title: 'bottomBar.market', icon: 'Sell' },
  { name: 'GalleryNavigator', home: 'UserGallery', title: 'bottomBar.gallery', forgets: true },
];
/** Needs the whole screen. */
const WITHOUT_BAR = 'LineupSelection' satisfies keyof TabPages;

/** Keeps nothing of a tab once another one is chosen. A sheet above the tabs leaves it as it is. */
const WhileChosen = ({ name, children }: { name: string; children: ReactElement }) =>
  useNavigationState((state) => state.routes[state.index]?.name === name) ? children : null;

// Made once: a component made while rendering would lose its state at each change of tab.
const tabs = TABS.map(({ name, home, forgets, ...rest }) => {
  const routes = routesOf(home, name);
  const pages = <RouteStack routes={routes} />;
  // Within the tab's screen: around it, the tabs would not always learn which of its pages is open.
  return { name, ...rest, Pages: () => (forgets ? <WhileChosen name={name}>{pages}</WhileChosen> : pages) };
});

const Tabs = createBottomTabNavigator<TabRoutes>();

export const BottomTabNavigator = () => {
  const write = useWrite();
  const bar = [
    styles.bar,
    {
      backgroundColor: useThemeColor('surfaceContainer'),
      borderTopColor: useThemeColor(isIos ? 'transparent' : 'surfaceContainerLow'),
    },
  ];
  useSnackbar();
  return (
    <Tabs.Navigator
      screenOptions={{ headerShown: false, tabBarHideOnKeyboard: true }}
      // Android's "back" hides the keyboard, but its field keeps the focus, and would hand it to the search of the next tab.
      screenListeners={{ tabPress: () => Keyboard.dismiss() }}
    >
      {tabs.map(({ name, title: key, icon, Pages }) => {
        const title = write(key);
        // The same one each time, or all tabs would be drawn again whenever a page of one of them opens.
        const tabBarButton = (button: BottomTabBarButtonProps) => <TabItem {...button} title={title} icon={icon} />;
        return (
          <Tabs.Screen
            key={name}
            name={name}
            component={Pages}
            options={({ route }) => ({
              tabBarButton,
              tabBarStyle: getFocusedRouteNameFromRoute(route) === WITHOUT_BAR ? styles.noBar : bar,
            })}
          />
        );
      })}
    </Tabs.Navigator>
  );
};

const styles = StyleSheet.create({
  bar: {
    borderTopWidth: 1,
    elevation: 8,
    minHeight: layout.bottomInset ? 57 : 60,
    shadowColor: colors.shadow,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 1,
    shadowRadius: 24,
  },
  noBar: { display: 'none' },
});
