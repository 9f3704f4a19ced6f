import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { deleteManagersWatchList, refetchManagersAfter } from '@/store/results/managersWatchlistChanges';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { useFormatManagerCount } from './useFormatManagerCount';

export const DeleteManagersWatchlist = ({ route: { params } }: ScreenProps<'DeleteManagerWatchListModal'>) => {
  const { id: watchlistId = '' } = params;
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const formatManagerCount = useFormatManagerCount();
  const watchlist = useAppSelector((state) => selectWatchlistById(state, watchlistId));
  const deleteWatchlist = refetchManagersAfter(async (thunkDispatch) =>
    deleteManagersWatchList.fulfilled.match(await thunkDispatch(deleteManagersWatchList({ watchlistId }))),
  );
  return (
    <ConfirmDialogSheet
      title={t('gwCenter.managers.deleteTitle')}
      subtitle={watchlist && `${watchlist.name} · ${formatManagerCount(watchlist.nbItems ?? 0)}`}
      explanation={t('gwCenter.managers.deleteConfirmation')}
      actionButtonTitle={t('buttons.delete')}
      action={() => dispatch(deleteWatchlist)}
      closeModal={() => goBack()}
    />
  );
};
