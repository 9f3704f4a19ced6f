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
const createMeta = <Argument>(arg: Argument) => ({ arg, requestId: '' });

test.each([
  ['a starter', { Started: true, mins_played: 0, OnGameSheet: true }, playing, []],
  ['a substitute', { mins_played: 0, OnGameSheet: true }, playing, ['onBench']],
  ['a substitute who came on', { mins_played: 20, OnGameSheet: true }, playing, []],
  ['a player left out', { mins_played: 0, OnGameSheet: false }, playing, ['outOfGameSheet']],
  ['a substitute before the game', { FormationPlace: 0, OnGameSheet: true }, scheduled, ['onBench']],
  ['an unused substitute', { mins_played: 0, OnGameSheet: true }, played, ['wasOnBench']],
  ['a player who was left out', { mins_played: 0, OnGameSheet: false }, played, ['wasOut']],
  ['a player without statistics', undefined, scheduled, ['outOfGameSheet']],
  ['a player without statistics', undefined, played, ['wasOut']],
])('%s with the stats %s in a %s game has the flags %s', (_, stats, status, expectedFlags) => {
  const flags = Object.entries(getPlayingStatus(stats, status, true));
  expect(flags.filter(([, isOn]) => isOn).map(([name]) => name)).toEqual(expectedFlags);
});

test.each([
  ['Ana Lima Costa', '', 'Lima Costa'],
  ['Ana Lima Costa', 'A. Costa', 'Costa'],
  ['Zed', null, 'Zed'],
])('%s with the match name "%s" is shortened to %s', (name, matchName, shortName) => {
  expect(getPlayerName(name, matchName)).toBe(shortName);
});

const createCard = (PlayerId: string, GameId: string, fields: Partial<FootballLineupCard['player']> = {}) => ({
  player: { PlayerId, DisplayName: PlayerId, Position: 'Defender', TeamId: 'club', ...fields },
  card: { Position: 'Midfielder' },
  game: { GameId },
});
const STATS_AND_GAMES = {
  stats: { p1: { VX5Score: 61, Level: 45, OnGameSheet: true, mins_played: 90, Started: true } },
  games: {
    club: { game: { GameId: 'g1', GameTime, Status: played, HasLineups: true }, home_code: 'ARS' },
    nation: { game: { GameId: 'g2', GameTime, Status: playing, HasLineups: true } },
  },
};
const LINEUP = {
  lineup: { LineupId: 'l1', VexaloUserSlug: '-noah' },
  players: {
    rare_players: [createCard('p1', 'g1'), createCard('p2', 'g2', { NationalTeam: 'nation' })],
    common_players: [
      createCard('p3', 'g9', { TeamId: 'elsewhere' }),
      createCard('moved', 'g2'),
      createCard('idle', ''),
    ],
  },
};

const RESULTS = {
  lineups: { ...STATS_AND_GAMES, lineups: [LINEUP] },
  gameweek: buildGameweek(560, '2026-12-11T12:00Z', '2026-12-14T21:30Z'),
  managerSlug: 'marie',
};

const otherLineup = {
  lineup: { LineupId: 'l2' },
  competition: { DisplayName: 'Champion', LogoUrl: '' },
  position: 'Forward',
};
test('lineups update the stats of their players, with separate ids for each manager', () => {
  const store = createStore();
  const findById = (id: string) => selectFootballPlayersStatsByGameById(store.getState(), id);
  store.dispatch(getFootballLineupsResults.fulfilled(RESULTS, createMeta(undefined)));
  expect(findById('p1g1')).toMatchObject({ VX5Score: 61, decisiveScore: 45, position: 'Midfielder', wasOut: false });
  expect(findById('p2g2')).toMatchObject({ VX5Score: 0, outOfGameSheet: true });
  expect(findById('p3')).toMatchObject({ gameId: '', displayName: 'p3' });
  expect(findById('movedg2')).toMatchObject({ gameId: 'g2' });
  expect(findById('idle')).toMatchObject({ gameId: '', displayName: 'idle' });
  expect(selectFootballGameById(store.getState(), 'g1')?.game.HomeCode).toBe('ARS');

  const tournamentResults = {
    ...STATS_AND_GAMES,
    managers: [{ lineup: { ...LINEUP, allLineups: [otherLineup] } }, {}],
  };
  store.dispatch(
    getManagersTournamentPerformance.fulfilled(
      { sport: Sports.VexaloFootball, tournamentResults },
      createMeta(undefined),
    ),
  );
  expect(findById('p1g1-noah')).toMatchObject({ playerId: 'p1', gameId: 'g1', lineups: [otherLineup] });
});

test('a player’s latest score applies to all managers’ records, which keep their own position and lineups', () => {
  const store = createStore();
  const findById = (id: string) => selectFootballPlayersStatsByGameById(store.getState(), id);
  const createStatsWithScore = (VX5Score: number) => ({
    ...STATS_AND_GAMES,
    stats: { p1: { ...STATS_AND_GAMES.stats.p1, VX5Score } },
  });
  const ownLineupsReceived = (VX5Score: number) =>
    getFootballLineupsResults.fulfilled(
      { ...RESULTS, lineups: { ...createStatsWithScore(VX5Score), lineups: [LINEUP] } },
      createMeta(undefined),
    );
  const rivalCard = { ...createCard('p1', 'g1'), card: { Position: 'Forward' }, allLineups: [otherLineup] };
  const rivalLineup = { ...LINEUP, players: { rare_players: [rivalCard] } };
  const rivalLineupsReceived = (VX5Score: number) => {
    const tournamentResults = { ...createStatsWithScore(VX5Score), managers: [{ lineup: rivalLineup }] };
    return getManagersTournamentPerformance.fulfilled(
      { sport: Sports.VexaloFootball, tournamentResults },
      createMeta(undefined),
    );
  };
  const getShownStats = () =>
    ['p1g1', 'p1g1-noah'].map(findById).map((stats) => [stats?.VX5Score, stats?.position, stats?.lineups.length]);
  store.dispatch(rivalLineupsReceived(40));
  expect(getShownStats()).toEqual([
    [undefined, undefined, undefined],
    [40, 'Forward', 1],
  ]);
  store.dispatch(ownLineupsReceived(50));
  expect(getShownStats()).toEqual([
    [50, 'Midfielder', 0],
    [50, 'Forward', 1],
  ]);
  store.dispatch(rivalLineupsReceived(60));
  expect(getShownStats()).toEqual([
    [60, 'Midfielder', 0],
    [60, 'Forward', 1],
  ]);
});

test('a score sheet updates a player’s stats, but keeps a decisive score that it doesn’t contain', async () => {
  const store = createStore();
  store.dispatch(getFootballLineupsResults.fulfilled(RESULTS, createMeta(undefined)));
  const scoreSheet: FootballScoreSheetRecord = {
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
  const fetchSpy = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(scoreSheet));
  const { getPlayerStats } = footballPlayersStatsApi.endpoints;
  await store.dispatch(getPlayerStats.initiate({ gameId: 'g1', playerId: 'p1' }));
  expect(fetchSpy.mock.lastCall?.[0]).toContain('/players/id/p1/games/id/g1/score?withPickscore=1');
  const record = selectFootballPlayersStatsByGameById(store.getState(), 'p1g1');
  expect(record).toMatchObject({ VX5Score: 52.5, decisiveScore: 45, displayName: 'Ana Lima', wasOut: false });
  expect(record?.stats).toMatchObject({ VX5ScoreDF: '52.5', Goals: 2, Saves: 0, Level: 45 });
});

test('game data is merged from different responses, and teams without a game are ignored', () => {
  const store = createStore();
  const findById = (id: string) => selectFootballGameById(store.getState(), id);
  const featuredGame = {
    gameId: 'g1',
    gameTime: GameTime,
    status: scheduled,
    homeDisplayName: 'Arsenal',
    homeGoals: 0,
  };
  store.dispatch(
    fetchLandingPage.fulfilled(
      { games: { featuredGames: [featuredGame] }, gameweekId: '', timestamp: '' },
      createMeta({} as never),
    ),
  );
  const row = { game: { GameId: 'g1', GameTime, Status: playing, HomeGoals: 1 } };
  const nextGames = { club: row, idle: { game: { ...row.game, GameId: '' } } };
  store.dispatch(updateNextGameweekGames.fulfilled({ gameweekNumber: 11, nextGames }, createMeta(11)));
  expect(findById('g1')).toMatchObject({ home_team: 'Arsenal', game: { HomeGoals: 1, Status: playing } });
  expect(findById('')).toBeUndefined();
});
