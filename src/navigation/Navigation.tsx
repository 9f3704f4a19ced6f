import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTimeZone } from '@/hooks/useTimeZone';
import { syncBrowserHistory } from '@/platform/browserBack';
import type { RoutingInstrumentation } from '@/platform/crashReports';
import { navigationRef } from '@/platform/navigation';
import { recalculateGameweekDays } from '@/store/games/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { getInitialNavigationState, linkingConfiguration } from './linkingConfiguration';
import { RootNavigator } from './RootNavigator';

interface NavigationProps {
  routingInstrumentation: RoutingInstrumentation;
}

/**
 * Returns the navigation state without the `screen` params that earlier navigation has left in it, because remounted
 * navigators would apply them again.
 */
const getRestorableState = () => {
  const omitScreenParams = (_: string, value?: { screen?: string } | null) => (value?.screen ? undefined : value);
  return JSON.parse(JSON.stringify(navigationRef.getRootState(), omitScreenParams)) as NavigationState;
};

const AppNavigationContainer = ({ routingInstrumentation }: NavigationProps) => {
  const [initialState] = useState(() => (navigationRef.isReady() ? getRestorableState() : getInitialNavigationState()));
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={initialState}
      linking={linkingConfiguration}
      documentTitle={{ enabled: false }}
      onReady={() => {
        routingInstrumentation?.registerNavigationContainer(navigationRef);
        syncBrowserHistory();
      }}
      onStateChange={syncBrowserHistory}
    >
      <RootNavigator />
    </NavigationContainer>
  );
};

/**
 * Remounts all screens when the language or time zone changes, and keeps the same pages open. This updates text that is
 * already rendered, such as positions, sports, options and dates.
 */
export const Navigation = (props: NavigationProps) => {
  const dispatch = useAppDispatch();
  const timeZone = useTimeZone();
  useEffect(() => dispatch(recalculateGameweekDays()), [dispatch, timeZone]);
  return <AppNavigationContainer key={`${useAppSelector(selectLocale)} ${timeZone}`} {...props} />;
};
