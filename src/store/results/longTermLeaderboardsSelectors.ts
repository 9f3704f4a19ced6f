import { createSelector } from '@reduxjs/toolkit';
import { LeagueStatus } from '@/constants/games';
import type { RootState } from '@/store/store';
import { getScarcityFromLabel } from '@/utils/scarcities';
import { leagueLeaderboardsAdapter } from './longTermLeaderboardsSlice';

export const { selectById: selectLeagueLeaderboardById } = leagueLeaderboardsAdapter.getSelectors(
  (state: RootState) => state.leagueLeaderboards,
);

const selectScreenState = (state: RootState) => state.longTermLeaderboards;
export const selectLongTermLeaderboardsSelectedLeagueId = (state: RootState) =>
  selectScreenState(state).selectedLeagueId;
export const selectLongTermLeaderboardsFilters = (state: RootState) => selectScreenState(state).filters;
export const selectLongTermLeaderboardsManagerSlug = (state: RootState) => selectScreenState(state).managerSlug;
export const selectLongTermLeaderboardsLeagues = (state: RootState) => selectScreenState(state).longTermLeagues;
export const selectLongTermLeaderboardsLeaguePeriods = (state: RootState) => selectScreenState(state).leaguePeriods;
export const selectLongTermLeaderboardsEndReached = (state: RootState) => selectScreenState(state).endReached;
export const selectLongTermLeaderboardsLoading = (state: RootState) => selectScreenState(state).loading;
export const selectLongTermLeaderboardsHasFailed = (state: RootState) => selectScreenState(state).hasFailed;
export const selectLongTermLeaderboardsHasMoreFailed = (state: RootState) => selectScreenState(state).hasMoreFailed;
export const selectLongTermLeaderboardsIsLoadingMore = (state: RootState) => selectScreenState(state).isLoadingMore;

/**
 * Ids of all entries in display order. The entries of the user and the viewed manager are pinned at the top, and may
 * appear again at their ranks.
 */
export const selectAllLeagueLeaderboardsIds = createSelector(
  [
    (state: RootState) => selectScreenState(state).managerLeagueLeaderboardId,
    (state: RootState) => selectScreenState(state).userLeagueLeaderboardId,
    (state: RootState) => selectScreenState(state).leagueLeaderboardsIds,
  ],
  (ownEntryId, viewedEntryId, listedIds) =>
    [...new Set([ownEntryId, viewedEntryId]), ...listedIds].filter((id) => id !== ''),
);

export const selectLongTermLeaderboardLeaguePeriodBySlug = (state: RootState, slug: string) =>
  selectLongTermLeaderboardsLeaguePeriods(state).find((period) => period.slug === slug);
/** The month that the user has selected or, by default, the month of the selected league. */
export const selectLongTermLeaderboardsSelectedPeriod = (state: RootState) => {
  const { selectedPeriodSlug, selectedLeagueId, leaguePeriods } = selectScreenState(state);
  return selectedPeriodSlug
    ? selectLongTermLeaderboardLeaguePeriodBySlug(state, selectedPeriodSlug)
    : leaguePeriods.find(({ leagueIds }) => leagueIds.includes(selectedLeagueId));
};
export const selectLongTermLeaderboardsSelectedPeriodSlug = (state: RootState) =>
  selectLongTermLeaderboardsSelectedPeriod(state)?.slug ?? '';

/** The leagues of the selected month, as options for a picker. */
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
