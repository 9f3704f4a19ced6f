import { NavigationRouteContext, useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { getVisibleRoutes, type RouteName } from '@/platform/navigation';

/**
 * Returns a function that closes the calling screen, unless it is already closed or covered. A second tap on the close
 * button therefore doesn't close the screen underneath. Components that several routes share can pass the name of the
 * route to close.
 */
export const useGoBack = () => {
  const navigation = useNavigation();
  const routeName = useContext(NavigationRouteContext)?.name as RouteName | undefined;
  return (name = routeName) => {
    // Checks all visible routes, because the innermost one is the tab if the screen has tabs.
    const isShown = getVisibleRoutes().some((route) => route.name === name);
    if (isShown && navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
};
