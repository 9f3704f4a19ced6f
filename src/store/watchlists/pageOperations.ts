import { apiConfig } from '@/api/apiConfig';
import {
  GET_AUTOCOMPLETE_SEARCH_ENDPOINT,
  GET_WATCHLIST_OVERVIEW_ENDPOINT,
  POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT,
} from '@/api/endpoints';
import { QBApi, recordOf, RestMethods } from '@/api/QBApi';
import type { Currencies } from '@/constants/currencies';
import { DEBOUNCE_FILTER_TIME, PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE } from '@/constants/filters';
import type { PriceRange } from '@/records/market';
import { type PriceInfo } from '@/records/prices';
import type { AutocompleteAnswer } from '@/records/scouting';
import type { PlayersInWatchlistFiltersRecord, WatchlistAnswer, WatchlistPlayersAnswer } from '@/records/watchlists';
import { selectLeagueItems } from '@/store/leagues/selectors';
import { getDefaultPrices } from '@/store/market/defaultFilters';
import { getSportFields } from '@/store/market/sportFields';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { debounced } from '@/utils/debounced';
import { getMaxAgeRange, getNewValuesOnPressItem } from '@/utils/filters';
import { getConvertedPriceRange, getEthPrice } from '@/utils/prices';
import * as types from './operationTypes';
import {
  selectCurrentWatchlistId,
  selectPlayerForWatchlistSearchQuery,
  selectPlayersInWatchlistFilters,
  selectPlayersInWatchlistTeams,
  selectPlayersInWatchlistTeamsSelected,
  selectWatchlistLeagues,
  selectWatchlistPageWatchlistSport,
} from './pageSelectors';
import {
  clearWatchlistPlayers,
  resetWatchlistFiltersToDefault,
  resetWatchlistPage,
  setCreatedWatchlistId,
  setPlayersFoundWithAutocomplete,
  setWatchlistFilters,
  setWatchlistFiltersInitialized,
  setWatchlistId,
  setWatchlistPlayersDisplayed,
  setWatchlistPlayersEndReached,
  WATCHLIST_PLAYERS_BATCH_SIZE,
} from './watchlistPageSlice';

/** What the search in a watchlist sends. A price range with a bound that is no number restricts nothing. */
export const getPostPlayersInWatchlistBody = (filters: PlayersInWatchlistFiltersRecord, priceInfo: PriceInfo) => {
  const inEth = (isOn: boolean, range: PriceRange) => {
    const bounds = isOn ? range.map((bound) => getEthPrice(filters.localCurrency, bound, priceInfo)) : [];
    return bounds.some(Number.isNaN) ? [] : bounds;
  };
  return {
    ageRange: getMaxAgeRange(filters.ageRange),
    avgRange: inEth(filters.averagePriceFilterActivated, filters.averagePriceRange),
    bmpRange: inEth(filters.floorPriceFilterActivated, filters.floorPriceRange),
    gwFilter: filters.gameweekFilterValue !== PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
    gwNumber: Number(filters.gameweekFilterValue),
    l5: filters.scoreFiltersL5,
    l15: filters.scoreFiltersL15,
    l40: filters.scoreFiltersL40,
    league: filters.leagues,
    limit: 0,
    playerIds: [],
    playingStatus: filters.playingStatus,
    position: [...filters.footballPositions, ...filters.baseballPositions, ...filters.basketballPositions],
    scarcity: filters.scarcities,
    sortBy: filters.sortBy,
    teams: [...filters.footballTeams, ...filters.baseballTeams, ...filters.basketballTeams],
    u23: filters.u23Only,
  };
};

export const getWatchlist = operation(types.getWatchlist, async (watchlistId, { rejectWithValue }) => {
  const endpoint = GET_WATCHLIST_OVERVIEW_ENDPOINT + encodeURIComponent(watchlistId);
  const answer = await QBApi<WatchlistAnswer>({
    endpoint,
  });
  return recordOf(answer) ?? rejectWithValue('No watchlist');
});

export const getWatchlistPlayers = operation(types.getWatchlistPlayers, async (_, { getState, rejectWithValue }) => {
  const watchlistId = selectCurrentWatchlistId(getState());
  const priceInfo = selectPriceInfo(getState());
  if (!priceInfo) {
    console.error('[getWatchlistPlayers] missing data, cannot fetch', priceInfo);
    return rejectWithValue('No prices');
  }
  const answer = await QBApi<WatchlistPlayersAnswer>({
    endpoint: `${POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT}${encodeURIComponent(watchlistId)}/players/search`,
    method: RestMethods.Post,
    body: getPostPlayersInWatchlistBody(selectPlayersInWatchlistFilters(getState()), priceInfo),
  });
  const found = recordOf(answer);
  return found ? { players: found.players ?? [], watchlistId } : rejectWithValue('No players');
});

/** For a page that is shown: it begins with the manager's currency, unless it is the one that was shown last. */
export const initializeWatchlistFilters =
  (watchlistId: string): PlainOperation =>
  async (dispatch, getState) => {
    const { initialized, watchlistId: shown } = getState().watchlistPage;
    if (initialized && shown === watchlistId) return;
    if (initialized) dispatch(resetWatchlistPage());
    const localCurrency = selectMainCurrency(getState());
    const prices = getDefaultPrices(localCurrency);
    dispatch(setWatchlistFilters({ averagePriceRange: prices, floorPriceRange: prices, localCurrency }));
    dispatch(setWatchlistFiltersInitialized(true));
    dispatch(setCreatedWatchlistId(''));
    dispatch(setWatchlistId(watchlistId));
    await dispatch(getWatchlistPlayers());
  };
/** For a page that goes away, for whatever reason. Another one may have taken its place already. */
export const leaveWatchlistPage =
  (watchlistId: string): PlainOperation<void> =>
  (dispatch, getState) => {
    if (selectCurrentWatchlistId(getState()) === watchlistId) dispatch(resetWatchlistPage());
  };

const search = debounced((run: () => void) => run(), DEBOUNCE_FILTER_TIME);
/** Searches once the filters have rested, if their page is still there. */
export const debouncedGetWatchlistPlayers = (): PlainOperation<void> => (dispatch, getState) => {
  const watchlistId = selectCurrentWatchlistId(getState());
  search(() => {
    if (selectCurrentWatchlistId(getState()) !== watchlistId) return;
    dispatch(clearWatchlistPlayers());
    void dispatch(getWatchlistPlayers());
  });
};

export const updatePlayersInWatchlistFilters =
  (changes: Partial<PlayersInWatchlistFiltersRecord>): PlainOperation<void> =>
  (dispatch) => {
    dispatch(setWatchlistFilters(changes));
    dispatch(debouncedGetWatchlistPlayers());
  };
export const resetPlayersInWatchlistFilters = (): PlainOperation => async (dispatch) => {
  dispatch(resetWatchlistFiltersToDefault());
  await dispatch(getWatchlistPlayers());
};

// Pressing "all" clears a choice as soon as there is any.
export const updatePlayersInWatchlistLeagues =
  (slug: string): PlainOperation<void> =>
  (dispatch, getState) => {
    const leagues = getNewValuesOnPressItem(selectWatchlistLeagues(getState()), slug);
    dispatch(updatePlayersInWatchlistFilters({ leagues }));
  };
export const togglePlayersInWatchlistSelectAllLeagues = (): PlainOperation<void> => (dispatch, getState) => {
  const state = getState();
  const all = selectLeagueItems(state, selectWatchlistPageWatchlistSport(state)).map(({ slug }) => slug);
  dispatch(updatePlayersInWatchlistFilters({ leagues: selectWatchlistLeagues(state).length ? [] : all }));
};

const updateTeams =
  (getTeams: (chosen: string[], all: () => string[]) => string[]): PlainOperation<void> =>
  (dispatch, getState) => {
    const state = getState();
    const { teams } = getSportFields(selectWatchlistPageWatchlistSport(state));
    const all = () => selectPlayersInWatchlistTeams(state).map(({ value }) => value);
    dispatch(updatePlayersInWatchlistFilters({ [teams]: getTeams(selectPlayersInWatchlistTeamsSelected(state), all) }));
  };
export const updatePlayersInWatchlistTeams = (slug: string) =>
  updateTeams((chosen) => getNewValuesOnPressItem(chosen, slug));
export const togglePlayersInWatchlistSelectAllTeams = () => updateTeams((chosen, all) => (chosen.length ? [] : all()));

/** Nothing is searched for: the same prices in another currency find the same players. */
export const updateWatchlistTemporaryCurrency =
  (localCurrency: Currencies): PlainOperation<void> =>
  (dispatch, getState) => {
    const filters = selectPlayersInWatchlistFilters(getState());
    const convert = (range: PriceRange) =>
      getConvertedPriceRange(range, localCurrency, filters.localCurrency, selectPriceInfo(getState()));
    dispatch(
      setWatchlistFilters({
        averagePriceRange: convert(filters.averagePriceRange),
        floorPriceRange: convert(filters.floorPriceRange),
        localCurrency,
      }),
    );
  };

/** For a list that nears its end. */
export const addWatchlistPlayersNextBatch = (): PlainOperation<void> => (dispatch, getState) => {
  const { endReached, players, playersDisplayed } = getState().watchlistPage;
  if (endReached) return;
  if (playersDisplayed >= players.length) dispatch(setWatchlistPlayersEndReached(true));
  else dispatch(setWatchlistPlayersDisplayed(playersDisplayed + WATCHLIST_PLAYERS_BATCH_SIZE));
};

/** Finds players to add, of all sports. */
export const searchPlayerForWatchlist = (): PlainOperation => async (dispatch, getState) => {
  const text = selectPlayerForWatchlistSearchQuery(getState());
  if (!text) return void dispatch(setPlayersFoundWithAutocomplete([]));
  const endpoint = GET_AUTOCOMPLETE_SEARCH_ENDPOINT + encodeURIComponent(text);
  const found = recordOf(await QBApi<AutocompleteAnswer>({ api: apiConfig.searchApi, endpoint }));
  const isOutdated = selectPlayerForWatchlistSearchQuery(getState()) !== text;
  if (found && !isOutdated) dispatch(setPlayersFoundWithAutocomplete(found.player ?? []));
};
