import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { getFocusedRoutes, type RouteCall, type RouteName } from '@/platform/navigation';

/** Pages that may lie over one another, and the parameter that tells one from the next. */
const PARAMETERS: Partial<Record<RouteName, string>> = { SelectedPlayer: 'id', Card: 'cardId' };

/** Opens a route above the calling screen, unless the same is on show: a second tap opens nothing twice. */
export const useNavigationPush = () => {
  const navigation = useNavigation();
  return useCallback(
    <Name extends RouteName>(...[name, params]: RouteCall<Name>) => {
      if (!name) return;
      const parameter = PARAMETERS[name];
      const valueOf = (values?: object) => parameter && (values as Record<string, unknown> | undefined)?.[parameter];
      // A page with tabs of its own counts as well, though a tab is the innermost route then.
      const isShown = getFocusedRoutes().some(
        (route) => route.name === name && valueOf(route.params) === valueOf(params),
      );
      if (!isShown) navigation.dispatch(StackActions.push(name, params));
    },
    [navigation],
  );
};
