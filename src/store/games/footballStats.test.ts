import { GameStatus } from '@/constants/games';
import { StatEnum } from '@/constants/gameStatistics';
import { Sports } from '@/constants/sports';
import type { FootballLineupCard } from '@/records/results';
import type { FootballScoreSheetRecord } from '@/records/scoreSheets';
import { updateNextGameweekGames } from '@/store/gameweeks/operationTypes';
import { fetchLandingPage } from '@/store/gameweeks/operationTypes';
import { getManagersTournamentPerformance, getFootballLineupsResults } from '@/store/results/operationTypes';
import { createStore } from '@/store/store';
import { buildGameweek } from '@/testing/gameweeks';
import { getPlayingStatus } from '@/utils/footballStats';
import { getPlayerName } from '@/utils/playerNames';
import { footballPlayersStatsApi } from './footballPlayersStatsApi';
import { selectFootballGameById, selectFootballPlayersStatsByGameById } from './selectors';

const { playing, played, scheduled } = GameStatus;
const GameTime = '2026-05-09T15:00:00Z';
const about = <Argument>(arg: Argument) => ({ arg, requestId: '' });

test.each([
  ['a starter', { Started: true, mins_played: 0, OnGameSheet: true }, playing, []],
  ['a substitute', { mins_played: 0, OnGameSheet: true }, playing, ['onBench']],
  ['a substitute who came on', { mins_played: 20, OnGameSheet: true }, playing, []],
  ['a player left out', { mins_played: 0, OnGameSheet: false }, playing, ['outOfGameSheet']],
  ['a substitute before the game', { FormationPlace: 0, OnGameSheet: true }, scheduled, ['onBench']],
  ['a substitute who stayed', { mins_played: 0, OnGameSheet: true }, played, ['wasOnBench']],
  ['a player who was left out', { mins_played: 0, OnGameSheet: false }, played, ['wasOut']],
  ['a player without statistics', undefined, scheduled, ['outOfGameSheet']],
  ['a player without statistics', undefined, played, ['wasOut']],
])('%s, with %s in a game that is %s: %s', (_, stats, status, expected) => {
  const flags = Object.entries(getPlayingStatus(stats, status, true));
  expect(flags.filter(([, isOn]) => isOn).map(([name]) => name)).toEqual(expected);
});

test.each([
  ['Ana Lima Costa', '', 'Lima Costa'],
  ['Ana Lima Costa', 'A. Costa', 'Costa'],
  ['Zed', null, 'Zed'],
])('%s with the match name "%s" is %s in short', (name, matchName, short) => {
  expect(getPlayerName(name, matchName)).toBe(short);
});

const card = (PlayerId: string, GameId: string, fields: Partial<FootballLineupCard['player']> = {}) => ({
  player: { PlayerId, DisplayName: PlayerId, Position: 'Defender', TeamId: 'club', ...fields },
  card: { Position: 'Midfielder' },
  game: { GameId },
});
const LINEUPS = {
  stats: { p1: { VX5Score: 61, Level: 45, OnGameSheet: true, mins_played: 90, Started: true } },
  games: {
    club: { game: { GameId: 'g1', GameTime, Status: played, HasLineups: true }, home_code: 'ARS' },
    nation: { game: { GameId: 'g2', GameTime, Status: playing, HasLineups: true } },
  },
};
const LINEUP = {
  lineup: { LineupId: 'l1', VexaloUserSlug: '-noah' },
  players: {
    rare_players: [card('p1', 'g1'), card('p2', 'g2', { NationalTeam: 'nation' })],
    common_players: [card('p3', 'g9', { TeamId: 'elsewhere' }), card('moved', 'g2'), card('idle', '')],
  },
};

const RESULTS = {
  lineups: { ...LINEUPS, lineups: [LINEUP] },
  gameweek: buildGameweek(560, '2026-12-11T12:00Z', '2026-12-14T21:30Z'),
  managerSlug: 'marie',
};

const aligned = {
  lineup: { LineupId: 'l2' },
  competition: { DisplayName: 'Champion', LogoUrl: '' },
  position: 'Forward',
};
test('lineups bring their players’ figures, each manager’s under ids of their own', () => {
  const store = createStore();
  const find = (id: string) => selectFootballPlayersStatsByGameById(store.getState(), id);
  store.dispatch(getFootballLineupsResults.fulfilled(RESULTS, about(undefined)));
  expect(find('p1g1')).toMatchObject({ VX5Score: 61, decisiveScore: 45, position: 'Midfielder', wasOut: false });
  expect(find('p2g2')).toMatchObject({ VX5Score: 0, outOfGameSheet: true });
  expect(find('p3')).toMatchObject({ gameId: '', displayName: 'p3' });
  expect(find('movedg2')).toMatchObject({ gameId: 'g2' });
  expect(find('idle')).toMatchObject({ gameId: '', displayName: 'idle' });
  expect(selectFootballGameById(store.getState(), 'g1')?.game.HomeCode).toBe('ARS');

  const tournamentResults = { ...LINEUPS, managers: [{ lineup: { ...LINEUP, allLineups: [aligned] } }, {}] };
  store.dispatch(
    getManagersTournamentPerformance.fulfilled({ sport: Sports.VexaloFootball, tournamentResults }, about(undefined)),
  );
  expect(find('p1g1-noah')).toMatchObject({ playerId: 'p1', gameId: 'g1', lineups: [aligned] });
});

test('what is told of a player last holds in every manager’s lineups, which keep their own', () => {
  const store = createStore();
  const find = (id: string) => selectFootballPlayersStatsByGameById(store.getState(), id);
  const scoring = (VX5Score: number) => ({ ...LINEUPS, stats: { p1: { ...LINEUPS.stats.p1, VX5Score } } });
  const own = (VX5Score: number) =>
    getFootballLineupsResults.fulfilled(
      { ...RESULTS, lineups: { ...scoring(VX5Score), lineups: [LINEUP] } },
      about(undefined),
    );
  const inLineup = { ...card('p1', 'g1'), card: { Position: 'Forward' }, allLineups: [aligned] };
  const theirs = { ...LINEUP, players: { rare_players: [inLineup] } };
  const rivals = (VX5Score: number) => {
    const tournamentResults = { ...scoring(VX5Score), managers: [{ lineup: theirs }] };
    return getManagersTournamentPerformance.fulfilled(
      { sport: Sports.VexaloFootball, tournamentResults },
      about(undefined),
    );
  };
  const shown = () => ['p1g1', 'p1g1-noah'].map(find).map((one) => [one?.VX5Score, one?.position, one?.lineups.length]);
  store.dispatch(rivals(40));
  expect(shown()).toEqual([
    [undefined, undefined, undefined],
    [40, 'Forward', 1],
  ]);
  store.dispatch(own(50));
  expect(shown()).toEqual([
    [50, 'Midfielder', 0],
    [50, 'Forward', 1],
  ]);
  store.dispatch(rivals(60));
  expect(shown()).toEqual([
    [60, 'Midfielder', 0],
    [60, 'Forward', 1],
  ]);
});

test('a score sheet renews what it holds of a player, and leaves the rest', async () => {
  const store = createStore();
  store.dispatch(getFootballLineupsResults.fulfilled(RESULTS, about(undefined)));
  const sheet: FootballScoreSheetRecord = {
    player: { playerId: 'p1', name: 'Ana Lima', position: 'Defender' },
    game: { gameId: 'g1', gameTime: GameTime, status: played, hasLineups: true },
    stats: {
      score: 52.5,
      onGameSheet: true,
      minsPlayed: 90,
      formationPlace: 4,
      decisive: [{ name: StatEnum.Goals, stat: 2 }],
      defending: [{ name: StatEnum.Saves, stat: 3 }],
    },
  };
  process.env.EXPO_PUBLIC_API_URL = 'http://api/';
  const fetched = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(sheet));
  const { getPlayerStats } = footballPlayersStatsApi.endpoints;
  await store.dispatch(getPlayerStats.initiate({ gameId: 'g1', playerId: 'p1' }));
  expect(fetched.mock.lastCall?.[0]).toContain('/players/id/p1/games/id/g1/score?withPickscore=1');
  const record = selectFootballPlayersStatsByGameById(store.getState(), 'p1g1');
  expect(record).toMatchObject({ VX5Score: 52.5, decisiveScore: 45, displayName: 'Ana Lima', wasOut: false });
  expect(record?.stats).toMatchObject({ VX5ScoreDF: '52.5', Goals: 2, Saves: 0, Level: 45 });
});

test('a game is known from wherever it was met; a team without one adds none', () => {
  const store = createStore();
  const find = (id: string) => selectFootballGameById(store.getState(), id);
  const featured = { gameId: 'g1', gameTime: GameTime, status: scheduled, homeDisplayName: 'Arsenal', homeGoals: 0 };
  store.dispatch(
    fetchLandingPage.fulfilled(
      { games: { featuredGames: [featured] }, gameweekId: '', timestamp: '' },
      about({} as never),
    ),
  );
  const row = { game: { GameId: 'g1', GameTime, Status: playing, HomeGoals: 1 } };
  const nextGames = { club: row, idle: { game: { ...row.game, GameId: '' } } };
  store.dispatch(updateNextGameweekGames.fulfilled({ gameweekNumber: 11, nextGames }, about(11)));
  expect(find('g1')).toMatchObject({ home_team: 'Arsenal', game: { HomeGoals: 1, Status: playing } });
  expect(find('')).toBeUndefined();
});
