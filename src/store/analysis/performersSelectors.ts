import { createSelector } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import { getSelectedLeaguesLabelFromStore } from '@/i18n/filterLabels';
import { ALL_LEAGUES } from '@/i18n/leagueOptions';
import { optionOf } from '@/i18n/optionOf';
import { getKnownCount } from '@/store/answer';
import { selectLeagueItems } from '@/store/leagues/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';

export const selectPerformersLeague = (state: RootState) => state.gameweekPerformers.league;
export const selectPerformersPosition = (state: RootState) => state.gameweekPerformers.position;
export const selectUserPlayersOnly = (state: RootState) => state.gameweekPerformers.userPlayersOnly;
export const selectGameweekPerformersU23Only = (state: RootState) => state.gameweekPerformers.u23Only;
export const selectGameweekPerformersIds = (state: RootState) => state.gameweekPerformers.gameweekPerformersIds;
export const selectGameweekPerformersAnswer = (state: RootState) => state.gameweekPerformers.answer;
export const selectGameweekPerformersLoading = (state: RootState) => state.gameweekPerformers.loading;
export const selectMoreGameweekPerformersAnswer = (state: RootState) => state.gameweekPerformers.more;
export const selectGameweekPerformersRefreshing = (state: RootState) => state.gameweekPerformers.refreshing;
export const selectGameweekPerformersEndReached = (state: RootState) => state.gameweekPerformers.endReached;
/** The manager's own players come all at once. */
export const selectPerformersResultsCount = (state: RootState) => {
  const isWhole = selectUserPlayersOnly(state) || selectGameweekPerformersEndReached(state);
  return getKnownCount(selectGameweekPerformersIds(state).length, selectGameweekPerformersAnswer(state), isWhole);
};

const selectFootballLeagues = (state: RootState) => selectLeagueItems(state, Sports.VexaloFootball);

export const selectGWPerformersLeaguesForFilter = createSelector(
  [selectFootballLeagues, selectLocale],
  (leagues, locale) => [
    optionOf(ALL_LEAGUES, 'leagues.all', {}, locale),
    ...leagues.map(({ name, slug }) => ({ name, value: slug })),
  ],
);
/** The league itself, while its name is not known. */
export const selectPerformersLeagueLabel = createSelector(
  [selectFootballLeagues, selectPerformersLeague, selectLocale],
  (leagues, league) => getSelectedLeaguesLabelFromStore(leagues, [league]) || league,
);
