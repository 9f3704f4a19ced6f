import { DEFAULT_DRAFT_ID } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { useCloseWhenGameweekChanges } from '@/features/lineupBuilder/useCloseWhenGameweekChanges';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { duplicateDraft } from '@/store/lineupBuilder/draftOperations';
import { selectCanCreateDraft, selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Menu for a draft. The default draft can be emptied but not deleted. */
export const DraftMenu = ({ route: { params } }: ScreenProps<'DraftMenuModal'>) => {
  const { draft, title } = params;
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const canCreate = useAppSelector(selectCanCreateDraft);
  const sport = useAppSelector(selectLineupBuilderSport);
  const close = () => goBack();
  useCloseWhenGameweekChanges();
  const isDefault = draft.draft_id === DEFAULT_DRAFT_ID;
  const addLineup = () => {
    close();
    if ('sport' in draft) push('CreateLineup', { draftId: draft.draft_id, draftUniqueId: draft.id });
    // Checks the sport, because the user may have changed it while the menu was opening.
    else if (sport === Sports.VexaloFootball) push('CreateLineupFootball');
  };
  const duplicateAndClose = () => {
    close();
    void dispatch(duplicateDraft({ draft }));
  };
  const createModalOpener = (route: 'EditDraftNameModal' | 'DeleteDraftModal') => () => {
    close();
    push(route, { draft });
  };
  const getMenuItemText = (key: 'add' | 'duplicate' | 'editName' | 'removeAllLineups' | 'delete') =>
    t(`lineupBuilder.menu.${key}`);
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader title={`${t('lineupBuilder.draft')} · ${title}`} closeBottomSheet={close} />
      <BottomSheetListItem item={{ name: getMenuItemText('add'), icon: 'Add' }} onPressItem={addLineup} />
      <BottomSheetListItem
        item={{ name: getMenuItemText('duplicate'), icon: 'ContentCopy', disabled: !canCreate }}
        onPressItem={duplicateAndClose}
      />
      <BottomSheetListItem
        item={{ name: getMenuItemText('editName'), icon: 'Edit' }}
        onPressItem={createModalOpener('EditDraftNameModal')}
      />
      <BottomSheetListItem
        isLast
        item={{ name: getMenuItemText(isDefault ? 'removeAllLineups' : 'delete'), icon: 'Delete' }}
        onPressItem={createModalOpener('DeleteDraftModal')}
      />
    </SwipeableBottomModal>
  );
};
