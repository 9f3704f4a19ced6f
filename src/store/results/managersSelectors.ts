import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { LANDING_PAGE_DISPLAYED_BATCH } from '@/constants/analysis';
import { DEFAULT_MANAGERS_TOURNAMENT } from '@/constants/managers';
import { WatchlistTypes } from '@/constants/watchlists';
import type { ManagerInTournamentRecord, ManagerPerformanceRecord } from '@/records/results';
import { selectGroupedGameweekTournamentsWithAll } from '@/store/gameweeks/tournamentSelectors';
import type { RootState } from '@/store/store';
import { selectWatchlistEntities } from '@/store/watchlists/selectors';
import { getLineupId } from './keepLineups';

/** Whoever has no watchlist waits for nothing, once that is known. */
export const selectManagersPerformanceIsLoading = ({ managers }: RootState) =>
  managers.selectedWatchlistId
    ? managers.isLoading
    : !managers.areManagersWatchlistsFetched && !managers.haveManagersWatchlistsFailed;
export const selectManagersPerformanceIsRefreshing = (state: RootState) => state.managers.refreshing;
export const selectManagersSelectedWatchlistId = (state: RootState) => state.managers.selectedWatchlistId;

/** The tournament in effect: the chosen one where the gameweek has it, else all of them; empty without any. */
export const selectManagersSelectedTournament = (state: RootState): string => {
  const { selectedTournament } = state.managers;
  const options = selectGroupedGameweekTournamentsWithAll(state);
  const isOffered = options.some(({ value }) => value === selectedTournament);
  return isOffered ? selectedTournament : (options[0]?.value ?? '');
};

/** Not one tournament alone. */
export const selectIsWholeGameweekShown = (state: RootState) => {
  const tournament = selectManagersSelectedTournament(state);
  return !tournament || tournament === DEFAULT_MANAGERS_TOURNAMENT;
};

/**
 * Nobody has asked for the list since another one was wanted; or only for that of the whole gameweek, since its
 * tournaments were not known yet.
 */
export const selectAreManagersMissing = (state: RootState) => {
  const { hasFailed, isLoading, managersTournamentResults, requestId, tournamentsResultsFetched } = state.managers;
  if (!tournamentsResultsFetched) return !requestId;
  return !isLoading && !hasFailed && !managersTournamentResults && !selectIsWholeGameweekShown(state);
};

const NONE: ManagerInTournamentRecord[] = [];
/** His lineup in the tournament as it stands now, also for whoever comes back from his lineups. */
const withStanding = weakMapMemoize(
  (entry: ManagerInTournamentRecord, standing: object | undefined): ManagerInTournamentRecord =>
    standing && entry.lineup
      ? {
          ...entry,
          lineup: { ...entry.lineup, lineup: { ...entry.lineup.lineup, ...standing } } as typeof entry.lineup,
        }
      : entry,
);
const selectManagersInTournament = createSelector(
  [
    ({ managers }: RootState) => managers.managersTournamentResults?.managers ?? NONE,
    ({ footballLineups }: RootState) => footballLineups.entities,
    ({ basketballLineups }: RootState) => basketballLineups.entities,
  ],
  (entries, football, basketball) =>
    entries.map((entry) => {
      const id = entry.lineup ? getLineupId(entry.lineup) : '';
      return withStanding(entry, (football[id] ?? basketball[id])?.lineup);
    }),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);
/** In the order in which the server ranks them. */
export const selectManagersPerformance = (
  state: RootState,
): readonly (ManagerPerformanceRecord | ManagerInTournamentRecord)[] => {
  return selectIsWholeGameweekShown(state)
    ? state.managers.managersGameweekPerformance
    : selectManagersInTournament(state);
};
/** The managers, or even the watchlists, could not be had. Whoever is known to have none need not hear of a later failure. */
export const selectHaveManagersFailed = ({ managers }: RootState) =>
  managers.selectedWatchlistId
    ? managers.hasFailed
    : managers.haveManagersWatchlistsFailed && !managers.areManagersWatchlistsFetched;
export const selectManagersToDisplayLandingPage = createSelector([selectManagersPerformance], (managers) =>
  managers.slice(0, LANDING_PAGE_DISPLAYED_BATCH),
);

export const selectManagersToDisplay = createSelector(
  [selectManagersPerformance, (state: RootState) => state.managers.managersDisplayed],
  // A list that is shown to its end stays the same one, however often its end is reached.
  (managers, count) => (managers.length > count ? managers.slice(0, count) : managers),
);

/** Those that can be shown: a disabled one keeps its managers and shows none. */
export const selectActivatedManagersWatchlists = createSelector(
  [(state: RootState) => state.managers.managersWatchlistsIds, selectWatchlistEntities],
  (ids, watchlists) =>
    ids
      .map((id) => watchlists[id])
      .filter((list) => list !== undefined)
      .filter(({ enabled, type }) => enabled && type === WatchlistTypes.Manager),
);
export const selectUserHasManagersWatchlists = (state: RootState) =>
  selectActivatedManagersWatchlists(state).length > 0;
/** The watchlist whose managers are shown, unless it was disabled. */
export const selectManagersSelectedWatchlist = (state: RootState) => {
  const id = selectManagersSelectedWatchlistId(state);
  return selectActivatedManagersWatchlists(state).find((list) => list.id === id);
};

/** All managers of the chosen watchlist; nothing while an answer is awaited, or after it has failed. */
export const selectManagersInWatchlist = createSelector(
  [
    selectManagersPerformance,
    // What is kept of another gameweek may be older than the watchlist.
    ({ managers }: RootState) => managers.tournamentsResultsFetched && !managers.hasFailed,
    ({ managers }: RootState) => managers.isLoading,
  ],
  (managers, isAnswered, isLoading) =>
    isAnswered && (managers.length || !isLoading) ? managers.flatMap(({ manager }) => manager ?? []) : undefined,
);

/** Whom the manager has picked for a watchlist, in the order of his choice. */
export const selectSelectedManagers = (state: RootState) => state.managersWatchlistEditor.chosen;
export const selectManagersSelectedIds = createSelector([selectSelectedManagers], (managers) =>
  managers.map(({ Slug }) => Slug),
);
export const selectCreationWatchListPrivacy = (state: RootState) => state.managersWatchlistEditor.privacy;
