import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { TabBar, type TabBarProps } from '@/kit/lists/TabBar';
import { SafetyNet } from '@/kit/SafetyNet';
import { isBrowser } from '@/platform/operatingSystem';
import { layout } from '@/theme/sizes';

const Tabs = createMaterialTopTabNavigator();

interface PageTabsProps {
  tabs: readonly { title: TextKey; render: () => ReactNode }[];
  /** The page to begin with, if not the first one. */
  initial?: TextKey;
  /** The look of the tabs, which share the width else. */
  bar?: Pick<TabBarProps, 'takeAllScreen' | 'onSecondary' | 'noBorderRadius'>;
}

/** Pages side by side. Each begins when it is first shown, and stays until the screen goes. */
export const PageTabs = ({ tabs, initial, bar }: PageTabsProps) => {
  const write = useWrite();
  return (
    <Tabs.Navigator
      backBehavior="none"
      initialRouteName={initial}
      initialLayout={{ width: layout.width }}
      screenLayout={({ children }) => <SafetyNet>{children}</SafetyNet>}
      screenOptions={{
        animationEnabled: false,
        lazy: true,
        sceneStyle: styles.page,
        // In browsers they would turn under a finger that scrolls a row or moves a slider.
        swipeEnabled: !isBrowser,
      }}
      tabBar={(props) => <TabBar {...props} takeAllScreen {...bar} />}
    >
      {tabs.map(({ title, render }) => (
        <Tabs.Screen key={title} name={title} options={{ title: write(title) }}>
          {render}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
};

// They lie on what holds them.
const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
