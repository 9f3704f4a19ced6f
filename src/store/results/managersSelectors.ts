import { createSelector } from '@reduxjs/toolkit';
import { LANDING_PAGE_DISPLAYED_BATCH } from '@/constants/analysis';
import { DEFAULT_MANAGERS_TOURNAMENT } from '@/constants/managers';
import { WatchlistTypes } from '@/constants/watchlists';
import type { ManagerInTournamentRecord, ManagerPerformanceRecord } from '@/records/results';
import { selectGroupedGameweekTournamentsWithAll } from '@/store/gameweeks/tournamentSelectors';
import type { RootState } from '@/store/store';
import { selectWatchlistById } from '@/store/watchlists/selectors';

/** Whoever has no watchlist waits for nothing. */
export const selectManagersPerformanceIsLoading = ({ managers }: RootState) =>
  managers.isLoading && (!managers.areManagersWatchlistsFetched || !!managers.selectedWatchlistId);
export const selectTournamentsResultsFetched = (state: RootState) => state.managers.tournamentsResultsFetched;
/** Nobody has asked for the list since another one was wanted. */
export const selectAreManagersMissing = ({ managers }: RootState) =>
  !managers.tournamentsResultsFetched && !managers.requestId;
export const selectManagersSelectedWatchlistId = (state: RootState) => state.managers.selectedWatchlistId;

/** The tournament in effect: the chosen one where the gameweek has it, else its first one; empty without any. */
export const selectManagersSelectedTournament = (state: RootState): string => {
  const { selectedTournament } = state.managers;
  const options = selectGroupedGameweekTournamentsWithAll(state);
  const isOffered = options.some(({ value }) => value === selectedTournament);
  return isOffered ? selectedTournament : (options[1]?.value ?? '');
};

const NONE: ManagerInTournamentRecord[] = [];
/** In the order in which the server ranks them. */
export const selectManagersPerformance = (
  state: RootState,
): readonly (ManagerPerformanceRecord | ManagerInTournamentRecord)[] => {
  const tournament = selectManagersSelectedTournament(state);
  const { managersGameweekPerformance, managersTournamentResults } = state.managers;
  return tournament && tournament !== DEFAULT_MANAGERS_TOURNAMENT
    ? (managersTournamentResults?.managers ?? NONE)
    : managersGameweekPerformance;
};
/** The managers, or even the watchlists, could not be had when they were asked for. */
export const selectHaveManagersFailed = (state: RootState) => {
  const { areManagersWatchlistsFetched, endReached, selectedWatchlistId } = state.managers;
  return selectedWatchlistId ? endReached && !selectManagersPerformance(state).length : !areManagersWatchlistsFetched;
};
export const selectManagersToDisplayLandingPage = createSelector([selectManagersPerformance], (managers) =>
  managers.slice(0, LANDING_PAGE_DISPLAYED_BATCH),
);

/** The watchlist whose managers are shown, unless it was disabled. */
export const selectManagersSelectedWatchlist = (state: RootState) => {
  const id = selectManagersSelectedWatchlistId(state);
  const watchlist = state.managers.managersWatchlistsIds.includes(id) ? selectWatchlistById(state, id) : undefined;
  return watchlist?.enabled && watchlist.type === WatchlistTypes.Manager ? watchlist : undefined;
};
