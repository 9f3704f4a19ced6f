import { LowercaseCardStatuses as Kind } from '@/constants/cards';
import { memoize } from '../core/memory';
import { sum } from '../core/numbers';
import type { Card } from './cards';
import { getPastEntries } from './cardUsage';
import { getMainAccountRanks, type FinalRank, type Win } from './chosenLineups';
import { getGalleryHistory } from './galleryHistory';
import { SPORTS, type Sport } from './gameweeks';
import { ledgerOf, type CardMove } from './ledger';
import { MAIN_ACCOUNT_SLUG, type Manager } from './managers';

interface FinancesQuery {
  manager: Manager;
  /** All sports if omitted. */
  sport?: Sport;
  now: number;
}

/** Returns the final ranks of a manager's past lineups. */
export const getFinalRanks = ({ manager, sport, now }: FinancesQuery): FinalRank[] =>
  (sport ? [sport] : SPORTS).flatMap((playedSport) => {
    if (manager.slug === MAIN_ACCOUNT_SLUG) return getMainAccountRanks(playedSport, now);
    const recentRanks = getPastEntries(manager, playedSport, now).map(
      ({ lineup: { gameweek, division }, rank, prize }) => ({
        gameweek,
        division,
        rank,
        prize,
      }),
    );
    // Of the older ranks, only those that won a card are known.
    return [...recentRanks, ...getRewardMoves({ manager, sport: playedSport, now }).flatMap(({ win }) => win ?? [])];
  });
/** Returns the final ranks that won a prize. */
export const getWins = (query: FinancesQuery): Win[] =>
  getFinalRanks(query).flatMap(({ prize, ...finalRank }) => (prize ? { ...finalRank, prize } : []));

/** A manager's finances up to a certain time. Amounts are in ETH. */
export interface Finances {
  date: number;
  cards: number;
  galleryValue: number;
  purchases: number;
  sales: number;
  gains: number;
  /** Sales minus purchases. */
  exposure: number;
  /** Profit from cards that have been sold. `total` also includes the profit from cards that are still owned. */
  realized: number;
  total: number;
  /** The current value plus all sales and winnings, divided by the purchases. */
  multiple: number;
}

/** Returns a manager's finances on each day of the last 15 months, oldest first. */
export const getDailyFinances = memoize(
  10,
  ({ manager, sport, now }: FinancesQuery): Finances[] => {
    const isIncluded = ({ player }: Card) => !sport || player.sport === sport;
    const moves = ledgerOf(manager, now).filter(({ card }) => isIncluded(card));
    const wins = getWins({ manager, sport, now }).sort((a, b) => b.gameweek.end - a.gameweek.end);
    const costsByCard = new Map<Card, number>();
    let [purchases, sales, winnings, realized] = [0, 0, 0, 0];
    const applyMove = ({ card, to, price }: CardMove) => {
      if (to === manager) {
        costsByCard.set(card, price);
        purchases += price;
        return;
      }
      sales += price;
      realized += price - (costsByCard.get(card) ?? 0);
      costsByCard.delete(card);
    };
    return getGalleryHistory(manager, now).map(({ date, getCardsValue, count: countCards }) => {
      while ((moves.at(-1)?.date ?? Infinity) <= date) applyMove(moves.pop() as CardMove);
      while ((wins.at(-1)?.gameweek.end ?? Infinity) <= date) winnings += wins.pop()?.prize.eth ?? 0;
      const cardValue = getCardsValue(isIncluded);
      const ownedCardsCost = sum([...costsByCard.values()]);
      return {
        date,
        cards: countCards(isIncluded),
        galleryValue: cardValue,
        purchases,
        sales,
        gains: winnings,
        exposure: sales - purchases,
        realized,
        total: realized + cardValue - ownedCardsCost,
        multiple: purchases ? (cardValue + sales + winnings) / purchases : 0,
      };
    });
  },
  ({ manager, sport, now }) => `${manager.slug} ${sport} ${new Date(now).toDateString()}`,
);

/** Returns the moves through which a manager received reward cards. */
export const getRewardMoves = ({ manager, sport, now }: FinancesQuery): CardMove[] =>
  ledgerOf(manager, now).filter(
    ({ kind, to, card }) => kind === Kind.Reward && to === manager && (!sport || card.player.sport === sport),
  );
