import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useAppDispatch } from '@/store/store';
import { deleteWatchlist } from '@/store/watchlists/operations';
import { upperFirst } from '@/utils/upperFirst';

export const DeleteWatchlistModal = ({ route }: ScreenProps<'DeleteWatchlistModal'>) => {
  const { watchlistId, watchlistName } = route.params;
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const t = useT();
  const goBack = useGoBack();
  return (
    <ConfirmDialogSheet
      title={upperFirst(watchlistName)}
      explanation={translate('watchlists.deleteWatchlist.confirmation')}
      actionButtonTitle={t('buttons.delete')}
      action={() => dispatch(deleteWatchlist(watchlistId))}
      closeModal={() => goBack()}
    />
  );
};
