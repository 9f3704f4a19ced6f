import { createSelector } from '@reduxjs/toolkit';
import { IMPACT_PLAYERS_DISPLAYED_BATCH } from '@/constants/analysis';
import { getResultCountLabel } from '@/i18n/filterLabels';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import {
  selectFootballGameweekTournamentsSorted,
  selectGroupedGameweekTournaments,
} from '@/store/gameweeks/tournamentSelectors';
import { getFinalCount } from '@/store/requestStatus';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { matchesSearch } from '@/utils/foldAccents';
import { impactPlayersAdapter } from './impactPlayersSlice';

export const selectImpactPlayersSortOrder = (state: RootState) => state.impactPlayersPref.sortOrder;
export const selectImpactPlayersSearchByNameEnabled = (state: RootState) => state.impactPlayersPref.searchByNameEnabled;
export const selectImpactPlayersSearchByNameInput = (state: RootState) => state.impactPlayersPref.searchByNameInput;
export const selectImpactPlayerFilters = (state: RootState) => state.impactPlayersPref.filters;
export const selectImpactPlayersMyPlayerOnly = (state: RootState) => selectImpactPlayerFilters(state).myPlayerOnly;
export const selectImpactPlayersPositionsFilters = (state: RootState) =>
  selectImpactPlayerFilters(state).footballPositions;
/** Short id of the selected tournament, or of the gameweek's first tournament if the selected one isn't available. */
export const selectImpactPlayersSelectedTournamentShortId = createSelector(
  [(state: RootState) => state.impactPlayersPref.selectedTournamentShortId, selectGroupedGameweekTournaments],
  (selectedShortId, options) =>
    options.some(({ value }) => value === selectedShortId) ? selectedShortId : (options[0]?.value ?? selectedShortId),
);

/** Status of the request for the list, not of the landing page's request. */
export const selectImpactPlayersStatus = (state: RootState) => state.impactPlayers.status;
const impactPlayerSelectors = impactPlayersAdapter.getSelectors((state: RootState) => state.impactPlayers);
/** Loaded impact players of all tournaments and gameweeks. */
export const selectAllImpactPlayers = impactPlayerSelectors.selectAll;

export const selectImpactPlayersForTournament = createSelector(
  [selectAllImpactPlayers, selectImpactPlayersSelectedTournamentShortId, selectGameweekCenterSelectedGameWeek],
  (players, shortId, gameweek) =>
    shortId && gameweek ? players.filter(({ id }) => id.endsWith(gameweek.Id + shortId)) : [],
);
/** Loaded players that match the search, in the server's order. */
export const selectSortedImpactPlayer = createSelector(
  [selectImpactPlayersForTournament, selectImpactPlayersSearchByNameInput],
  (players, search) => players.filter(({ player }) => matchesSearch(search, player.MatchName, player.DisplayName)),
);

/**
 * Whether to load further pages automatically to find more matches for the name search. Once a full page of players
 * matches, scrolling loads the rest.
 */
export const selectShouldContinueImpactPlayerSearch = (state: RootState) =>
  selectImpactPlayersSearchByNameInput(state) !== '' &&
  state.impactPlayers.status === 'succeeded' &&
  !state.impactPlayers.endReached &&
  selectSortedImpactPlayer(state).length < IMPACT_PLAYERS_DISPLAYED_BATCH;

export const selectImpactPlayersFiltersSubtitle = (state: RootState) => {
  const { status, endReached } = state.impactPlayers;
  return getResultCountLabel(
    getFinalCount(selectSortedImpactPlayer(state).length, status, endReached),
    selectLocale(state),
  );
};

export const selectImpactPlayerSelectedTournament = createSelector(
  [selectImpactPlayersSelectedTournamentShortId, selectFootballGameweekTournamentsSorted],
  (shortId, tournaments) => tournaments.find((tournament) => tournament.shortId === shortId),
);
