import { screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import type { GameRow, PlayersByGameId } from '@/records/games';
import { fetchGames } from '@/store/games/operationTypes';
import { createStore } from '@/store/store';
import { buildGameweek } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { AmericanGameCard } from './AmericanGameCard';

const gameweek = buildGameweek(120, '2026-12-07T12:00Z', '2026-12-14T12:00Z');
const createPlayer = (PlayerId: string, fields: object) => ({
  player: { PlayerId, DisplayName: PlayerId, Position: 'SS' },
  lineups: [],
  ...fields,
});

const getRenderedGameText = (
  sport: Sports,
  game: Partial<GameRow>,
  players: ReturnType<typeof createPlayer>[] = [],
) => {
  const store = createStore();
  const defaultGame = {
    GameId: 'g',
    GameTime: new Date(2026, 11, 12, 19, 30).toISOString(),
    HomeCode: 'LAL',
    AwayCode: 'SAS',
  };
  const games = [{ game: { ...defaultGame, Status: 'scheduled', ...game } as GameRow }];
  const response = { games, gameweek, sport, timestamp: '', playersMap: { g: players } as PlayersByGameId };
  store.dispatch(fetchGames.fulfilled(response, { arg: undefined, requestId: '' }));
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
])('shows the status and score of a %s game with %j', (sport, game, text) =>
  expect(getRenderedGameText(sport, game)).toBe(text),
);

test("shows what the user's players are doing in a live game", () => {
  const onCourt = [{ playerId: 'a' }];
  const basketballText = getRenderedGameText(
    VexaloBasketball,
    { Status: 'playing', LiveDetails: { homeDetails: { onCourt } } },
    [
      createPlayer('a', { vx5_score: 3, stats: { score: 31 } }),
      createPlayer('b', { vx5_score: 2, stats: { onRoster: true } }),
      createPlayer('c', {}),
    ],
  );
  expect(basketballText).toContain('🏀 On court 31 Bench 0 Out 0');
  const baseballText = getRenderedGameText(
    VexaloBaseball,
    { Status: 'playing', LiveDetails: { atBat: 'a', pitching: 'b' } },
    [
      createPlayer('a', { vx5_score: 3, stats: { Score: 12 } }),
      createPlayer('b', { vx5_score: 2 }),
      createPlayer('c', {}),
    ],
  );
  expect(baseballText).toContain('AT BAT 12 PIT 0 SS 0');
});
