import { useGoBack } from '@/hooks/useGoBack';
import type { ScreenProps } from '@/navigation/routeParameters';
import { shownPieces } from './shownPieces';

/** A sheet over the showroom, opened as managers open it. */
export const ShowroomSheet = ({ route: { params } }: ScreenProps<'ShowroomSheet'>) => {
  const goBack = useGoBack();
  const Sheet = shownPieces.find(({ name }) => name === params.piece)?.sheets[params.sheet];
  return Sheet && <Sheet onClose={() => goBack('ShowroomSheet')} />;
};
