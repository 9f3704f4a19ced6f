import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { ErrorBoundary } from '@/kit/ErrorBoundary';
import { TabBar, type TabBarProps } from '@/kit/lists/TabBar';
import { isBrowser } from '@/platform/operatingSystem';
import { layout } from '@/theme/sizes';

const Tabs = createMaterialTopTabNavigator();

interface PageTabsProps {
  tabs: readonly { title: TextKey; render: () => ReactNode }[];
  /** Title of the initially selected tab. Defaults to the first tab. */
  initial?: TextKey;
  /** Appearance of the tab bar. By default, the tabs fill its width. */
  bar?: Pick<TabBarProps, 'takeAllScreen' | 'onSecondary' | 'noBorderRadius'>;
}

/** Pages with a tab bar. Each page is rendered when it is first shown and stays mounted until the screen closes. */
export const PageTabs = ({ tabs, initial, bar }: PageTabsProps) => {
  const t = useT();
  return (
    <Tabs.Navigator
      backBehavior="none"
      initialRouteName={initial}
      initialLayout={{ width: layout.width }}
      screenLayout={({ children }) => <ErrorBoundary>{children}</ErrorBoundary>}
      screenOptions={{
        animationEnabled: false,
        lazy: true,
        sceneStyle: styles.page,
        // In browsers, scrolling a row or moving a slider by touch would also change the tab.
        swipeEnabled: !isBrowser,
      }}
      tabBar={(props) => <TabBar {...props} takeAllScreen {...bar} />}
    >
      {tabs.map(({ title, render }) => (
        <Tabs.Screen key={title} name={title} options={{ title: t(title) }}>
          {render}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
};

// Transparent, so that the parent's background is visible.
const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
