import {
  ADD_MANAGERS_WATCH_LIST,
  CREATE_MANAGERS_WATCH_LIST,
  DELETE_MANAGERS_WATCH_LIST,
  EDIT_MANAGERS_WATCH_LIST,
  POST_ADD_WATCHLIST_ITEMS_ENDPOINT,
  POST_REMOVE_WATCHLIST_ITEMS_ENDPOINT,
} from '@/api/endpoints';
import { getData, RestMethods } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import { WatchlistTypes } from '@/constants/watchlists';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import type { WatchlistRecord } from '@/records/watchlists';
import { createOperation } from '@/store/createOperation';
import { markAsChanged } from '@/store/latestRequest';
import type { AppThunk, RootState } from '@/store/store';
import { showMessage } from '@/store/utils/messages';
import { sendWatchlistChange, fetchCreatedWatchlist, WATCHLIST_CHANGES_KEY } from '@/store/watchlists/listOperations';
import { updateWatchlist } from '@/store/watchlists/watchlistsSlice';
import { getManagersPerformance } from './managersOperations';
import { selectEnabledManagerWatchlists } from './managersSelectors';
import type { ChosenManager } from './managersWatchlistEditorSlice';
import * as types from './operationTypes';

const { Post, Put, Delete } = RestMethods;

const getWatchlistBody = ({ managersWatchlistEditor: { name, privacy } }: RootState) => ({
  name,
  privacy,
  sport: Sports.Multi,
  type: WatchlistTypes.Manager,
});
const getManagerSlugs = (managers: readonly ChosenManager[]) => managers.map(({ Slug }) => Slug);

/** Adds or removes managers, depending on the endpoint's suffix. Resolves to whether the server accepted the change. */
const changeMembers =
  (watchlistId: string, suffix: string, managers: readonly ChosenManager[]): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const endpoint = `${ADD_MANAGERS_WATCH_LIST}/${encodeURIComponent(watchlistId)}${suffix}`;
    return (
      (await dispatch(sendWatchlistChange({ endpoint, method: Post, body: getManagerSlugs(managers) }))) !== undefined
    );
  };

/**
 * Creates the watchlist from the editor's state. If the server then fails to add the managers, the watchlist stays
 * empty.
 */
export const createManagersWatchList = createOperation(
  types.createManagersWatchList,
  async (_, { dispatch, getState, rejectWithValue }) => {
    const state = getState();
    const { selected } = state.managersWatchlistEditor;
    const body = getWatchlistBody(state);
    const findResult = () => fetchCreatedWatchlist(state, body);
    const request = { endpoint: CREATE_MANAGERS_WATCH_LIST, method: Post, body, findResult };
    const result = await dispatch(sendWatchlistChange<WatchlistRecord>(request));
    const watchlist = result && getData(result);
    if (!watchlist?.id) {
      if (result) dispatch(showMessage('errors.saveFailed'));
      return rejectWithValue('');
    }
    const areAdded =
      !selected.length || (await dispatch(changeMembers(watchlist.id, POST_ADD_WATCHLIST_ITEMS_ENDPOINT, selected)));
    const nbrManagersIds = areAdded ? selected.length : 0;
    // Only has an effect if the watchlists were refetched before the managers were added.
    dispatch(updateWatchlist({ id: watchlist.id, changes: { nbItems: nbrManagersIds } }));
    return { watchlist, nbrManagersIds };
  },
);

/** Saves the name and privacy, and removes the managers who are no longer chosen. */
export const editManagersWatchList = createOperation(
  types.editManagersWatchList,
  async ({ watchlistId }, { dispatch, getState, rejectWithValue }) => {
    const { selected, members } = getState().managersWatchlistEditor;
    const endpoint = `${EDIT_MANAGERS_WATCH_LIST}/${encodeURIComponent(watchlistId)}`;
    const result = await dispatch(
      sendWatchlistChange<WatchlistRecord>({ endpoint, method: Put, body: getWatchlistBody(getState()) }),
    );
    if (!result?.data || typeof result.data !== 'object') return rejectWithValue('');
    const { name, privacy } = result.data;
    dispatch(updateWatchlist({ id: watchlistId, changes: { name, privacy } }));
    const chosenSlugs = new Set(getManagerSlugs(selected));
    const removedManagers = members.filter(({ Slug }) => !chosenSlugs.has(Slug));
    const areRemoved =
      !removedManagers.length ||
      (await dispatch(changeMembers(watchlistId, POST_REMOVE_WATCHLIST_ITEMS_ENDPOINT, removedManagers)));
    return areRemoved
      ? {
          watchlist: result.data,
          nbrManagersIds: selected.length,
          removedSlugs: getManagerSlugs(removedManagers),
        }
      : rejectWithValue('');
  },
);

/** Adds the managers chosen in the editor. The request also lists the existing members. */
export const addManagersToWatchList =
  (watchlistId: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { selected, members } = getState().managersWatchlistEditor;
    const allManagers = [...members, ...selected];
    const isAccepted = await dispatch(changeMembers(watchlistId, POST_ADD_WATCHLIST_ITEMS_ENDPOINT, allManagers));
    if (isAccepted) dispatch(updateWatchlist({ id: watchlistId, changes: { nbItems: allManagers.length } }));
    return isAccepted;
  };

/** Deletes a watchlist, then selects the first enabled one that remains and persists the selection. */
export const deleteManagersWatchList = createOperation(
  types.deleteManagersWatchList,
  async ({ watchlistId }, { dispatch, getState, rejectWithValue }) => {
    const endpoint = `${DELETE_MANAGERS_WATCH_LIST}/${encodeURIComponent(watchlistId)}`;
    if (!(await dispatch(sendWatchlistChange({ endpoint, method: Delete })))) return rejectWithValue('');
    const newSelectedWatchlistId =
      selectEnabledManagerWatchlists(getState()).find(({ id }) => id !== watchlistId)?.id ?? '';
    void setAsyncStorageKey(AsyncStorageKeys.ManagerDefaultWatchList, newSelectedWatchlistId);
    return { newSelectedWatchlistId, watchlistId };
  },
);

/**
 * Runs a change to a watchlist of managers. If the server accepts it, refetches the managers and resolves to `true`. A
 * pending request for the watchlists is repeated, because its response may be out of date.
 */
export const refetchManagersAfter =
  (change: AppThunk<Promise<boolean>>): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const isAccepted = await dispatch(change);
    if (!isAccepted) return false;
    markAsChanged(WATCHLIST_CHANGES_KEY);
    void dispatch(getManagersPerformance());
    return true;
  };
