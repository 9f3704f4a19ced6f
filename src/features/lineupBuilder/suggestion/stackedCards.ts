export interface StackedCard {
  cardId: string;
  /**
   * Cards with a higher value are on top. The value is also the card's key, because the same card may be added again
   * while it is still sliding out.
   */
  order: number;
  motion: 'none' | 'in' | 'out';
}

const markAsSlidingOut = (card: StackedCard): StackedCard =>
  card.motion === 'out' ? card : { ...card, motion: 'out' };

/** The visible card and up to two below it. */
const MAX_STACKED_CARDS = 3;

/**
 * Updates a slot's stack to match its history. A newer card slides in on top. An older card, or the first card of a
 * lineup, is shown immediately while the cards above it slide out.
 */
export const updateCardStack = (
  stack: readonly StackedCard[],
  cardIdHistory: readonly string[],
): readonly StackedCard[] => {
  const shownCardId = cardIdHistory.at(-1);
  const remainingCards = stack.filter(({ motion }) => motion !== 'out');
  if (remainingCards.at(-1)?.cardId === shownCardId) return stack;
  if (!shownCardId) return stack.map(markAsSlidingOut);

  const existingCard = remainingCards.find(({ cardId }) => cardId === shownCardId);
  if (existingCard) return stack.map((card) => (card.order > existingCard.order ? markAsSlidingOut(card) : card));
  const orders = stack.map(({ order }) => order);
  if (cardIdHistory.length === 1)
    return [{ cardId: shownCardId, order: Math.min(0, ...orders) - 1, motion: 'none' }, ...stack.map(markAsSlidingOut)];
  const oldestCard = remainingCards.length < MAX_STACKED_CARDS ? undefined : remainingCards[0];
  return [
    ...stack.filter((card) => card !== oldestCard),
    { cardId: shownCardId, order: Math.max(0, ...orders) + 1, motion: 'in' },
  ];
};
