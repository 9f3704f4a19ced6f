import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, type ComponentType } from 'react';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import { TabBar } from '@/kit/lists/TabBar';
import { SafetyNet } from '@/kit/SafetyNet';
import { layout } from '@/theme/layout';
import { upperFirst } from '@/utils/upperFirst';

export interface GalleryTab {
  title: TextKey;
  /** Loads the page when it is first shown. */
  screen: () => ComponentType<{ id: string }>;
}
interface GalleryTabsProps {
  /** Of the gallery. */
  id: string;
  title: TextKey;
  tabs: readonly GalleryTab[];
}

const Tabs = createMaterialTopTabNavigator();

/** A screen of the gallery with several pages. Each begins when it is first shown, and stays until the screen goes. */
export const GalleryTabs = ({ id, title, tabs }: GalleryTabsProps) => {
  const translate = useTranslate();
  const navigation = useNavigation();
  const backgroundColor = useThemeColor('surface');
  const text = upperFirst(translate(title));
  useLayoutEffect(() => navigation.setOptions({ title: text }), [navigation, text]);
  return (
    <ListContainer>
      <CustomStatusbar />
      <Tabs.Navigator
        backBehavior="none"
        initialLayout={{ width: layout.width }}
        screenLayout={({ children }) => <SafetyNet>{children}</SafetyNet>}
        screenOptions={{ animationEnabled: false, lazy: true, sceneStyle: { backgroundColor } }}
        tabBar={(props) => <TabBar {...props} takeAllScreen />}
      >
        {tabs.map((tab) => (
          <Tabs.Screen key={tab.title} name={upperFirst(translate(tab.title))}>
            {() => {
              const Page = tab.screen();
              return <Page id={id} />;
            }}
          </Tabs.Screen>
        ))}
      </Tabs.Navigator>
    </ListContainer>
  );
};
