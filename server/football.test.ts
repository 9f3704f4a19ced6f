import { GAME_LIVE_STATUSES } from '@/constants/games';
import type { MatchupRow } from '@/records/analysis';
import type { LandingPageResponse } from '@/records/gameweeks';
import type { FootballLineupsResponse } from '@/records/results';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';

const api = testApi();

const fetchJson = async (path: string) => (await (await fetch(`${api.url}apiv2/${path}`)).json()) as never;
const post = (path: string) => fetch(`${api.url}apiv2/${path}`, { method: 'POST' });

interface GameRow {
  pinned: boolean;
  game: {
    GameId: string;
    GameTime: string;
    Status: string;
    Period: number;
    TimeMin: number;
    HasLineups: boolean;
    HomeCode: string;
    AwayCode: string;
  };
}
const fetchGames = (gameweek = 560): Promise<GameRow[]> => fetchJson(`games/gameweek/${gameweek}?sport=vl_football`);
const fetchFirstGames = async () => (await fetchGames()).slice(0, 4).map(({ game }) => game);

test('always has one live game, one at half-time, one about to start and one that has ended', async () => {
  for (const hours of [0, 7, 40, 90, 200]) {
    api.reset();
    api.advance(hours * 3_600_000);
    const games: GameRow[] = await fetchJson(
      `games/gameweek/${hours > 100 ? 562 : hours > 60 ? 561 : 560}?sport=vl_football`,
    );
    expect(games.slice(0, 4).map(({ game }) => game)).toEqual([
      expect.objectContaining({ Status: 'playing' }),
      expect.objectContaining({ Status: 'playing', Period: 10 }),
      expect.objectContaining({ Status: 'scheduled', HasLineups: true }),
      expect.objectContaining({ Status: 'played' }),
    ]);
  }
});

test('advances the live game each minute, and replaces it with a new game later', async () => {
  const [firstGame] = await fetchFirstGames();
  expect(firstGame).toMatchObject({ TimeMin: 66, Period: 2 });
  api.advance(13_000);
  expect((await fetchFirstGames())[0]).toMatchObject({ GameId: firstGame?.GameId, TimeMin: 67 });

  api.restartGame('vl_football');
  const [nextGame] = await fetchFirstGames();
  expect(nextGame).toMatchObject({ TimeMin: 0, Period: 1 });
  expect(nextGame?.GameId).not.toBe(firstGame?.GameId);
  const pairings = (await fetchGames()).map(({ game }) => `${game.HomeCode} ${game.AwayCode}`);
  expect(new Set(pairings).size).toBe(pairings.length);
});

test("still marks the user's players after a live game has ended", async () => {
  const [firstGame] = await fetchFirstGames();
  const players = async () => {
    const body = JSON.stringify({ gameId: firstGame?.GameId });
    return (await fetch(`${api.url}apiv2/games/fullGame`, { method: 'POST', body })).text();
  };
  expect(await players()).toContain('"in_gallery":true');
  api.restartGame('vl_football');
  expect(await players()).toContain('"in_gallery":true');
});

test('counts the live games on the landing page after midnight', async () => {
  api.clock(new Date(TEST_NOW).setHours(24, 3));
  const { games: gamesTile }: LandingPageResponse = await fetchJson('gw/id/football-gw0560/landing');
  const statuses: readonly string[] = GAME_LIVE_STATUSES;
  const liveGames = (await fetchGames()).filter(({ game }) => statuses.includes(game.Status));
  expect(gamesTile?.dailyTotalLiveGames).toBe(liveGames.length);
});

test('returns the regular games after the gameweek has ended', async () => {
  api.advance(3 * 24 * 3_600_000);
  const gameIds = (await fetchGames()).map(({ game }) => game.GameId);
  expect(gameIds.slice(0, 4)).toEqual(['f05600000', 'f05600001', 'f05600002', 'f05600003']);
  expect((await fetchGames()).every(({ game }) => game.Status === 'played')).toBe(true);
});

test('keeps a game pinned until it is unpinned', async () => {
  const id = (await fetchFirstGames())[0]?.GameId;
  await post(`games/id/${id}/pin`);
  expect((await fetchGames()).filter(({ pinned }) => pinned).map(({ game }) => game.GameId)).toEqual([id]);
  await post(`games/id/${id}/unpin`);
  expect((await fetchGames()).some(({ pinned }) => pinned)).toBe(false);
  expect((await post('games/id/f05600999/pin')).status).toBe(404);
});

test("returns the manager's players in each game, with their lineups", async () => {
  const playersByGame: Record<
    string,
    { player: { PlayerId: string }; lineups: object[] | null; off_lineups: boolean }[]
  > = await fetchJson('mobile/playersInGames/560/marie-orvelin?sport=vl_football');
  const ownedPlayers = Object.values(playersByGame).flat();
  expect(ownedPlayers.flatMap(({ lineups }) => lineups ?? [])).toHaveLength(40); // eight lineups of five players
  expect(ownedPlayers.every(({ lineups, off_lineups }) => off_lineups === !lineups)).toBe(true);
  const playerCounts = (await fetchGames()).map(({ game }) => playersByGame[game.GameId]?.length ?? 0);
  expect(playerCounts).toEqual(expect.arrayContaining([0, 4, 5, 7]));

  const [firstPlayer] = ownedPlayers;
  const response = await fetch(`${api.url}apiv2/mobile/playersInGames/560/marie-orvelin`, {
    method: 'POST',
    body: JSON.stringify({ playerIds: [firstPlayer?.player.PlayerId] }),
  });
  expect(Object.values((await response.json()) as object).flat()).toEqual([firstPlayer]);
});

test('lists a player in only one match-up, even if two national teams play each other', async () => {
  const matchups: MatchupRow[] = await fetchJson('VX5/matchups/560?competitionsEligible=all');
  const players = matchups.flatMap((matchup) => (matchup.players ?? []).map(({ PlayerId }) => PlayerId));
  expect(players).not.toEqual([]);
  expect(players).toEqual([...new Set(players)]);
});

test('returns the landing pages of the current and the next gameweek', async () => {
  const fetchPage = (gameweek: string) => fetchJson(`gw/id/football-gw${gameweek}/landing?gamesSize=4`);
  expect(await fetchPage('0560')).toMatchObject({
    timeline: 'LIVE',
    tiles: expect.arrayContaining(['GAMES', 'FAN_ZONE']),
    games: { featuredGames: { length: 4 } },
    rewards: { level: 'high' },
  });
  expect(await fetchPage('0561')).toMatchObject({ timeline: 'NEXT', rewards: { level: 'no_rewards' } });
  const { previews } = (await fetchPage('0561')) as { previews: { id: string }[] };
  await post(`gw/previews/id/${previews[0]?.id}/viewed`);
  expect(await fetchPage('0561')).toMatchObject({ previews: [{ viewed: true }, { viewed: false }, { viewed: false }] });
});

test('returns an entry for every club in the next gameweek, even without a game', async () => {
  const clubs: Record<string, { game: { GameId: string }; nb_of_games: number }> = await fetchJson('games/teamMap/561');
  const clubsWithoutGame = Object.values(clubs).filter(({ game }) => !game.GameId);
  expect(Object.keys(clubs)).toHaveLength(64 + 30 + 30);
  // Some basketball and baseball clubs play three or more games.
  expect(Math.max(...Object.values(clubs).map((entry) => entry.nb_of_games))).toBeGreaterThan(2);
  expect(clubsWithoutGame.length).toBeGreaterThan(20);
  expect(clubsWithoutGame.every(({ nb_of_games }) => nb_of_games === 0)).toBe(true);
});

test("limits a lineup's lowest possible rank to the last place of its division", async () => {
  const { lineups }: FootballLineupsResponse = await fetchJson('VX5/players/marie-orvelin/560');
  const superRare = lineups?.find(({ lineup }) => lineup.LineupId.includes('division-2'));
  expect(superRare?.lineup).toMatchObject({ Rank: 3, MinRank: 7 });
});
