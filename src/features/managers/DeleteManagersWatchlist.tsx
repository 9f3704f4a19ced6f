import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { deleteManagersWatchList, withNewManagers } from '@/store/results/managersWatchlistChanges';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { upperFirst } from '@/utils/upperFirst';
import { useManagersCount } from './useManagersCount';

export const DeleteManagersWatchlist = ({ route: { params } }: ScreenProps<'DeleteManagerWatchListModal'>) => {
  const { id: watchlistId = '' } = params;
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const getCount = useManagersCount();
  const watchlist = useAppSelector((state) => selectWatchlistById(state, watchlistId));
  const remove = withNewManagers(async (run) =>
    deleteManagersWatchList.fulfilled.match(await run(deleteManagersWatchList({ watchlistId }))),
  );
  return (
    <ConfirmDialogSheet
      title={upperFirst(translate('gwCenter.managers.deleteTitle'))}
      subtitle={watchlist && `${watchlist.name} · ${getCount(watchlist.nbItems)}`}
      explanation={upperFirst(translate('gwCenter.managers.deleteConfirmation'))}
      actionButtonTitle={upperFirst(translate('buttons.delete'))}
      action={() => void dispatch(remove)}
      closeModal={() => goBack('DeleteManagerWatchListModal')}
    />
  );
};
