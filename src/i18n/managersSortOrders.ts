import {
  ManagersGameweekPerformanceSortOrders as GameweekOrders,
  ManagersTournamentPerformanceSortOrders as TournamentOrders,
} from '@/constants/sortOrders';
import { translate } from './translate';

const GAMEWEEK_SORT_ORDERS = [
  GameweekOrders.rankAsc,
  GameweekOrders.rankDesc,
  GameweekOrders.nameAsc,
  GameweekOrders.nameDesc,
  GameweekOrders.rewardsLimitedDesc,
  GameweekOrders.rewardsLimitedAsc,
  GameweekOrders.rewardsRareDesc,
  GameweekOrders.rewardsRareAsc,
  GameweekOrders.rewardsSuperRareDesc,
  GameweekOrders.rewardsSuperRareAsc,
  GameweekOrders.rewardsUniqueDesc,
  GameweekOrders.rewardsUniqueAsc,
  GameweekOrders.vx5WinsDesc,
  GameweekOrders.vx5WinsAsc,
  GameweekOrders.ethEarnedDesc,
  GameweekOrders.ethEarnedAsc,
  GameweekOrders.addedDesc,
  GameweekOrders.addedAsc,
];
const TOURNAMENT_SORT_ORDERS = [
  TournamentOrders.rankAsc,
  TournamentOrders.rankDesc,
  TournamentOrders.nameAsc,
  TournamentOrders.nameDesc,
  TournamentOrders.lineupAsc,
  TournamentOrders.lineupDesc,
  TournamentOrders.rewardsAsc,
  TournamentOrders.rewardsDesc,
  TournamentOrders.gwRankAsc,
  TournamentOrders.gwRankDesc,
  TournamentOrders.gwPointsDesc,
  TournamentOrders.gwPointsAsc,
  TournamentOrders.addedDesc,
  TournamentOrders.addedAsc,
];
/** Translation keys that differ from the sort order's value. */
const TRANSLATION_KEY_EXCEPTIONS = {
  [TournamentOrders.gwPointsDesc]: 'gwPoint desc',
  [TournamentOrders.gwPointsAsc]: 'gwPoint asc',
} as const;
const getTranslationKey = (order: TournamentOrders) =>
  order in TRANSLATION_KEY_EXCEPTIONS
    ? TRANSLATION_KEY_EXCEPTIONS[order as keyof typeof TRANSLATION_KEY_EXCEPTIONS]
    : (order as Exclude<TournamentOrders, keyof typeof TRANSLATION_KEY_EXCEPTIONS>);

// Sort orders for watched managers, by their results in a whole gameweek or in a single tournament.
export const getManagersGameweekPerformanceSortOrders = () =>
  GAMEWEEK_SORT_ORDERS.map((value) => ({
    name: translate(`gwCenter.managers.gameweekPerformanceSortOrders.${value}`),
    value,
  }));
export const getManagersTournamentPerformanceSortOrders = () =>
  TOURNAMENT_SORT_ORDERS.map((value) => ({
    name: translate(`gwCenter.managers.tournamentPerformanceSortOrders.${getTranslationKey(value)}`),
    value,
  }));
