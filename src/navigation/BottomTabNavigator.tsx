import { createBottomTabNavigator, type BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute, useNavigationState } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useSnackbar } from '@/hooks/useSnackbar';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import type { TextKey } from '@/i18n/translate';
import { isIos } from '@/platform/operatingSystem';
import { colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons/iconNames';
import { layout } from '@/theme/sizes';
import type { TabName } from './route';
import type { TabPageParamList, TabParamList } from './routeParameters';
import { routesOf } from './routes';
import { RouteStack } from './RouteStack';
import { TabItem } from './TabItem';

interface TabOptions {
  name: TabName;
  /** Initial page of the tab. */
  home: keyof TabPageParamList;
  title: TextKey;
  icon?: IconName;
  /** Whether the tab returns to its initial page each time the user selects it. */
  shouldReset?: boolean;
}
const TAB_OPTIONS: TabOptions[] = [
  { name: 'GameweekCenterNavigator', home: 'GameweekCenter', title: 'bottomBar.gwCenter', icon: 'GwCenter' },
  { name: 'ScoutNavigator', home: 'ScoutPlayers', title: 'bottomBar.scout', icon: 'Scout' },
  {
    name: 'LineupBuilderNavigator',
    home: 'LineupBuilder',
    title: 'bottomBar.lineupBuilder',
    icon: 'LineupBuilder',
    shouldReset: true,
  },
  { name: 'MarketNavigator', home: 'MarketPage', title: 'bottomBar.market', icon: 'Sell' },
  { name: 'GalleryNavigator', home: 'UserGallery', title: 'bottomBar.gallery', shouldReset: true },
];
/** Page on which the tab bar is hidden, because the page needs the whole screen. */
const PAGE_WITHOUT_TAB_BAR = 'LineupSelection' satisfies keyof TabPageParamList;

/** Unmounts a tab's pages when the user selects another tab, but not when a sheet opens above the tabs. */
const MountedWhileSelected = ({ name, children }: { name: string; children: ReactElement }) =>
  useNavigationState((state) => state.routes[state.index]?.name === name) ? children : null;

// Created once, because a component created during rendering would lose its state whenever the tab changes.
const tabScreens = TAB_OPTIONS.map(({ name, home, shouldReset, ...rest }) => {
  const routes = routesOf(home, name);
  const pages = <RouteStack routes={routes} />;
  // `MountedWhileSelected` must be inside the tab's screen. If it wrapped the screen, the tab navigator wouldn't always
  // know which page is open.
  return {
    name,
    ...rest,
    Pages: () => (shouldReset ? <MountedWhileSelected name={name}>{pages}</MountedWhileSelected> : pages),
  };
});

const Tabs = createBottomTabNavigator<TabParamList>();

export const BottomTabNavigator = () => {
  const t = useT();
  const tabBarStyle = [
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
      // Removes the focus from any text field. Android's back button only hides the keyboard, so the focus would
      // otherwise move to the next tab's search field.
      screenListeners={{ tabPress: () => Keyboard.dismiss() }}
    >
      {tabScreens.map(({ name, title: titleKey, icon, Pages }) => {
        const title = t(titleKey);
        // Defined outside of `options` so that it stays the same function. A new function would re-render all tabs
        // whenever a page opens in one of them.
        const tabBarButton = (buttonProps: BottomTabBarButtonProps) => (
          <TabItem {...buttonProps} title={title} icon={icon} />
        );
        return (
          <Tabs.Screen
            key={name}
            name={name}
            component={Pages}
            options={({ route }) => ({
              tabBarButton,
              tabBarStyle: getFocusedRouteNameFromRoute(route) === PAGE_WITHOUT_TAB_BAR ? styles.noBar : tabBarStyle,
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
