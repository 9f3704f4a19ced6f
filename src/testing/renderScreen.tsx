import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { FeaturePagesContext } from '@/hooks/useFeaturePage';
import { featurePages } from '@/navigation/featurePages';
import type { RouteParameters } from '@/navigation/routeParameters';
import { navigationRef, type RouteName } from '@/platform/navigation';
import type { createStore } from '@/store/store';
import { render } from './render';

const Stack = createStackNavigator();
const Home = () => null;

interface RenderScreenOptions<Name extends RouteName> {
  params?: RouteParameters[Name];
  store?: ReturnType<typeof createStore>;
}

/**
 * Renders a route's screen on top of an empty screen. Use `navigationRef` to check which route is active afterwards.
 */
export const renderScreen = <Name extends RouteName>(
  name: Name,
  // `any`, because each screen declares its own route parameters.
  screen: ComponentType<any>,
  { params, store }: RenderScreenOptions<Name> = {},
) =>
  render(
    <FeaturePagesContext value={featurePages}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: 'BottomTabNavigator' }, { name, params }] }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false, presentation: 'transparentModal', animation: 'none' }}>
          <Stack.Screen name="BottomTabNavigator" component={Home} />
          <Stack.Screen name={name} component={screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </FeaturePagesContext>,
    store,
  );
