import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { memo } from 'react';
import type { RoutingInstrumentation } from '@/platform/crashReports';
import { linkingConfiguration } from './linkingConfiguration';
import { RootNavigator } from './RootNavigator';
import type { RootRoutes } from './routeParameters';

export const Navigation = memo(({ routingInstrumentation }: { routingInstrumentation: RoutingInstrumentation }) => {
  const container = useNavigationContainerRef<RootRoutes>();
  return (
    <NavigationContainer
      ref={container}
      linking={linkingConfiguration}
      documentTitle={{ enabled: false }}
      onReady={() => routingInstrumentation?.registerNavigationContainer(container)}
    >
      <RootNavigator />
    </NavigationContainer>
  );
});
