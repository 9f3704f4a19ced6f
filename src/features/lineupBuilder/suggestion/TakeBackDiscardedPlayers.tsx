import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import { takeBackAllDiscardedPlayersAndRefetch } from '@/store/lineupSuggestion/operations';
import { useAppDispatch } from '@/store/store';

export const TakeBackDiscardedPlayers = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <ConfirmDialogSheet
      title={t('lineupBuilder.suggestion.takeBackAllDiscardedPlayers')}
      explanation={t('lineupBuilder.suggestion.takeBackAllDescription')}
      actionButtonTitle={t('lineupBuilder.suggestion.takeBackAll')}
      action={() => dispatch(takeBackAllDiscardedPlayersAndRefetch())}
      closeModal={() => goBack()}
    />
  );
};
