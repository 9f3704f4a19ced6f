/** A card of a slot's stack. */
export interface StackedCard {
  cardId: string;
  /** Its place in the pile: the same card may come again while it still leaves. */
  order: number;
  motion: 'none' | 'in' | 'out';
}

const leave = (card: StackedCard): StackedCard => (card.motion === 'out' ? card : { ...card, motion: 'out' });

/** Two lie under the one that is shown, at most. */
const KEPT = 3;

/**
 * Brings the cards of a slot in line with its history. A newer card slides in above the others; an older one, or the
 * first of a lineup, lies there at once, and what was above it slides away.
 */
export const stackCards = (stack: readonly StackedCard[], history: readonly string[]): readonly StackedCard[] => {
  const shown = history.at(-1);
  const present = stack.filter(({ motion }) => motion !== 'out');
  if (present.at(-1)?.cardId === shown) return stack;
  if (!shown) return stack.map(leave);

  const below = present.find(({ cardId }) => cardId === shown);
  if (below) return stack.map((card) => (card.order > below.order ? leave(card) : card));
  const orders = stack.map(({ order }) => order);
  if (history.length === 1)
    return [{ cardId: shown, order: Math.min(0, ...orders) - 1, motion: 'none' }, ...stack.map(leave)];
  const oldest = present.length < KEPT ? undefined : present[0];
  return [
    ...stack.filter((card) => card !== oldest),
    { cardId: shown, order: Math.max(0, ...orders) + 1, motion: 'in' },
  ];
};
