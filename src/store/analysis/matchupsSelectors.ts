import { createSelector } from '@reduxjs/toolkit';
import { MatchupsSortOrder } from '@/constants/analysis';
import { getSelectedEligibleCompetitionsLabel } from '@/i18n/competitionOptions';
import { getResultCountLabel } from '@/i18n/filterLabels';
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
const selectAreAllMatchupsLoaded = (state: RootState) =>
  state.matchups.completeGameweekNumbers.includes(selectGameweekCenterSelectedGameWeek(state)?.GwNumber ?? 0);
/** Status of the full list's request until that list is loaded, then `idle`. */
export const selectRemainingMatchupsStatus = (state: RootState) =>
  selectAreAllMatchupsLoaded(state) ? 'idle' : selectMatchupsStatus(state);
const matchupSelectors = matchupsAdapter.getSelectors((state: RootState) => state.matchups);
/** Loaded match-ups of all gameweeks. */
export const selectAllMatchups = matchupSelectors.selectAll;

const selectMatchupsOfGameweek = createSelector(
  [selectAllMatchups, selectGameweekCenterSelectedGameWeek],
  (matchups, gameweek) => matchups.filter(({ id }) => id.split('_')[0] === String(gameweek?.GwNumber)),
);

/**
 * Match-ups of the selected gameweek that match the filters. The position filter only applies together with
 * `myPlayerOnly`.
 */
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

type SortColumn<Order> = Order extends `${infer Column}_${'asc' | 'desc' | 'ASC' | 'DESC'}` ? Column : never;
/**
 * Maps each column to a function that returns its sort value. A sort order consists of the column name, an underscore
 * and the direction.
 */
const SORT_VALUE_GETTERS: Record<
  SortColumn<MatchupsSortOrder>,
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

/**
 * Match-ups for the landing page tile, likeliest winners first. The match-ups page's filters don't apply, except for
 * the selected competitions.
 */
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
  const finalCount = getFinalCount(count, selectMatchupsStatus(state), selectAreAllMatchupsLoaded(state));
  return getResultCountLabel(finalCount, selectLocale(state));
};
