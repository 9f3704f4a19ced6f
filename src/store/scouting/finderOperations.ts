import { apiConfig } from '@/api/apiConfig';
import { GET_AUTOCOMPLETE_SEARCH_ENDPOINT, GET_SEARCH_PLAYER_ENDPOINT } from '@/api/endpoints';
import { QBApi, recordOf } from '@/api/QBApi';
import { DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE } from '@/constants/filters';
import { ScoutPlayersTabs } from '@/constants/scouting';
import type { AutocompleteAnswer, PlayersFoundByNameAnswer } from '@/records/scouting';
import { askNewest, followNewest } from '@/store/askNewest';
import { getDefaultPrices } from '@/store/filters/defaults';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import { selectFavoriteScarcity, selectMainCurrency } from '@/store/user/selectors';
import { ensurePriceInfo } from '@/store/utils/operations';
import { debounced } from '@/utils/debounced';
import { entriesWith } from '@/utils/entriesWith';
import { foundPlayers, getPlayersForPlayerFinder } from './foundPlayers';
import * as types from './operationTypes';
import { hideFilteredSearchResults, setAutocompleteMode, setSearchInputValue } from './playerFinderSlice';
import { setScoutPlayersActiveTab } from './scoutPlayersSlice';
import { selectPlayerFinderInputValue } from './selectors';

const AUTOCOMPLETE = 'playerFinderAutocomplete';

/** Finds players and clubs by what is typed so far. */
export const searchPlayerWithAutocomplete = operation(
  types.searchPlayerWithAutocomplete,
  async (_, { getState, rejectWithValue }) => {
    const text = selectPlayerFinderInputValue(getState());
    const endpoint = `${GET_AUTOCOMPLETE_SEARCH_ENDPOINT}${encodeURIComponent(text.trim())}&type=player&type=team`;
    const results = recordOf(await QBApi<AutocompleteAnswer>({ api: apiConfig.searchApi, endpoint }));
    if (!results) return rejectWithValue('No answer');
    const named = Object.entries(results).map(([type, found]) => [type, entriesWith(found, 'item_id')]);
    return { results: Object.fromEntries(named) as AutocompleteAnswer, text };
  },
  { question: AUTOCOMPLETE, condition: (_, { getState }) => selectPlayerFinderInputValue(getState()) !== '' },
);

const searchSoon = debounced((run: () => void) => run(), DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE);
/** For each key stroke: one request follows the last. */
export const debouncedGetSearchPlayerWithAutocomplete = (): PlainOperation<void> => (dispatch) => {
  const outdated = followNewest(AUTOCOMPLETE);
  searchSoon(() => void (outdated() || dispatch(searchPlayerWithAutocomplete())));
};

export const openAutocomplete = (): PlainOperation<void> => (dispatch) => {
  dispatch(setAutocompleteMode(true));
  void dispatch(searchPlayerWithAutocomplete());
};
/** What is still to be asked, or on its way, opens nothing again. */
export const leaveAutocomplete = (): PlainOperation<void> => (dispatch) => {
  askNewest(AUTOCOMPLETE, types.searchPlayerWithAutocomplete.type);
  dispatch(setAutocompleteMode(false));
};

const findByName = operation(
  types.searchPlayerByName,
  async (_, { getState, rejectWithValue }) => {
    const endpoint = GET_SEARCH_PLAYER_ENDPOINT + encodeURIComponent(selectPlayerFinderInputValue(getState()).trim());
    return recordOf(await QBApi<PlayersFoundByNameAnswer>({ endpoint })) ?? rejectWithValue('No answer');
  },
  { question: 'playersByName' },
);
/** Shows everyone who is called what is typed. */
export const searchPlayerByName = (): PlainOperation => async (dispatch, getState) => {
  dispatch(leaveAutocomplete());
  if (!selectPlayerFinderInputValue(getState()).trim()) return;
  dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.playerFinder));
  await dispatch(findByName());
};

/** The filters as they are become those that the sheet opens with. */
const keepFilters = (): PlainOperation<void> => (dispatch, getState) => {
  dispatch(foundPlayers.keepPreset('', foundPlayers.selectFilters(getState())));
};
/** They begin with the manager's currency and favourite scarcity. */
export const initializePlayerFinderFilters = (): PlainOperation<void> => (dispatch, getState) => {
  if (foundPlayers.select(getState()).initialized) return;
  dispatch(
    foundPlayers.initialize((state) => {
      const localCurrency = selectMainCurrency(state);
      const prices = getDefaultPrices(localCurrency);
      const scarcity = selectFavoriteScarcity(state);
      return { averagePriceRange: prices, floorPriceRange: prices, localCurrency, scarcity };
    }),
  );
  dispatch(keepFilters());
};
/** Searches by the filters of the sheet, and shows who is found. */
export const updatePlayerFinderFilters = (): PlainOperation => async (dispatch) => {
  dispatch(leaveAutocomplete());
  dispatch(setSearchInputValue('')); // these filters know no name
  dispatch(keepFilters());
  dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.playerFinder));
  await dispatch(ensurePriceInfo());
  await dispatch(getPlayersForPlayerFinder());
};

/** Everything goes back to what a search restricts by nothing, and what was found goes too. */
export const resetPlayerFinderFiltersToDefault = (): PlainOperation<void> => (dispatch) => {
  dispatch(foundPlayers.clear());
  dispatch(foundPlayers.initialize(() => ({}))); // another language opens the screen anew, and what is chosen stays
  dispatch(hideFilteredSearchResults());
};
