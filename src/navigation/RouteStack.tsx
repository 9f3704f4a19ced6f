import { createStackNavigator } from '@react-navigation/stack';
import { useLayoutEffect, type ReactNode } from 'react';
import { Platform } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { SafetyNet } from '@/kit/SafetyNet';
import { SLOW_DOUBLE_TAP, useTapShield } from '@/kit/TapShield';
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

interface ShieldedProps {
  routeKey: string;
  /** What lies below stays visible. */
  isOverlay: boolean;
  children: ReactNode;
}

/** A route that opens or closes brings something else under the finger. It is shielded before another touch can reach it. */
const Shielded = ({ routeKey, isOverlay, children }: ShieldedProps) => {
  const raiseShield = useTapShield();
  useLayoutEffect(() => {
    raiseShield();
    // The button that has closed a sheet is still seen there, above the tabs.
    return isOverlay ? () => raiseShield(SLOW_DOUBLE_TAP) : undefined;
  }, [isOverlay, raiseShield, routeKey]);
  return children;
};

/** Opens the first of its routes; given others, it goes to the first of those, and nothing leads back. */
export const RouteStack = ({ routes }: { routes: Routes }) => (
  <Stack.Navigator
    layout={({ state, descriptors, children }) => {
      const { key = '' } = state.routes[state.index] ?? {};
      const isOverlay = descriptors[key]?.options.presentation === 'transparentModal';
      return (
        <Shielded routeKey={key} isOverlay={isOverlay}>
          {children}
        </Shielded>
      );
    }}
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
