import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectManagersInWatchlist, selectManagersSelectedWatchlistId } from '@/store/results/managersSelectors';
import { resetManagersWatchlistEditor } from '@/store/results/managersWatchlistEditorSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectWatchlistById } from '@/store/watchlists/selectors';

/** Menu for the selected watchlist. Adding managers and editing are disabled until its managers are loaded. */
export const WatchlistMenu = ({ route: { params } }: ScreenProps<'WatchListMenuModal'>) => {
  const { id = '', title = '' } = params;
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  // A new watchlist is selected as soon as the server has created it, maybe while the menu of another one is open.
  const members = useAppSelector((state) =>
    selectManagersSelectedWatchlistId(state) === id ? selectManagersInWatchlist(state) : undefined,
  );
  const watchlist = useAppSelector((state) => selectWatchlistById(state, id));
  const close = () => goBack();
  const openManagerPicker = () => {
    close();
    dispatch(resetManagersWatchlistEditor({ members }));
    push('NewWatchListModal', { isAddition: true, isCreation: false, watchListId: id });
  };
  const openEditor = () => {
    close();
    const { name, privacy } = watchlist!;
    dispatch(resetManagersWatchlistEditor({ members, selected: members, name, privacy }));
    push('EditWatchListModal', { isCreation: false, watchListId: id });
  };
  const openDeleteDialog = () => {
    close();
    push('DeleteManagerWatchListModal', { id });
  };
  const getMenuItemName = (key: 'addManagers' | 'edit' | 'delete') => t(`gwCenter.managers.${key}`);
  const disabled = !members || !watchlist;
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={title} closeBottomSheet={close} />
      <BottomSheetListItem
        item={{ name: getMenuItemName('addManagers'), icon: 'Add', disabled }}
        onPressItem={openManagerPicker}
      />
      <BottomSheetListItem item={{ name: getMenuItemName('edit'), icon: 'Edit', disabled }} onPressItem={openEditor} />
      <BottomSheetListItem
        isLast
        item={{ name: getMenuItemName('delete'), icon: 'Delete' }}
        onPressItem={openDeleteDialog}
      />
    </SwipeableBottomModal>
  );
};
