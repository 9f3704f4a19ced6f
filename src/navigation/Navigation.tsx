import { NavigationContainer } from '@react-navigation/native';
import { memo } from 'react';
import type { RoutingInstrumentation } from '@/platform/crashReports';
import { navigationRef } from '@/platform/navigation';
import { linkingConfiguration } from './linkingConfiguration';
import { RootNavigator } from './RootNavigator';

export const Navigation = memo(({ routingInstrumentation }: { routingInstrumentation: RoutingInstrumentation }) => (
  <NavigationContainer
    ref={navigationRef}
    linking={linkingConfiguration}
    documentTitle={{ enabled: false }}
    onReady={() => routingInstrumentation?.registerNavigationContainer(navigationRef)}
  >
    <RootNavigator />
  </NavigationContainer>
));
