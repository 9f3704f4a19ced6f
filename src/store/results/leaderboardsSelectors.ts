import { createSelector } from '@reduxjs/toolkit';
import { getResultsLabel } from '@/i18n/filterLabels';
import { getKnownCount } from '@/store/answer';
import {
  selectGameweekCenterSelectedGameweekNumber,
  selectGameweekCenterSport,
  selectGameweekCenterTournamentsLoading,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { selectGameweekTournaments, selectGroupedGameweekTournaments } from '@/store/gameweeks/tournamentSelectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { isNamed } from '@/utils/foldAccents';
import { getRarityFromLabel } from '@/utils/scarcities';
import { getTournamentLoadingId, isFootballFullTournament } from '@/utils/tournaments';

export const selectLeaderboardsSelectedTournamentShortId = (state: RootState) =>
  state.leaderboards.selectedTournamentShortId;
/** The tournament in effect: the chosen one where the gameweek has it, else its first one; empty without any. */
export const selectLeaderboardsSelectedTournament = (state: RootState): string => {
  const chosen = selectLeaderboardsSelectedTournamentShortId(state);
  const options = selectGroupedGameweekTournaments(state);
  return options.some(({ value }) => value === chosen) ? chosen : (options[0]?.value ?? '');
};
/** With the name and the rarity that all sports have in common. */
export const selectLeaderboardsSelectedTournamentFullObject = createSelector(
  [selectGameweekTournaments, selectLeaderboardsSelectedTournament],
  (tournaments, selected) => {
    const tournament = tournaments.find(({ shortId }) => shortId === selected);
    if (!tournament) return undefined;
    return isFootballFullTournament(tournament)
      ? { ...tournament, name: tournament.DisplayName, rarity: tournament.RarityType }
      : { ...tournament, name: tournament.displayName, rarity: getRarityFromLabel(tournament.displayName) };
  },
);

export const selectLeaderboardsData = (state: RootState) => state.leaderboards.leaderboardData;
export const selectLeaderboardsLastFetchData = (state: RootState) => state.leaderboards.lastFetchData;
export const selectLeaderboardsUnfinishedLineupsOnly = (state: RootState) => state.leaderboards.unfinishedLineupsOnly;
export const selectLeaderboardsCanBeatMe = (state: RootState) => state.leaderboards.canBeatMe;
export const selectLeaderboardsHasFailed = (state: RootState) => state.leaderboards.hasFailed;
export const selectLeaderboardsShowLineups = (state: RootState) => state.leaderboards.showLineups;
export const selectLeaderboardsIsRefreshing = (state: RootState) => state.leaderboards.refreshing;
export const selectLeaderboardsIsLoadingMore = (state: RootState) => state.leaderboards.isLoadingMore;
export const selectLeaderboardsHasMoreFailed = (state: RootState) => state.leaderboards.hasMoreFailed;
export const selectLeaderboardsLongTermLeagues = (state: RootState) => state.leaderboards.longTermLeagues;
export const selectLeaderboardSearchByNameInput = (state: RootState) => state.leaderboards.searchByNameInput;
/** The first lines, or the tournaments that have to come before them. */
export const selectLeaderboardsIsLoading = (state: RootState) =>
  state.leaderboards.loading ||
  selectGameweekCenterTournamentsLoading(state).includes(
    getTournamentLoadingId(selectGameweekCenterSelectedGameweekNumber(state), selectGameweekCenterSport(state)),
  );

/** The search looks at the name that is shown, and at the slug, which never changes. */
export const selectFilteredLeaderboardData = createSelector(
  [selectLeaderboardsData, selectLeaderboardSearchByNameInput],
  (entries, search) => entries.filter(({ manager }) => isNamed(search, manager.Nickname, manager.Slug)),
);
/** How many lines a search looks at where others may follow; else none. */
export const selectSearchedLines = ({ leaderboards: { isLastBatchFull, leaderboardData } }: RootState) =>
  isLastBatchFull ? leaderboardData.length : 0;
export const selectLeaderBoardFiltersSubtitle = (state: RootState) => {
  const answer = state.leaderboards.hasFailed ? 'failed' : selectLeaderboardsIsLoading(state) ? 'awaited' : 'given';
  const count = getKnownCount(selectFilteredLeaderboardData(state).length, answer, !selectSearchedLines(state));
  return getResultsLabel(count, selectLocale(state));
};
