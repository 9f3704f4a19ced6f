import { createSelector } from '@reduxjs/toolkit';
import { MatchupsSortOrder } from '@/constants/analysis';
import { getSelectedEligibleCompetitionsLabel } from '@/i18n/competitionOptions';
import { getResultsLabel } from '@/i18n/filterLabels';
import type { MatchupRecord } from '@/records/analysis';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectGameweekCenterEligibleCompetitions } from '@/store/leagues/selectors';
import { getFinalCount } from '@/store/requestStatus';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { sortBy } from '@/utils/sorting';
import { matchupsAdapter } from './matchupsSlice';

export const selectMatchupsFilters = (state: RootState) => state.matchupsPref.filters;
export const selectMatchupsTileStatus = (state: RootState) => state.matchupsPref.status;
export const selectMatchupsSortOrder = (state: RootState) => state.matchupsPref.sortOrder;
export const selectMatchupsMyPlayerOnly = (state: RootState) => selectMatchupsFilters(state).myPlayerOnly;
export const selectMatchupsPositionsFilters = (state: RootState) => selectMatchupsFilters(state).footballPositions;
export const selectMatchupSelectedTab = (state: RootState) => state.matchupsPref.selectedTab;
export const selectMatchupSelectedEligibleCompetitions = (state: RootState) =>
  state.matchupsPref.selectedEligibleCompetitions;
/** Whether any competition is selected. Tapping the "All Star" row then clears the selection. */
export const selectMatchupAllEligibleCompetitionsEnabled = (state: RootState) =>
  selectMatchupSelectedEligibleCompetitions(state).length > 0;

// Depends on the locale because the label for all competitions is translated.
export const selectMatchupSelectedEligibleCompetitionName = createSelector(
  [selectMatchupSelectedEligibleCompetitions, selectGameweekCenterEligibleCompetitions, selectLocale],
  getSelectedEligibleCompetitionsLabel,
);

export const selectMatchupsStatus = (state: RootState) => state.matchups.status;
/** Whether the gameweek's full list is loaded, not only the rows of the landing page. */
const selectAreMatchupsComplete = (state: RootState) =>
  state.matchups.completeGameweekNumbers.includes(selectGameweekCenterSelectedGameWeek(state)?.GwNumber ?? 0);
/** Status of the full list's request while only the rows of the landing page are loaded, otherwise `idle`. */
export const selectRemainingMatchupsStatus = (state: RootState) =>
  selectAreMatchupsComplete(state) ? 'idle' : selectMatchupsStatus(state);
const adapterSelectors = matchupsAdapter.getSelectors((state: RootState) => state.matchups);
/** Match-ups of all gameweeks visited so far. */
export const selectAllMatchups = adapterSelectors.selectAll;

const selectMatchupsOfGameweek = createSelector(
  [selectAllMatchups, selectGameweekCenterSelectedGameWeek],
  (matchups, gameweek) => matchups.filter(({ id }) => id.split('_')[0] === String(gameweek?.GwNumber)),
);

/** The position filter applies only together with `myPlayerOnly`. */
export const selectMatchupForLeague = createSelector(
  [selectMatchupsOfGameweek, selectMatchupsFilters],
  (matchups, { myPlayerOnly, footballPositions }) =>
    myPlayerOnly
      ? matchups.filter(({ players }) =>
          players?.some(
            ({ Position }) => !footballPositions.length || footballPositions.some((position) => position === Position),
          ),
        )
      : matchups,
);

type ColumnOf<Order> = Order extends `${infer Column}_${'asc' | 'desc' | 'ASC' | 'DESC'}` ? Column : never;
/**
 * Returns the value to sort by for each column. A sort order consists of the column name, an underscore and the
 * direction.
 */
const SORT_VALUE_GETTERS: Record<
  ColumnOf<MatchupsSortOrder>,
  (matchup: MatchupRecord) => string | number | undefined
> = {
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
  const [column, direction] = order.split(/_(?=[^_]*$)/) as [keyof typeof SORT_VALUE_GETTERS, string];
  return sortBy(matchups, SORT_VALUE_GETTERS[column], direction.toLowerCase() === 'desc');
};

/** Filtered match-ups in the selected sort order. */
export const selectSortedMatchups = createSelector([selectMatchupForLeague, selectMatchupsSortOrder], sortMatchups);

/** Match-ups of the landing page tile, likeliest winners first. The filters of the match-ups page don't apply. */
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
  const finalCount = getFinalCount(count, selectMatchupsStatus(state), selectAreMatchupsComplete(state));
  return getResultsLabel(finalCount, selectLocale(state));
};
