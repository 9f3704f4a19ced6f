import { createSelector } from '@reduxjs/toolkit';
import { IMPACT_PLAYERS_DISPLAYED_BATCH } from '@/constants/analysis';
import { getResultsLabel } from '@/i18n/filterLabels';
import { getKnownCount } from '@/store/answer';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import {
  selectFootballGameweekTournamentsSorted,
  selectGroupedGameweekTournaments,
} from '@/store/gameweeks/tournamentSelectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { isNamed } from '@/utils/foldAccents';
import { impactPlayersAdapter } from './impactPlayersSlice';

export const selectImpactPlayersSortOrder = (state: RootState) => state.impactPlayersPref.sortOrder;
export const selectImpactPlayersSearchByNameEnabled = (state: RootState) => state.impactPlayersPref.searchByNameEnabled;
export const selectImpactPlayersSearchByNameInput = (state: RootState) => state.impactPlayersPref.searchByNameInput;
export const selectImpactPlayerFilters = (state: RootState) => state.impactPlayersPref.filters;
export const selectImpactPlayersMyPlayerOnly = (state: RootState) => selectImpactPlayerFilters(state).myPlayerOnly;
export const selectImpactPlayersPositionsFilters = (state: RootState) =>
  selectImpactPlayerFilters(state).footballPositions;
/** The tournament in effect: the chosen one where the gameweek has it, else its first one. */
export const selectImpactPlayersSelectedTournamentShortId = createSelector(
  [(state: RootState) => state.impactPlayersPref.selectedTournamentShortId, selectGroupedGameweekTournaments],
  (chosen, options) => (options.some(({ value }) => value === chosen) ? chosen : (options[0]?.value ?? chosen)),
);

/** Of the list; the landing page's own does not count. */
export const selectImpactPlayersAnswer = (state: RootState) => state.impactPlayers.answer;
const records = impactPlayersAdapter.getSelectors((state: RootState) => state.impactPlayers);
/** Of every tournament and gameweek that was looked at. */
export const selectAllImpactPlayers = records.selectAll;

export const selectImpactPlayersForTournament = createSelector(
  [selectAllImpactPlayers, selectImpactPlayersSelectedTournamentShortId, selectGameweekCenterSelectedGameWeek],
  (players, shortId, gameweek) =>
    shortId && gameweek ? players.filter(({ id }) => id.endsWith(gameweek.Id + shortId)) : [],
);
/** In the server's order; the search narrows what is loaded. */
export const selectSortedImpactPlayer = createSelector(
  [selectImpactPlayersForTournament, selectImpactPlayersSearchByNameInput],
  (players, search) => players.filter(({ player }) => isNamed(search, player.MatchName, player.DisplayName)),
);

/** More players may be called what is searched than those that are loaded. Whoever scrolls through a whole page asks himself. */
export const selectIsImpactPlayersSearchUnfinished = (state: RootState) =>
  selectImpactPlayersSearchByNameInput(state) !== '' &&
  state.impactPlayers.answer === 'given' &&
  !state.impactPlayers.endReached &&
  selectSortedImpactPlayer(state).length < IMPACT_PLAYERS_DISPLAYED_BATCH;

export const selectImpactPlayersFiltersSubtitle = (state: RootState) => {
  const { answer, endReached } = state.impactPlayers;
  return getResultsLabel(
    getKnownCount(selectSortedImpactPlayer(state).length, answer, endReached),
    selectLocale(state),
  );
};

export const selectImpactPlayerSelectedTournament = createSelector(
  [selectImpactPlayersSelectedTournamentShortId, selectFootballGameweekTournamentsSorted],
  (shortId, tournaments) => tournaments.find((tournament) => tournament.shortId === shortId),
);
