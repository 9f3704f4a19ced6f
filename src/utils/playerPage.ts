import { Currencies } from '@/constants/currencies';
import { TransactionTypes } from '@/constants/market';
import { TradesSelected } from '@/constants/playerPage';
import type { LiveMarketTransactionRecord } from '@/records/playerPage';
import type { PlayerAverages } from '@/records/players';

const NO_AVERAGES: PlayerAverages = { avg_5: -1, avg_15: -1, avg_40: -1, gms_5: 0, gms_15: 0, gms_40: 0 };

/**
 * Returns the initial filter ranges for finding similar players. They are centered on the player's own averages and
 * numbers of games.
 */
export const getAveragesRanges = (averages: PlayerAverages = NO_AVERAGES) => {
  const toRange = (value: number, margin: number): [number, number] => [value - margin, value + margin];
  const toScoreRange = (value: number, margin: number) => toRange(value, margin).map(Math.floor) as [number, number];
  return {
    gamesPlayed5: toRange(averages.gms_5, 1),
    gamesPlayed15: toRange(averages.gms_15, 2),
    gamesPlayed40: toRange(averages.gms_40, 4),
    qb5Range: toScoreRange(averages.avg_5, 4),
    qb15Range: toScoreRange(averages.avg_15, 4),
    qb40Range: toScoreRange(averages.avg_40, 5),
  };
};

const TRANSACTION_TYPE_BY_FILTER = {
  [TradesSelected.Auctions]: TransactionTypes.Auction,
  [TradesSelected.Offers]: TransactionTypes.Offer,
};
/** Returns the trades of the selected type. Instant buys are only included if all trades are selected. */
export const getFilteredTrades = <Trade extends { item_type: TransactionTypes }>(
  trades: Trade[],
  selectedFilter: TradesSelected,
) =>
  selectedFilter === TradesSelected.All
    ? trades
    : trades.filter(({ item_type }) => item_type === TRANSACTION_TYPE_BY_FILTER[selectedFilter]);

export const getTransactionPrice = (
  transaction: Pick<LiveMarketTransactionRecord, 'price' | 'eur' | 'gbp' | 'usd'>,
  currency: Currencies,
): number => (currency === Currencies.eth ? transaction.price : transaction[currency]);
