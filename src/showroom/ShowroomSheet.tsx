import { useGoBack } from '@/hooks/useGoBack';
import type { ScreenProps } from '@/navigation/routeParameters';
import { showroomPieces } from './showroomPieces';

/** Opens a bottom sheet from the showroom in the same way as the app does. */
export const ShowroomSheet = ({ route: { params } }: ScreenProps<'ShowroomSheet'>) => {
  const goBack = useGoBack();
  const Sheet = showroomPieces.find(({ name }) => name === params.piece)?.sheets[params.sheet];
  return Sheet && <Sheet onClose={() => goBack('ShowroomSheet')} />;
};
