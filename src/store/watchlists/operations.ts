import {
  DELETE_WATCHLIST_ENDPOINT,
  GET_IS_IN_PLAYERS_WATCHLISTS_ENDPOINT,
  GET_WATCHLIST_OVERVIEW_ENDPOINT,
  POST_ADD_WATCHLIST_ITEMS_ENDPOINT,
  POST_CREATE_WATCHLIST_ENDPOINT,
  POST_ENABLE_WATCHLIST_ENDPOINT,
  POST_PIN_WATCHLIST_ENDPOINT,
  POST_REMOVE_WATCHLIST_ITEMS_ENDPOINT,
  POST_UNPIN_WATCHLIST_ENDPOINT,
  PUT_EDIT_WATCHLIST_ENDPOINT,
  WATCHLIST_ON_ID_SEGMENT,
} from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { currentSession } from '@/api/session';
import { withValues } from '@/api/withValues';
import { WatchlistPrivacy, WatchlistTypes } from '@/constants/watchlists';
import type { WatchlistAnswer, WatchlistRecord } from '@/records/watchlists';
import { operation } from '@/store/operation';
import { getWatchlistsGlimpse } from '@/store/scouting/operations';
import { selectWatchlistsGlimpseIds } from '@/store/scouting/selectors';
import type { AppDispatch, PlainOperation, RootState } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { tell } from '@/store/utils/tell';
import { forgetFavorites, setFavoritePlayer } from './favoritePlayersSlice';
import {
  changeLists,
  findNewWatchlist,
  getCanCreateNewWatchlist,
  getFollowedWatchlists,
  getOwnedWatchlists,
} from './listOperations';
import * as types from './operationTypes';
import { getWatchlist } from './pageOperations';
import { getWatchlistPlayers } from './pagePlayers';
import { selectWatchListSport } from './pageSelectors';
import { setCommunityWatchlists, setFollowedWatchlistsIds } from './scoutWatchlistsSlice';
import { selectWatchlistById, selectWatchlistIsFollowed } from './selectors';
import {
  selectCommunityWatchlists,
  selectEditWatchlistName,
  selectEditWatchlistPrivacy,
  selectFollowedWatchlistsIds,
  selectNewWatchlistName,
  selectNewWatchlistPrivacy,
} from './tabSelectors';
import { setCreatedWatchlistId } from './watchlistPageSlice';
import { removeWatchlist, setWatchlist, updateWatchlist } from './watchlistsSlice';

/** Whether the server has agreed. What it refuses is told. */
type Change = PlainOperation<Promise<boolean>>;
const running = new Map<string, Promise<boolean>>();

/** A second press before the answer is the same wish: it shares the first one's end. */
const once =
  (wish: string, run: (dispatch: AppDispatch, getState: () => RootState) => Promise<boolean>): Change =>
  (dispatch, getState) => {
    const own = `${currentSession()} ${wish}`;
    const begun = running.get(own) ?? run(dispatch, getState).finally(() => running.delete(own));
    running.set(own, begun);
    return begun;
  };

const postOn = (watchlistId: string, end: string, body: unknown = {}) => ({
  endpoint: WATCHLIST_ON_ID_SEGMENT + encodeURIComponent(watchlistId) + end,
  method: RestMethods.Post,
  body,
});

/** Deleted or no longer followed, a list leaves the overview, and another one may take its place. */
const updateGlimpse =
  (watchlistId: string): PlainOperation<void> =>
  (dispatch, getState) => {
    if (selectWatchlistsGlimpseIds(getState()).includes(watchlistId)) void dispatch(getWatchlistsGlimpse());
  };

/** Makes a list from the form, and puts a player into it if one is named. The page state then knows its id. */
export const createWatchlist =
  (playerId = ''): Change =>
  (dispatch, getState) => {
    const state = getState();
    const body = {
      name: selectNewWatchlistName(state),
      privacy: selectNewWatchlistPrivacy(state),
      sport: selectWatchListSport(state),
      type: WatchlistTypes.Player,
    };
    const create = async () => {
      const findDone = () => findNewWatchlist(state, body);
      const request = { endpoint: POST_CREATE_WATCHLIST_ENDPOINT, method: RestMethods.Post, body, findDone };
      const result = await dispatch(changeLists<WatchlistRecord>(request));
      if (!result) return false;
      void dispatch(getOwnedWatchlists());
      const created = recordOf(result);
      if (!created?.id) {
        dispatch(tell('errors.saveFailed')); // nothing can be put into it
        return false;
      }
      dispatch(setCreatedWatchlistId(created.id));
      dispatch(setWatchlist({ ...created, isOwned: true }));
      if (playerId) await dispatch(addPlayerToWatchlist(playerId, created.id));
      void dispatch(getWatchlistsGlimpse());
      return true;
    };
    return dispatch(once(`create ${playerId} ${JSON.stringify(body)}`, create));
  };

/** Gives a list the name and the privacy of the form. */
export const editWatchlist =
  (watchlistId: string): Change =>
  async (dispatch, getState) => {
    const state = getState();
    const changes = { name: selectEditWatchlistName(state), privacy: selectEditWatchlistPrivacy(state) };
    const endpoint = PUT_EDIT_WATCHLIST_ENDPOINT + encodeURIComponent(watchlistId);
    if (!(await dispatch(changeLists({ endpoint, method: RestMethods.Put, body: changes })))) return false;
    if (changes.privacy === WatchlistPrivacy.Private) {
      const others = selectCommunityWatchlists(getState()).filter(({ id }) => id !== watchlistId);
      dispatch(setCommunityWatchlists(others));
    }
    dispatch(updateWatchlist({ id: watchlistId, changes }));
    return true;
  };

export const deleteWatchlist =
  (watchlistId: string): Change =>
  async (dispatch) => {
    const endpoint = DELETE_WATCHLIST_ENDPOINT + encodeURIComponent(watchlistId);
    if (!(await dispatch(changeLists({ endpoint, method: RestMethods.Delete })))) return false;
    dispatch(removeWatchlist(watchlistId));
    dispatch(forgetFavorites());
    dispatch(updateGlimpse(watchlistId));
    return true;
  };

/** Brings a disabled list back. */
export const enableWatchlist =
  (watchlistId: string): Change =>
  async (dispatch) => {
    // Where it takes the last free place, a second request would be refused.
    const findDone = async () => {
      const endpoint = GET_WATCHLIST_OVERVIEW_ENDPOINT + encodeURIComponent(watchlistId);
      const watchlist = recordOf(await QBApi<WatchlistAnswer>({ endpoint }))?.watchlist;
      return watchlist && (watchlist.enabled ? watchlist : null);
    };
    const request = { ...postOn(watchlistId, POST_ENABLE_WATCHLIST_ENDPOINT), findDone };
    if (!(await dispatch(changeLists<WatchlistRecord>(request)))) return false;
    dispatch(updateWatchlist({ id: watchlistId, changes: { enabled: true } }));
    void dispatch(getCanCreateNewWatchlist());
    return true;
  };

export const togglePinWatchlist = operation(
  types.togglePinWatchlist,
  async ({ isPinned, watchlistId }, { dispatch, rejectWithValue }) => {
    const path = isPinned ? POST_UNPIN_WATCHLIST_ENDPOINT : POST_PIN_WATCHLIST_ENDPOINT;
    const request = { endpoint: withValues(path, { watchlistId }), method: RestMethods.Post };
    if (!(await dispatch(changeLists(request)))) return rejectWithValue('The server has refused it');
    return { watchlistId, isPinned: !isPinned };
  },
);

/** Follows a list, or no longer. */
export const toggleFollowWatchlist = (watchlistId: string) =>
  once(`follow ${watchlistId}`, async (dispatch, getState) => {
    const isFollowed = !selectWatchlistIsFollowed(getState(), watchlistId);
    const watchlist = selectWatchlistById(getState(), watchlistId);
    if (!watchlist) {
      console.error(`[${isFollowed ? 'followWatchlist' : 'unfollowWatchlist'}] no watchlist`);
      return false;
    }
    const request = postOn(watchlistId, isFollowed ? '/follow' : '/unfollow');
    const result = await dispatch(changeLists<WatchlistRecord>(request));
    if (!result) return false;
    const { nbFollowers } = watchlist;
    const counted = nbFollowers !== undefined && { nbFollowers: Math.max(0, nbFollowers + (isFollowed ? 1 : -1)) };
    dispatch(updateWatchlist({ id: watchlistId, changes: { ...recordOf(result), ...counted, isFollowed } }));
    if (isFollowed) {
      void dispatch(getFollowedWatchlists());
      void dispatch(getWatchlistsGlimpse());
    } else {
      const others = selectFollowedWatchlistsIds(getState()).filter((id) => id !== watchlistId);
      dispatch(setFollowedWatchlistsIds(others));
      dispatch(updateGlimpse(watchlistId));
    }
    return true;
  });

/** Puts a player into a list, or takes him out of it. */
const changePlayers =
  (watchlistId: string, end: string, playerId: string): Change =>
  async (dispatch) => {
    const result = await dispatch(changeLists<{ status?: string }>(postOn(watchlistId, end, [playerId])));
    if (!result) return false;
    if (recordOf(result)?.status === 'success') return true;
    const name =
      end === POST_ADD_WATCHLIST_ITEMS_ENDPOINT
        ? '[addPlayerToWatchlist] cannot add'
        : '[removePlayerFromWatchlist] cannot remove';
    console.error(`${name} player`, result.status);
    dispatch(tell('errors.saveFailed'));
    return false;
  };

/** Lets a list have other players on the screen. Its open pages ask for them. */
const keepPlayers =
  (watchlistId: string, added: 1 | -1, changePlayersIds: (ids: string[]) => string[]): PlainOperation<void> =>
  (dispatch, getState) => {
    const watchlist = selectWatchlistById(getState(), watchlistId);
    if (watchlist) {
      const changes = {
        nbItems: (watchlist.nbItems ?? 0) + added,
        playersIds: changePlayersIds(watchlist.playersIds ?? []),
        updated: new Date().toISOString(),
      };
      dispatch(updateWatchlist({ id: watchlistId, changes }));
    }
    const open = Object.entries(getState().watchlistPage.pages).filter(([, page]) => page.watchlistId === watchlistId);
    for (const [routeId] of open) void dispatch(getWatchlistPlayers({ routeId }));
    if (open.length) void dispatch(getWatchlist(watchlistId));
  };
export const locallyAddPlayerToWatchlist = (playerId: string, watchlistId: string) =>
  keepPlayers(watchlistId, 1, (ids) => [...ids, playerId]);
export const locallyRemovePlayerFromWatchlist = (playerId: string, watchlistId: string) =>
  keepPlayers(watchlistId, -1, (ids) => ids.filter((id) => id !== playerId));

export const addPlayerToWatchlist = (playerId: string, watchlistId: string) =>
  once(`add ${playerId} ${watchlistId}`, async (dispatch) => {
    if (!(await dispatch(changePlayers(watchlistId, POST_ADD_WATCHLIST_ITEMS_ENDPOINT, playerId)))) return false;
    dispatch(setFavoritePlayer({ id: playerId, isFavorite: true }));
    dispatch(locallyAddPlayerToWatchlist(playerId, watchlistId));
    return true;
  });
export const removePlayerFromWatchlist = (playerId: string, watchlistId: string) =>
  once(`remove ${playerId} ${watchlistId}`, async (dispatch) => {
    if (!(await dispatch(changePlayers(watchlistId, POST_REMOVE_WATCHLIST_ITEMS_ENDPOINT, playerId)))) return false;
    void dispatch(getPlayerFavoriteStatus(playerId)); // another list may hold him too
    dispatch(locallyRemovePlayerFromWatchlist(playerId, watchlistId));
    return true;
  });
/** Puts a player into a list, or takes him out of it. */
export const togglePlayerInWatchlist =
  (playerId: string, watchlistId: string): Change =>
  async (dispatch, getState) => {
    const isInside = selectWatchlistById(getState(), watchlistId)?.playersIds?.includes(playerId);
    return dispatch((isInside ? removePlayerFromWatchlist : addPlayerToWatchlist)(playerId, watchlistId));
  };

/**
 * Asks whether a player is in one of the manager's watchlists. Signing out empties the flags, and the hearts that are
 * still on their way out would ask for theirs.
 */
export const getPlayerFavoriteStatus = operation(
  types.getPlayerFavoriteStatus,
  async (playerId, { rejectWithValue }) => {
    const endpoint = GET_IS_IN_PLAYERS_WATCHLISTS_ENDPOINT + encodeURIComponent(playerId);
    const result = await QBApi<boolean>({ endpoint });
    return hasError(result) ? rejectWithValue(String(result.error)) : result.data;
  },
  { condition: (playerId, { getState }) => !!playerId && selectIsConnected(getState()) },
);
