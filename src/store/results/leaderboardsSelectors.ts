import { createSelector } from '@reduxjs/toolkit';
import { getResultCountLabel } from '@/i18n/filterLabels';
import {
  selectGameweekCenterSelectedGameweekNumber,
  selectGameweekCenterSport,
  selectGameweekCenterTournamentsLoading,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { selectGameweekTournaments, selectGroupedGameweekTournaments } from '@/store/gameweeks/tournamentSelectors';
import { getFinalCount } from '@/store/requestStatus';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { matchesSearch } from '@/utils/foldAccents';
import { getRarityFromLabel } from '@/utils/scarcities';
import { getTournamentLoadingId, isFootballFullTournament } from '@/utils/tournaments';

export const selectLeaderboardsSelectedTournamentShortId = (state: RootState) =>
  state.leaderboards.selectedTournamentShortId;
/**
 * Short id of the tournament whose ranking is shown: the selected one if the gameweek includes it, otherwise the first
 * one. Empty if there are no tournaments.
 */
export const selectLeaderboardsSelectedTournament = (state: RootState): string => {
  const selectedShortId = selectLeaderboardsSelectedTournamentShortId(state);
  const options = selectGroupedGameweekTournaments(state);
  return options.some(({ value }) => value === selectedShortId) ? selectedShortId : (options[0]?.value ?? '');
};
/**
 * Whether the ranking of the shown tournament hasn't loaded. Without a selection, another tournament is shown when the
 * user's favorite scarcity changes.
 */
export const selectIsRankingMissing = (state: RootState) =>
  state.leaderboards.lastFetchData?.tournamentShortId !== selectLeaderboardsSelectedTournament(state);
/**
 * The tournament whose ranking is shown. Adds `name` and `rarity`, because each sport stores them in different fields.
 */
export const selectLeaderboardsSelectedTournamentFullObject = createSelector(
  [selectGameweekTournaments, selectLeaderboardsSelectedTournament],
  (tournaments, selectedId) => {
    const tournament = tournaments.find(({ shortId }) => shortId === selectedId);
    if (!tournament) return undefined;
    return isFootballFullTournament(tournament)
      ? { ...tournament, name: tournament.DisplayName, rarity: tournament.RarityType }
      : { ...tournament, name: tournament.displayName, rarity: getRarityFromLabel(tournament.displayName) };
  },
);

export const selectLeaderboardsData = (state: RootState) => state.leaderboards.leaderboardData;
export const selectLeaderboardsUnfinishedLineupsOnly = (state: RootState) => state.leaderboards.unfinishedLineupsOnly;
export const selectLeaderboardsCanBeatMe = (state: RootState) => state.leaderboards.canBeatMe;
export const selectLeaderboardsHasFailed = (state: RootState) => state.leaderboards.hasFailed;
export const selectLeaderboardsShowLineups = (state: RootState) => state.leaderboards.showLineups;
export const selectLeaderboardsIsRefreshing = (state: RootState) => state.leaderboards.refreshing;
export const selectLeaderboardsIsLoadingMore = (state: RootState) => state.leaderboards.isLoadingMore;
export const selectLeaderboardsHasMoreFailed = (state: RootState) => state.leaderboards.hasMoreFailed;
export const selectLeaderboardsLongTermLeagues = (state: RootState) => state.leaderboards.longTermLeagues;
export const selectLeaderboardSearchByNameInput = (state: RootState) => state.leaderboards.searchByNameInput;
/** Whether the first entries or the tournaments that they depend on are loading. */
export const selectLeaderboardsIsLoading = (state: RootState) =>
  state.leaderboards.loading ||
  selectGameweekCenterTournamentsLoading(state).includes(
    getTournamentLoadingId(selectGameweekCenterSelectedGameweekNumber(state), selectGameweekCenterSport(state)),
  );

/**
 * The entries whose manager matches the search, by displayed name or by slug. Unlike the name, the slug never changes.
 */
export const selectFilteredLeaderboardData = createSelector(
  [selectLeaderboardsData, selectLeaderboardSearchByNameInput],
  (entries, searchText) => entries.filter(({ manager }) => matchesSearch(searchText, manager.Nickname, manager.Slug)),
);
/** Number of loaded entries that a search covers, or 0 if no more entries follow them. */
export const selectSearchedEntryCount = ({ leaderboards: { isLastBatchFull, leaderboardData } }: RootState) =>
  isLastBatchFull ? leaderboardData.length : 0;
export const selectLeaderBoardFiltersSubtitle = (state: RootState) => {
  const status = state.leaderboards.hasFailed ? 'failed' : selectLeaderboardsIsLoading(state) ? 'pending' : 'succeeded';
  const count = getFinalCount(selectFilteredLeaderboardData(state).length, status, !selectSearchedEntryCount(state));
  return getResultCountLabel(count, selectLocale(state));
};
