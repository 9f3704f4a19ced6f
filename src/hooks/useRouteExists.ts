import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { RouteName } from '@/platform/navigation';

/** Whether a route can be opened from the calling screen: a button that leads nowhere is better left out. */
export const useRouteExists = (name: RouteName) => {
  let navigation: NavigationProp<ParamListBase> | undefined = useNavigation();
  while (navigation && !navigation.getState()?.routeNames.includes(name)) navigation = navigation.getParent();
  return !!navigation;
};
