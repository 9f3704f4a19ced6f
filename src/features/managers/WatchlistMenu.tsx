import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectManagersInWatchlist } from '@/store/results/managersSelectors';
import { startManagersWatchlist } from '@/store/results/managersWatchlistEditorSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectWatchlistById } from '@/store/watchlists/selectors';

/** What can be done with the watchlist on show. Its managers can be changed once they are known. */
export const WatchlistMenu = ({ route: { params } }: ScreenProps<'WatchListMenuModal'>) => {
  const { id = '', title = '' } = params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const members = useAppSelector(selectManagersInWatchlist);
  const watchlist = useAppSelector((state) => selectWatchlistById(state, id));
  const close = () => goBack();
  const add = () => {
    close();
    dispatch(startManagersWatchlist({ members }));
    push('NewWatchListModal', { isAddition: true, isCreation: false, watchListId: id });
  };
  const edit = () => {
    close();
    const { name, privacy } = watchlist!;
    dispatch(startManagersWatchlist({ members, chosen: members, name, privacy }));
    push('EditWatchListModal', { isCreation: false, watchListId: id });
  };
  const remove = () => {
    close();
    push('DeleteManagerWatchListModal', { id });
  };
  const text = (key: 'addManagers' | 'edit' | 'delete') => write(`gwCenter.managers.${key}`);
  const disabled = !members || !watchlist;
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={title} closeBottomSheet={close} />
      <BottomSheetListItem item={{ name: text('addManagers'), icon: 'Add', disabled }} onPressItem={add} />
      <BottomSheetListItem item={{ name: text('edit'), icon: 'Edit', disabled }} onPressItem={edit} />
      <BottomSheetListItem isLast item={{ name: text('delete'), icon: 'Delete' }} onPressItem={remove} />
    </SwipeableBottomModal>
  );
};
