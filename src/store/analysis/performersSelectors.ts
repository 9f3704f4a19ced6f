import { createSelector } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import { getSelectedLeaguesLabelFromStore } from '@/i18n/filterLabels';
import { ALL_LEAGUES } from '@/i18n/leagueOptions';
import { toOption } from '@/i18n/toOption';
import { selectLeagues } from '@/store/leagues/selectors';
import { getFinalCount } from '@/store/requestStatus';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';

export const selectPerformersLeague = (state: RootState) => state.gameweekPerformers.league;
export const selectPerformersPosition = (state: RootState) => state.gameweekPerformers.position;
export const selectUserPlayersOnly = (state: RootState) => state.gameweekPerformers.userPlayersOnly;
export const selectGameweekPerformersU23Only = (state: RootState) => state.gameweekPerformers.u23Only;
export const selectGameweekPerformersIds = (state: RootState) => state.gameweekPerformers.gameweekPerformersIds;
export const selectGameweekPerformersStatus = (state: RootState) => state.gameweekPerformers.status;
export const selectGameweekPerformersLoading = (state: RootState) => state.gameweekPerformers.loading;
export const selectPerformersNextPageStatus = (state: RootState) => state.gameweekPerformers.nextPageStatus;
export const selectGameweekPerformersRefreshing = (state: RootState) => state.gameweekPerformers.refreshing;
export const selectGameweekPerformersEndReached = (state: RootState) => state.gameweekPerformers.endReached;
/**
 * Number of performers, or `undefined` while more pages may follow. The user's own players are returned in a single
 * page.
 */
export const selectPerformersResultsCount = (state: RootState) => {
  const isComplete = selectUserPlayersOnly(state) || selectGameweekPerformersEndReached(state);
  return getFinalCount(selectGameweekPerformersIds(state).length, selectGameweekPerformersStatus(state), isComplete);
};

const selectFootballLeagues = (state: RootState) => selectLeagues(state, Sports.VexaloFootball);

export const selectGWPerformersLeaguesForFilter = createSelector(
  [selectFootballLeagues, selectLocale],
  (leagues, locale) => [
    toOption(ALL_LEAGUES, 'leagues.all', {}, locale),
    ...leagues.map(({ name, slug }) => ({ name, value: slug })),
  ],
);
/** Name of the selected league, or its slug until the name is loaded. */
export const selectPerformersLeagueLabel = createSelector(
  [selectFootballLeagues, selectPerformersLeague, selectLocale],
  (leagues, league) => getSelectedLeaguesLabelFromStore(leagues, [league]) || league,
);
