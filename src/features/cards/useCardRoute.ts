import { useRoute, type RouteProp } from '@react-navigation/native';
import { useGoBack } from '@/hooks/useGoBack';
import type { AppRoutes } from '@/navigation/routeParameters';

/**
 * Returns the parameters of the `Card` route, and a function that closes it. Neither applies to cards that are shown
 * inside another route's bottom sheet.
 */
export const useCardRoute = () => {
  const { params } = useRoute<RouteProp<AppRoutes, 'Card'>>();
  const goBack = useGoBack();
  const closeModal = () => goBack('Card');
  return { ...params, closeModal };
};
