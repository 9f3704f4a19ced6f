import { DEFAULT_DRAFT_ID } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { useLeaveWithGameweek } from '@/features/lineupBuilder/useLeaveWithGameweek';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { duplicateDraft } from '@/store/lineupBuilder/draftOperations';
import { selectCanCreateDraft, selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** What can be done with a draft. The one that every gameweek has can only be emptied. */
export const DraftMenu = ({ route: { params } }: ScreenProps<'DraftMenuModal'>) => {
  const { draft, title } = params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const canCreate = useAppSelector(selectCanCreateDraft);
  const sport = useAppSelector(selectLineupBuilderSport);
  const close = () => goBack();
  useLeaveWithGameweek();
  const isDefault = draft.draft_id === DEFAULT_DRAFT_ID;
  const add = () => {
    close();
    if ('sport' in draft) push('CreateLineup', { draftId: draft.draft_id, draftUniqueId: draft.id });
    // Another sport may have been chosen while the menu opened.
    else if (sport === Sports.VexaloFootball) push('CreateLineupFootball');
  };
  const duplicate = () => {
    close();
    void dispatch(duplicateDraft({ draft }));
  };
  const open = (route: 'EditDraftNameModal' | 'DeleteDraftModal') => () => {
    close();
    push(route, { draft });
  };
  const text = (key: 'add' | 'duplicate' | 'editName' | 'removeAllLineups' | 'delete') =>
    write(`lineupBuilder.menu.${key}`);
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader title={`${write('lineupBuilder.draft')} · ${title}`} closeBottomSheet={close} />
      <BottomSheetListItem item={{ name: text('add'), icon: 'Add' }} onPressItem={add} />
      <BottomSheetListItem
        item={{ name: text('duplicate'), icon: 'ContentCopy', disabled: !canCreate }}
        onPressItem={duplicate}
      />
      <BottomSheetListItem item={{ name: text('editName'), icon: 'Edit' }} onPressItem={open('EditDraftNameModal')} />
      <BottomSheetListItem
        isLast
        item={{ name: text(isDefault ? 'removeAllLineups' : 'delete'), icon: 'Delete' }}
        onPressItem={open('DeleteDraftModal')}
      />
    </SwipeableBottomModal>
  );
};
