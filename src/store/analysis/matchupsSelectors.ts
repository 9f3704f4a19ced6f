import { createSelector } from '@reduxjs/toolkit';
import { MatchupsSortOrder } from '@/constants/analysis';
import { getSelectedEligibleCompetitionsLabel } from '@/i18n/competitionOptions';
import { getResultsLabel } from '@/i18n/filterLabels';
import type { MatchupRecord } from '@/records/analysis';
import { getKnownCount } from '@/store/answer';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectGameweekCenterEligibleCompetitions } from '@/store/leagues/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { sortedBy } from '@/utils/sorting';
import { matchupsAdapter } from './matchupsSlice';

export const selectMatchupsFilters = (state: RootState) => state.matchupsPref.filters;
export const selectMatchupsTileAnswer = (state: RootState) => state.matchupsPref.answer;
export const selectMatchupsSortOrder = (state: RootState) => state.matchupsPref.sortOrder;
export const selectMatchupsMyPlayerOnly = (state: RootState) => selectMatchupsFilters(state).myPlayerOnly;
export const selectMatchupsPositionsFilters = (state: RootState) => selectMatchupsFilters(state).footballPositions;
export const selectMatchupSelectedTab = (state: RootState) => state.matchupsPref.selectedTab;
export const selectMatchupSelectedEligibleCompetitions = (state: RootState) =>
  state.matchupsPref.selectedEligibleCompetitions;
/** The row for all competitions then takes them away. */
export const selectMatchupAllEligibleCompetitionsEnabled = (state: RootState) =>
  selectMatchupSelectedEligibleCompetitions(state).length > 0;

// The label for all competitions is a text, so that it follows the language.
export const selectMatchupSelectedEligibleCompetitionName = createSelector(
  [selectMatchupSelectedEligibleCompetitions, selectGameweekCenterEligibleCompetitions, selectLocale],
  getSelectedEligibleCompetitionsLabel,
);

export const selectMatchupsAnswer = (state: RootState) => state.matchups.answer;
/** More is held of the gameweek than the few rows of the landing page. */
const selectMatchupsAreWhole = (state: RootState) =>
  state.matchups.wholeGameweeks.includes(selectGameweekCenterSelectedGameWeek(state)?.GwNumber ?? 0);
/** To the question for what follows those. */
export const selectMoreMatchupsAnswer = (state: RootState) =>
  selectMatchupsAreWhole(state) ? 'none' : selectMatchupsAnswer(state);
const records = matchupsAdapter.getSelectors((state: RootState) => state.matchups);
/** Of every gameweek that was looked at. */
export const selectAllMatchups = records.selectAll;

const selectMatchupsOfGameweek = createSelector(
  [selectAllMatchups, selectGameweekCenterSelectedGameWeek],
  (matchups, gameweek) => matchups.filter(({ id }) => id.split('_')[0] === String(gameweek?.GwNumber)),
);

/** The positions count only while one looks at one's own players. */
export const selectMatchupForLeague = createSelector(
  [selectMatchupsOfGameweek, selectMatchupsFilters],
  (matchups, { myPlayerOnly, footballPositions }) =>
    myPlayerOnly
      ? matchups.filter(({ players }) =>
          players?.some(
            ({ Position }) => !footballPositions.length || footballPositions.some((one) => one === Position),
          ),
        )
      : matchups,
);

type ColumnOf<Order> = Order extends `${infer Column}_${'asc' | 'desc' | 'ASC' | 'DESC'}` ? Column : never;
/** What is compared; a sort order is the name of its column, a line and its direction. */
const COLUMNS: Record<ColumnOf<MatchupsSortOrder>, (matchup: MatchupRecord) => string | number | undefined> = {
  team: ({ team }) => team.DisplayName,
  win: ({ win_prob }) => win_prob,
  cs: ({ cs_prob }) => cs_prob,
  gs: ({ three_gs_prob }) => three_gs_prob,
  ga: ({ three_gc_prob }) => three_gc_prob,
  opp_gk: ({ opp_score_against }) => opp_score_against?.gkAverage,
  opp_def: ({ opp_score_against }) => opp_score_against?.defAverage,
  opp_mid: ({ opp_score_against }) => opp_score_against?.midAverage,
  opp_fw: ({ opp_score_against }) => opp_score_against?.fwdAverage,
  ind_gk: ({ matchup_scores }) => matchup_scores?.[0],
  ind_def: ({ matchup_scores }) => matchup_scores?.[1],
  ind_mid: ({ matchup_scores }) => matchup_scores?.[2],
  ind_fw: ({ matchup_scores }) => matchup_scores?.[3],
};

const sortMatchups = (matchups: readonly MatchupRecord[], order: MatchupsSortOrder) => {
  const [column, direction] = order.split(/_(?=[^_]*$)/) as [keyof typeof COLUMNS, string];
  return sortedBy(matchups, COLUMNS[column], direction.toLowerCase() === 'desc');
};

/** What the page lists. */
export const selectSortedMatchups = createSelector([selectMatchupForLeague, selectMatchupsSortOrder], sortMatchups);

/** The likeliest winners that the last answer names, whatever the page's filters say. */
export const selectSortedMatchupsForLandingPage = createSelector(
  [
    selectMatchupsOfGameweek,
    (state: RootState) => state.matchups.tileIds[selectGameweekCenterSelectedGameWeek(state)?.GwNumber ?? 0],
  ],
  (matchups, ids) =>
    sortMatchups(
      matchups.filter(({ id }) => !ids || ids.includes(id)),
      MatchupsSortOrder.WIN_DESC,
    ),
);

export const selectMatchupsFiltersSubtitle = (state: RootState) => {
  const count = selectMatchupForLeague(state).length;
  const known = getKnownCount(count, selectMatchupsAnswer(state), selectMatchupsAreWhole(state));
  return getResultsLabel(known, selectLocale(state));
};
