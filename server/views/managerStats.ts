import { LowercaseCardStatuses as Kind } from '@/constants/cards';
import type { Currencies } from '@/constants/currencies';
import type {
  CountsByScarcity,
  FinancialHistoryItemRecord,
  ManagerStatsRecord,
  RewardTierCounts,
  StatsAmountRecord,
} from '@/records/managerStats';
import { sumOf } from '../core/numbers';
import { worthOf, type Card } from '../world/cards';
import { financesOf, rewardMovesOf, winsOf, type Finances } from '../world/finances';
import { cardsOf } from '../world/galleries';
import type { Sport } from '../world/gameweeks';
import { ledgerOf, tierOf, type Move } from '../world/ledger';
import type { Manager } from '../world/managers';
import { CARD_SCARCITIES } from '../world/scarcities';
import { isoDay } from './date';
import { amounts } from './price';

interface Asked {
  manager: Manager;
  /** All without one. */
  sport?: Sport;
  currency: Currencies;
  secondCurrency?: Currencies;
  now: number;
}

/** A loss, too, is an amount. */
const signed = (eth: number, currency: Currencies) => Math.sign(eth) * amounts(Math.abs(eth))[currency];

const countByScarcity = (cards: Card[]): CountsByScarcity =>
  Object.fromEntries(
    CARD_SCARCITIES.map((scarcity) => [scarcity, cards.filter((card) => card.scarcity === scarcity).length]),
  );

const countTiers = (moves: Move[]): RewardTierCounts => {
  const of = (tier?: number) => moves.filter((move) => tierOf(move) === tier).length;
  return { tier0: of(0), tier1: of(1), tier2: of(2), tier3: of(3), unknown: of() };
};

export const managerStats = ({ manager, sport, currency, secondCurrency, now }: Asked): ManagerStatsRecord => {
  const amount = (eth: number): StatsAmountRecord => ({
    primary: { price: signed(eth, currency), currency },
    ...(secondCurrency && { secondary: { price: signed(eth, secondCurrency), currency: secondCurrency } }),
  });
  const isAsked = ({ player }: Card) => !sport || player.sport === sport;
  const cards = cardsOf(manager, sport);
  const days = financesOf({ manager, sport, now });
  const today = days.at(-1) as Finances;

  const rewards = rewardMovesOf({ manager, sport, now });
  const [kept, sold] = [true, false].map((isKept) =>
    countByScarcity(rewards.map(({ card }) => card).filter(({ owner }) => (owner === manager) === isKept)),
  );
  // The three best places count as podiums; what else was won, for thresholds that were reached.
  const paid = winsOf({ manager, sport, now }).filter(({ prize }) => prize.eth);
  const [podiums, thresholds] = [paid.filter(({ rank }) => rank <= 3), paid.filter(({ rank }) => rank > 3)];
  const ethOf = (wins: typeof paid) => sumOf(wins, ({ prize }) => prize.eth ?? 0);
  const high = thresholds.filter(({ rank }) => rank <= 10).length;
  const spentOn = (...kinds: Kind[]) =>
    sumOf(
      ledgerOf(manager, now).filter(({ to, kind, card }) => to === manager && kinds.includes(kind) && isAsked(card)),
      ({ price }) => price,
    );

  return {
    key_stats: {
      owned_cards: { current: countByScarcity(cards), rewards: rewards.length },
      total_purchases: amount(today.purchases),
      total_sales: amount(today.sales),
      gallery_value: amount(today.worth),
      gaming_yield: { total: amount(ethOf(paid)), nb_thresholds: thresholds.length, nb_podiums: podiums.length },
    },
    advanced_stats: {
      total_rewards: { kept, sold, tiers: countTiers(rewards) },
      gaming_yield: {
        value_thresholds: amount(ethOf(thresholds)),
        value_podiums: amount(ethOf(podiums)),
        threshold_details: { 205: thresholds.length - high, 250: high },
      },
      spent_on_auctions: amount(spentOn(Kind.Auction, Kind.BundledAuction)),
      spent_on_offers: amount(spentOn(Kind.SingleSaleOffer, Kind.DirectOffer, Kind.InstantBuy)),
      realized_profit_and_loss: amount(today.realized),
      total_profit_and_loss: amount(today.total),
      gallery_valuation_per_scarcity: Object.fromEntries(
        CARD_SCARCITIES.map((scarcity) => [
          scarcity,
          amount(
            worthOf(
              cards.filter((card) => card.scarcity === scarcity),
              now,
            ),
          ),
        ]),
      ),
      multiple_on_investment: today.multiple,
    },
    roster_history: {
      items: days.map(({ date, cards: count, worth }) => ({
        date: isoDay(date),
        cards_owned: count,
        estimated_gallery_value: signed(worth, currency),
      })),
    },
    financial_history: {
      items: days.map((day): FinancialHistoryItemRecord => {
        const of = (eth: number) => signed(eth, currency);
        return {
          date: isoDay(day.date),
          cards_owned: day.cards,
          estimated_gallery_value: of(day.worth),
          total_purchases: of(day.purchases),
          total_sales: of(day.sales),
          total_eth_gains: of(day.gains),
          total_trading_exposure: of(day.exposure),
          total_exposure: of(day.realized),
          total_realized_profit_and_loss: of(day.total),
          multiple_on_investment: day.multiple,
        };
      }),
    },
  };
};
