import { View } from 'react-native';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { GraphicSheetTopBar } from '@/kit/sheets/GraphicSheetTopBar';
import { CardModalSkeleton } from './CardModalSkeleton';

interface CardModalFallbackProps {
  request: { isFetching: boolean; isError: boolean; refetch: () => unknown };
  closeModal: () => void;
  canGoBack?: boolean;
}

const HIDDEN_STYLE = { opacity: 0 };

/** Shown instead of a card's details while they load, if the request fails, or if the response has no card. */
export const CardModalFallback = ({ request, closeModal, canGoBack }: CardModalFallbackProps) =>
  request.isFetching ? (
    <CardModalSkeleton />
  ) : (
    <View>
      <GraphicSheetTopBar title="" opacityAnimStyle={HIDDEN_STYLE} closeModal={closeModal} canGoBack={canGoBack} />
      {request.isError && <RequestErrorMessage onRetry={() => void request.refetch()} />}
    </View>
  );
