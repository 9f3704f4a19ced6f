import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { config } from '@/platform/config';
import { getVexaloCardLink } from './getVexaloCardLink';

process.env.EXPO_PUBLIC_GAME_URL = 'https://game.example';
const { Limited, SuperRare, CustomSeries } = UppercaseScarcities;

test.each([
  [Sports.VexaloBasketball, SuperRare, '/nba/cards/some-player-2023-super_rare-7'],
  [Sports.VexaloFootball, Limited, '/football/cards/some-player-2023-limited-7'],
  [Sports.VexaloBaseball, CustomSeries, '/mlb/cards/some-player-2023-custom_series-7'],
  ['', Limited, '/cards/some-player-2023-limited-7'],
] as const)('links to a card of the sport "%s"', (sport, scarcity, path) => {
  expect(getVexaloCardLink('some-player', 2023, scarcity, 7, sport)).toBe(`https://game.example${path}`);
});

test('adds the click id only if there is one, and encodes the slug', () => {
  const { gameClickId } = config;
  config.gameClickId = 'a&b';
  expect(getVexaloCardLink('../x?', '0', Limited, 1)).toBe(
    'https://game.example/cards/..%2Fx%3F-0-limited-1?irclickid=a%26b&irgwc=1',
  );
  config.gameClickId = gameClickId;
});
