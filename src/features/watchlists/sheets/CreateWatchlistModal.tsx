import { useEffect } from 'react';
import { SportSelector } from '@/components/filters/SportSelector';
import { WatchlistPrivacyPicker } from '@/components/watchlists/WatchlistPrivacyPicker';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import type { ScreenProps } from '@/navigation/routeParameters';
import { navigateInTab } from '@/platform/navigation';
import { useAppDispatch, useAppSelector, type PlainOperation } from '@/store/store';
import { getCanCreateNewWatchlist } from '@/store/watchlists/listOperations';
import { createWatchlist } from '@/store/watchlists/operations';
import { selectCreatedWatchlistId, selectWatchListSport } from '@/store/watchlists/pageSelectors';
import {
  resetNewWatchlistModal,
  setNewWatchlistName,
  setNewWatchlistPrivacy,
} from '@/store/watchlists/scoutWatchlistsSlice';
import {
  selectCanCreateNewPlayersWatchlist,
  selectNewWatchlistName,
  selectNewWatchlistPrivacy,
} from '@/store/watchlists/tabSelectors';
import { setWatchListSport } from '@/store/watchlists/watchlistPageSlice';
import { WatchlistForm } from './WatchlistForm';

/** The new list shows in the scout tab, wherever it was made: that closes the sheet, too. */
const createAndOpen =
  (playerId?: string): PlainOperation<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!(await dispatch(createWatchlist(playerId)))) return false;
    const watchlistId = selectCreatedWatchlistId(getState());
    if (watchlistId) navigateInTab('ScoutNavigator', 'WatchlistPage', { watchlistId });
    return true;
  };

/** Makes a watchlist, which holds a player from the start if one is given. */
export const CreateWatchlistModal = ({ route }: ScreenProps<'CreateWatchlistModal'>) => {
  const { playerId, playerName } = route.params ?? {};
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const write = useWrite();
  const goBack = useGoBack();
  const name = useAppSelector(selectNewWatchlistName);
  // While it is not known, the server will say.
  const isFull = useAppSelector(selectCanCreateNewPlayersWatchlist) === false;
  useEffect(() => {
    void dispatch(getCanCreateNewWatchlist());
    return () => void dispatch(resetNewWatchlistModal());
  }, [dispatch]);
  return (
    <WatchlistForm
      title={translate('watchlists.watchlistPage.createPlayerWatchlist')}
      subtitle={playerName && `${translate('utils.with')} ${playerName}`}
      name={name}
      setName={(text) => dispatch(setNewWatchlistName(text))}
      buttonTitle={translate('buttons.create')}
      save={() => dispatch(createAndOpen(playerId))}
      close={() => goBack()}
      refusal={isFull && <SmallEmptyState icon="pin" text={write('watchlists.watchlistPage.limitReached')} />}
    >
      <SportSelector
        selectedItemSelector={selectWatchListSport}
        onPress={(sport) => dispatch(setWatchListSport(sport))}
      />
      <WatchlistPrivacyPicker
        privacySelectorFunction={selectNewWatchlistPrivacy}
        onPressItem={(privacy) => dispatch(setNewWatchlistPrivacy(privacy))}
      />
    </WatchlistForm>
  );
};
