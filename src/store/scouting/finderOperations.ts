import { apiConfig } from '@/api/apiConfig';
import { GET_AUTOCOMPLETE_SEARCH_ENDPOINT, GET_SEARCH_PLAYER_ENDPOINT } from '@/api/endpoints';
import { QBApi, getData } from '@/api/QBApi';
import { DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE } from '@/constants/filters';
import { ScoutPlayersTabs } from '@/constants/scouting';
import type { AutocompleteResponse, PlayerNameSearchResponse } from '@/records/scouting';
import { createOperation } from '@/store/createOperation';
import { getDefaultPrices } from '@/store/filters/defaults';
import { markAsChanged, watchForNewerRequest } from '@/store/latestRequest';
import type { AppThunk } from '@/store/store';
import { selectFavoriteScarcity, selectMainCurrency } from '@/store/user/selectors';
import { debounce } from '@/utils/debounce';
import { withFields } from '@/utils/withFields';
import { foundPlayers, getPlayersForPlayerFinder } from './foundPlayers';
import * as types from './operationTypes';
import { hideFilteredSearchResults, setAutocompleteMode, setSearchInputValue } from './playerFinderSlice';
import { setScoutPlayersActiveTab } from './scoutPlayersSlice';
import { selectPlayerFinderInputValue } from './selectors';

const AUTOCOMPLETE_REQUEST_KEY = 'playerFinderAutocomplete';

/** Finds players and teams that match the text typed so far. */
export const searchPlayerWithAutocomplete = createOperation(
  types.searchPlayerWithAutocomplete,
  async (_, { getState, rejectWithValue }) => {
    const text = selectPlayerFinderInputValue(getState());
    const endpoint = `${GET_AUTOCOMPLETE_SEARCH_ENDPOINT}${encodeURIComponent(text.trim())}&type=player&type=team`;
    const results = getData(await QBApi<AutocompleteResponse>({ api: apiConfig.searchApi, endpoint }));
    if (!results) return rejectWithValue('No response');
    const resultsWithIds = Object.entries(results).map(([type, items]) => [type, withFields(items, 'item_id')]);
    return { results: Object.fromEntries(resultsWithIds) as AutocompleteResponse, text };
  },
  {
    takeLatest: AUTOCOMPLETE_REQUEST_KEY,
    condition: (_, { getState }) => selectPlayerFinderInputValue(getState()) !== '',
  },
);

const runDebounced = debounce((run: () => void) => run(), DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE);
/** Requests autocomplete results once the user stops typing. Called on every keystroke. */
export const debouncedGetSearchPlayerWithAutocomplete = (): AppThunk<void> => (dispatch) => {
  const hasNewerRequest = watchForNewerRequest(AUTOCOMPLETE_REQUEST_KEY);
  runDebounced(() => void (hasNewerRequest() || dispatch(searchPlayerWithAutocomplete())));
};

export const openAutocomplete = (): AppThunk<void> => (dispatch) => {
  dispatch(setAutocompleteMode(true));
  void dispatch(searchPlayerWithAutocomplete());
};
/** Closes the search and drops pending autocomplete requests, so that their results can't reappear. */
export const leaveAutocomplete = (): AppThunk<void> => (dispatch) => {
  markAsChanged(AUTOCOMPLETE_REQUEST_KEY);
  dispatch(setAutocompleteMode(false));
};

const fetchPlayersByName = createOperation(
  types.searchPlayerByName,
  async (_, { getState, rejectWithValue }) => {
    const endpoint = GET_SEARCH_PLAYER_ENDPOINT + encodeURIComponent(selectPlayerFinderInputValue(getState()).trim());
    return getData(await QBApi<PlayerNameSearchResponse>({ endpoint })) ?? rejectWithValue('No response');
  },
  { takeLatest: 'playersByName' },
);
/** Shows the players whose names match the search text. */
export const searchPlayerByName = (): AppThunk => async (dispatch, getState) => {
  dispatch(leaveAutocomplete());
  if (!selectPlayerFinderInputValue(getState()).trim()) return;
  dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.playerFinder));
  await dispatch(fetchPlayersByName());
};

/** Saves the current filters, so that the filter sheet opens with them. */
const saveFilters = (): AppThunk<void> => (dispatch, getState) => {
  dispatch(foundPlayers.setSavedPreset('', foundPlayers.selectFilters(getState())));
};
/** Initializes the filters with the user's currency and favorite scarcity. */
export const initializePlayerFinderFilters = (): AppThunk<void> => (dispatch, getState) => {
  const { filters, initialized } = foundPlayers.select(getState());
  if (initialized) return;
  dispatch(
    foundPlayers.initialize((state) => {
      const localCurrency = selectMainCurrency(state);
      const defaultPriceRange = getDefaultPrices(localCurrency);
      const scarcity = selectFavoriteScarcity(state);
      return { averagePriceRange: defaultPriceRange, floorPriceRange: defaultPriceRange, localCurrency, scarcity };
    }),
  );
  // Changes in an open filter sheet don't apply until the user searches.
  if (filters === foundPlayers.defaults) dispatch(saveFilters());
};
/** Searches with the filters of the filter sheet and shows the results. */
export const updatePlayerFinderFilters = (): AppThunk => async (dispatch) => {
  dispatch(leaveAutocomplete());
  dispatch(setSearchInputValue('')); // filters can't be combined with a search by name
  dispatch(saveFilters());
  dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.playerFinder));
  await dispatch(getPlayersForPlayerFinder());
};

/** Resets all filters to their defaults and clears the results. */
export const resetPlayerFinderFiltersToDefault = (): AppThunk<void> => (dispatch) => {
  dispatch(foundPlayers.clear());
  // Prevents the screen from initializing the filters again when a language change remounts it.
  dispatch(foundPlayers.initialize(() => ({})));
  dispatch(hideFilteredSearchResults());
};
