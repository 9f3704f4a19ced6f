import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { LANDING_PAGE_DISPLAYED_BATCH } from '@/constants/analysis';
import { DEFAULT_MANAGERS_TOURNAMENT } from '@/constants/managers';
import { WatchlistTypes } from '@/constants/watchlists';
import type { ManagerInTournamentRecord, ManagerPerformanceRecord } from '@/records/results';
import { selectGroupedGameweekTournamentsWithAll } from '@/store/gameweeks/tournamentSelectors';
import type { RootState } from '@/store/store';
import { selectWatchlistEntities } from '@/store/watchlists/selectors';
import { getLineupId } from './lineupsReducers';

/**
 * Whether the managers are loading. Without a selected watchlist, they count as loading until the watchlists have
 * loaded or failed to load.
 */
export const selectManagersPerformanceIsLoading = ({ managers }: RootState) =>
  managers.selectedWatchlistId
    ? managers.isLoading
    : !managers.areManagersWatchlistsFetched && !managers.haveManagersWatchlistsFailed;
export const selectManagersPerformanceIsRefreshing = (state: RootState) => state.managers.refreshing;
export const selectManagersSelectedWatchlistId = (state: RootState) => state.managers.selectedWatchlistId;

/**
 * The selected tournament's short id if the gameweek includes it, otherwise "all". Empty if there are no tournaments.
 */
export const selectManagersSelectedTournament = (state: RootState): string => {
  const { selectedTournament } = state.managers;
  const options = selectGroupedGameweekTournamentsWithAll(state);
  const isAvailable = options.some(({ value }) => value === selectedTournament);
  return isAvailable ? selectedTournament : (options[0]?.value ?? '');
};

/** Whether the list covers the whole gameweek instead of a single tournament. */
export const selectIsWholeGameweekShown = (state: RootState) => {
  const tournamentId = selectManagersSelectedTournament(state);
  return !tournamentId || tournamentId === DEFAULT_MANAGERS_TOURNAMENT;
};

/**
 * Whether the managers still have to be fetched. Either nothing has been requested since the selection changed, or only
 * the results of the whole gameweek, because its tournaments hadn't loaded yet.
 */
export const selectAreManagersMissing = (state: RootState) => {
  const { hasFailed, isLoading, managersTournamentResults, requestId, tournamentsResultsFetched } = state.managers;
  if (!tournamentsResultsFetched) return !requestId;
  if (!state.managers.selectedWatchlistId) return false; // becomes `true` once a watchlist is selected
  return !isLoading && !hasFailed && !managersTournamentResults && !selectIsWholeGameweekShown(state);
};

const NONE: ManagerInTournamentRecord[] = [];
/** Merges the stored lineup into the entry, because viewing the manager's lineups may have fetched a newer standing. */
const mergeNewestStanding = weakMapMemoize(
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
  (entries, footballLineups, basketballLineups) =>
    entries.map((entry) => {
      const id = entry.lineup ? getLineupId(entry.lineup) : '';
      return mergeNewestStanding(entry, (footballLineups[id] ?? basketballLineups[id])?.lineup);
    }),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);
/** The selected watchlist's managers, in the order of the response. */
export const selectManagersPerformance = (
  state: RootState,
): readonly (ManagerPerformanceRecord | ManagerInTournamentRecord)[] => {
  return selectIsWholeGameweekShown(state)
    ? state.managers.managersGameweekPerformance
    : selectManagersInTournament(state);
};
/**
 * Whether the managers failed to load. Without a selected watchlist, whether the watchlists failed to load and hadn't
 * loaded before.
 */
export const selectHasManagersRequestFailed = ({ managers }: RootState) =>
  managers.selectedWatchlistId
    ? managers.hasFailed
    : managers.haveManagersWatchlistsFailed && !managers.areManagersWatchlistsFetched;
export const selectManagersToDisplayLandingPage = createSelector([selectManagersPerformance], (managers) =>
  managers.slice(0, LANDING_PAGE_DISPLAYED_BATCH),
);

export const selectManagersToDisplay = createSelector(
  [selectManagersPerformance, (state: RootState) => state.managers.managersDisplayed],
  // Returns the same array once all managers are shown, so that reaching the end again doesn't re-render the list.
  (managers, displayedCount) => (managers.length > displayedCount ? managers.slice(0, displayedCount) : managers),
);

/** The enabled manager watchlists. A disabled watchlist keeps its managers but can't be selected. */
export const selectEnabledManagerWatchlists = createSelector(
  [(state: RootState) => state.managers.managersWatchlistsIds, selectWatchlistEntities],
  (watchlistIds, watchlists) =>
    watchlistIds
      .map((id) => watchlists[id])
      .filter((watchlist) => watchlist !== undefined)
      .filter(({ enabled, type }) => enabled && type === WatchlistTypes.Manager),
);
export const selectUserHasManagersWatchlists = (state: RootState) => selectEnabledManagerWatchlists(state).length > 0;
/** The selected watchlist. `undefined` if there is none, or if it is disabled. */
export const selectManagersSelectedWatchlist = (state: RootState) => {
  const id = selectManagersSelectedWatchlistId(state);
  return selectEnabledManagerWatchlists(state).find((watchlist) => watchlist.id === id);
};

/** All managers of the selected watchlist, or `undefined` while they are loading or after a failure. */
export const selectManagersInWatchlist = createSelector(
  [
    selectManagersPerformance,
    // Excludes managers cached from an earlier visit to the gameweek, because the watchlist may have changed since.
    ({ managers }: RootState) => managers.tournamentsResultsFetched && !managers.hasFailed,
    ({ managers }: RootState) => managers.isLoading,
  ],
  (managers, isFetched, isLoading) =>
    isFetched && (managers.length || !isLoading) ? managers.flatMap(({ manager }) => manager ?? []) : undefined,
);

/** The managers chosen in the watchlist editor. */
export const selectSelectedManagers = (state: RootState) => state.managersWatchlistEditor.selected;
export const selectManagersSelectedIds = createSelector([selectSelectedManagers], (managers) =>
  managers.map(({ Slug }) => Slug),
);
export const selectCreationWatchListPrivacy = (state: RootState) => state.managersWatchlistEditor.privacy;
