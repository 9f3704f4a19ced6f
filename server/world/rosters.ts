import { ONE_DAY_AS_MS } from '@/constants/time';
import { remembered } from '../core/memory';
import { sumOf } from '../core/numbers';
import { worthOn, type Card } from './cards';
import { ledgerOf } from './ledger';
import type { Manager } from './managers';

/** The cards that a manager had on a past day. */
const rosterOn = (manager: Manager, date: number, now: number): Card[] => {
  const known = new Set<Card>();
  return ledgerOf(manager, now)
    .filter((move) => move.date <= date && known.size < known.add(move.card).size)
    .flatMap(({ card, to }) => (to === manager ? card : []));
};

/** Somewhat more than a year. */
const WEEKS = 65;

interface RosterDay {
  date: number;
  /** What the cards were worth that fit, in ETH. */
  worth: (fits: (card: Card) => boolean) => number;
  count: (fits: (card: Card) => boolean) => number;
}
/** What a manager had on each day since then, the first one first. The days between two weeks go evenly from one to the other. */
export const rosterDays = remembered(
  5,
  (manager: Manager, now: number): RosterDay[] => {
    const weeks = Array.from({ length: WEEKS + 1 }, (_, i) => {
      const date = now - (WEEKS - i) * 7 * ONE_DAY_AS_MS;
      return new Map(rosterOn(manager, date, now).map((card) => [card, worthOn(card, date)]));
    });
    const worthIn = (week: number, fits: (card: Card) => boolean) =>
      sumOf([...(weeks[week] ?? [])], ([card, worth]) => (fits(card) ? worth : 0));
    return Array.from({ length: WEEKS * 7 + 1 }, (_, day) => {
      const [before, part] = [Math.floor(day / 7), (day % 7) / 7];
      return {
        date: now - (WEEKS * 7 - day) * ONE_DAY_AS_MS,
        count: (fits) => [...(weeks[before]?.keys() ?? [])].filter(fits).length,
        worth: (fits) => worthIn(before, fits) * (1 - part) + (part && worthIn(before + 1, fits) * part),
      };
    });
  },
  (manager, now) => `${manager.slug} ${Math.floor(now / ONE_DAY_AS_MS)}`,
);
