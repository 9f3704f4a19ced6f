import {
  ManagersGameweekPerformanceSortOrders as Gameweek,
  ManagersTournamentPerformanceSortOrders as Tournament,
} from '@/constants/sortOrders';
import { translate } from './translate';

const GAMEWEEK_ORDERS = [
  Gameweek.rankAsc,
  Gameweek.rankDesc,
  Gameweek.nameAsc,
  Gameweek.nameDesc,
  Gameweek.rewardsLimitedDesc,
  Gameweek.rewardsLimitedAsc,
  Gameweek.rewardsRareDesc,
  Gameweek.rewardsRareAsc,
  Gameweek.rewardsSuperRareDesc,
  Gameweek.rewardsSuperRareAsc,
  Gameweek.rewardsUniqueDesc,
  Gameweek.rewardsUniqueAsc,
  Gameweek.vx5WinsDesc,
  Gameweek.vx5WinsAsc,
  Gameweek.ethEarnedDesc,
  Gameweek.ethEarnedAsc,
  Gameweek.addedDesc,
  Gameweek.addedAsc,
];
const TOURNAMENT_ORDERS = [
  Tournament.rankAsc,
  Tournament.rankDesc,
  Tournament.nameAsc,
  Tournament.nameDesc,
  Tournament.lineupAsc,
  Tournament.lineupDesc,
  Tournament.rewardsAsc,
  Tournament.rewardsDesc,
  Tournament.gwRankAsc,
  Tournament.gwRankDesc,
  Tournament.gwPointsDesc,
  Tournament.gwPointsAsc,
  Tournament.addedDesc,
  Tournament.addedAsc,
];
/** Where the key of a text is not the order itself. */
const KEYS = { [Tournament.gwPointsDesc]: 'gwPoint desc', [Tournament.gwPointsAsc]: 'gwPoint asc' } as const;
const keyOf = (order: Tournament) =>
  order in KEYS ? KEYS[order as keyof typeof KEYS] : (order as Exclude<Tournament, keyof typeof KEYS>);

// The orders in which watched managers can be had: by their whole gameweek, or by one tournament.
export const getManagersGameweekPerformanceSortOrders = () =>
  GAMEWEEK_ORDERS.map((value) => ({
    name: translate(`gwCenter.managers.gameweekPerformanceSortOrders.${value}`),
    value,
  }));
export const getManagersTournamentPerformanceSortOrders = () =>
  TOURNAMENT_ORDERS.map((value) => ({
    name: translate(`gwCenter.managers.tournamentPerformanceSortOrders.${keyOf(value)}`),
    value,
  }));
