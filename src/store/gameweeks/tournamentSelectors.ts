import { createSelector } from '@reduxjs/toolkit';
import type { Locales } from '@/constants/locales';
import { RARITIES_ORDER } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { t } from '@/i18n/translate';
import type { TournamentOption } from '@/records/gameweeks';
import type { RequestStatus } from '@/store/requestStatus';
import type { RootState } from '@/store/store';
import { selectFavoriteRarity, selectLocale } from '@/store/user/selectors';
import { compareTexts } from '@/utils/sorting';
import { getGroupedTournaments, getTournamentLoadingId, isFootballFullTournament } from '@/utils/tournaments';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSelectedGameweekNumber,
  selectGameweekCenterSport,
} from './gameweekCenterSelectors';
import { gameweekTournamentsAdapter } from './gameweekTournamentsSlice';

const tournamentSelectors = gameweekTournamentsAdapter.getSelectors((state: RootState) => state.gameweekTournaments);

export const selectAllGameweekTournaments = tournamentSelectors.selectAll;

const selectTournamentsForSport = createSelector(
  [selectAllGameweekTournaments, selectGameweekCenterSelectedGameWeek, (_: RootState, sport: Sports) => sport],
  (tournaments, gameweek, sport) =>
    tournaments.filter((tournament) => tournament.gwNumber === gameweek?.GwNumber && tournament.sport === sport),
);
/** Tournaments of the gameweek and sport that the gameweek center shows. */
export const selectGameweekTournaments = (state: RootState) =>
  selectTournamentsForSport(state, selectGameweekCenterSport(state));
/**
 * Status of the tournaments request. Stays `succeeded` during a refresh, and is `idle` if the gameweek has no
 * tournaments.
 */
export const selectTournamentsStatus = (state: RootState, sport = selectGameweekCenterSport(state)): RequestStatus => {
  if (selectTournamentsForSport(state, sport).length) return 'succeeded';
  const id = getTournamentLoadingId(selectGameweekCenterSelectedGameweekNumber(state), sport);
  if (state.gameweekCenter.tournamentsLoading.includes(id)) return 'pending';
  return state.gameweekCenter.tournamentsFailed.includes(id) ? 'failed' : 'idle';
};
export const selectGameweekTournamentsFetched = (state: RootState) => selectGameweekTournaments(state).length > 0;

export const selectFootballGameweekTournaments = createSelector(
  [(state: RootState) => selectTournamentsForSport(state, Sports.VexaloFootball)],
  (tournaments) => tournaments.filter(isFootballFullTournament),
);
/** Sorted by rarity, then by name. */
export const selectFootballGameweekTournamentsSorted = createSelector(
  [selectFootballGameweekTournaments],
  (tournaments) =>
    [...tournaments].sort(
      (a, b) =>
        RARITIES_ORDER.indexOf(a.RarityType) - RARITIES_ORDER.indexOf(b.RarityType) ||
        compareTexts(a.divisionFullDisplayName, b.divisionFullDisplayName),
    ),
);

/**
 * Options of the tournament picker. The first one is the fallback if the gameweek doesn't have the selected tournament.
 */
export const selectGroupedGameweekTournaments = createSelector(
  [selectGameweekTournaments, selectFavoriteRarity],
  getGroupedTournaments,
);
const ALL_TOURNAMENTS_VALUE = 'all';
const withAll = (options: TournamentOption[], locale: Locales): TournamentOption[] => {
  const name = t('gwCenter.filters.allTournaments', {}, locale);
  return options.length ? [{ name, value: ALL_TOURNAMENTS_VALUE }, ...options] : options;
};
export const selectGroupedGameweekTournamentsWithAll = createSelector(
  [selectGroupedGameweekTournaments, selectLocale],
  withAll,
);
