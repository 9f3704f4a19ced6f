import { GameStatus } from '@/constants/games';
import type { FeaturedGameRecord } from '@/records/games';
import { getField } from './gamesTile';

const createGame = (playerIds: Pick<FeaturedGameRecord, 'playersGalleryIds' | 'playersLinedUpIds'> = {}) => ({
  gameId: 'g',
  gameTime: '',
  status: GameStatus.scheduled,
  ...playerIds,
});
const [emptyGame, gameWithOwnedPlayer, gameWithLinedUpPlayer] = [
  createGame(),
  createGame({ playersGalleryIds: ['a'] }),
  createGame({ playersLinedUpIds: ['a'] }),
];

test.each([
  ['no games', undefined, false, 247],
  ['games without players in a lineup', [gameWithOwnedPlayer, emptyGame, emptyGame, gameWithOwnedPlayer], false, 247],
  [
    'an owned player in a game of a future gameweek',
    [emptyGame, gameWithLinedUpPlayer, emptyGame, gameWithOwnedPlayer],
    true,
    319,
  ],
  [
    'players in both games of one row',
    [gameWithLinedUpPlayer, gameWithLinedUpPlayer, emptyGame, emptyGame],
    false,
    319,
  ],
  ['players in one game of each row', [gameWithLinedUpPlayer, emptyGame, emptyGame, gameWithLinedUpPlayer], false, 391],
  ['three games with players in both rows', [gameWithLinedUpPlayer, emptyGame, gameWithLinedUpPlayer], false, 391],
])('returns the height for %s', (_, featuredGames, isFuture, height) =>
  expect(getField({ featuredGames }, isFuture)).toBe(height),
);
