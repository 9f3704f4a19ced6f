import { NavigationRouteContext, useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { getFocusedRoutes, type RouteName } from '@/platform/navigation';

/**
 * Closes the calling screen. Once it is closed or something lies above it, nothing happens: a cross that is pressed while
 * the sheet slides away takes no other sheet with it. What several routes show can name the one that it closes.
 */
export const useGoBack = () => {
  const navigation = useNavigation();
  const own = useContext(NavigationRouteContext)?.name as RouteName | undefined;
  return (name = own) => {
    // A page with tabs of its own counts as well, though a tab is the innermost route then.
    const isShown = getFocusedRoutes().some((route) => route.name === name);
    if (isShown && navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
};
