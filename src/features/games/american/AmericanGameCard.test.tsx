import { screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import type { GameRow, PlayersInGames } from '@/records/games';
import { fetchGames } from '@/store/games/operationTypes';
import { createStore } from '@/store/store';
import { buildGameweek } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { AmericanGameCard } from './AmericanGameCard';

const gameweek = buildGameweek(120, '2026-12-07T12:00Z', '2026-12-14T12:00Z');
const player = (PlayerId: string, rest: object) => ({
  player: { PlayerId, DisplayName: PlayerId, Position: 'SS' },
  lineups: [],
  ...rest,
});

const show = (sport: Sports, game: Partial<GameRow>, players: ReturnType<typeof player>[] = []) => {
  const store = createStore();
  const row = { GameId: 'g', GameTime: new Date(2026, 11, 12, 19, 30).toISOString(), HomeCode: 'LAL', AwayCode: 'SAS' };
  const games = [{ game: { ...row, Status: 'scheduled', ...game } as GameRow }];
  const answer = { games, gameweek, sport, timestamp: '', playersMap: { g: players } as PlayersInGames };
  store.dispatch(fetchGames.fulfilled(answer, { arg: undefined, requestId: '' }));
  renderScreen('GameweekCenter', () => <AmericanGameCard gameId="g" />, { store });
  return screen
    .queryAllByText(/./)
    .map(({ props }) => String(props.children))
    .join(' ');
};

const { VexaloBaseball, VexaloBasketball } = Sports;
const lastPlay = { clock: '4:12', quarter: 3 };
test.each<[Sports, Partial<GameRow>, string]>([
  [VexaloBasketball, {}, 'LAL 19:30 SAS'],
  [VexaloBasketball, { Status: 'inprogress', HomeScore: 70, LiveDetails: { lastPlay } }, "4:12' Q3 LAL 70 - 0 SAS"],
  [VexaloBasketball, { Status: 'halftime', LiveDetails: { lastPlay: { quarter: 2 } } }, 'HT Q2 LAL 0 - 0 SAS'],
  [VexaloBaseball, { Status: 'inprogress', LiveDetails: { half: 'B', inning: 9 } }, 'Bottom 9 LAL 0 - 0 SAS'],
  [VexaloBaseball, { Status: 'closed', AwayScore: 3, LiveDetails: null }, 'LAL 0 - 3 SAS'],
])('%s game %j', (sport, game, text) => expect(show(sport, game)).toBe(text));

test('the manager’s players show what they do in a live game', () => {
  const onCourt = [{ playerId: 'a' }];
  const basketball = show(VexaloBasketball, { Status: 'playing', LiveDetails: { homeDetails: { onCourt } } }, [
    player('a', { vx5_score: 3, stats: { score: 31 } }),
    player('b', { vx5_score: 2, stats: { onRoster: true } }),
    player('c', {}),
  ]);
  expect(basketball).toContain('🏀 On court 31 Bench 0 Out 0');
  const baseball = show(VexaloBaseball, { Status: 'playing', LiveDetails: { atBat: 'a', pitching: 'b' } }, [
    player('a', { vx5_score: 3, stats: { Score: 12 } }),
    player('b', { vx5_score: 2 }),
    player('c', {}),
  ]);
  expect(baseball).toContain('AT BAT 12 PIT 0 SS 0');
});
