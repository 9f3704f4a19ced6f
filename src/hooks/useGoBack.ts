import { useNavigation } from '@react-navigation/native';
import { getFocusedRoutes, type RouteName } from '@/platform/navigation';

/**
 * Closes the calling screen, which names its own route. Once it is closed or something lies above it, nothing
 * happens: a cross that is pressed while the sheet slides away takes no other sheet with it.
 */
export const useGoBack = () => {
  const navigation = useNavigation();
  return (name: RouteName) => {
    // A page with tabs of its own counts as well, though a tab is the innermost route then.
    const isShown = getFocusedRoutes().some((route) => route.name === name);
    if (isShown && navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
};
