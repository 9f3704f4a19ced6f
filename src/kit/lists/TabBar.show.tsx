import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { TabBar, type TabBarProps } from './TabBar';

const Tabs = createMaterialTopTabNavigator();

const screenOptions = { sceneStyle: { backgroundColor: 'transparent' } };

/** Tab bar with empty pages to swipe between. */
const TabBarWithPages = ({ names, ...props }: { names: string[] } & Partial<TabBarProps>) => (
  <View style={styles.pages}>
    <NavigationIndependentTree>
      <NavigationContainer>
        <Tabs.Navigator
          backBehavior="none"
          screenOptions={screenOptions}
          tabBar={(navigatorProps) => <TabBar {...navigatorProps} {...props} />}
        >
          {names.map((name) => (
            <Tabs.Screen key={name} name={name}>
              {() => null}
            </Tabs.Screen>
          ))}
        </Tabs.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  </View>
);

const styles = StyleSheet.create({ pages: { height: 96, width: '100%' } });

export default {
  scrolling: (
    <TabBarWithPages names={['Overview', 'Scores', 'Price graph', 'Live market', 'Similar players', 'News']} />
  ),
  'with equally wide tabs': (
    <TabBarWithPages takeAllScreen outerHorizontalPadding={16} names={['Cards', 'Injuries', 'On sale']} />
  ),
  "in the header's color": (
    <TabBarWithPages onSecondary names={['Overview', 'Roster', 'Games', 'Standings', 'Transfers']} />
  ),
};
