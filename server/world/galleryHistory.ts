import { ONE_DAY_AS_MS } from '@/constants/time';
import { memoize } from '../core/memory';
import { sumBy } from '../core/numbers';
import { getCardValue, type Card } from './cards';
import { ledgerOf } from './ledger';
import type { Manager } from './managers';

/** Returns the cards that a manager owned on a past date. */
const getPastGallery = (manager: Manager, date: number, now: number): Card[] => {
  const seenCards = new Set<Card>();
  return ledgerOf(manager, now)
    .filter((move) => move.date <= date && seenCards.size < seenCards.add(move.card).size)
    .flatMap(({ card, to }) => (to === manager ? card : []));
};

/** About 15 months. */
const HISTORY_WEEK_COUNT = 65;

interface GalleryDay {
  date: number;
  /** Returns the total value of the matching cards in ETH. */
  getCardsValue: (matches: (card: Card) => boolean) => number;
  count: (matches: (card: Card) => boolean) => number;
}
/**
 * Returns the number and value of a manager's cards on each day of the last `HISTORY_WEEK_COUNT` weeks, oldest first.
 * Cards are only counted and valued once a week. In between, the value is interpolated.
 */
export const getGalleryHistory = memoize(
  5,
  (manager: Manager, now: number): GalleryDay[] => {
    const valuesByWeek = Array.from({ length: HISTORY_WEEK_COUNT + 1 }, (_, i) => {
      const date = now - (HISTORY_WEEK_COUNT - i) * 7 * ONE_DAY_AS_MS;
      return new Map(getPastGallery(manager, date, now).map((card) => [card, getCardValue(card, date)]));
    });
    const getValueInWeek = (week: number, matches: (card: Card) => boolean) =>
      sumBy([...(valuesByWeek[week] ?? [])], ([card, value]) => (matches(card) ? value : 0));
    return Array.from({ length: HISTORY_WEEK_COUNT * 7 + 1 }, (_, day) => {
      const [week, weekProgress] = [Math.floor(day / 7), (day % 7) / 7];
      return {
        date: now - (HISTORY_WEEK_COUNT * 7 - day) * ONE_DAY_AS_MS,
        count: (matches) => [...(valuesByWeek[week]?.keys() ?? [])].filter(matches).length,
        getCardsValue: (matches) =>
          getValueInWeek(week, matches) * (1 - weekProgress) +
          (weekProgress && getValueInWeek(week + 1, matches) * weekProgress),
      };
    });
  },
  (manager, now) => `${manager.slug} ${Math.floor(now / ONE_DAY_AS_MS)}`,
);
