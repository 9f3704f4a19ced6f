import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import { takeBackEveryone } from '@/store/lineupSuggestion/operations';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

export const TakeBackDiscardedPlayers = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <ConfirmDialogSheet
      title={upperFirst(translate('lineupBuilder.suggestion.takeBackAllDiscardedPlayers'))}
      explanation={upperFirst(translate('lineupBuilder.suggestion.takeBackAllDescription'))}
      actionButtonTitle={upperFirst(translate('lineupBuilder.suggestion.takeBackAll'))}
      action={() => dispatch(takeBackEveryone())}
      closeModal={() => goBack('TakeBackDiscardedPlayers')}
    />
  );
};
