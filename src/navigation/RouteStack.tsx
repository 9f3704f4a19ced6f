import { createStackNavigator } from '@react-navigation/stack';
import { Platform } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { SafetyNet } from '@/kit/SafetyNet';
import { PRESENTATIONS } from './presentations';
import type { Route, Routes } from './route';

const Stack = createStackNavigator();

const screenOf = ([name, { screen, tabs, as = tabs ? 'page' : 'screen', options }]: [string, Route]) => (
  <Stack.Screen
    key={name}
    name={name}
    getComponent={screen}
    options={(at) => ({ ...PRESENTATIONS[as], ...(typeof options === 'function' ? options(at) : options) })}
  />
);

/** Opens the first of its routes; given others, it goes to the first of those, and nothing leads back. */
export const RouteStack = ({ routes }: { routes: Routes }) => (
  <Stack.Navigator
    screenLayout={({ children }) => <SafetyNet>{children}</SafetyNet>}
    screenOptions={{
      headerShown: false,
      // Without a fixed height a card grows with its list, which then draws every row.
      cardStyle: { flex: 1, backgroundColor: useThemeColor('surface') },
      // In a browser a covered list would lose its place, and the keyboard has no events.
      ...(Platform.OS === 'web' && { detachPreviousScreen: false, keyboardHandlingEnabled: false }),
    }}
  >
    {Object.entries(routes).map(screenOf)}
  </Stack.Navigator>
);
