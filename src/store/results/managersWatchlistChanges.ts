import {
  ADD_MANAGERS_WATCH_LIST,
  CREATE_MANAGERS_WATCH_LIST,
  DELETE_MANAGERS_WATCH_LIST,
  EDIT_MANAGERS_WATCH_LIST,
  POST_ADD_WATCHLIST_ITEMS_ENDPOINT,
  POST_REMOVE_WATCHLIST_ITEMS_ENDPOINT,
} from '@/api/endpoints';
import { recordOf, RestMethods } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import { WatchlistTypes } from '@/constants/watchlists';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import type { WatchlistRecord } from '@/records/watchlists';
import { operation } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { tellRefusal } from '@/store/utils/tell';
import { changeWatchlist, findNewWatchlist } from '@/store/watchlists/listOperations';
import { updateWatchlist } from '@/store/watchlists/watchlistsSlice';
import { getManagersPerformance } from './managersOperations';
import { selectActivatedManagersWatchlists } from './managersSelectors';
import type { ChosenManager } from './managersWatchlistEditorSlice';
import * as types from './operationTypes';

const { Post, Put, Delete } = RestMethods;

const getBody = ({ managersWatchlistEditor: { name, privacy } }: RootState) => ({
  name,
  privacy,
  sport: Sports.Multi,
  type: WatchlistTypes.Manager,
});
const slugsOf = (managers: readonly ChosenManager[]) => managers.map(({ Slug }) => Slug);

/** `end` says whether they come or go. */
const changeMembers =
  (watchlistId: string, end: string, managers: readonly ChosenManager[]): PlainOperation<Promise<boolean>> =>
  async (dispatch) => {
    const endpoint = `${ADD_MANAGERS_WATCH_LIST}/${encodeURIComponent(watchlistId)}${end}`;
    return (await dispatch(changeWatchlist({ endpoint, method: Post, body: slugsOf(managers) }))) !== undefined;
  };

/** Makes the watchlist that the editor holds. If only its managers are refused, it is there without them. */
export const createManagersWatchList = operation(
  types.createManagersWatchList,
  async (_, { dispatch, getState, rejectWithValue }) => {
    const state = getState();
    const { chosen } = state.managersWatchlistEditor;
    const body = getBody(state);
    const findDone = () => findNewWatchlist(state, body);
    const request = { endpoint: CREATE_MANAGERS_WATCH_LIST, method: Post, body, findDone };
    const result = await dispatch(changeWatchlist<WatchlistRecord>(request));
    const watchlist = result && recordOf(result);
    if (!watchlist?.id) {
      if (result) dispatch(tellRefusal());
      return rejectWithValue('');
    }
    const areAdded =
      !chosen.length || (await dispatch(changeMembers(watchlist.id, POST_ADD_WATCHLIST_ITEMS_ENDPOINT, chosen)));
    return { watchlist, nbrManagersIds: areAdded ? chosen.length : 0 };
  },
);

/** Takes over the name and the privacy, and takes out whoever is no longer chosen. */
export const editManagersWatchList = operation(
  types.editManagersWatchList,
  async ({ watchlistId }, { dispatch, getState, rejectWithValue }) => {
    const { chosen, members } = getState().managersWatchlistEditor;
    const endpoint = `${EDIT_MANAGERS_WATCH_LIST}/${encodeURIComponent(watchlistId)}`;
    const result = await dispatch(
      changeWatchlist<WatchlistRecord>({ endpoint, method: Put, body: getBody(getState()) }),
    );
    if (!result?.data || typeof result.data !== 'object') return rejectWithValue('');
    const { name, privacy } = result.data;
    dispatch(updateWatchlist({ id: watchlistId, changes: { name, privacy } }));
    const stay = new Set(slugsOf(chosen));
    const gone = members.filter(({ Slug }) => !stay.has(Slug));
    const areGone =
      !gone.length || (await dispatch(changeMembers(watchlistId, POST_REMOVE_WATCHLIST_ITEMS_ENDPOINT, gone)));
    return areGone ? { watchlist: result.data, nbrManagersIds: chosen.length } : rejectWithValue('');
  },
);

/** Adds whom the editor holds. */
export const addManagersToWatchList =
  (watchlistId: string): PlainOperation<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { chosen, members } = getState().managersWatchlistEditor;
    const all = [...members, ...chosen];
    const isDone = await dispatch(changeMembers(watchlistId, POST_ADD_WATCHLIST_ITEMS_ENDPOINT, all));
    if (isDone) dispatch(updateWatchlist({ id: watchlistId, changes: { nbItems: all.length } }));
    return isDone;
  };

/** The first list that is left is shown from then on, also at the next start. */
export const deleteManagersWatchList = operation(
  types.deleteManagersWatchList,
  async ({ watchlistId }, { dispatch, getState, rejectWithValue }) => {
    const endpoint = `${DELETE_MANAGERS_WATCH_LIST}/${encodeURIComponent(watchlistId)}`;
    if (!(await dispatch(changeWatchlist({ endpoint, method: Delete })))) return rejectWithValue('');
    const newSelectedWatchlistId =
      selectActivatedManagersWatchlists(getState()).find(({ id }) => id !== watchlistId)?.id ?? '';
    void setAsyncStorageKey(AsyncStorageKeys.ManagerDefaultWatchList, newSelectedWatchlistId);
    return { newSelectedWatchlistId, watchlistId };
  },
);

/** Runs a change of a watchlist, and shows what it has made of the list. Gives whether the server has agreed. */
export const withNewManagers =
  (run: PlainOperation<Promise<boolean>>): PlainOperation<Promise<boolean>> =>
  async (dispatch) => {
    const isDone = await dispatch(run);
    if (isDone) void dispatch(getManagersPerformance());
    return isDone;
  };
