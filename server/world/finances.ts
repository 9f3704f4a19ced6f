import { LowercaseCardStatuses as Kind } from '@/constants/cards';
import { remembered } from '../core/memory';
import { sum } from '../core/numbers';
import type { Card } from './cards';
import { entriesSoFar } from './careers';
import { placesOfMain, type Place, type Win } from './chosenLineups';
import { SPORTS, type Sport } from './gameweeks';
import { ledgerOf, type Move } from './ledger';
import { MAIN, type Manager } from './managers';
import { rosterDays } from './rosters';

interface Asked {
  manager: Manager;
  /** All without one. */
  sport?: Sport;
  now: number;
}

/** Where a manager's past lineups have ended, the latest first in each sport. */
export const placesOf = ({ manager, sport, now }: Asked): Place[] =>
  (sport ? [sport] : SPORTS).flatMap((one) => {
    if (manager.slug === MAIN) return placesOfMain(one, now);
    const latest = entriesSoFar(manager, one, now).map(({ lineup: { gameweek, division }, rank, prize }) => ({
      gameweek,
      division,
      rank,
      prize,
    }));
    // Of earlier ones only those are known that have won a card.
    return [...latest, ...rewardMovesOf({ manager, sport: one, now }).flatMap(({ win }) => win ?? [])];
  });
/** What they have won. */
export const winsOf = (asked: Asked): Win[] =>
  placesOf(asked).flatMap(({ prize, ...place }) => (prize ? { ...place, prize } : []));

/** A manager's money up to a day, in ETH. */
export interface Finances {
  date: number;
  cards: number;
  worth: number;
  purchases: number;
  sales: number;
  gains: number;
  /** What came in for cards, less what was paid for them. */
  exposure: number;
  /** The profit from cards that were sold, and from all. */
  realized: number;
  total: number;
  /** How often the money that was put in is there again. */
  multiple: number;
}

/** On each day of somewhat more than a year, the first one first. */
export const financesOf = remembered(
  10,
  ({ manager, sport, now }: Asked): Finances[] => {
    const isAsked = ({ player }: Card) => !sport || player.sport === sport;
    const moves = ledgerOf(manager, now).filter(({ card }) => isAsked(card));
    const wins = winsOf({ manager, sport, now }).sort((a, b) => b.gameweek.end - a.gameweek.end);
    const costs = new Map<Card, number>();
    let [purchases, sales, gains, realized] = [0, 0, 0, 0];
    const count = ({ card, to, price }: Move) => {
      if (to === manager) {
        costs.set(card, price);
        purchases += price;
        return;
      }
      sales += price;
      realized += price - (costs.get(card) ?? 0);
      costs.delete(card);
    };
    return rosterDays(manager, now).map(({ date, worth: worthOn, count: countOn }) => {
      while ((moves.at(-1)?.date ?? Infinity) <= date) count(moves.pop() as Move);
      while ((wins.at(-1)?.gameweek.end ?? Infinity) <= date) gains += wins.pop()?.prize.eth ?? 0;
      const worth = worthOn(isAsked);
      const paid = sum([...costs.values()]);
      return {
        date,
        cards: countOn(isAsked),
        worth,
        purchases,
        sales,
        gains,
        exposure: sales - purchases,
        realized,
        total: realized + worth - paid,
        multiple: purchases ? (worth + sales + gains) / purchases : 0,
      };
    });
  },
  ({ manager, sport, now }) => `${manager.slug} ${sport} ${new Date(now).toDateString()}`,
);

/** The cards that a manager has won. */
export const rewardMovesOf = ({ manager, sport, now }: Asked): Move[] =>
  ledgerOf(manager, now).filter(
    ({ kind, to, card }) => kind === Kind.Reward && to === manager && (!sport || card.player.sport === sport),
  );
