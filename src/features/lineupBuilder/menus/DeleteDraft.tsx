import { DEFAULT_DRAFT_ID } from '@/constants/lineupBuilder';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { deleteDraft, removeAllLineups } from '@/store/lineupBuilder/draftOperations';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

/** The draft that every gameweek has is emptied. */
export const DeleteDraft = ({ route: { params } }: ScreenProps<'DeleteDraftModal'>) => {
  const { id: draftUniqueId, draft_id: draftId } = params.draft;
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const [remove, title, explanation] =
    draftId === DEFAULT_DRAFT_ID
      ? ([removeAllLineups, 'emptyDraft', 'confirmRemoveAllLineups'] as const)
      : ([deleteDraft, 'deleteDraft', 'confirmDraftDeletion'] as const);
  return (
    <ConfirmDialogSheet
      title={upperFirst(translate(`lineupBuilder.menu.${title}`))}
      explanation={translate(`lineupBuilder.menu.${explanation}`)}
      actionButtonTitle={upperFirst(translate('buttons.delete'))}
      action={() => void dispatch(remove({ draftUniqueId }))}
      closeModal={() => goBack('DeleteDraftModal')}
    />
  );
};
