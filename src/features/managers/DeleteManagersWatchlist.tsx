import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { deleteManagersWatchList, withNewManagers } from '@/store/results/managersWatchlistChanges';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { useManagersCount } from './useManagersCount';

export const DeleteManagersWatchlist = ({ route: { params } }: ScreenProps<'DeleteManagerWatchListModal'>) => {
  const { id: watchlistId = '' } = params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const getCount = useManagersCount();
  const watchlist = useAppSelector((state) => selectWatchlistById(state, watchlistId));
  const remove = withNewManagers(async (run) =>
    deleteManagersWatchList.fulfilled.match(await run(deleteManagersWatchList({ watchlistId }))),
  );
  return (
    <ConfirmDialogSheet
      title={write('gwCenter.managers.deleteTitle')}
      subtitle={watchlist && `${watchlist.name} · ${getCount(watchlist.nbItems ?? 0)}`}
      explanation={write('gwCenter.managers.deleteConfirmation')}
      actionButtonTitle={write('buttons.delete')}
      action={() => dispatch(remove)}
      closeModal={() => goBack()}
    />
  );
};
