import { HomeAwayOptions } from '@/constants/filters';
import { RosterPlayersDisplayed } from '@/constants/teamPage';
import { ONE_DAY_AS_MS } from '@/constants/time';
import type { TeamInfoRecord } from '@/records/teamPage';
import { getAllPriceAlerts } from '@/store/priceAlerts/operationTypes';
import { createStore, type RootState } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { testApi } from '@/testing/testApi';
import { until } from '@/testing/until';
import { getTeamPastGames, updatePastGamesFilters } from './operations';
import * as select from './selectors';
import { resetTeamPage, setRosterPlayersDisplayed, setRosterPosition } from './teamPageSlice';
import { teamsApi } from './teamsApi';

const api = testApi();
const teamId = 'arsenal-london';

let store: ReturnType<typeof createStore>;
beforeEach(() => {
  store = createStore();
});
// The request cache would keep the answers for minutes, and the tests with them.
afterEach(() => void store.dispatch(teamsApi.util.resetApiState()));

const now = <Value>(selector: (state: RootState, id: string) => Value) => selector(store.getState(), teamId);
const open = () => store.dispatch(teamsApi.endpoints.getTeamInfo.initiate({ teamId, period: 15 }));
const load = () => store.dispatch(getTeamPastGames({ teamId }));
const hasSettled = () => until(() => !now(select.selectTeamPastGamesLoading));
const gameIds = () => now(select.selectTeamPastGames).map(({ game }) => game.GameId);
const pastGamesAsked = () => api.requests().filter(({ path }) => path.includes('pastGames'));

test('past games come page by page, one page at a time, and none before the team is known', async () => {
  await load();
  expect(pastGamesAsked()).toEqual([]);
  await open();
  await Promise.all([load(), load()]);
  expect([gameIds().length, now(select.selectTeamPastGamesOffset)]).toEqual([30, 30]);
  await load();
  expect(new Set(gameIds()).size).toBe(60);
  expect(now(select.selectTeamPastGamesHasNext)).toBe(true);
  expect(pastGamesAsked()).toHaveLength(2);

  // A game that moved into the next page counts for the server, and is shown once.
  const [game] = now(select.selectTeamPastGames);
  store.dispatch(getTeamPastGames.fulfilled({ games: [game!, game!], hasNext: false }, '', { teamId }));
  expect([gameIds().length, now(select.selectTeamPastGamesOffset)]).toEqual([60, 62]);
});

test('other filters begin anew, and drop what was asked under the earlier ones', async () => {
  await open();
  const early = load();
  store.dispatch(updatePastGamesFilters(teamId, { opponentId: 'everton-liverpool' }));
  store.dispatch(updatePastGamesFilters(teamId, { homeAway: HomeAwayOptions.Home }));
  await early;
  await hasSettled();
  const games = now(select.selectTeamPastGames);
  expect(games.length).toBeGreaterThan(0);
  expect(games.every(({ game, home }) => home && game.AwayCode === 'EVE')).toBe(true);

  api.fault('GET_TEAM_PAST_GAMES_ENDPOINT', 'emptyBody');
  store.dispatch(updatePastGamesFilters(teamId, { opponentId: 'all' }));
  await hasSettled();
  expect([gameIds(), now(select.selectTeamPastGamesFailed)]).toEqual([[], true]);
  await load();
  expect([gameIds().length > 5, now(select.selectTeamPastGamesFailed)]).toEqual([true, false]);
});

test('a page that is left keeps what it has loaded, and forgets what was chosen', async () => {
  await open();
  await store.dispatch(teamsApi.endpoints.getTeamRoster.initiate({ teamId }));
  await load();
  const rows = now(select.selectTeamRosterData);
  const players = rows.filter((row) => typeof row !== 'string');
  expect(rows[0]).toBe('Goalkeeper');
  expect(players.every(({ player }) => player.PlayingStatus === 'starter')).toBe(true);

  store.dispatch(setRosterPlayersDisplayed({ teamId, rosterPlayersDisplayed: RosterPlayersDisplayed.All }));
  store.dispatch(setRosterPosition({ teamId, position: 'Defender' }));
  const [heading, ...defenders] = now(select.selectTeamRosterData);
  const averages = defenders.map((row) => (typeof row === 'string' ? NaN : (row.qbScoresLite?.avg15 ?? NaN)));
  expect(heading).toBe('Defenders');
  expect(averages).toEqual(averages.toSorted((a, b) => b - a));

  const late = load();
  store.dispatch(resetTeamPage({ teamId }));
  await late;
  expect(now(select.selectTeamRosterData)).toEqual(rows);
  // Another page of the same team then asks for its games again.
  expect([gameIds(), now(select.selectTeamNeedsPastGames)]).toEqual([[], true]);

  await store.dispatch(userLoggedOut({ skipRequest: true }));
  expect(now(select.selectTeamInfo)).toBeUndefined();
  expect(now(select.selectTeamById)?.ClubName).toBe('Arsenal FC');
  await open();
  expect(now(select.selectTeamInfo)).toBeDefined();
});

test('each answer tells its part of a team', async () => {
  await open();
  const team = { teamId, displayName: 'The Arsenal', shortName: 'Gunners' };
  const players = [{ playerId: 'p1', name: '', position: '', team }];
  store.dispatch(getAllPriceAlerts.fulfilled({ alertConfigs: [], players } as never, { arg: {}, requestId: '' }));
  expect(now(select.selectTeamById)).toMatchObject({ Code: 'ARS', ShortName: 'Gunners', League: 'Premier League' });
});

test('the usual eleven is seen from the forwards, and the stored one stays as it is', async () => {
  const line = (PlayerId: string) => [{ player: { PlayerId } }];
  const info: TeamInfoRecord = { team: { TeamId: teamId }, usual_lineup: [line('keeper'), line('back'), line('top')] };
  await store.dispatch(teamsApi.util.upsertQueryData('getTeamInfo', { teamId, period: 15 }, info));
  expect(now(select.selectTeamUsualLineup)).toEqual([line('top'), line('back'), line('keeper')]);
  expect(now(select.selectTeamInfo)?.usual_lineup?.[0]).toEqual(line('keeper'));
});

test('what a team has played since stands on top, and the next page doesn’t wait for it', async () => {
  await open();
  await load();
  const before = gameIds();
  api.advance(8 * ONE_DAY_AS_MS);
  await Promise.all([store.dispatch(getTeamPastGames({ teamId, quietly: true })), load()]);
  const shown = gameIds();
  expect(shown.indexOf(before[0]!)).toBeGreaterThan(0);
  store = createStore();
  await open();
  await load();
  await load();
  expect(gameIds()).toEqual(shown);
});
