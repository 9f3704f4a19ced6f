import { createSelector } from '@reduxjs/toolkit';
import { LeagueStatus } from '@/constants/games';
import type { RootState } from '@/store/store';
import { getScarcityFromLabel } from '@/utils/scarcities';
import { leagueLeaderboardsAdapter } from './longTermLeaderboardsSlice';

export const { selectById: selectLeagueLeaderboardById } = leagueLeaderboardsAdapter.getSelectors(
  (state: RootState) => state.leagueLeaderboards,
);

const screen = (state: RootState) => state.longTermLeaderboards;
export const selectLongTermLeaderboardsSelectedLeagueId = (state: RootState) => screen(state).selectedLeagueId;
export const selectLongTermLeaderboardsFilters = (state: RootState) => screen(state).filters;
export const selectLongTermLeaderboardsManagerSlug = (state: RootState) => screen(state).managerSlug;
export const selectLongTermLeaderboardsLeagues = (state: RootState) => screen(state).longTermLeagues;
export const selectLongTermLeaderboardsLeaguePeriods = (state: RootState) => screen(state).leaguePeriods;
export const selectLongTermLeaderboardsEndReached = (state: RootState) => screen(state).endReached;
export const selectLongTermLeaderboardsLoading = (state: RootState) => screen(state).loading;
export const selectLongTermLeaderboardsHasFailed = (state: RootState) => screen(state).hasFailed;
export const selectLongTermLeaderboardsHasMoreFailed = (state: RootState) => screen(state).hasMoreFailed;
export const selectLongTermLeaderboardsIsLoadingMore = (state: RootState) => screen(state).isLoadingMore;

/** The signed-in manager's line and another viewed manager's stand on top; both may come again at their rank. */
export const selectAllLeagueLeaderboardsIds = createSelector(
  [
    (state: RootState) => screen(state).managerLeagueLeaderboardId,
    (state: RootState) => screen(state).userLeagueLeaderboardId,
    (state: RootState) => screen(state).leagueLeaderboardsIds,
  ],
  (own, viewed, listed) => [...new Set([own, viewed]), ...listed].filter((id) => id !== ''),
);

export const selectLongTermLeaderboardLeaguePeriodBySlug = (state: RootState, slug: string) =>
  selectLongTermLeaderboardsLeaguePeriods(state).find((period) => period.slug === slug);
/** The chosen month, else that of the league. */
export const selectLongTermLeaderboardsSelectedPeriod = (state: RootState) => {
  const { selectedPeriodSlug, selectedLeagueId, leaguePeriods } = screen(state);
  return selectedPeriodSlug
    ? selectLongTermLeaderboardLeaguePeriodBySlug(state, selectedPeriodSlug)
    : leaguePeriods.find(({ leagueIds }) => leagueIds.includes(selectedLeagueId));
};
export const selectLongTermLeaderboardsSelectedPeriodSlug = (state: RootState) =>
  selectLongTermLeaderboardsSelectedPeriod(state)?.slug ?? '';

/** The leagues of that month, for a picker. */
export const selectLongTermLeaderboardsLeaguesOptions = createSelector(
  [selectLongTermLeaderboardsLeagues, selectLongTermLeaderboardsSelectedPeriod],
  (leagues, period) =>
    leagues
      .filter(({ id }) => period?.leagueIds.includes(id))
      .map(({ id, name, shortName }) => ({ name: shortName, scarcity: getScarcityFromLabel(name), value: id })),
);

export const selectLongTermLeaderboardSelectedLeague = (state: RootState) =>
  selectLongTermLeaderboardsLeagues(state).find(({ id }) => id === selectLongTermLeaderboardsSelectedLeagueId(state));
export const selectLongTermLeaderboardSelectedLeagueIsOnGoing = (state: RootState) =>
  selectLongTermLeaderboardSelectedLeague(state)?.status === LeagueStatus.Started;
