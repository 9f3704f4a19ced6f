import {
  findFocusedRoute,
  NavigationContainer,
  useNavigationContainerRef,
  type LinkingOptions,
} from '@react-navigation/native';
import { memo } from 'react';
import type { RoutingInstrumentation } from '@/platform/crashReports';
import { RootStack, type RootRoutes } from './RootStack';

// In a browser the address names the screen and how deep it lies: no id ends up in it, and "back" goes one step.
const linking: LinkingOptions<RootRoutes> = {
  prefixes: ['quillbit://'],
  getPathFromState: (state) => `/${findFocusedRoute(state)?.name ?? ''}/${state.routes.length}`,
  getStateFromPath: (path) =>
    __DEV__ && path.startsWith('/Showroom') ? { routes: [{ name: 'Showroom' }] } : undefined,
};

export const Navigation = memo(({ routingInstrumentation }: { routingInstrumentation: RoutingInstrumentation }) => {
  const container = useNavigationContainerRef<RootRoutes>();
  return (
    <NavigationContainer
      ref={container}
      linking={linking}
      documentTitle={{ enabled: false }}
      onReady={() => routingInstrumentation?.registerNavigationContainer(container)}
    >
      <RootStack />
    </NavigationContainer>
  );
});
