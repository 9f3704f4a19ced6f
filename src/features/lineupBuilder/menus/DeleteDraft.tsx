import { DEFAULT_DRAFT_ID } from '@/constants/lineupBuilder';
import { useLeaveWithGameweek } from '@/features/lineupBuilder/useLeaveWithGameweek';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { deleteDraft, removeAllLineups } from '@/store/lineupBuilder/draftOperations';
import { useAppDispatch } from '@/store/store';

/** The draft that every gameweek has is emptied. */
export const DeleteDraft = ({ route: { params } }: ScreenProps<'DeleteDraftModal'>) => {
  const { id: draftUniqueId, draft_id: draftId } = params.draft;
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  useLeaveWithGameweek();
  const [remove, title, explanation] =
    draftId === DEFAULT_DRAFT_ID
      ? ([removeAllLineups, 'emptyDraft', 'confirmRemoveAllLineups'] as const)
      : ([deleteDraft, 'deleteDraft', 'confirmDraftDeletion'] as const);
  return (
    <ConfirmDialogSheet
      title={write(`lineupBuilder.menu.${title}`)}
      explanation={translate(`lineupBuilder.menu.${explanation}`)}
      actionButtonTitle={write('buttons.delete')}
      action={() => void dispatch(remove({ draftUniqueId }))}
      closeModal={() => goBack()}
    />
  );
};
