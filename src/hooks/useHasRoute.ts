import { useNavigation } from '@react-navigation/native';
import type { RouteName } from '@/platform/navigation';

/** Whether there is such a page: what would lead to one that is still to come says so, and can't be pressed. */
export const useHasRoute = (name: RouteName): boolean => {
  let navigator = useNavigation();
  while (navigator) {
    if (navigator.getState()?.routeNames.includes(name as never)) return true;
    navigator = navigator.getParent();
  }
  return false;
};
