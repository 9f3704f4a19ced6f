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
import { fillPathPlaceholders } from '@/api/fillPathPlaceholders';
import { hasError, QBApi, getData, RestMethods } from '@/api/QBApi';
import { getSessionId } from '@/api/session';
import { WatchlistPrivacy, WatchlistTypes } from '@/constants/watchlists';
import type { WatchlistResponse, WatchlistRecord } from '@/records/watchlists';
import { createOperation } from '@/store/createOperation';
import { trackChange } from '@/store/createQueue';
import { markAsChanged } from '@/store/latestRequest';
import { getWatchlistsGlimpse } from '@/store/scouting/operations';
import { selectWatchlistsGlimpseIds } from '@/store/scouting/selectors';
import type { AppDispatch, AppThunk, RootState } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { showMessage } from '@/store/utils/messages';
import { clearFavorites, setFavoritePlayer } from './favoritePlayersSlice';
import {
  sendPlayerWatchlistChange,
  fetchCreatedWatchlist,
  getCanCreateNewWatchlist,
  getFollowedWatchlists,
  getOwnedWatchlists,
  WATCHLIST_CHANGES_KEY,
} from './listOperations';
import * as types from './operationTypes';
import { getWatchlist, getWatchlistRequestKey } from './pageOperations';
import { getWatchlistPlayers } from './pagePlayers';
import { selectWatchListSport } from './pageSelectors';
import { addWatchlistId, setCommunityWatchlists, setFollowedWatchlistsIds } from './scoutWatchlistsSlice';
import { selectWatchlistById, selectWatchlistIsFollowed } from './selectors';
import {
  selectCommunityWatchlists,
  selectEditWatchlistName,
  selectEditWatchlistPrivacy,
  selectFollowedWatchlistsIds,
  selectNewWatchlistName,
  selectNewWatchlistPrivacy,
} from './tabSelectors';
import { removePlayerFromPages, setCreatedWatchlistId } from './watchlistPageSlice';
import {
  removeWatchlist,
  setPlayerInWatchlist,
  setWatchlist,
  updateWatchlist,
  upsertWatchlists,
} from './watchlistsSlice';

/** Sends a change to the server and resolves to whether it was accepted. If not, an error message is shown. */
type ChangeThunk = AppThunk<Promise<boolean>>;
const pendingChanges = new Map<string, Promise<boolean>>();

/** Runs a change, unless the same change is still pending. In that case, the pending request is returned. */
const deduplicateChange =
  (key: string, run: (dispatch: AppDispatch, getState: () => RootState) => Promise<boolean>): ChangeThunk =>
  (dispatch, getState) => {
    const sessionKey = `${getSessionId()} ${key}`;
    const pendingChange =
      pendingChanges.get(sessionKey) ?? run(dispatch, getState).finally(() => pendingChanges.delete(sessionKey));
    pendingChanges.set(sessionKey, pendingChange);
    return pendingChange;
  };

const createWatchlistPostRequest = (watchlistId: string, suffix: string, body: unknown = {}) => ({
  endpoint: WATCHLIST_ON_ID_SEGMENT + encodeURIComponent(watchlistId) + suffix,
  method: RestMethods.Post,
  body,
});

/**
 * Refetches the watchlists in the scouting overview if it shows the deleted or unfollowed watchlist, because another
 * watchlist may take its place.
 */
const refetchWatchlistsGlimpseIfShown =
  (watchlistId: string): AppThunk<void> =>
  (dispatch, getState) => {
    if (selectWatchlistsGlimpseIds(getState()).includes(watchlistId)) void dispatch(getWatchlistsGlimpse());
  };

/**
 * Creates a watchlist from the form and adds the given player, if any. The new id is stored in `createdWatchlistId`.
 */
export const createWatchlist =
  (playerId = ''): ChangeThunk =>
  (dispatch, getState) => {
    const state = getState();
    const body = {
      name: selectNewWatchlistName(state),
      privacy: selectNewWatchlistPrivacy(state),
      sport: selectWatchListSport(state),
      type: WatchlistTypes.Player,
    };
    const create = async () => {
      const findResult = () => fetchCreatedWatchlist(state, body);
      const request = { endpoint: POST_CREATE_WATCHLIST_ENDPOINT, method: RestMethods.Post, body, findResult };
      const result = await dispatch(sendPlayerWatchlistChange<WatchlistRecord>(request));
      if (!result) return false;
      const createdWatchlist = getData(result);
      if (!createdWatchlist?.id) {
        void dispatch(getOwnedWatchlists());
        dispatch(showMessage('errors.saveFailed')); // without an id, no players can be added
        return false;
      }
      dispatch(setCreatedWatchlistId(createdWatchlist.id));
      dispatch(setWatchlist({ ...createdWatchlist, isOwned: true, playersIds: [] }));
      dispatch(addWatchlistId({ list: 'ownedWatchlistsIds', id: createdWatchlist.id }));
      // Refetching earlier could count the player twice.
      if (playerId) await dispatch(addPlayerToWatchlist(playerId, createdWatchlist.id));
      void dispatch(getOwnedWatchlists());
      void dispatch(getWatchlistsGlimpse());
      return true;
    };
    const key = `create ${playerId} ${JSON.stringify(body)}`;
    // The player's watchlists are only offered after the player has been added to the new one.
    return dispatch(deduplicateChange(key, () => trackChange(create(), WATCHLIST_CHANGES_KEY)));
  };

/** Saves the name and privacy from the form. */
export const editWatchlist =
  (watchlistId: string): ChangeThunk =>
  async (dispatch, getState) => {
    const state = getState();
    const changes = { name: selectEditWatchlistName(state), privacy: selectEditWatchlistPrivacy(state) };
    const endpoint = PUT_EDIT_WATCHLIST_ENDPOINT + encodeURIComponent(watchlistId);
    if (!(await dispatch(sendPlayerWatchlistChange({ endpoint, method: RestMethods.Put, body: changes }))))
      return false;
    if (changes.privacy === WatchlistPrivacy.Private) {
      const others = selectCommunityWatchlists(getState()).filter(({ id }) => id !== watchlistId);
      dispatch(setCommunityWatchlists(others));
    }
    dispatch(updateWatchlist({ id: watchlistId, changes }));
    return true;
  };

export const deleteWatchlist =
  (watchlistId: string): ChangeThunk =>
  async (dispatch) => {
    const endpoint = DELETE_WATCHLIST_ENDPOINT + encodeURIComponent(watchlistId);
    if (!(await dispatch(sendPlayerWatchlistChange({ endpoint, method: RestMethods.Delete })))) return false;
    dispatch(removeWatchlist(watchlistId));
    dispatch(clearFavorites());
    dispatch(refetchWatchlistsGlimpseIfShown(watchlistId));
    return true;
  };

export const enableWatchlist =
  (watchlistId: string): ChangeThunk =>
  async (dispatch) => {
    // If the response is lost, checks whether the watchlist is already enabled. Repeating the request could fail,
    // because the first one may have taken the last free slot.
    const findResult = async () => {
      const endpoint = GET_WATCHLIST_OVERVIEW_ENDPOINT + encodeURIComponent(watchlistId);
      const watchlist = getData(await QBApi<WatchlistResponse>({ endpoint }))?.watchlist;
      return watchlist && (watchlist.enabled ? watchlist : null);
    };
    const request = { ...createWatchlistPostRequest(watchlistId, POST_ENABLE_WATCHLIST_ENDPOINT), findResult };
    if (!(await dispatch(sendPlayerWatchlistChange<WatchlistRecord>(request)))) return false;
    dispatch(updateWatchlist({ id: watchlistId, changes: { enabled: true } }));
    void dispatch(getCanCreateNewWatchlist());
    return true;
  };

export const togglePinWatchlist = createOperation(
  types.togglePinWatchlist,
  async ({ isPinned, watchlistId }, { dispatch, rejectWithValue }) => {
    const path = isPinned ? POST_UNPIN_WATCHLIST_ENDPOINT : POST_PIN_WATCHLIST_ENDPOINT;
    const endpoint = fillPathPlaceholders(path, { watchlistId });
    const request = { endpoint, method: RestMethods.Post, queueKey: watchlistId };
    if (!(await dispatch(sendPlayerWatchlistChange(request)))) return rejectWithValue('The server has refused it');
    return { watchlistId, isPinned: !isPinned };
  },
);

export const toggleFollowWatchlist = (watchlistId: string) =>
  deduplicateChange(`follow ${watchlistId}`, async (dispatch, getState) => {
    const isFollowed = !selectWatchlistIsFollowed(getState(), watchlistId);
    const watchlist = selectWatchlistById(getState(), watchlistId);
    if (!watchlist) {
      console.error(`[${isFollowed ? 'followWatchlist' : 'unfollowWatchlist'}] no watchlist`);
      return false;
    }
    const request = createWatchlistPostRequest(watchlistId, isFollowed ? '/follow' : '/unfollow');
    const result = await dispatch(sendPlayerWatchlistChange<WatchlistRecord>(request));
    if (!result) return false;
    const { nbFollowers } = watchlist;
    const followerChange = nbFollowers !== undefined && {
      nbFollowers: Math.max(0, nbFollowers + (isFollowed ? 1 : -1)),
    };
    dispatch(updateWatchlist({ id: watchlistId, changes: { ...getData(result), ...followerChange, isFollowed } }));
    if (isFollowed) {
      dispatch(addWatchlistId({ list: 'followedWatchlistsIds', id: watchlistId }));
      void dispatch(getFollowedWatchlists());
      void dispatch(getWatchlistsGlimpse());
    } else {
      const others = selectFollowedWatchlistsIds(getState()).filter((id) => id !== watchlistId);
      dispatch(setFollowedWatchlistsIds(others));
      dispatch(refetchWatchlistsGlimpseIfShown(watchlistId));
    }
    return true;
  });

/** Adds a player to a watchlist or removes them from it, depending on the `suffix` of the endpoint. */
const addOrRemovePlayer =
  (watchlistId: string, suffix: string, playerId: string): ChangeThunk =>
  async (dispatch) => {
    const result = await dispatch(
      sendPlayerWatchlistChange<{ status?: string }>(createWatchlistPostRequest(watchlistId, suffix, [playerId])),
    );
    if (!result) return false;
    if (getData(result)?.status === 'success') return true;
    const errorPrefix =
      suffix === POST_ADD_WATCHLIST_ITEMS_ENDPOINT
        ? '[addPlayerToWatchlist] cannot add'
        : '[removePlayerFromWatchlist] cannot remove';
    console.error(`${errorPrefix} player`, result.status);
    dispatch(showMessage('errors.saveFailed'));
    return false;
  };

/** Stores that a watchlist now includes a player or no longer does, and refetches the watchlist's open pages. */
const applyPlayerChange =
  (playerId: string, watchlistId: string, isIncluded: boolean): AppThunk<void> =>
  (dispatch, getState) => {
    const watchlist = selectWatchlistById(getState(), watchlistId);
    if (watchlist) {
      const changes = {
        nbItems: (watchlist.nbItems ?? 0) + (isIncluded ? 1 : -1),
        updated: new Date().toISOString(),
      };
      // Unlike `updateWatchlist`, this isn't applied again after a response, which may contain a newer count.
      dispatch(upsertWatchlists([{ ...watchlist, ...changes }]));
      dispatch(setPlayerInWatchlist({ playerId, watchlistId, isIncluded }));
    }
    if (!isIncluded) dispatch(removePlayerFromPages({ playerId, watchlistId }));
    const openPages = Object.entries(getState().watchlistPage.pages).filter(
      ([, page]) => page.watchlistId === watchlistId,
    );
    for (const [routeId] of openPages) void dispatch(getWatchlistPlayers({ routeId }));
    // A page that has closed may still be waiting for a response, which would restore the old count.
    if (openPages.length) void dispatch(getWatchlist(watchlistId));
    else markAsChanged(getWatchlistRequestKey(watchlistId));
  };
export const locallyAddPlayerToWatchlist = (playerId: string, watchlistId: string) =>
  applyPlayerChange(playerId, watchlistId, true);
export const locallyRemovePlayerFromWatchlist = (playerId: string, watchlistId: string) =>
  applyPlayerChange(playerId, watchlistId, false);

export const addPlayerToWatchlist = (playerId: string, watchlistId: string) =>
  deduplicateChange(`add ${playerId} ${watchlistId}`, async (dispatch) => {
    if (!(await dispatch(addOrRemovePlayer(watchlistId, POST_ADD_WATCHLIST_ITEMS_ENDPOINT, playerId)))) return false;
    dispatch(setFavoritePlayer({ id: playerId, isFavorite: true }));
    dispatch(locallyAddPlayerToWatchlist(playerId, watchlistId));
    return true;
  });
export const removePlayerFromWatchlist = (playerId: string, watchlistId: string) =>
  deduplicateChange(`remove ${playerId} ${watchlistId}`, async (dispatch) => {
    if (!(await dispatch(addOrRemovePlayer(watchlistId, POST_REMOVE_WATCHLIST_ITEMS_ENDPOINT, playerId)))) return false;
    void dispatch(getPlayerFavoriteStatus(playerId)); // the player may still be in another watchlist
    dispatch(locallyRemovePlayerFromWatchlist(playerId, watchlistId));
    return true;
  });
/** Adds a player to a watchlist, or removes them if they are already in it. */
export const togglePlayerInWatchlist =
  (playerId: string, watchlistId: string): ChangeThunk =>
  async (dispatch, getState) => {
    const isIncluded = selectWatchlistById(getState(), watchlistId)?.playersIds?.includes(playerId);
    return dispatch((isIncluded ? removePlayerFromWatchlist : addPlayerToWatchlist)(playerId, watchlistId));
  };

/** Fetches whether a player is in one of the user's watchlists. Does nothing while the user is signed out. */
export const getPlayerFavoriteStatus = createOperation(
  types.getPlayerFavoriteStatus,
  async (playerId, { rejectWithValue }) => {
    const endpoint = GET_IS_IN_PLAYERS_WATCHLISTS_ENDPOINT + encodeURIComponent(playerId);
    const result = await QBApi<boolean>({ endpoint });
    return hasError(result) ? rejectWithValue(String(result.error)) : result.data;
  },
  { condition: (playerId, { getState }) => !!playerId && selectIsConnected(getState()) },
);
