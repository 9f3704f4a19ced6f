import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import { takeBackEveryone } from '@/store/lineupSuggestion/operations';
import { useAppDispatch } from '@/store/store';

export const TakeBackDiscardedPlayers = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <ConfirmDialogSheet
      title={write('lineupBuilder.suggestion.takeBackAllDiscardedPlayers')}
      explanation={write('lineupBuilder.suggestion.takeBackAllDescription')}
      actionButtonTitle={write('lineupBuilder.suggestion.takeBackAll')}
      action={() => dispatch(takeBackEveryone())}
      closeModal={() => goBack()}
    />
  );
};
