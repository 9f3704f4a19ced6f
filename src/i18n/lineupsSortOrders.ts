import { LineupsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { translate } from './translate';

const LABELS = {
  [LineupsSortOrders.alphabetical]: 'az',
  [LineupsSortOrders.bestPossibleScore]: 'possibleScore',
  [LineupsSortOrders.bestCurrentScore]: 'currentScore',
  [LineupsSortOrders.bestPossibleRank]: 'possibleRank',
  [LineupsSortOrders.bestRank]: 'bestRank',
  [LineupsSortOrders.highestLivePower]: 'livePower',
} as const satisfies Record<LineupsSortOrders, string>;

const optionsOf = (...values: LineupsSortOrders[]) =>
  values.map((value) => ({ name: translate(`gwCenter.lineups.rankSortOrders.${LABELS[value]}`), value }));

const { alphabetical, bestPossibleScore, bestCurrentScore, bestPossibleRank, bestRank, highestLivePower } =
  LineupsSortOrders;

// The orders in which a manager can have his lineups.
export const getFootballLineupsSortOrders = () =>
  optionsOf(alphabetical, bestPossibleScore, bestCurrentScore, bestPossibleRank, bestRank, highestLivePower);
export const getBasketballLineupsSortOrders = () => optionsOf(alphabetical, bestCurrentScore, bestRank);
export const getBaseballLineupsSortOrders = getBasketballLineupsSortOrders;

export const getLineupsSortOrders = (sport: Sports) => {
  if (sport === Sports.VexaloFootball) return getFootballLineupsSortOrders();
  if (sport === Sports.VexaloBasketball) return getBasketballLineupsSortOrders();
  return sport === Sports.VexaloBaseball ? getBaseballLineupsSortOrders() : [];
};
