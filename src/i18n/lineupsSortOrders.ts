import { LineupsSortOrders } from '@/constants/sortOrders';
import { translate } from './translate';

const SORT_ORDER_LABEL_KEYS = {
  [LineupsSortOrders.alphabetical]: 'az',
  [LineupsSortOrders.bestPossibleScore]: 'possibleScore',
  [LineupsSortOrders.bestCurrentScore]: 'currentScore',
  [LineupsSortOrders.bestPossibleRank]: 'possibleRank',
  [LineupsSortOrders.bestRank]: 'bestRank',
  [LineupsSortOrders.highestLivePower]: 'livePower',
} as const satisfies Record<LineupsSortOrders, string>;

export const getFootballLineupsSortOrders = () =>
  (Object.keys(SORT_ORDER_LABEL_KEYS) as LineupsSortOrders[]).map((value) => ({
    name: translate(`gwCenter.lineups.rankSortOrders.${SORT_ORDER_LABEL_KEYS[value]}`),
    value,
  }));
