import { DEFAULT_DRAFT_ID } from '@/constants/lineupBuilder';
import { useCloseWhenGameweekChanges } from '@/features/lineupBuilder/useCloseWhenGameweekChanges';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { deleteDraft, removeAllLineups } from '@/store/lineupBuilder/draftOperations';
import { useAppDispatch } from '@/store/store';

/** Dialog that confirms deleting a draft. Every gameweek has a default draft, which is emptied instead. */
export const DeleteDraft = ({ route: { params } }: ScreenProps<'DeleteDraftModal'>) => {
  const { id: draftUniqueId, draft_id: draftId } = params.draft;
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  useCloseWhenGameweekChanges();
  const [deleteOrEmptyDraft, titleKey, explanationKey] =
    draftId === DEFAULT_DRAFT_ID
      ? ([removeAllLineups, 'emptyDraft', 'confirmRemoveAllLineups'] as const)
      : ([deleteDraft, 'deleteDraft', 'confirmDraftDeletion'] as const);
  return (
    <ConfirmDialogSheet
      title={t(`lineupBuilder.menu.${titleKey}`)}
      explanation={translate(`lineupBuilder.menu.${explanationKey}`)}
      actionButtonTitle={t('buttons.delete')}
      action={() => void dispatch(deleteOrEmptyDraft({ draftUniqueId }))}
      closeModal={() => goBack()}
    />
  );
};
