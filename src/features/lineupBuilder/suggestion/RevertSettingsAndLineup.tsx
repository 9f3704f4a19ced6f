import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import { revertPreviousLineup } from '@/store/lineupSuggestion/operations';
import { useAppDispatch } from '@/store/store';

export const RevertSettingsAndLineup = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <ConfirmDialogSheet
      title={t('lineupBuilder.suggestion.revertLineupAndSettings')}
      explanation={t('lineupBuilder.suggestion.revertLineupAndSettingsDescription')}
      actionButtonTitle={t('buttons.revert')}
      action={() => dispatch(revertPreviousLineup())}
      closeModal={() => goBack()}
    />
  );
};
