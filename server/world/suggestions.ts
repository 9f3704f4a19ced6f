import type { Card } from './cards';
import { fitsSlot } from './lineups';
import type { Slot } from './sportWorld';

/** The card in each slot, or `undefined` if the slot is empty. */
type LineupCards = (Card | undefined)[];

interface SuggestionOptions {
  slots: readonly Slot[];
  /** Cards that can be suggested. */
  cards: readonly Card[];
  /** Cards that must be in the lineup, by slot. */
  locked: LineupCards;
  scoreOf: (card: Card) => number;
  isWithinCap: (cards: readonly Card[]) => boolean;
  count: number;
}

/** Maximum number of cards to try in each slot, and of partial lineups to keep for the next slot. */
const MAX_CANDIDATES = 30;
const MAX_PARTIAL_LINEUPS = 400;
/** Score of an empty slot. It is so low that lineups with fewer empty slots come first. */
const EMPTY_SLOT_SCORE = -1000;

/** Returns the cards that fit a slot, best first. */
export const getCandidates = (slot: Slot, { cards, scoreOf }: Pick<SuggestionOptions, 'cards' | 'scoreOf'>) =>
  cards.filter((card) => fitsSlot(card, slot)).sort((a, b) => scoreOf(b) - scoreOf(a));

/**
 * Limits a long list of cards to the best and the worst ones. The worst cards usually cost less, which helps to stay
 * within the budget.
 */
const limitCandidates = (cards: readonly Card[]) =>
  cards.length > MAX_CANDIDATES ? [...cards.slice(0, MAX_CANDIDATES / 2), ...cards.slice(-MAX_CANDIDATES / 2)] : cards;

/** Returns the best lineups. If several lineups contain the same cards, only the first one is returned. */
export const findBestLineups = (options: SuggestionOptions): LineupCards[] => {
  const { slots, locked, scoreOf, isWithinCap, count } = options;
  const lockedCards = locked.filter((card) => !!card);
  const isPlayerUnused = ({ player }: Card, chosenCards: LineupCards) =>
    ![...chosenCards, ...lockedCards].some((otherCard) => otherCard?.player === player);

  let partialLineups: { cards: LineupCards; score: number }[] = [{ cards: [], score: 0 }];
  slots.forEach((slot, i) => {
    const lockedCard = locked[i];
    const candidates = lockedCard ? [] : limitCandidates(getCandidates(slot, options));
    const extendedLineups = partialLineups.flatMap(({ cards, score }) => {
      if (lockedCard) return [{ cards: [...cards, lockedCard], score: score + scoreOf(lockedCard) }];
      const lockedCardsAhead = locked.slice(i + 1);
      const affordableCards = candidates.filter(
        (card) =>
          isPlayerUnused(card, cards) &&
          isWithinCap([...cards, card, ...lockedCardsAhead].filter((item) => item !== undefined)),
      );
      return [
        { cards: [...cards, undefined], score: score + EMPTY_SLOT_SCORE },
        ...affordableCards.map((card) => ({ cards: [...cards, card], score: score + scoreOf(card) })),
      ];
    });
    partialLineups = extendedLineups.sort((a, b) => b.score - a.score);
    // Also keeps some lineups with lower scores, because they may leave more of the budget for the remaining slots.
    if (extendedLineups.length > MAX_PARTIAL_LINEUPS) {
      const step = Math.ceil((extendedLineups.length - MAX_PARTIAL_LINEUPS / 2) / (MAX_PARTIAL_LINEUPS / 2));
      partialLineups = partialLineups.filter((_, index) => index < MAX_PARTIAL_LINEUPS / 2 || index % step === 0);
    }
  });
  const seenKeys = new Set<string>();
  const isUnseen = ({ cards }: { cards: LineupCards }) => {
    const key = cards
      .map((card) => card?.id ?? '')
      .sort()
      .join();
    return !seenKeys.has(key) && !!seenKeys.add(key);
  };
  return partialLineups
    .filter(isUnseen)
    .slice(0, count)
    .map(({ cards }) => cards);
};
