import { useNavigation } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect } from 'react';
import { SportSelector } from '@/components/filters/SportSelector';
import { WatchlistPrivacyPicker } from '@/components/watchlists/WatchlistPrivacyPicker';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import type { ScreenProps } from '@/navigation/routeParameters';
import { pushInTab } from '@/platform/navigation';
import { useGetPlayerInfoQuery } from '@/store/players/playersApi';
import { selectPlayerById } from '@/store/players/selectors';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/store/store';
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
 * Creates the watchlist and opens its page, which also closes this modal. If the user has already closed the modal, the
 * page isn't opened.
 */
const createAndOpenWatchlist =
  (playerId: string | undefined, isModalFocused: () => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!(await dispatch(createWatchlist(playerId)))) return false;
    const watchlistId = selectCreatedWatchlistId(getState());
    if (watchlistId && isModalFocused()) pushInTab('WatchlistPage', { watchlistId });
    return true;
  };

/** Creates a watchlist. If a player is given, the watchlist starts with that player and their sport. */
export const CreateWatchlistModal = ({ route }: ScreenProps<'CreateWatchlistModal'>) => {
  const { playerId, playerName, sport } = route.params ?? {};
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const t = useT();
  const goBack = useGoBack();
  const { isFocused } = useNavigation();
  const name = useAppSelector(selectNewWatchlistName);
  // `false` until the response arrives, so that the user can still create a watchlist. The server also checks the
  // limit.
  const hasReachedLimit = useAppSelector(selectCanCreateNewPlayersWatchlist) === false;
  const storedSport = useAppSelector((state) => selectPlayerById(state, playerId ?? '')?.Sport);
  const playerSport = sport || storedSport || null;
  // Fetches the player's sport if it is unknown, for example for a card in a gallery's valuation. The sport must be
  // known before saving, because a watchlist's sport can't be changed later.
  const { isFetching: isLoadingSport } = useGetPlayerInfoQuery(playerId && !playerSport ? { playerId } : skipToken);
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
      save={() => dispatch(createAndOpenWatchlist(playerId, isFocused))}
      close={() => goBack()}
      isWaiting={isLoadingSport}
      unavailableState={
        hasReachedLimit && <SmallEmptyState icon="pin" text={t('watchlists.watchlistPage.limitReached')} />
      }
    >
      <SportSelector
        disabled={isLoadingSport}
        selectedItemSelector={selectWatchListSport}
        onPress={(selectedSport) => dispatch(setWatchListSport(selectedSport))}
      />
      <WatchlistPrivacyPicker
        privacySelectorFunction={selectNewWatchlistPrivacy}
        onPressItem={(privacy) => dispatch(setNewWatchlistPrivacy(privacy))}
      />
    </WatchlistForm>
  );
};
