import { useNavigation } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect } from 'react';
import { SportSelector } from '@/components/filters/SportSelector';
import { WatchlistPrivacyPicker } from '@/components/watchlists/WatchlistPrivacyPicker';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import type { ScreenProps } from '@/navigation/routeParameters';
import { pushInTab } from '@/platform/navigation';
import { useGetPlayerInfoQuery } from '@/store/players/playersApi';
import { selectPlayerById } from '@/store/players/selectors';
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
import { setPlayerSport, setWatchListSport } from '@/store/watchlists/watchlistPageSlice';
import { WatchlistForm } from './WatchlistForm';

/**
 * The new list shows above the page from which it was made: that closes the sheet, too. Whoever has closed it before is
 * busy with something else, such as the next list.
 */
const createAndOpen =
  (playerId: string | undefined, isShown: () => boolean): PlainOperation<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!(await dispatch(createWatchlist(playerId)))) return false;
    const watchlistId = selectCreatedWatchlistId(getState());
    if (watchlistId && isShown()) pushInTab('WatchlistPage', { watchlistId });
    return true;
  };

/** Makes a watchlist. If a player is given, it holds him from the start, and takes his sport. */
export const CreateWatchlistModal = ({ route }: ScreenProps<'CreateWatchlistModal'>) => {
  const { playerId, playerName, sport } = route.params ?? {};
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const write = useWrite();
  const goBack = useGoBack();
  const { isFocused } = useNavigation();
  const name = useAppSelector(selectNewWatchlistName);
  // While it is not known, the server will say.
  const isFull = useAppSelector(selectCanCreateNewPlayersWatchlist) === false;
  const knownSport = useAppSelector((state) => selectPlayerById(state, playerId ?? '')?.Sport);
  const playerSport = sport || knownSport || null;
  // The roster's prices don't tell it, and a list keeps the sport that it begins with.
  const { isFetching: isSportAwaited } = useGetPlayerInfoQuery(playerId && !playerSport ? { playerId } : skipToken);
  useEffect(() => {
    dispatch(setPlayerSport(playerSport));
    return () => void dispatch(setPlayerSport(null));
  }, [dispatch, playerSport]);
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
      save={() => dispatch(createAndOpen(playerId, isFocused))}
      close={() => goBack()}
      isWaiting={isSportAwaited}
      refusal={isFull && <SmallEmptyState icon="pin" text={write('watchlists.watchlistPage.limitReached')} />}
    >
      <SportSelector
        disabled={isSportAwaited}
        selectedItemSelector={selectWatchListSport}
        onPress={(chosen) => dispatch(setWatchListSport(chosen))}
      />
      <WatchlistPrivacyPicker
        privacySelectorFunction={selectNewWatchlistPrivacy}
        onPressItem={(privacy) => dispatch(setNewWatchlistPrivacy(privacy))}
      />
    </WatchlistForm>
  );
};
