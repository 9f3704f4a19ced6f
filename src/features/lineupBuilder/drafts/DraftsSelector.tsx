import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import {
  ADD_DRAFT_VALUE,
  selectCurrentFootballDraftUniqueId,
  selectDraftsForSelection,
} from '@/store/lineupBuilder/draftSelectors';
import { draftSelectedByUser } from '@/store/lineupBuilder/lineupBuilderSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Bottom sheet to switch between the gameweek's football drafts or add a new one. */
export const DraftsSelector = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const selectedDraftId = useAppSelector(selectCurrentFootballDraftUniqueId);
  const draftOptions = useAppSelector(selectDraftsForSelection);
  const close = () => goBack();
  const selectDraft = (id: string) => {
    if (id === ADD_DRAFT_VALUE) {
      close();
      push('CreateDraftModal');
    } else if (id !== selectedDraftId) dispatch(draftSelectedByUser(id));
  };
  return (
    <BottomSheetListSelectorInModal
      title={t('lineupBuilder.drafts')}
      items={draftOptions}
      selectedItemSelector={selectCurrentFootballDraftUniqueId}
      onPressItem={selectDraft}
      onClose={close}
    />
  );
};
