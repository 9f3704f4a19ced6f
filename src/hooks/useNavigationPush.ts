import { StackActions, useNavigation } from '@react-navigation/native';
import { isShown, type RouteCall, type RouteName } from '@/platform/navigation';

/** Opens a route above the calling screen, unless the same is on show: a second tap opens nothing twice. */
export const useNavigationPush = () => {
  const navigation = useNavigation();
  return <Name extends RouteName>(...[name, params]: RouteCall<Name>) => {
    if (name && !isShown(name, params)) navigation.dispatch(StackActions.push(name, params));
  };
};
