import { apiConfig } from '@/api/apiConfig';
import { GET_AUTOCOMPLETE_SEARCH_ENDPOINT, GET_WATCHLIST_OVERVIEW_ENDPOINT } from '@/api/endpoints';
import { QBApi, recordOf } from '@/api/QBApi';
import type { AutocompleteAnswer } from '@/records/scouting';
import type { WatchlistAnswer } from '@/records/watchlists';
import { getDefaultPrices } from '@/store/filters/defaults';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { ensurePriceInfo } from '@/store/utils/operations';
import { entriesWith } from '@/utils/entriesWith';
import * as types from './operationTypes';
import { watchlistPlayers } from './pagePlayers';
import { selectPlayerForWatchlistSearchQuery, selectWatchlistPage } from './pageSelectors';
import { setPlayersFoundWithAutocomplete, watchlistPageClosed, watchlistPageOpened } from './watchlistPageSlice';

export const getWatchlist = operation(
  types.getWatchlist,
  async (watchlistId, { rejectWithValue }) => {
    const endpoint = GET_WATCHLIST_OVERVIEW_ENDPOINT + encodeURIComponent(watchlistId);
    const answer = recordOf(await QBApi<WatchlistAnswer>({ endpoint }));
    return answer?.watchlist?.id ? answer : rejectWithValue('No watchlist');
  },
  { question: (watchlistId) => `watchlist ${watchlistId}` },
);

/** A page begins with the manager's currency. `routeId` is the key of its route. */
export const openWatchlistPage =
  (routeId: string, watchlistId: string): PlainOperation =>
  async (dispatch, getState) => {
    const localCurrency = selectMainCurrency(getState());
    const prices = getDefaultPrices(localCurrency);
    const own = { averagePriceRange: prices, floorPriceRange: prices, localCurrency };
    const filters = { ...watchlistPlayers.of(routeId).defaults, ...own };
    dispatch(watchlistPageOpened({ routeId, watchlistId, filters }));
    await Promise.all([dispatch(loadWatchlistPlayers(routeId)), dispatch(getWatchlist(watchlistId))]);
  };
export const loadWatchlistPlayers =
  (routeId: string): PlainOperation<Promise<unknown>> =>
  async (dispatch, getState) => {
    await dispatch(ensurePriceInfo());
    return selectWatchlistPage(getState(), routeId) ? dispatch(watchlistPlayers.loadFirst({ routeId })) : undefined;
  };
/** For a page that goes away, for whatever reason. */
export const closeWatchlistPage =
  (routeId: string): PlainOperation<void> =>
  (dispatch) => {
    dispatch(watchlistPlayers.of(routeId).clear());
    dispatch(watchlistPageClosed(routeId));
  };

/** Finds players to add, of all sports. */
export const searchPlayerForWatchlist = (): PlainOperation => async (dispatch, getState) => {
  const text = selectPlayerForWatchlistSearchQuery(getState());
  if (!text) return void dispatch(setPlayersFoundWithAutocomplete([]));
  const endpoint = GET_AUTOCOMPLETE_SEARCH_ENDPOINT + encodeURIComponent(text.trim());
  const found = recordOf(await QBApi<AutocompleteAnswer>({ api: apiConfig.searchApi, endpoint }));
  const isOutdated = selectPlayerForWatchlistSearchQuery(getState()) !== text;
  if (!isOutdated) dispatch(setPlayersFoundWithAutocomplete(found ? entriesWith(found.player, 'item_id') : null));
};
