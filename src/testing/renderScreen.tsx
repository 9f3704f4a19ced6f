import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { PagesContext } from '@/hooks/usePage';
import { innerPages } from '@/navigation/innerPages';
import type { AppRoutes } from '@/navigation/routeParameters';
import { navigationRef, type RouteName } from '@/platform/navigation';
import type { createStore } from '@/store/store';
import { render } from './render';

const Stack = createStackNavigator();
const Home = () => null;

interface Shown<Name extends RouteName> {
  params?: AppRoutes[Name];
  store?: ReturnType<typeof createStore>;
}

/** Renders what a route shows, above an empty page: `navigationRef` tells where one is afterwards. */
export const renderScreen = <Name extends RouteName>(
  name: Name,
  // What a route shows states its own parameters.
  screen: ComponentType<any>,
  { params, store }: Shown<Name> = {},
) =>
  render(
    <PagesContext value={innerPages}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: 'BottomTabNavigator' }, { name, params }] }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false, presentation: 'transparentModal', animation: 'none' }}>
          <Stack.Screen name="BottomTabNavigator" component={Home} />
          <Stack.Screen name={name} component={screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </PagesContext>,
    store,
  );
