import { Currencies } from '@/constants/currencies';
import { TransactionTypes } from '@/constants/market';
import { TradesSelected } from '@/constants/playerPage';
import type { LiveMarketTransactionRecord } from '@/records/playerPage';
import type { PlayerAverages } from '@/records/players';

const WITHOUT_GAMES: PlayerAverages = { avg_5: -1, avg_15: -1, avg_40: -1, gms_5: 0, gms_15: 0, gms_40: 0 };

/** What a search for similar players allows at first: a little more and a little less than he has. */
export const getAveragesRanges = (averages: PlayerAverages = WITHOUT_GAMES) => {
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

/** What a card on sale costs. */
export const getTransactionPrice = (
  transaction: Pick<LiveMarketTransactionRecord, 'price' | 'eur' | 'gbp' | 'usd'>,
  currency: Currencies,
): number => (currency === Currencies.eth ? transaction.price : transaction[currency]);
