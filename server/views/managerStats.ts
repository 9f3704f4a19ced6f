import { LowercaseCardStatuses as Kind } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type {
  CardCountsByScarcity,
  FinancialHistoryItemRecord,
  ManagerStatsRecord,
  RewardCountsByTier,
  StatsAmountRecord,
} from '@/records/managerStats';
import { sumBy } from '../core/numbers';
import { getTotalCardValue, type Card } from '../world/cards';
import { getDailyFinances, getRewardMoves, getWins, type Finances } from '../world/finances';
import { cardsOf } from '../world/galleries';
import type { Sport } from '../world/gameweeks';
import { ledgerOf, getRewardTier, type CardMove } from '../world/ledger';
import type { Manager } from '../world/managers';
import { CARD_SCARCITIES } from '../world/scarcities';
import { toIsoDate } from './date';
import { toCurrencyValues } from './price';

interface StatsQuery {
  manager: Manager;
  /** All sports if omitted. */
  sport?: Sport;
  currency: Currencies;
  secondCurrency?: Currencies;
  now: number;
}

/**
 * Converts an amount that may be negative, such as a loss. `toCurrencyValues` treats negative amounts as missing
 * prices.
 */
const convertSignedAmount = (eth: number, currency: Currencies) =>
  Math.sign(eth) * toCurrencyValues(Math.abs(eth))[currency];

const getCardCountsByScarcity = (cards: Card[]): CardCountsByScarcity =>
  Object.fromEntries(
    CARD_SCARCITIES.map((scarcity) => [scarcity, cards.filter((card) => card.scarcity === scarcity).length]),
  );

const countRewardsByTier = (moves: CardMove[]): RewardCountsByTier => {
  const of = (tier?: number) => moves.filter((move) => getRewardTier(move) === tier).length;
  return { tier0: of(0), tier1: of(1), tier2: of(2), tier3: of(3), unknown: of() };
};

export const managerStats = ({ manager, sport, currency, secondCurrency, now }: StatsQuery): ManagerStatsRecord => {
  const toAmount = (eth: number): StatsAmountRecord => ({
    primary: { price: convertSignedAmount(eth, currency), currency },
    ...(secondCurrency && { secondary: { price: convertSignedAmount(eth, secondCurrency), currency: secondCurrency } }),
  });
  const matchesSport = ({ player }: Card) => !sport || player.sport === sport;
  const cards = cardsOf(manager, sport);
  const dailyFinances = getDailyFinances({ manager, sport, now });
  const latestFinances = dailyFinances.at(-1) as Finances;

  const rewards = getRewardMoves({ manager, sport, now });
  const [keptCounts, soldCounts] = [true, false].map((isKept) =>
    getCardCountsByScarcity(rewards.map(({ card }) => card).filter(({ owner }) => (owner === manager) === isKept)),
  );
  // ETH won by the top three ranks counts as podium earnings, and all other ETH as threshold earnings.
  const ethWins = getWins({ manager, sport, now }).filter(({ prize }) => prize.eth);
  const [podiumWins, thresholdWins] = [ethWins.filter(({ rank }) => rank <= 3), ethWins.filter(({ rank }) => rank > 3)];
  const sumEth = (wins: typeof ethWins) => sumBy(wins, ({ prize }) => prize.eth ?? 0);
  const highThresholdCount = thresholdWins.filter(({ rank }) => rank <= 10).length;
  const sumPurchases = (...kinds: Kind[]) =>
    sumBy(
      ledgerOf(manager, now).filter(
        ({ to, kind, card }) => to === manager && kinds.includes(kind) && matchesSport(card),
      ),
      ({ price }) => price,
    );

  return {
    key_stats: {
      owned_cards: { current: getCardCountsByScarcity(cards), rewards: rewards.length },
      total_purchases: toAmount(latestFinances.purchases),
      total_sales: toAmount(latestFinances.sales),
      gallery_value: toAmount(latestFinances.galleryValue),
      gaming_yield: {
        total: toAmount(sumEth(ethWins)),
        nb_thresholds: thresholdWins.length,
        nb_podiums: podiumWins.length,
      },
    },
    advanced_stats: {
      total_rewards: { kept: keptCounts, sold: soldCounts, tiers: countRewardsByTier(rewards) },
      gaming_yield: {
        value_thresholds: toAmount(sumEth(thresholdWins)),
        value_podiums: toAmount(sumEth(podiumWins)),
        threshold_details: { 205: thresholdWins.length - highThresholdCount, 250: highThresholdCount },
      },
      spent_on_auctions: toAmount(sumPurchases(Kind.Auction, Kind.BundledAuction)),
      spent_on_offers: toAmount(sumPurchases(Kind.SingleSaleOffer, Kind.DirectOffer, Kind.InstantBuy)),
      realized_profit_and_loss: toAmount(latestFinances.realized),
      total_profit_and_loss: toAmount(latestFinances.total),
      gallery_valuation_per_scarcity: Object.fromEntries(
        CARD_SCARCITIES.map((scarcity) => [
          scarcity,
          toAmount(
            getTotalCardValue(
              cards.filter((card) => card.scarcity === scarcity),
              now,
            ),
          ),
        ]),
      ),
      multiple_on_investment: latestFinances.multiple,
    },
    roster_history: {
      items: dailyFinances.map(({ date, cards: count, galleryValue }) => ({
        date: toIsoDate(date),
        cards_owned: count,
        estimated_gallery_value: convertSignedAmount(galleryValue, currency),
      })),
    },
    financial_history: {
      items: dailyFinances.map((day): FinancialHistoryItemRecord => {
        const of = (eth: number) => convertSignedAmount(eth, currency);
        return {
          date: toIsoDate(day.date),
          cards_owned: day.cards,
          estimated_gallery_value: of(day.galleryValue),
          total_purchases: of(day.purchases),
          total_sales: of(day.sales),
          total_eth_gains: of(day.gains),
          total_trading_exposure: of(day.exposure),
          // Despite their names, the next two fields are the profit on sold cards and the profit on all cards.
          total_exposure: of(day.realized),
          total_realized_profit_and_loss: of(day.total),
          multiple_on_investment: day.multiple,
        };
      }),
    },
  };
};
