import { View } from 'react-native';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { GraphicSheetTopBar } from '@/kit/sheets/GraphicSheetTopBar';
import { CardModalSkeleton } from './CardModalSkeleton';

interface CardModalFallbackProps {
  request: { isFetching: boolean; isError: boolean; refetch: () => unknown };
  closeModal: () => void;
  canGoBack?: boolean;
}

const HIDDEN_STYLE = { opacity: 0 };

/** Replaces a card's details while they are loading, if the request has failed, or if the response has no card. */
export const CardModalFallback = ({ request, closeModal, canGoBack }: CardModalFallbackProps) =>
  request.isFetching ? (
    <CardModalSkeleton />
  ) : (
    <View>
      <GraphicSheetTopBar title="" opacityAnimStyle={HIDDEN_STYLE} closeModal={closeModal} canGoBack={canGoBack} />
      {request.isError && <RequestFailure onRetry={() => void request.refetch()} />}
    </View>
  );
