import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import { revertPreviousLineup } from '@/store/lineupSuggestion/operations';
import { useAppDispatch } from '@/store/store';

export const RevertSettingsAndLineup = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <ConfirmDialogSheet
      title={write('lineupBuilder.suggestion.revertLineupAndSettings')}
      explanation={write('lineupBuilder.suggestion.revertLineupAndSettingsDescription')}
      actionButtonTitle={write('buttons.revert')}
      action={() => dispatch(revertPreviousLineup())}
      closeModal={() => goBack()}
    />
  );
};
