import { useRoute, type RouteProp } from '@react-navigation/native';
import { useGoBack } from '@/hooks/useGoBack';
import type { RouteParameters } from '@/navigation/routeParameters';

/**
 * Returns the parameters of the `Card` route, and a function that closes it. Cards that are shown inside another
 * route's bottom sheet use their props instead.
 */
export const useCardRoute = () => {
  const { params } = useRoute<RouteProp<RouteParameters, 'Card'>>();
  const goBack = useGoBack();
  const closeModal = () => goBack('Card');
  return { ...params, closeModal };
};
