import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import type { RoutingInstrumentation } from '@/platform/crashReports';
import { navigationRef } from '@/platform/navigation';
import { useAppSelector } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { linkingConfiguration } from './linkingConfiguration';
import { RootNavigator } from './RootNavigator';

interface NavigationProps {
  routingInstrumentation: RoutingInstrumentation;
}

const Screens = ({ routingInstrumentation }: NavigationProps) => {
  const [lastState] = useState(() => (navigationRef.isReady() ? navigationRef.getRootState() : undefined));
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={lastState}
      linking={linkingConfiguration}
      documentTitle={{ enabled: false }}
      onReady={() => routingInstrumentation?.registerNavigationContainer(navigationRef)}
    >
      <RootNavigator />
    </NavigationContainer>
  );
};

/**
 * In another language all screens begin anew, with the same pages open: texts of positions, sports and options are in
 * the app's language without asking for it, so what is drawn already would keep the old ones.
 */
export const Navigation = (props: NavigationProps) => <Screens key={useAppSelector(selectLocale)} {...props} />;
