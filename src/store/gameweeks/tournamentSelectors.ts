import { createSelector } from '@reduxjs/toolkit';
import type { Locales } from '@/constants/locales';
import { RARITIES_ORDER } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { write } from '@/i18n/translate';
import type { TournamentOption } from '@/records/gameweeks';
import type { Answer } from '@/store/answer';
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

const records = gameweekTournamentsAdapter.getSelectors((state: RootState) => state.gameweekTournaments);

export const selectAllGameweekTournaments = records.selectAll;

const selectTournamentsOfSport = createSelector(
  [selectAllGameweekTournaments, selectGameweekCenterSelectedGameWeek, (_: RootState, sport: Sports) => sport],
  (tournaments, gameweek, sport) =>
    tournaments.filter((record) => record.gwNumber === gameweek?.GwNumber && record.sport === sport),
);
/** Those of the gameweek and sport that the gameweek center shows. */
export const selectGameweekTournaments = (state: RootState) =>
  selectTournamentsOfSport(state, selectGameweekCenterSport(state));
/** What became of the question for them. None: the gameweek has no tournaments. */
export const selectTournamentsAnswer = (state: RootState, sport = selectGameweekCenterSport(state)): Answer => {
  if (selectTournamentsOfSport(state, sport).length) return 'given';
  const id = getTournamentLoadingId(selectGameweekCenterSelectedGameweekNumber(state), sport);
  if (state.gameweekCenter.tournamentsLoading.includes(id)) return 'awaited';
  return state.gameweekCenter.tournamentsFailed.includes(id) ? 'failed' : 'none';
};
export const selectGameweekTournamentsFetched = (state: RootState) => selectGameweekTournaments(state).length > 0;

export const selectFootballGameweekTournaments = createSelector(
  [(state: RootState) => selectTournamentsOfSport(state, Sports.VexaloFootball)],
  (tournaments) => tournaments.filter(isFootballFullTournament),
);
/** By rarity, then by name. */
export const selectFootballGameweekTournamentsSorted = createSelector(
  [selectFootballGameweekTournaments],
  (tournaments) =>
    [...tournaments].sort(
      (a, b) =>
        RARITIES_ORDER.indexOf(a.RarityType) - RARITIES_ORDER.indexOf(b.RarityType) ||
        compareTexts(a.divisionFullDisplayName, b.divisionFullDisplayName),
    ),
);

/** What tournament pickers offer. The first is the one to begin with. */
export const selectGroupedGameweekTournaments = createSelector(
  [selectGameweekTournaments, selectFavoriteRarity],
  getGroupedTournaments,
);
const ALL_TOURNAMENTS = 'all';
const withAll = (options: TournamentOption[], locale: Locales): TournamentOption[] => {
  const name = write('gwCenter.filters.allTournaments', {}, locale);
  return options.length ? [{ name, value: ALL_TOURNAMENTS }, ...options] : options;
};
export const selectGroupedGameweekTournamentsWithAll = createSelector(
  [selectGroupedGameweekTournaments, selectLocale],
  withAll,
);
