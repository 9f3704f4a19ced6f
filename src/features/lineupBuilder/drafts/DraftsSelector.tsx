import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import {
  ADD_DRAFT,
  selectCurrentFootballDraftUniqueId,
  selectDraftsForSelection,
} from '@/store/lineupBuilder/draftSelectors';
import { draftChosen } from '@/store/lineupBuilder/lineupBuilderSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The football drafts of the gameweek. */
export const DraftsSelector = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const selected = useAppSelector(selectCurrentFootballDraftUniqueId);
  const items = useAppSelector(selectDraftsForSelection);
  const close = () => goBack();
  const choose = (id: string) => {
    if (id === ADD_DRAFT) {
      close();
      push('CreateDraftModal');
    } else if (id !== selected) dispatch(draftChosen(id));
  };
  return (
    <BottomSheetListSelectorInModal
      title={write('lineupBuilder.drafts')}
      items={items}
      selectedItemSelector={selectCurrentFootballDraftUniqueId}
      onPressItem={choose}
      onClose={close}
    />
  );
};
