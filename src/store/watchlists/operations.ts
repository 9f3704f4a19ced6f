import { GET_IS_IN_PLAYERS_WATCHLISTS_ENDPOINT } from '@/api/endpoints';
import { hasError, QBApi } from '@/api/QBApi';
import type { PlainOperation } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { setFavoritePlayer } from './favoritePlayersSlice';

/** Asks whether a player is in one of the manager's watchlists. */
export const getPlayerFavoriteStatus =
  (playerId: string): PlainOperation =>
  async (dispatch, getState) => {
    if (!playerId) return console.error('[getPlayerFavoriteStatus] missing playerId');
    // Signing out empties the flags, and the hearts that are still on their way out would ask for theirs.
    if (!selectIsConnected(getState())) return;
    const endpoint = GET_IS_IN_PLAYERS_WATCHLISTS_ENDPOINT + encodeURIComponent(playerId);
    const result = await QBApi<boolean>({ endpoint });
    if (!hasError(result)) dispatch(setFavoritePlayer({ id: playerId, isFavorite: result.data }));
  };
