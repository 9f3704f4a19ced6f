import { useEffect } from 'react';
import { WatchlistPrivacyPicker } from '@/components/watchlists/WatchlistPrivacyPicker';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/store/store';
import { editWatchlist } from '@/store/watchlists/operations';
import {
  resetEditWatchlistModal,
  setEditWatchlistName,
  setEditWatchlistPrivacy,
} from '@/store/watchlists/scoutWatchlistsSlice';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { selectEditWatchlistName, selectEditWatchlistPrivacy } from '@/store/watchlists/tabSelectors';
import { WatchlistForm } from './WatchlistForm';

const initializeForm =
  (watchlistId: string): AppThunk<void> =>
  (dispatch, getState) => {
    const watchlist = selectWatchlistById(getState(), watchlistId);
    if (!watchlist) return;
    dispatch(setEditWatchlistName(watchlist.name ?? '')); // the response may not include a name
    dispatch(setEditWatchlistPrivacy(watchlist.privacy));
  };

export const EditPlayersWatchlistModal = ({ route }: ScreenProps<'EditWatchlistModal'>) => {
  const { watchlistId } = route.params;
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const goBack = useGoBack();
  const name = useAppSelector(selectEditWatchlistName);
  useEffect(() => {
    dispatch(initializeForm(watchlistId));
    return () => void dispatch(resetEditWatchlistModal());
  }, [dispatch, watchlistId]);
  return (
    <WatchlistForm
      title={translate('watchlists.watchlistPage.editWatchlist')}
      name={name}
      setName={(text) => dispatch(setEditWatchlistName(text))}
      buttonTitle={translate('buttons.update')}
      save={() => dispatch(editWatchlist(watchlistId))}
      close={() => goBack()}
    >
      <WatchlistPrivacyPicker
        privacySelectorFunction={selectEditWatchlistPrivacy}
        onPressItem={(privacy) => dispatch(setEditWatchlistPrivacy(privacy))}
      />
    </WatchlistForm>
  );
};
