import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { GameweekStatus } from '@/constants/gameweeks';
import { DEFAULT_LINEUP_SORT_ORDER } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import type { BaseballStatsRecord } from '@/records/baseballGames';
import type { BasketballStatsRecord } from '@/records/basketballGames';
import type { ManagerGameweekResultsRecord, AmericanLineupRecord } from '@/records/results';
import { selectGameweekByNumber } from '@/store/gameweeks/calendarSelectors';
import {
  selectGameweekCenterSelectedGameweekNumber,
  selectGameweekCenterSelectedGameweekStatus,
  selectGameweekCenterSport,
  selectHiddenRankingSummaryOpened,
  selectRankingSummaryOpened,
} from '@/store/gameweeks/gameweekCenterSelectors';
import type { RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { getBestLineups } from '@/utils/leaderboards';
import { sortGenericLineups, sortLineups, sortLongTermLeagues } from '@/utils/sortLineups';
import { americanLineupsAdapter, americanLineupsRewardsAdapter } from './americanLineupsSlices';
import { footballLineupsResultsAdapter } from './footballLineupsResultsSlice';
import { footballLineupsAdapter } from './footballLineupsSlice';
import { getFormattedLineupsResultsId } from './lineupsReducers';
import { isActiveLeague, longTermLeaguesAdapter } from './longTermLeaguesSlice';
import { getResultsRows, type LineupsResultsRow } from './resultsRows';
import { selectManagerSummaryExpanded } from './selectors';

const footballLineups = footballLineupsAdapter.getSelectors((state: RootState) => state.footballLineups);
const basketballLineups = americanLineupsAdapter.getSelectors((state: RootState) => state.basketballLineups);
const baseballLineups = americanLineupsAdapter.getSelectors((state: RootState) => state.baseballLineupsResults);
const longTermLeagues = longTermLeaguesAdapter.getSelectors((state: RootState) => state.longTermLeagues);
const footballResults = footballLineupsResultsAdapter.getSelectors((state: RootState) => state.footballLineupsResults);
const basketballRewards = americanLineupsRewardsAdapter.getSelectors(
  (state: RootState) => state.basketballLineupsRewards,
);
const baseballRewards = americanLineupsRewardsAdapter.getSelectors((state: RootState) => state.baseballLineupsRewards);

export const selectFootballLineupById = footballLineups.selectById;
// Basketball and baseball share an adapter that doesn't know the type of a sport's stats, so the selectors add it.
export const selectBasketballLineupById = (state: RootState, lineupId: string) =>
  basketballLineups.selectById(state, lineupId) as AmericanLineupRecord<BasketballStatsRecord> | undefined;
export const selectBaseballLineupById = (state: RootState, lineupId: string) =>
  baseballLineups.selectById(state, lineupId) as AmericanLineupRecord<BaseballStatsRecord> | undefined;
/**
 * Returns a lineup's own sport. A bottom sheet may show a lineup from a sport that isn't selected in the gameweek
 * center.
 */
export const selectSportOfLineup = (state: RootState, lineupId: string): Sports => {
  if (selectFootballLineupById(state, lineupId)) return Sports.VexaloFootball;
  if (selectBasketballLineupById(state, lineupId)) return Sports.VexaloBasketball;
  return selectBaseballLineupById(state, lineupId) ? Sports.VexaloBaseball : selectGameweekCenterSport(state);
};
/**
 * Returns the gameweek that a lineup was entered for. A bottom sheet may show the lineup while another gameweek is
 * selected in the gameweek center.
 */
export const selectGameweekOfLineup = (state: RootState, lineupId: string) => {
  const lineup =
    selectFootballLineupById(state, lineupId) ??
    selectBasketballLineupById(state, lineupId) ??
    selectBaseballLineupById(state, lineupId);
  return lineup && selectGameweekByNumber(state, lineup.gameweekNumber, selectSportOfLineup(state, lineupId));
};
export const selectLongTermLeagueById = longTermLeagues.selectById;

const LINEUPS_SCREEN_STATE_KEYS = {
  [Sports.VexaloFootball]: 'footballLineupsResultsScreen',
  [Sports.VexaloBasketball]: 'basketballLineupsPage',
  [Sports.VexaloBaseball]: 'baseballLineups',
} as const;
export type SportWithLineups = keyof typeof LINEUPS_SCREEN_STATE_KEYS;
/** State of the screen that lists the user's own lineups. */
export const selectLineupsScreenState = (state: RootState, sport: SportWithLineups) =>
  state[LINEUPS_SCREEN_STATE_KEYS[sport]];

export const selectFootballLineupsSortOrder = (state: RootState) => state.footballLineupsResultsScreen.sortOrder;
export const selectBasketballLineupsSortOrder = (state: RootState) => state.basketballLineupsPage.sortOrder;
export const selectBaseballLineupsSortOrder = (state: RootState) => state.baseballLineups.sortOrder;

const getResultsId = (state: RootState, managerSlug: string) =>
  getFormattedLineupsResultsId(selectGameweekCenterSelectedGameweekNumber(state), managerSlug);

/** Combined results of a manager's lineups, in the gameweek of `lineupId` if given, otherwise in the selected one. */
export const selectFootballLineupsResults = (state: RootState, managerSlug: string, lineupId = '') => {
  const lineup = selectFootballLineupById(state, lineupId);
  const id = lineup
    ? getFormattedLineupsResultsId(lineup.gameweekNumber, managerSlug)
    : getResultsId(state, managerSlug);
  return footballResults.selectById(state, id);
};
/** Combined results of a manager's lineups in the selected gameweek. */
export const selectLineupResults = (
  state: RootState,
  managerSlug: string,
  sport = selectGameweekCenterSport(state),
): ManagerGameweekResultsRecord | undefined => {
  const id = getResultsId(state, managerSlug);
  if (sport === Sports.VexaloFootball) return footballResults.selectById(state, id);
  if (sport === Sports.VexaloBasketball) return basketballRewards.selectById(state, id);
  return sport === Sports.VexaloBaseball ? baseballRewards.selectById(state, id) : undefined;
};
/**
 * Whether the selected gameweek has started but the user's football lineups haven't loaded or couldn't be refreshed.
 */
export const selectAreLineupsMissing = (state: RootState) =>
  selectGameweekCenterSelectedGameweekStatus(state) !== GameweekStatus.future &&
  (selectLineupsScreenState(state, Sports.VexaloFootball).hasFailed ||
    !selectLineupResults(state, selectVexaloSlug(state) ?? '', Sports.VexaloFootball));
export const selectLineupsResultsCount = (state: RootState, managerSlug: string) =>
  selectLineupResults(state, managerSlug)?.lineupsCount ?? 0;

/** Promotion and relegation in a division, or `null` if the server provides none. */
export const selectFootballDivisionChange = (
  state: RootState,
  managerSlug: string,
  divisionId: string,
  lineupId?: string,
) => selectFootballLineupsResults(state, managerSlug, lineupId)?.divisions_change_map?.[divisionId] ?? null;

/** The next better reward, which the lineup would win with more points. */
export const selectNextRewardForFootballLineup = (state: RootState, managerSlug: string, lineupId: string) =>
  selectFootballLineupsResults(state, managerSlug, lineupId)?.next_rewards?.[lineupId];

/** Ids in display order. `all` contains both the visible and the hidden ones. */
interface IdsByVisibility {
  all: string[];
  visible: string[];
  hidden: string[];
}
const splitIdsByVisibility = <Item extends { hidden?: boolean }>(
  items: readonly Item[],
  getId: (item: Item) => string,
): IdsByVisibility => ({
  all: items.map(getId),
  visible: items.filter(({ hidden }) => !hidden).map(getId),
  hidden: items.filter(({ hidden }) => hidden).map(getId),
});
/** Makes a selector return the previous ids if they haven't changed, so that a refresh doesn't re-render the rows. */
const idSelectorOptions = {
  memoizeOptions: {
    resultEqualityCheck: (a: IdsByVisibility, b: IdsByVisibility) =>
      shallowEqual(a.all, b.all) && shallowEqual(a.hidden, b.hidden),
  },
};
const getManagerSlug = (_: RootState, managerSlug: string) => managerSlug;
const getIsOwnList = (_: RootState, __: string, isOwnList: boolean) => isOwnList;

const filterLineups = <Lineup extends { gameweekNumber: number; managerSlug: string }>(
  lineups: readonly Lineup[],
  gameweekNumber: number,
  managerSlug: string,
) => lineups.filter((entry) => entry.gameweekNumber === gameweekNumber && entry.managerSlug === managerSlug);

const selectFootballLineupIds = createSelector(
  [
    footballLineups.selectAll,
    selectGameweekCenterSelectedGameweekNumber,
    getManagerSlug,
    selectFootballLineupsSortOrder,
  ],
  (all, gameweekNumber, managerSlug, sortOrder) =>
    splitIdsByVisibility(
      sortLineups(filterLineups(all, gameweekNumber, managerSlug), sortOrder),
      ({ lineup }) => lineup.LineupId,
    ),
  idSelectorOptions,
);
const selectBasketballLineupIds = createSelector(
  [
    basketballLineups.selectAll,
    selectGameweekCenterSelectedGameweekNumber,
    getManagerSlug,
    selectBasketballLineupsSortOrder,
  ],
  (all, gameweekNumber, managerSlug, sortOrder) =>
    splitIdsByVisibility(
      sortGenericLineups(filterLineups(all, gameweekNumber, managerSlug), sortOrder),
      ({ lineup }) => lineup.lineupId,
    ),
  idSelectorOptions,
);
const selectBaseballLineupIds = createSelector(
  [
    baseballLineups.selectAll,
    selectGameweekCenterSelectedGameweekNumber,
    getManagerSlug,
    selectBaseballLineupsSortOrder,
  ],
  (all, gameweekNumber, managerSlug, sortOrder) =>
    splitIdsByVisibility(
      sortGenericLineups(filterLineups(all, gameweekNumber, managerSlug), sortOrder),
      ({ lineup }) => lineup.lineupId,
    ),
  idSelectorOptions,
);
/** Ids of the month-long leagues that the selected gameweek counts toward. */
const selectLeagueIds = createSelector(
  [
    longTermLeagues.selectAll,
    selectGameweekCenterSelectedGameweekNumber,
    getManagerSlug,
    (state: RootState, _: string, isOwnList: boolean) =>
      isOwnList ? selectFootballLineupsSortOrder(state) : DEFAULT_LINEUP_SORT_ORDER,
  ],
  (all, gameweekNumber, managerSlug, sortOrder) => {
    const managerLeagues = all.filter((entry) => isActiveLeague(entry, gameweekNumber, managerSlug));
    return splitIdsByVisibility(sortLongTermLeagues(managerLeagues, sortOrder), ({ id }) => id);
  },
  idSelectorOptions,
);

const NO_IDS: IdsByVisibility = { all: [], visible: [], hidden: [] };
const selectLineupIds = (state: RootState, managerSlug: string): IdsByVisibility => {
  const sport = selectGameweekCenterSport(state);
  if (sport === Sports.VexaloFootball) return selectFootballLineupIds(state, managerSlug);
  if (sport === Sports.VexaloBasketball) return selectBasketballLineupIds(state, managerSlug);
  return sport === Sports.VexaloBaseball ? selectBaseballLineupIds(state, managerSlug) : NO_IDS;
};
const selectShownLeagueIds = (state: RootState, managerSlug: string, isOwnList: boolean): IdsByVisibility =>
  selectGameweekCenterSport(state) === Sports.VexaloFootball ? selectLeagueIds(state, managerSlug, isOwnList) : NO_IDS;

/**
 * Rows for the list of a manager's lineups, in the sport selected in the gameweek center. Only the user's own list has
 * a separate section for hidden lineups.
 */
export const selectLineupResultsData = createSelector(
  [
    selectLineupIds,
    selectShownLeagueIds,
    getIsOwnList,
    selectRankingSummaryOpened,
    selectHiddenRankingSummaryOpened,
    selectManagerSummaryExpanded,
  ],
  (lineups, leagueIds, isOwnList, isOpened, isHiddenSummaryExpanded, isManagerSummaryExpanded): LineupsResultsRow[] =>
    isOwnList
      ? getResultsRows(
          { lineups: lineups.visible, leagues: leagueIds.visible, isExpanded: isOpened },
          { lineups: lineups.hidden, leagues: leagueIds.hidden, isExpanded: isHiddenSummaryExpanded },
        )
      : getResultsRows({ lineups: lineups.all, leagues: leagueIds.visible, isExpanded: isManagerSummaryExpanded }),
);
/** Whether the manager has hidden lineups, not counting month-long leagues. */
export const selectHasHiddenLineups = (state: RootState, managerSlug: string) =>
  selectLineupIds(state, managerSlug).hidden.length > 0;
export const selectTotalHiddenLineups = (state: RootState, managerSlug: string, isOwnList: boolean) =>
  selectLineupIds(state, managerSlug).hidden.length + selectShownLeagueIds(state, managerSlug, isOwnList).hidden.length;

/** The manager's best lineups in a month-long league, with `null` for each missing lineup. */
export const selectSortedLineupsFromLongTermLeague = createSelector(
  [(state: RootState, id: string) => selectLongTermLeagueById(state, id)?.currentRanking.leaderboard.scores],
  (scores) => getBestLineups((scores ?? []).map((entry) => (entry?.lineupId && entry.gwNumber ? entry : null))),
);
