import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { TabBar, type TabBarProps } from './TabBar';

const Tabs = createMaterialTopTabNavigator();

const screenOptions = { sceneStyle: { backgroundColor: 'transparent' } };

/** Swipe the pages, or press a tab. */
const Pages = ({ names, ...props }: { names: string[] } & Partial<TabBarProps>) => (
  <View style={styles.pages}>
    <NavigationIndependentTree>
      <NavigationContainer>
        <Tabs.Navigator
          backBehavior="none"
          screenOptions={screenOptions}
          tabBar={(given) => <TabBar {...given} {...props} />}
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
  scrolling: <Pages names={['Overview', 'Scores', 'Price graph', 'Live market', 'Similar players', 'News']} />,
  'sharing the width': <Pages takeAllScreen outerHorizontalPadding={16} names={['Cards', 'Injuries', 'On sale']} />,
  "on the header's colour": <Pages onSecondary names={['Overview', 'Roster', 'Games', 'Standings', 'Transfers']} />,
};
