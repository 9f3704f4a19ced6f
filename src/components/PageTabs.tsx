import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { TabBar } from '@/kit/lists/TabBar';
import { SafetyNet } from '@/kit/SafetyNet';
import { layout } from '@/theme/layout';
import { upperFirst } from '@/utils/upperFirst';

const Tabs = createMaterialTopTabNavigator();

interface PageTabsProps {
  tabs: readonly { title: TextKey; render: () => ReactNode }[];
  /** The page to begin with, if not the first one. */
  initial?: TextKey;
}

/** Pages side by side. Each begins when it is first shown, and stays until the screen goes. */
export const PageTabs = ({ tabs, initial }: PageTabsProps) => {
  const translate = useTranslate();
  const backgroundColor = useThemeColor('surface');
  return (
    <Tabs.Navigator
      backBehavior="none"
      initialRouteName={initial && upperFirst(translate(initial))}
      initialLayout={{ width: layout.width }}
      screenLayout={({ children }) => <SafetyNet>{children}</SafetyNet>}
      screenOptions={{ animationEnabled: false, lazy: true, sceneStyle: { backgroundColor } }}
      tabBar={(props) => <TabBar {...props} takeAllScreen />}
    >
      {tabs.map(({ title, render }) => (
        <Tabs.Screen key={title} name={upperFirst(translate(title))}>
          {render}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
};
