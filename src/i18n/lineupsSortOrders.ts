import { LineupsSortOrders } from '@/constants/sortOrders';
import { translate } from './translate';

const LABELS = {
  [LineupsSortOrders.alphabetical]: 'az',
  [LineupsSortOrders.bestPossibleScore]: 'possibleScore',
  [LineupsSortOrders.bestCurrentScore]: 'currentScore',
  [LineupsSortOrders.bestPossibleRank]: 'possibleRank',
  [LineupsSortOrders.bestRank]: 'bestRank',
  [LineupsSortOrders.highestLivePower]: 'livePower',
} as const satisfies Record<LineupsSortOrders, string>;

/** The orders in which a manager can have his football lineups. */
export const getFootballLineupsSortOrders = () =>
  (Object.keys(LABELS) as LineupsSortOrders[]).map((value) => ({
    name: translate(`gwCenter.lineups.rankSortOrders.${LABELS[value]}`),
    value,
  }));
