import { TradesSelected } from '@/constants/playerPage';
import { TransactionTypes } from '@/constants/market';
import type { PlayerAverages } from '@/store/players/records';

/** What a search for similar players allows at first: a little more and a little less than he has. */
export const getAveragesRanges = (averages: PlayerAverages) => {
  const around = (value: number, width: number): [number, number] => [value - width, value + width];
  const score = (value: number, width: number) => around(value, width).map(Math.floor) as [number, number];
  return {
    gamesPlayed5: around(averages.gms_5, 1),
    gamesPlayed15: around(averages.gms_15, 2),
    gamesPlayed40: around(averages.gms_40, 4),
    qb5Range: score(averages.avg_5, 4),
    qb15Range: score(averages.avg_15, 4),
    qb40Range: score(averages.avg_40, 5),
  };
};

const KINDS = {
  [TradesSelected.Auctions]: TransactionTypes.Auction,
  [TradesSelected.Offers]: TransactionTypes.Offer,
};
/** Instant buys are shown among all alone. */
export const getFilteredTrades = <Trade extends { item_type: TransactionTypes }>(
  trades: Trade[],
  shown: TradesSelected,
) => (shown === TradesSelected.All ? trades : trades.filter(({ item_type }) => item_type === KINDS[shown]));
