import { View } from 'react-native';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { GraphicSheetTopBar } from '@/kit/sheets/GraphicSheetTopBar';
import { CardModalSkeleton } from './CardModalSkeleton';

interface CardModalFallbackProps {
  request: { isFetching: boolean; isError: boolean; refetch: () => unknown };
  closeModal: () => void;
  canGoBack?: boolean;
}

const HIDDEN = { opacity: 0 };

/** In place of a card's sheet while there is no card: it is on its way, did not come, or is missing in the answer. */
export const CardModalFallback = ({ request, closeModal, canGoBack }: CardModalFallbackProps) =>
  request.isFetching ? (
    <CardModalSkeleton />
  ) : (
    <View>
      <GraphicSheetTopBar title="" opacityAnimStyle={HIDDEN} closeModal={closeModal} canGoBack={canGoBack} />
      {request.isError && <RequestFailure onRetry={() => void request.refetch()} />}
    </View>
  );
