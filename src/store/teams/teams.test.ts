import { HomeAwayOptions } from '@/constants/filters';
import { RosterPlayersDisplayed } from '@/constants/teamPage';
import { ONE_DAY_AS_MS } from '@/constants/time';
import type { TeamInfoRecord } from '@/records/teamPage';
import { getAllPriceAlerts } from '@/store/priceAlerts/operationTypes';
import { createStore, type RootState } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { testApi } from '@/testing/testApi';
import { waitUntil } from '@/testing/waitUntil';
import { getTeamPastGames, updatePastGamesFilters } from './operations';
import * as selectors from './selectors';
import { resetTeamPage, setRosterPlayersDisplayed, setRosterPosition } from './teamPageSlice';
import { teamsApi } from './teamsApi';

const api = testApi();
const teamId = 'arsenal-london';

let store: ReturnType<typeof createStore>;
beforeEach(() => {
  store = createStore();
});
// Resets the request cache, which would otherwise keep responses for minutes and delay the end of the tests.
afterEach(() => void store.dispatch(teamsApi.util.resetApiState()));

const selectForTeam = <Value>(selector: (state: RootState, id: string) => Value) => selector(store.getState(), teamId);
const loadTeamInfo = () => store.dispatch(teamsApi.endpoints.getTeamInfo.initiate({ teamId, period: 15 }));
const loadPastGames = () => store.dispatch(getTeamPastGames({ teamId }));
const waitForGames = () => waitUntil(() => !selectForTeam(selectors.selectTeamPastGamesLoading));
const getGameIds = () => selectForTeam(selectors.selectTeamPastGames).map(({ game }) => game.GameId);
const getPastGamesRequests = () => api.requests().filter(({ path }) => path.includes('pastGames'));

test('loads past games page by page, one request at a time, once the team has loaded', async () => {
  await loadPastGames();
  expect(getPastGamesRequests()).toEqual([]);
  await loadTeamInfo();
  await Promise.all([loadPastGames(), loadPastGames()]);
  expect([getGameIds().length, selectForTeam(selectors.selectTeamPastGamesOffset)]).toEqual([30, 30]);
  await loadPastGames();
  expect(new Set(getGameIds()).size).toBe(60);
  expect(selectForTeam(selectors.selectTeamPastGamesHasNext)).toBe(true);
  expect(getPastGamesRequests()).toHaveLength(2);

  // A game that is repeated on the next page counts toward the offset, but is shown only once.
  const [game] = selectForTeam(selectors.selectTeamPastGames);
  store.dispatch(getTeamPastGames.fulfilled({ games: [game!, game!], hasNext: false }, '', { teamId }));
  expect([getGameIds().length, selectForTeam(selectors.selectTeamPastGamesOffset)]).toEqual([60, 62]);
});

test('reloads the games for new filters and ignores responses for the old ones', async () => {
  await loadTeamInfo();
  const earlyRequest = loadPastGames();
  store.dispatch(updatePastGamesFilters(teamId, { opponentId: 'everton-liverpool' }));
  store.dispatch(updatePastGamesFilters(teamId, { homeAway: HomeAwayOptions.Home }));
  await earlyRequest;
  await waitForGames();
  const games = selectForTeam(selectors.selectTeamPastGames);
  expect(games.length).toBeGreaterThan(0);
  expect(games.every(({ game, home }) => home && game.AwayCode === 'EVE')).toBe(true);

  api.fault('GET_TEAM_PAST_GAMES_ENDPOINT', 'emptyBody');
  store.dispatch(updatePastGamesFilters(teamId, { opponentId: 'all' }));
  await waitForGames();
  expect([getGameIds(), selectForTeam(selectors.selectHasPastGamesRequestFailed)]).toEqual([[], true]);
  await loadPastGames();
  expect([getGameIds().length > 5, selectForTeam(selectors.selectHasPastGamesRequestFailed)]).toEqual([true, false]);
});

test('keeps the roster of a closed page, but resets its past games and the user’s choices', async () => {
  await loadTeamInfo();
  await store.dispatch(teamsApi.endpoints.getTeamRoster.initiate({ teamId }));
  await loadPastGames();
  const rows = selectForTeam(selectors.selectTeamRosterData);
  const players = rows.filter((row) => typeof row !== 'string');
  expect(rows[0]).toBe('Goalkeeper');
  expect(players.every(({ player }) => player.PlayingStatus === 'starter')).toBe(true);

  store.dispatch(setRosterPlayersDisplayed({ teamId, rosterPlayersDisplayed: RosterPlayersDisplayed.All }));
  store.dispatch(setRosterPosition({ teamId, position: 'Defender' }));
  const [heading, ...defenders] = selectForTeam(selectors.selectTeamRosterData);
  const averages = defenders.map((row) => (typeof row === 'string' ? NaN : (row.qbScoresLite?.avg15 ?? NaN)));
  expect(heading).toBe('Defenders');
  expect(averages).toEqual(averages.toSorted((a, b) => b - a));

  const lateRequest = loadPastGames();
  store.dispatch(resetTeamPage({ teamId }));
  await lateRequest;
  expect(selectForTeam(selectors.selectTeamRosterData)).toEqual(rows);
  // Another page of the same team then has to refetch its games.
  expect([getGameIds(), selectForTeam(selectors.selectShouldFetchPastGames)]).toEqual([[], true]);

  await store.dispatch(userLoggedOut({ skipRequest: true }));
  expect(selectForTeam(selectors.selectTeamInfo)).toBeUndefined();
  expect(selectForTeam(selectors.selectTeamById)?.ClubName).toBe('Arsenal FC');
  await loadTeamInfo();
  expect(selectForTeam(selectors.selectTeamInfo)).toBeDefined();
});

test('merges the fields of a team from different responses', async () => {
  await loadTeamInfo();
  const team = { teamId, displayName: 'The Arsenal', shortName: 'Gunners' };
  const players = [{ playerId: 'p1', name: '', position: '', team }];
  store.dispatch(getAllPriceAlerts.fulfilled({ alertConfigs: [], players } as never, { arg: {}, requestId: '' }));
  expect(selectForTeam(selectors.selectTeamById)).toMatchObject({
    Code: 'ARS',
    ShortName: 'Gunners',
    League: 'Premier League',
  });
});

test('lists the usual lineup with the forwards first, without changing the stored one', async () => {
  const buildLine = (PlayerId: string) => [{ player: { PlayerId } }];
  const info: TeamInfoRecord = {
    team: { TeamId: teamId },
    usual_lineup: [buildLine('keeper'), buildLine('back'), buildLine('top')],
  };
  await store.dispatch(teamsApi.util.upsertQueryData('getTeamInfo', { teamId, period: 15 }, info));
  expect(selectForTeam(selectors.selectTeamUsualLineup)).toEqual([
    buildLine('top'),
    buildLine('back'),
    buildLine('keeper'),
  ]);
  expect(selectForTeam(selectors.selectTeamInfo)?.usual_lineup?.[0]).toEqual(buildLine('keeper'));
});

test('adds new games at the top without delaying the next page', async () => {
  await loadTeamInfo();
  await loadPastGames();
  const previousIds = getGameIds();
  api.advance(8 * ONE_DAY_AS_MS);
  await Promise.all([store.dispatch(getTeamPastGames({ teamId, silent: true })), loadPastGames()]);
  const shownIds = getGameIds();
  expect(shownIds.indexOf(previousIds[0]!)).toBeGreaterThan(0);
  store = createStore();
  await loadTeamInfo();
  await loadPastGames();
  await loadPastGames();
  expect(getGameIds()).toEqual(shownIds);
});
