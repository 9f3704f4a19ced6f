import { StackActions, useNavigation } from '@react-navigation/native';
import { isRouteVisible, type RouteArguments, type RouteName } from '@/platform/navigation';

/**
 * Returns a function that pushes a route, unless the same one is already shown. A double tap therefore opens it only
 * once.
 */
export const useNavigationPush = () => {
  const navigation = useNavigation();
  return <Name extends RouteName>(...[name, params]: RouteArguments<Name>) => {
    if (name && !isRouteVisible(name, params)) navigation.dispatch(StackActions.push(name, params));
  };
};
