import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { GameweekStatus } from '@/constants/gameweeks';
import { DEFAULT_LINEUP_SORT_ORDER } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import type { BaseballStatsRecord } from '@/records/baseballGames';
import type { BasketballStatsRecord } from '@/records/basketballGames';
import type { LineupsResultsRecord, AmericanLineupRecord } from '@/records/results';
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
import { getFormattedLineupsResultsId } from './keepLineups';
import { isLeagueOf, longTermLeaguesAdapter } from './longTermLeaguesSlice';
import { getResultsRows, type LineupsResultsRow } from './resultsRows';
import { selectManagerSummaryExpanded } from './selectors';

const football = footballLineupsAdapter.getSelectors((state: RootState) => state.footballLineups);
const basketball = americanLineupsAdapter.getSelectors((state: RootState) => state.basketballLineups);
const baseball = americanLineupsAdapter.getSelectors((state: RootState) => state.baseballLineupsResults);
const leagues = longTermLeaguesAdapter.getSelectors((state: RootState) => state.longTermLeagues);
const footballResults = footballLineupsResultsAdapter.getSelectors((state: RootState) => state.footballLineupsResults);
const basketballRewards = americanLineupsRewardsAdapter.getSelectors(
  (state: RootState) => state.basketballLineupsRewards,
);
const baseballRewards = americanLineupsRewardsAdapter.getSelectors((state: RootState) => state.baseballLineupsRewards);

export const selectFootballLineupById = football.selectById;
// Both sports are kept alike; only their statistics differ.
export const selectBasketballLineupById = (state: RootState, lineupId: string) =>
  basketball.selectById(state, lineupId) as AmericanLineupRecord<BasketballStatsRecord> | undefined;
export const selectBaseballLineupById = (state: RootState, lineupId: string) =>
  baseball.selectById(state, lineupId) as AmericanLineupRecord<BaseballStatsRecord> | undefined;
/** A sheet may show a lineup of another sport than that of the gameweek center. */
export const selectSportOfLineup = (state: RootState, lineupId: string): Sports => {
  if (selectFootballLineupById(state, lineupId)) return Sports.VexaloFootball;
  if (selectBasketballLineupById(state, lineupId)) return Sports.VexaloBasketball;
  return selectBaseballLineupById(state, lineupId) ? Sports.VexaloBaseball : selectGameweekCenterSport(state);
};
/** What it was entered for: a sheet may show it while the gameweek center shows another gameweek. */
export const selectGameweekOfResult = (state: RootState, lineupId: string) => {
  const lineup =
    selectFootballLineupById(state, lineupId) ??
    selectBasketballLineupById(state, lineupId) ??
    selectBaseballLineupById(state, lineupId);
  return lineup && selectGameweekByNumber(state, lineup.gameweekNumber, selectSportOfLineup(state, lineupId));
};
export const selectLongTermLeagueById = leagues.selectById;

const SCREENS = {
  [Sports.VexaloFootball]: 'footballLineupsResultsScreen',
  [Sports.VexaloBasketball]: 'basketballLineupsPage',
  [Sports.VexaloBaseball]: 'baseballLineups',
} as const;
export type SportWithLineups = keyof typeof SCREENS;
/** How the list of the manager's own lineups stands. */
export const selectLineupsScreen = (state: RootState, sport: SportWithLineups) => state[SCREENS[sport]];

export const selectFootballLineupsSortOrder = (state: RootState) => state.footballLineupsResultsScreen.sortOrder;
export const selectBasketballLineupsSortOrder = (state: RootState) => state.basketballLineupsPage.sortOrder;
export const selectBaseballLineupsSortOrder = (state: RootState) => state.baseballLineups.sortOrder;

const idIn = (state: RootState, managerSlug: string) =>
  getFormattedLineupsResultsId(selectGameweekCenterSelectedGameweekNumber(state), managerSlug);

/** What a manager's lineups of the selected gameweek have in common, or of that of a lineup. */
export const selectFootballLineupsResults = (state: RootState, managerSlug: string, lineupId = '') => {
  const lineup = selectFootballLineupById(state, lineupId);
  const id = lineup ? getFormattedLineupsResultsId(lineup.gameweekNumber, managerSlug) : idIn(state, managerSlug);
  return footballResults.selectById(state, id);
};
/** In the sport of the gameweek center, unless another one is named. */
export const selectLineupResults = (
  state: RootState,
  managerSlug: string,
  sport = selectGameweekCenterSport(state),
): LineupsResultsRecord | undefined => {
  const id = idIn(state, managerSlug);
  if (sport === Sports.VexaloFootball) return footballResults.selectById(state, id);
  if (sport === Sports.VexaloBasketball) return basketballRewards.selectById(state, id);
  return sport === Sports.VexaloBaseball ? baseballRewards.selectById(state, id) : undefined;
};
/** Of a gameweek that has begun, the manager's own could not be had. */
export const selectAreLineupsMissing = (state: RootState) =>
  selectGameweekCenterSelectedGameweekStatus(state) !== GameweekStatus.future &&
  (selectLineupsScreen(state, Sports.VexaloFootball).hasFailed ||
    !selectLineupResults(state, selectVexaloSlug(state) ?? '', Sports.VexaloFootball));
export const selectLineupsResultsCount = (state: RootState, managerSlug: string) =>
  selectLineupResults(state, managerSlug)?.lineupsCount ?? 0;

/** Who leaves a division; null where nobody does. */
export const selectFootballDivisionChange = (
  state: RootState,
  managerSlug: string,
  divisionId: string,
  lineupId?: string,
) => selectFootballLineupsResults(state, managerSlug, lineupId)?.divisions_change_map?.[divisionId] ?? null;

/** What more points would bring a lineup. */
export const selectNextRewardForFootballLineup = (state: RootState, managerSlug: string, lineupId: string) =>
  selectFootballLineupsResults(state, managerSlug, lineupId)?.next_rewards?.[lineupId];

/** In their order. */
interface Ids {
  all: string[];
  visible: string[];
  hidden: string[];
}
const getIds = <Item extends { hidden?: boolean }>(items: readonly Item[], idOf: (item: Item) => string): Ids => ({
  all: items.map(idOf),
  visible: items.filter(({ hidden }) => !hidden).map(idOf),
  hidden: items.filter(({ hidden }) => hidden).map(idOf),
});
/** A refresh that moves nothing draws no row anew. */
const keptWhileSame = {
  memoizeOptions: {
    resultEqualityCheck: (a: Ids, b: Ids) => shallowEqual(a.all, b.all) && shallowEqual(a.hidden, b.hidden),
  },
};
const slugOf = (_: RootState, managerSlug: string) => managerSlug;
const isOwnOf = (_: RootState, __: string, isOwn: boolean) => isOwn;

/** A manager's lineups of the selected gameweek. */
const lineupsIn = <Lineup extends { gameweekNumber: number; managerSlug: string }>(
  lineups: readonly Lineup[],
  gameweekNumber: number,
  managerSlug: string,
) => lineups.filter((one) => one.gameweekNumber === gameweekNumber && one.managerSlug === managerSlug);

const selectFootballIds = createSelector(
  [football.selectAll, selectGameweekCenterSelectedGameweekNumber, slugOf, selectFootballLineupsSortOrder],
  (all, gameweekNumber, slug, order) =>
    getIds(sortLineups(lineupsIn(all, gameweekNumber, slug), order), ({ lineup }) => lineup.LineupId),
  keptWhileSame,
);
const selectBasketballIds = createSelector(
  [basketball.selectAll, selectGameweekCenterSelectedGameweekNumber, slugOf, selectBasketballLineupsSortOrder],
  (all, gameweekNumber, slug, order) =>
    getIds(sortGenericLineups(lineupsIn(all, gameweekNumber, slug), order), ({ lineup }) => lineup.lineupId),
  keptWhileSame,
);
const selectBaseballIds = createSelector(
  [baseball.selectAll, selectGameweekCenterSelectedGameweekNumber, slugOf, selectBaseballLineupsSortOrder],
  (all, gameweekNumber, slug, order) =>
    getIds(sortGenericLineups(lineupsIn(all, gameweekNumber, slug), order), ({ lineup }) => lineup.lineupId),
  keptWhileSame,
);
/** Of the month-long leagues that the selected gameweek counts for. */
const selectLeagueIds = createSelector(
  [
    leagues.selectAll,
    selectGameweekCenterSelectedGameweekNumber,
    slugOf,
    (state: RootState, _: string, isOwn: boolean) =>
      isOwn ? selectFootballLineupsSortOrder(state) : DEFAULT_LINEUP_SORT_ORDER,
  ],
  (all, number, slug, order) => {
    const own = all.filter((one) => isLeagueOf(one, number, slug));
    return getIds(sortLongTermLeagues(own, order), ({ id }) => id);
  },
  keptWhileSame,
);

const NO_IDS: Ids = { all: [], visible: [], hidden: [] };
const selectLineupIds = (state: RootState, managerSlug: string): Ids => {
  const sport = selectGameweekCenterSport(state);
  if (sport === Sports.VexaloFootball) return selectFootballIds(state, managerSlug);
  if (sport === Sports.VexaloBasketball) return selectBasketballIds(state, managerSlug);
  return sport === Sports.VexaloBaseball ? selectBaseballIds(state, managerSlug) : NO_IDS;
};
const selectOtherIds = (state: RootState, managerSlug: string, isOwn: boolean): Ids =>
  selectGameweekCenterSport(state) === Sports.VexaloFootball ? selectLeagueIds(state, managerSlug, isOwn) : NO_IDS;

/** The list of a manager's lineups in the sport of the gameweek center. Only his own are told apart by what is hidden. */
export const selectLineupResultsData = createSelector(
  [
    selectLineupIds,
    selectOtherIds,
    isOwnOf,
    selectRankingSummaryOpened,
    selectHiddenRankingSummaryOpened,
    selectManagerSummaryExpanded,
  ],
  (lineups, others, isOwn, isOpened, isHiddenOpened, isManagerOpened): LineupsResultsRow[] =>
    isOwn
      ? getResultsRows(
          { lineups: lineups.visible, leagues: others.visible, isExpanded: isOpened },
          { lineups: lineups.hidden, leagues: others.hidden, isExpanded: isHiddenOpened },
        )
      : getResultsRows({ lineups: lineups.all, leagues: others.visible, isExpanded: isManagerOpened }),
);
/** Month-long leagues are counted along with the lineups, unless they are alone. */
export const selectHasHiddenLineups = (state: RootState, managerSlug: string) =>
  selectLineupIds(state, managerSlug).hidden.length > 0;
export const selectTotalHiddenLineups = (state: RootState, managerSlug: string, isOwn: boolean) =>
  selectLineupIds(state, managerSlug).hidden.length + selectOtherIds(state, managerSlug, isOwn).hidden.length;

/** The best lineups of a manager in a month-long league; null stands where he has fewer. */
export const selectSortedLineupsFromLongTermLeague = createSelector(
  [(state: RootState, id: string) => selectLongTermLeagueById(state, id)?.currentRanking.leaderboard.scores],
  (scores) => getBestLineups((scores ?? []).map((one) => (one?.lineupId && one.gwNumber ? one : null))),
);
