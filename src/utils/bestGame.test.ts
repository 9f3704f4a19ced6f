import { getBasketballBestGameIndex } from './bestGame';

const game = (score: number, minutes: number) => ({ score, minutes });
test.each([
  ['the first of two equal ones', [game(10, 0), game(25, 30), game(25, 20)], 1],
  ['the only one, though he did not play', [game(0, 0)], 0],
  ['none that he did not play', [game(5, 10), game(40, 0)], 0],
  ['the least bad one', [game(-4, 10), game(-2, 12)], 1],
  ['the first where there is none', [], 0],
])('the best game is %s', (_, games, index) => {
  expect(getBasketballBestGameIndex(games)).toBe(index);
});
