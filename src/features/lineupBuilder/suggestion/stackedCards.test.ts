import { stackCards, type StackedCard } from './stackedCards';

/** The pile from below, with what leaves in brackets and what slides in marked. */
const written = (stack: readonly StackedCard[]) =>
  [...stack]
    .sort((a, b) => a.order - b.order)
    .map(({ cardId, motion }) => ({ none: cardId, in: `+${cardId}`, out: `(${cardId})` })[motion])
    .join(' ');

test.each([
  ['the first card lies there at once', [['A']], 'A'],
  ['a newer card slides in above it', [['A'], ['A', 'B']], 'A +B'],
  ['two cards at most lie below', [['A'], ['A', 'B'], ['B', 'C'], ['C', 'D']], '+B +C +D'],
  ['the card before is uncovered', [['A'], ['A', 'B'], ['A']], 'A (+B)'],
  ['and covered again', [['A'], ['A', 'B'], ['A'], ['A', 'B']], 'A (+B) +B'],
  ['an older card lies below what goes', [['A'], ['A', 'B'], ['Z']], 'Z (A) (+B)'],
  ['without a card all go', [['A'], []], '(A)'],
])('%s', (_, histories, expected) => {
  const stack = histories.reduce<readonly StackedCard[]>(stackCards, []);
  expect(written(stack)).toBe(expected.replaceAll('(+', '('));
  expect(stackCards(stack, histories.at(-1) ?? [])).toBe(stack);
});
