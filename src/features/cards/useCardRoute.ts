import { useRoute, type RouteProp } from '@react-navigation/native';
import { useGoBack } from '@/hooks/useGoBack';
import type { AppRoutes } from '@/navigation/routeParameters';

/** What the `Card` route was opened with, and how to close it. In another route's sheet there is neither. */
export const useCardRoute = () => {
  const { params } = useRoute<RouteProp<AppRoutes, 'Card'>>();
  const goBack = useGoBack();
  const closeModal = () => goBack('Card');
  return { ...params, closeModal };
};
