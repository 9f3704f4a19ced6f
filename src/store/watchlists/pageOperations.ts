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
import { selectCurrentWatchlistId, selectPlayerForWatchlistSearchQuery } from './pageSelectors';
import {
  resetWatchlistPage,
  setCreatedWatchlistId,
  setPlayersFoundWithAutocomplete,
  setWatchlistId,
} from './watchlistPageSlice';

export const getWatchlist = operation(
  types.getWatchlist,
  async (watchlistId, { rejectWithValue }) => {
    const endpoint = GET_WATCHLIST_OVERVIEW_ENDPOINT + encodeURIComponent(watchlistId);
    const answer = recordOf(await QBApi<WatchlistAnswer>({ endpoint }));
    return answer?.watchlist?.id ? answer : rejectWithValue('No watchlist');
  },
  { question: (watchlistId) => `watchlist ${watchlistId}` },
);

/** For a page that is shown: it begins with the manager's currency, unless it is the one that was shown last. */
export const initializeWatchlistFilters =
  (watchlistId: string): PlainOperation =>
  async (dispatch, getState) => {
    const shown = selectCurrentWatchlistId(getState());
    if (shown === watchlistId) return;
    if (shown) dispatch(leaveWatchlistPage(shown));
    dispatch(
      watchlistPlayers.initialize((state) => {
        const localCurrency = selectMainCurrency(state);
        const prices = getDefaultPrices(localCurrency);
        return { averagePriceRange: prices, floorPriceRange: prices, localCurrency };
      }),
    );
    dispatch(setCreatedWatchlistId(''));
    dispatch(setWatchlistId(watchlistId));
    await dispatch(loadWatchlistPlayers());
  };
export const loadWatchlistPlayers = (): PlainOperation => async (dispatch, getState) => {
  const shown = selectCurrentWatchlistId(getState());
  await dispatch(ensurePriceInfo());
  if (shown === selectCurrentWatchlistId(getState())) await dispatch(watchlistPlayers.loadFirst());
};
/** For a page that goes away, for whatever reason. Another one may have taken its place already. */
export const leaveWatchlistPage =
  (watchlistId: string): PlainOperation<void> =>
  (dispatch, getState) => {
    if (selectCurrentWatchlistId(getState()) !== watchlistId) return;
    dispatch(resetWatchlistPage());
    dispatch(watchlistPlayers.clear());
  };

/** Finds players to add, of all sports. */
export const searchPlayerForWatchlist = (): PlainOperation => async (dispatch, getState) => {
  const text = selectPlayerForWatchlistSearchQuery(getState());
  if (!text) return void dispatch(setPlayersFoundWithAutocomplete([]));
  const endpoint = GET_AUTOCOMPLETE_SEARCH_ENDPOINT + encodeURIComponent(text);
  const found = recordOf(await QBApi<AutocompleteAnswer>({ api: apiConfig.searchApi, endpoint }));
  const isOutdated = selectPlayerForWatchlistSearchQuery(getState()) !== text;
  if (!isOutdated) dispatch(setPlayersFoundWithAutocomplete(found ? entriesWith(found.player, 'item_id') : null));
};
