import { createStackNavigator } from '@react-navigation/stack';
import { useLayoutEffect, type ReactNode } from 'react';
import { Platform } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { ErrorBoundary } from '@/kit/ErrorBoundary';
import { SLOW_DOUBLE_TAP_MS, useTapShield } from '@/kit/TapShield';
import { ROUTE_PRESENTATIONS } from './presentations';
import type { Route, Routes } from './route';

const Stack = createStackNavigator();

const renderStackScreen = ([name, { screen, tabs, as = tabs ? 'page' : 'screen', options }]: [string, Route]) => (
  <Stack.Screen
    key={name}
    name={name}
    getComponent={screen}
    options={(props) => ({ ...ROUTE_PRESENTATIONS[as], ...(typeof options === 'function' ? options(props) : options) })}
  />
);

interface RouteTapShieldProps {
  routeKey: string;
  /** Whether the screen below stays visible. */
  isOverlay: boolean;
  children: ReactNode;
}

/**
 * Activates the tap shield as soon as a route opens or closes, so that the second tap of a double tap doesn't press
 * anything on the new screen.
 */
const RouteTapShield = ({ routeKey, isOverlay, children }: RouteTapShieldProps) => {
  const blockNextTap = useTapShield();
  useLayoutEffect(() => {
    blockNextTap();
    // Blocks taps for longer after a sheet closes. The button that closed it stays visible for a moment, and a slower
    // second tap on it would press the tab bar below.
    return isOverlay ? () => blockNextTap(SLOW_DOUBLE_TAP_MS) : undefined;
  }, [isOverlay, blockNextTap, routeKey]);
  return children;
};

/**
 * Stack navigator that starts with the first of its routes. If it receives different routes, the first of them replaces
 * all open screens.
 */
export const RouteStack = ({ routes }: { routes: Routes }) => (
  <Stack.Navigator
    layout={({ state, descriptors, children }) => {
      const { key = '' } = state.routes[state.index] ?? {};
      const isOverlay = descriptors[key]?.options.presentation === 'transparentModal';
      return (
        <RouteTapShield routeKey={key} isOverlay={isOverlay}>
          {children}
        </RouteTapShield>
      );
    }}
    screenLayout={({ children }) => <ErrorBoundary>{children}</ErrorBoundary>}
    screenOptions={{
      headerShown: false,
      // On web, a screen without `flex` grows with its list, which then renders all of its rows.
      cardStyle: { flex: 1, backgroundColor: useThemeColor('surface') },
      // On web, detaching a covered screen would reset the scroll position of its list, and there are no keyboard
      // events to handle.
      ...(Platform.OS === 'web' && { detachPreviousScreen: false, keyboardHandlingEnabled: false }),
    }}
  >
    {Object.entries(routes).map(renderStackScreen)}
  </Stack.Navigator>
);
