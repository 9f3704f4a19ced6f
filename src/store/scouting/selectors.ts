import { createSelector } from '@reduxjs/toolkit';
import { POSITIONS_ORDER } from '@/constants/positions';
import { TRENDING_PLAYERS_DISPLAYED } from '@/constants/scouting';
import { type TextKey, write } from '@/i18n/translate';
import type { AutocompleteResultRecord } from '@/records/scouting';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';

export const selectScoutPlayersActiveTab = (state: RootState) => state.scoutPlayers.activeTab;
export const selectScoutPlayersOverviewInitialized = (state: RootState) => state.scoutPlayers.overviewInitialized;
export const selectScoutOverviewAnswers = (state: RootState) => state.scoutPlayers.overviewAnswers;
export const selectWatchlistsGlimpseIds = (state: RootState) => state.scoutPlayers.watchlistsGlimpseIds;

/** Nothing is there, and some of it could not be had. */
export const selectHasScoutOverviewFailed = ({ scoutPlayers }: RootState) =>
  [scoutPlayers.answer, ...Object.values(scoutPlayers.overviewAnswers)].includes('failed') &&
  !scoutPlayers.watchlistsGlimpseIds.length &&
  !scoutPlayers.performers.length &&
  !scoutPlayers.trendingPlayers.length;

export const selectScoutPlayersPerformers = (state: RootState) => state.scoutPlayers.performers;
export const selectScoutPlayersPerformersPosition = (state: RootState) => state.scoutPlayers.selectedPosition;
export const selectScoutPlayersPerformersPositionIndex = (state: RootState) =>
  POSITIONS_ORDER.indexOf(state.scoutPlayers.selectedPosition);

export const selectTrendingPlayers = (state: RootState) => state.scoutPlayers.trendingPlayers;
export const selectTrendingPlayersAnswer = (state: RootState) => state.scoutPlayers.answer;
export const selectTrendingPlayersIndex = (state: RootState) => state.scoutPlayers.trendingPlayersIndex;
/** Those that the overview shows. */
export const selectTrendingPlayersGlimpse = createSelector([selectTrendingPlayers], (players) =>
  players.slice(0, TRENDING_PLAYERS_DISPLAYED),
);
export const selectTrendingPlayersGlimpseLength = (state: RootState) => selectTrendingPlayersGlimpse(state).length;

export const selectPlayerFinderInputValue = (state: RootState) => state.playerFinder.searchInputValue;
export const selectPlayerFinderAutocompleteMode = (state: RootState) => state.playerFinder.autocompleteMode;
export const selectPlayerFinderHistory = (state: RootState) => state.playerFinder.searchHistory;
export const selectPlayerFinderLicensedPlayers = (state: RootState) => state.playerFinder.licensedPlayers;
export const selectPlayerFinderUnlicensedPlayers = (state: RootState) => state.playerFinder.unlicensedPlayers;
export const selectPlayerFinderLooseFiltersError = (state: RootState) => state.playerFinder.looseFiltersError;
export const selectPlayerFinderShowFilteredSearchResults = (state: RootState) =>
  state.playerFinder.showFilteredSearchResults;

export const selectPlayerFinderAutocompleteResults = (state: RootState) => state.playerFinder.autocompleteResults;
/** What the panel under the search bar lists: players, then clubs, each below a title. None while nothing is known. */
export const selectAutocompleteResultsFormatted = createSelector(
  [selectPlayerFinderAutocompleteResults, selectLocale],
  (results, locale) => {
    const section = (title: TextKey, found?: AutocompleteResultRecord[] | null) =>
      found?.length ? [write(title, {}, locale), ...found] : [];
    return results && [...section('scout.players', results.player), ...section('teams.teams', results.team)];
  },
);
export const selectHasAutocompleteFailed = (state: RootState) => state.playerFinder.hasAutocompleteFailed;
