import { updateCardStack, type StackedCard } from './stackedCards';

/**
 * Returns the stack from bottom to top as text, where "+A" is sliding in and "(A)" is sliding out. The expected texts
 * below also use "(+A)" for a card that slid in earlier and is now sliding out.
 */
const formatStack = (stack: readonly StackedCard[]) =>
  [...stack]
    .sort((a, b) => a.order - b.order)
    .map(({ cardId, motion }) => ({ none: cardId, in: `+${cardId}`, out: `(${cardId})` })[motion])
    .join(' ');

test.each([
  ['shows the first card without an animation', [['A']], 'A'],
  ['slides a newer card in on top', [['A'], ['A', 'B']], 'A +B'],
  ['keeps at most two cards below the visible one', [['A'], ['A', 'B'], ['B', 'C'], ['C', 'D']], '+B +C +D'],
  ['slides a card out to reveal the previous one', [['A'], ['A', 'B'], ['A']], 'A (+B)'],
  ['slides a card in again while it is still sliding out', [['A'], ['A', 'B'], ['A'], ['A', 'B']], 'A (+B) +B'],
  ['shows the first card of a new lineup below the cards that slide out', [['A'], ['A', 'B'], ['Z']], 'Z (A) (+B)'],
  ['slides all cards out if the slot becomes empty', [['A'], []], '(A)'],
])('%s', (_, cardIdHistories, expected) => {
  const stack = cardIdHistories.reduce<readonly StackedCard[]>(updateCardStack, []);
  expect(formatStack(stack)).toBe(expected.replaceAll('(+', '('));
  expect(updateCardStack(stack, cardIdHistories.at(-1) ?? [])).toBe(stack);
});
