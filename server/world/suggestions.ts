import type { Card } from './cards';
import { fitsSlot } from './lineups';
import type { Slot } from './sportWorld';

/** A card, or nothing, for each slot. */
type Combination = (Card | undefined)[];

interface Question {
  slots: readonly Slot[];
  /** What may be suggested. */
  cards: readonly Card[];
  /** By slot: what must stay. */
  locked: Combination;
  scoreOf: (card: Card) => number;
  isAffordable: (cards: readonly Card[]) => boolean;
  count: number;
}

/** So many cards are tried for each slot, and so many beginnings of a lineup are carried on to the next one. */
const TRIED = 30;
const CARRIED = 400;
/** A slot is left empty only when nothing fits or can be paid. */
const EMPTY = -1000;

/** The cards that fit a slot, the best first. */
export const candidatesFor = (slot: Slot, { cards, scoreOf }: Pick<Question, 'cards' | 'scoreOf'>) =>
  cards.filter((card) => fitsSlot(card, slot)).sort((a, b) => scoreOf(b) - scoreOf(a));

/** Cards that cost less are worth a try where the best cannot all be paid: so both ends of the list count. */
const someOf = (cards: readonly Card[]) =>
  cards.length > TRIED ? [...cards.slice(0, TRIED / 2), ...cards.slice(-TRIED / 2)] : cards;

/** The best lineups, one for each set of cards. */
export const bestCombinations = (question: Question): Combination[] => {
  const { slots, locked, scoreOf, isAffordable, count } = question;
  const kept = locked.filter((card) => !!card);
  const isFree = ({ player }: Card, chosen: Combination) =>
    ![...chosen, ...kept].some((other) => other?.player === player);

  let beginnings: { cards: Combination; score: number }[] = [{ cards: [], score: 0 }];
  slots.forEach((slot, i) => {
    const own = locked[i];
    const candidates = own ? [] : someOf(candidatesFor(slot, question));
    const longer = beginnings.flatMap(({ cards, score }) => {
      if (own) return [{ cards: [...cards, own], score: score + scoreOf(own) }];
      const ahead = locked.slice(i + 1);
      const next = candidates.filter(
        (card) => isFree(card, cards) && isAffordable([...cards, card, ...ahead].filter((one) => one !== undefined)),
      );
      return [
        { cards: [...cards, undefined], score: score + EMPTY },
        ...next.map((card) => ({ cards: [...cards, card], score: score + scoreOf(card) })),
      ];
    });
    beginnings = longer.sort((a, b) => b.score - a.score);
    // The dearest beginnings are not all: some must leave enough for the slots that follow.
    if (longer.length > CARRIED) {
      const step = Math.ceil((longer.length - CARRIED / 2) / (CARRIED / 2));
      beginnings = beginnings.filter((_, place) => place < CARRIED / 2 || place % step === 0);
    }
  });
  const known = new Set<string>();
  const isNew = ({ cards }: { cards: Combination }) => {
    const key = cards
      .map((card) => card?.id ?? '')
      .sort()
      .join();
    return !known.has(key) && !!known.add(key);
  };
  return beginnings
    .filter(isNew)
    .slice(0, count)
    .map(({ cards }) => cards);
};
