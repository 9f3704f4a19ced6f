import { apiConfig } from '@/api/apiConfig';
import { GET_AUTOCOMPLETE_SEARCH_ENDPOINT, GET_WATCHLIST_OVERVIEW_ENDPOINT } from '@/api/endpoints';
import { QBApi, getData } from '@/api/QBApi';
import type { AutocompleteResponse } from '@/records/scouting';
import type { WatchlistResponse } from '@/records/watchlists';
import { createOperation } from '@/store/createOperation';
import { getDefaultPrices } from '@/store/filters/defaults';
import type { AppThunk } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { withFields } from '@/utils/withFields';
import * as types from './operationTypes';
import { getWatchlistPlayers, watchlistPlayers } from './pagePlayers';
import { selectPlayerForWatchlistSearchQuery, selectWatchlistPage } from './pageSelectors';
import { setPlayersFoundWithAutocomplete, watchlistPageClosed, watchlistPageOpened } from './watchlistPageSlice';

/** Key of the requests for a watchlist. */
export const getWatchlistRequestKey = (watchlistId: string) => `watchlist ${watchlistId}`;

export const getWatchlist = createOperation(
  types.getWatchlist,
  async (watchlistId, { rejectWithValue }) => {
    const endpoint = GET_WATCHLIST_OVERVIEW_ENDPOINT + encodeURIComponent(watchlistId);
    const response = getData(await QBApi<WatchlistResponse>({ endpoint }));
    return response?.watchlist?.id ? response : rejectWithValue('No watchlist');
  },
  { takeLatest: getWatchlistRequestKey },
);

/**
 * Adds the state of a newly opened watchlist page, with price filters in the user's currency, and loads its data.
 * `routeId` is the key of the page's route.
 */
export const openWatchlistPage =
  (routeId: string, watchlistId: string): AppThunk =>
  async (dispatch, getState) => {
    const localCurrency = selectMainCurrency(getState());
    const defaultPrices = getDefaultPrices(localCurrency);
    const priceFilters = { averagePriceRange: defaultPrices, floorPriceRange: defaultPrices, localCurrency };
    const filters = { ...watchlistPlayers.of(routeId).defaults, ...priceFilters };
    // A page that is remounted, for example because of a new language, keeps its filters.
    if (!selectWatchlistPage(getState(), routeId)) dispatch(watchlistPageOpened({ routeId, watchlistId, filters }));
    await Promise.all([dispatch(getWatchlistPlayers({ routeId })), dispatch(getWatchlist(watchlistId))]);
  };
/** Removes the state of a closed watchlist page and ignores its pending requests. */
export const closeWatchlistPage =
  (routeId: string): AppThunk<void> =>
  (dispatch) => {
    dispatch(watchlistPlayers.of(routeId).clear());
    dispatch(watchlistPageClosed(routeId));
  };

/** Searches for players to add to a watchlist. The search covers all sports. */
export const searchPlayerForWatchlist = (): AppThunk => async (dispatch, getState) => {
  const searchText = selectPlayerForWatchlistSearchQuery(getState());
  if (!searchText) return void dispatch(setPlayersFoundWithAutocomplete([]));
  const endpoint = GET_AUTOCOMPLETE_SEARCH_ENDPOINT + encodeURIComponent(searchText.trim());
  const response = getData(await QBApi<AutocompleteResponse>({ api: apiConfig.searchApi, endpoint }));
  const isOutdated = selectPlayerForWatchlistSearchQuery(getState()) !== searchText;
  if (!isOutdated) dispatch(setPlayersFoundWithAutocomplete(response ? withFields(response.player, 'item_id') : null));
};
