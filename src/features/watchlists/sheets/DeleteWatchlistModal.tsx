import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { isShown, pop } from '@/platform/navigation';
import { useAppDispatch } from '@/store/store';
import { deleteWatchlist } from '@/store/watchlists/operations';
import { upperFirst } from '@/utils/upperFirst';

export const DeleteWatchlistModal = ({ route }: ScreenProps<'DeleteWatchlistModal'>) => {
  const { watchlistId, watchlistName } = route.params;
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const write = useWrite();
  const goBack = useGoBack();
  const close = () => goBack();
  const remove = async () => {
    const isDeleted = await dispatch(deleteWatchlist(watchlistId));
    if (!isDeleted) return false;
    close();
    // The page of what is no more goes along.
    if (isShown('WatchlistPage', { watchlistId })) pop();
    return true;
  };
  return (
    <ConfirmDialogSheet
      title={upperFirst(watchlistName)}
      explanation={translate('watchlists.deleteWatchlist.confirmation')}
      actionButtonTitle={write('buttons.delete')}
      action={remove}
      closeModal={close}
    />
  );
};
