import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import { revertPreviousLineup } from '@/store/lineupSuggestion/operations';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

export const RevertSettingsAndLineup = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <ConfirmDialogSheet
      title={upperFirst(translate('lineupBuilder.suggestion.revertLineupAndSettings'))}
      explanation={upperFirst(translate('lineupBuilder.suggestion.revertLineupAndSettingsDescription'))}
      actionButtonTitle={upperFirst(translate('buttons.revert'))}
      action={() => dispatch(revertPreviousLineup())}
      closeModal={() => goBack('RevertSettingsAndLineup')}
    />
  );
};
