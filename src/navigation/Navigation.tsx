import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTimeZone } from '@/hooks/useTimeZone';
import { followBrowserBack } from '@/platform/browserBack';
import type { RoutingInstrumentation } from '@/platform/crashReports';
import { navigationRef } from '@/platform/navigation';
import { countGameweekDays } from '@/store/games/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { getStateOfAddress, linkingConfiguration } from './linkingConfiguration';
import { RootNavigator } from './RootNavigator';

interface NavigationProps {
  routingInstrumentation: RoutingInstrumentation;
}

/** What is open, without the ways that have led there: navigators that begin anew would take them once more. */
const getOpenState = () => {
  const passOver = (_: string, value?: { screen?: string } | null) => (value?.screen ? undefined : value);
  return JSON.parse(JSON.stringify(navigationRef.getRootState(), passOver)) as NavigationState;
};

const Screens = ({ routingInstrumentation }: NavigationProps) => {
  const [firstState] = useState(() => (navigationRef.isReady() ? getOpenState() : getStateOfAddress()));
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={firstState}
      linking={linkingConfiguration}
      documentTitle={{ enabled: false }}
      onReady={() => {
        routingInstrumentation?.registerNavigationContainer(navigationRef);
        followBrowserBack();
      }}
      onStateChange={followBrowserBack}
    >
      <RootNavigator />
    </NavigationContainer>
  );
};

/**
 * In another language all screens begin anew, with the same pages open: texts of positions, sports and options are in
 * the app's language without asking for it, so what is drawn already would keep the old ones. So would dates and hours in
 * another time zone.
 */
export const Navigation = (props: NavigationProps) => {
  const dispatch = useAppDispatch();
  const timeZone = useTimeZone();
  useEffect(() => dispatch(countGameweekDays()), [dispatch, timeZone]);
  return <Screens key={`${useAppSelector(selectLocale)} ${timeZone}`} {...props} />;
};
