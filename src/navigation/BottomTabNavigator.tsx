import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { SafetyNet } from '@/components/SafetyNet';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import type { Tab } from './route';
import type { TabPages, TabRoutes } from './routeParameters';
import { routesOf } from './routes';
import { RouteStack } from './RouteStack';

interface TabOptions {
  name: Tab;
  /** The page that it starts with. */
  home: keyof TabPages;
  title: TextKey;
  /** Starts anew each time it is chosen. */
  forgets?: boolean;
}
const TABS: TabOptions[] = [
  { name: 'GameweekCenterNavigator', home: 'GameweekCenter', title: 'bottomBar.gwCenter' },
  { name: 'ScoutNavigator', home: 'ScoutPlayers', title: 'bottomBar.scout' },
  { name: 'LineupBuilderNavigator', home: 'LineupBuilder', title: 'bottomBar.lineupBuilder', forgets: true },
  { name: 'MarketNavigator', home: 'MarketPage', title: 'bottomBar.market' },
  { name: 'GalleryNavigator', home: 'UserGallery', title: 'bottomBar.gallery', forgets: true },
];

// Made once: a component made while rendering would lose its state at each change of tab.
const tabs = TABS.map(({ name, home, ...rest }) => {
  const routes = routesOf(home, name);
  return { name, ...rest, Pages: () => <RouteStack routes={routes} /> };
});

/** Keeps nothing of a tab once another one is chosen. A sheet above the tabs leaves it as it is. */
const WhileChosen = ({ name, children }: { name: string; children: ReactElement }) =>
  useNavigationState((state) => state.routes[state.index]?.name === name) ? children : null;

const Tabs = createBottomTabNavigator<TabRoutes>();

export const BottomTabNavigator = () => {
  const translate = useTranslate();
  return (
    <Tabs.Navigator screenOptions={{ headerShown: false, tabBarHideOnKeyboard: true }}>
      {tabs.map(({ name, title, forgets, Pages }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={Pages}
          layout={({ route, children }) => {
            const page = <SafetyNet>{children}</SafetyNet>;
            return forgets ? <WhileChosen name={route.name}>{page}</WhileChosen> : page;
          }}
          options={{ tabBarLabel: translate(title), tabBarIcon: () => null }}
        />
      ))}
    </Tabs.Navigator>
  );
};
