import { GameStatus } from '@/constants/games';
import type { FeaturedGameRecord } from '@/records/games';
import { getField } from './gamesTile';

const game = (players: Pick<FeaturedGameRecord, 'playersGalleryIds' | 'playersLinedUpIds'> = {}) => ({
  gameId: 'g',
  gameTime: '',
  status: GameStatus.scheduled,
  ...players,
});
const [none, owned, linedUp] = [game(), game({ playersGalleryIds: ['a'] }), game({ playersLinedUpIds: ['a'] })];

test.each([
  ['no game', undefined, false, 247],
  ['nobody in a lineup', [owned, none, none, owned], false, 247],
  ['an owned player in the last game to come', [none, linedUp, none, owned], true, 319],
  ['two of one row', [linedUp, linedUp, none, none], false, 319],
  ['one in each row', [linedUp, none, none, linedUp], false, 391],
  ['three games', [linedUp, none, linedUp], false, 391],
])('%s', (_, featuredGames, isFuture, height) => expect(getField({ featuredGames }, isFuture)).toBe(height));
