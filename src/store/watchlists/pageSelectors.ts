import { createSelector } from '@reduxjs/toolkit';
import {
  MAX_AGE_SELECTABLE,
  MIN_FOOTBALL_AGE_SELECTABLE,
  PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
} from '@/constants/filters';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { Sports } from '@/constants/sports';
import { getSelectedGameweekLabel, getSelectedLeaguesLabelFromStore, getSelectedTeamsLabel } from '@/i18n/filterLabels';
import { getPlayersInWatchlistSortOrders } from '@/i18n/watchlistOptions';
import { selectNextFootballGameweeks } from '@/store/gameweeks/calendarSelectors';
import { selectLeaguesBySport } from '@/store/leagues/selectors';
import { getFieldSelectors } from '@/store/market/filterSelectors';
import { getSportFields } from '@/store/market/sportFields';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { getTeams } from '@/utils/teams';
import { selectWatchlistById } from './selectors';
import { DEFAULT_PLAYERS_IN_WATCHLIST_FILTERS } from './watchlistPageSlice';

export const selectCurrentWatchlistId = (state: RootState) => state.watchlistPage.watchlistId;
export const selectWatchlistPageWatchlist = (state: RootState) =>
  selectWatchlistById(state, selectCurrentWatchlistId(state));
export const selectWatchlistPageWatchlistSport = (state: RootState) =>
  selectWatchlistPageWatchlist(state)?.sport ?? Sports.VexaloFootball;
export const selectWatchlistCharacteristics = (state: RootState) => state.watchlistPage.characteristics;

export const selectWatchlistPlayers = (state: RootState) => state.watchlistPage.players;
export const selectWatchlistPlayersCount = (state: RootState) => selectWatchlistPlayers(state).length;
export const selectWatchlistPlayersDisplayed = (state: RootState) => state.watchlistPage.playersDisplayed;
export const selectWatchlistPlayersToDisplay = createSelector(
  [selectWatchlistPlayers, selectWatchlistPlayersDisplayed],
  (players, count) => players.slice(0, count),
);
export const selectWatchlistPlayersEndReached = (state: RootState) => state.watchlistPage.endReached;
export const selectWatchlistPlayersAreLoading = (state: RootState) => state.watchlistPage.isLoading;
/** Nothing of the page has been there yet. */
export const selectWatchlistPlayersInitialLoading = (state: RootState) =>
  selectWatchlistPlayersAreLoading(state) && selectWatchlistPlayersDisplayed(state) === 0;
const NOBODY: string[] = [];
/** The players who are known to be in the list, whatever the filters leave of them. */
export const selectDisplayedWatchlistPlayersIds = (state: RootState) =>
  selectWatchlistPageWatchlist(state)?.playersIds ?? NOBODY;

export const selectWatchListSport = (state: RootState) => state.watchlistPage.newWatchlistSport;
export const selectCreatedWatchlistId = (state: RootState) => state.watchlistPage.createdWatchlistId;
export const selectPlayerForWatchlistSearchQuery = (state: RootState) => state.watchlistPage.playerSearchQuery;
export const selectPlayersFoundWithAutocomplete = (state: RootState) =>
  state.watchlistPage.playersFoundWithAutocomplete;

export const selectPlayersInWatchlistFilters = (state: RootState) => state.watchlistPage.filters;
export const {
  sortBy: selectWatchlistSortOrder,
  scarcities: selectWatchlistScarcities,
  footballPositions: selectWatchlistFootballPositions,
  baseballPositions: selectWatchlistBaseballPositions,
  basketballPositions: selectWatchlistBasketballPositions,
  playingStatus: selectWatchlistPlayingStatus,
  leagues: selectWatchlistLeagues,
  footballTeams: selectWatchlistFootballTeams,
  basketballTeams: selectWatchlistBasketballTeams,
  baseballTeams: selectWatchlistBaseballTeams,
  gameweekFilterValue: selectWatchlistGameweekFilterValue,
  ageRange: selectWatchlistAgeRange,
  u23Only: selectWatchlistU23Only,
  localCurrency: selectWatchlistCurrency,
  floorPriceFilterActivated: selectWatchlistFloorPriceFilterActivated,
  floorPriceRange: selectWatchlistFloorPriceRange,
  averagePriceFilterActivated: selectWatchlistAveragePriceFilterActivated,
  averagePriceRange: selectWatchlistAveragePriceRange,
  scoreFiltersL5: selectWatchlistScoreFiltersL5,
  scoreFiltersL15: selectWatchlistScoreFiltersL15,
  scoreFiltersL40: selectWatchlistScoreFiltersL40,
} = getFieldSelectors(selectPlayersInWatchlistFilters, DEFAULT_PLAYERS_IN_WATCHLIST_FILTERS);
export const selectWatchlistScoreFiltersL5Enabled = (state: RootState) => selectWatchlistScoreFiltersL5(state).enabled;
export const selectWatchlistScoreFiltersL15Enabled = (state: RootState) =>
  selectWatchlistScoreFiltersL15(state).enabled;
export const selectWatchlistScoreFiltersL40Enabled = (state: RootState) =>
  selectWatchlistScoreFiltersL40(state).enabled;

export const selectPlayersInWatchlistTeams = (state: RootState) => getTeams(selectWatchlistPageWatchlistSport(state));
export const selectPlayersInWatchlistTeamsSelected = (state: RootState) =>
  selectPlayersInWatchlistFilters(state)[getSportFields(selectWatchlistPageWatchlistSport(state)).teams];
export const selectPlayersInWatchlistAllTeamsEnabled = (state: RootState) =>
  selectPlayersInWatchlistTeamsSelected(state).length > 0;
export const selectPlayersInWatchlistAllLeaguesEnabled = (state: RootState) => selectWatchlistLeagues(state).length > 0;

// Labels follow the language, which their functions take from the app.
export const selectWatchlistSortOrderLabel = createSelector(
  [selectWatchlistSortOrder, selectLocale],
  (order) => getPlayersInWatchlistSortOrders().find(({ value }) => value === order)?.name ?? '',
);
export const selectPlayersInWatchlistLeaguesLabel = createSelector(
  [
    (state: RootState) => selectLeaguesBySport(state, selectWatchlistPageWatchlistSport(state))?.leagues,
    selectWatchlistLeagues,
    selectLocale,
  ],
  getSelectedLeaguesLabelFromStore,
);
export const selectPlayersInWatchlistTeamsLabel = createSelector(
  [selectPlayersInWatchlistTeamsSelected, selectPlayersInWatchlistTeams, selectLocale],
  getSelectedTeamsLabel,
);
export const selectWatchlistGameweekFilterLabel = createSelector(
  [selectNextFootballGameweeks, selectWatchlistGameweekFilterValue, selectLocale],
  getSelectedGameweekLabel,
);

/** How many filters are on. The order and the currency are none. */
export const selectPlayersInWatchlistActiveFilters = createSelector([selectPlayersInWatchlistFilters], (filters) => {
  const [min, max] = filters.ageRange;
  return [
    filters.scarcities.length > 0,
    filters.footballPositions.length > 0,
    filters.baseballPositions.length > 0,
    filters.basketballPositions.length > 0,
    filters.playingStatus !== PlayingStatusOptions.All,
    filters.leagues.length > 0,
    [filters.footballTeams, filters.basketballTeams, filters.baseballTeams].some((teams) => teams.length > 0),
    filters.floorPriceFilterActivated,
    filters.averagePriceFilterActivated,
    filters.scoreFiltersL5.enabled,
    filters.scoreFiltersL15.enabled,
    filters.scoreFiltersL40.enabled,
    filters.u23Only || min > MIN_FOOTBALL_AGE_SELECTABLE || max < MAX_AGE_SELECTABLE,
    filters.gameweekFilterValue !== PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
  ].filter(Boolean).length;
});
