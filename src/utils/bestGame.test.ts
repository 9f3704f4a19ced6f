import { getBasketballBestGameIndex } from './bestGame';

const createGame = (score: number, minutes: number) => ({ score, minutes });
test.each([
  ['the first of two games with the same score', [createGame(10, 0), createGame(25, 30), createGame(25, 20)], 1],
  ['the only game, even if the player missed it', [createGame(0, 0)], 0],
  ['an earlier game rather than one that the player missed', [createGame(5, 10), createGame(40, 0)], 0],
  ['the game with the score closest to 0 if all scores are negative', [createGame(-4, 10), createGame(-2, 12)], 1],
  ['index 0 if there are no games', [], 0],
])('selects %s', (_, games, index) => {
  expect(getBasketballBestGameIndex(games)).toBe(index);
});
