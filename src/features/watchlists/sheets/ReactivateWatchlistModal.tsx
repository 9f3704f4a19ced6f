import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { enableWatchlist } from '@/store/watchlists/operations';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { upperFirst } from '@/utils/upperFirst';

export const ReactivateWatchlistModal = ({ route }: ScreenProps<'ReactivateWatchlistModal'>) => {
  const { watchlistId } = route.params;
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const t = useT();
  const goBack = useGoBack();
  const name = useAppSelector((state) => selectWatchlistById(state, watchlistId)?.name) ?? '';
  return (
    <ConfirmDialogSheet
      title={upperFirst(name)}
      explanation={translate('watchlists.reactivateWatchlist.confirmation')}
      actionButtonTitle={t('watchlists.watchlistOptions.reactivate')}
      action={() => dispatch(enableWatchlist(watchlistId))}
      closeModal={() => goBack()}
    />
  );
};
