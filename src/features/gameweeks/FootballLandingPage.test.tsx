import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  GET_GAMEWEEK_CENTER_IMPACT_PLAYERS,
  GET_GAMEWEEK_CENTER_MATCHUP,
  GET_LANDING_PAGE,
  GET_VX5_RESULTS_ENDPOINT,
  POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT,
} from '@/api/endpoints';
import { LandingPageTiles } from '@/constants/games';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS } from '@/constants/time';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import type { GameweekRecord } from '@/records/gameweeks';
import { setImpactPlayersSelectedTournament } from '@/store/analysis/impactPlayersPrefSlice';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { refetchLandingPage, fetchTileData } from '@/store/gameweeks/landingPageOperations';
import { updateLandingPage } from '@/store/gameweeks/landingPageRefresh';
import { selectLandingPageImpactPlayer } from '@/store/gameweeks/landingPageSelectors';
import { fetchGameweekTournaments, getAllGameweeks } from '@/store/gameweeks/operations';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import { selectGroupedGameweekTournaments } from '@/store/gameweeks/tournamentSelectors';
import { fetchLeaderboard } from '@/store/results/leaderboardsOperations';
import { setSelectedManagerWatchlistId } from '@/store/results/managersSlice';
import { createStore } from '@/store/store';
import { setScarcity, setUser } from '@/store/user/userSlice';
import { changeResponse } from '@/testing/changeResponse';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { getTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { FootballLandingPage } from './FootballLandingPage';

const api = testApi();

/** Sets the innermost lists to `null`, except for the `tiles`. Returns whether the record contained no lists. */
const setInnermostListsToNull = (record: object): boolean => {
  let hasNoLists = true;
  for (const [name, value] of Object.entries(record)) {
    if (typeof value !== 'object' || value === null || name === 'tiles') continue;
    const hasLists = !setInnermostListsToNull(value);
    if (Array.isArray(value) && !hasLists) Object.assign(record, { [name]: null });
    if (Array.isArray(value) || hasLists) hasNoLists = false;
  }
  return hasNoLists;
};

const openGameweek = async (gameweek: GameweekRecord) => {
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
  await store.dispatch(getAllGameweeks());
  store.dispatch(selectedGameweekChanged(gameweek));
  const scarcity = TradableUppercaseScarcities.Limited;
  await store.dispatch(fetchGameweekTournaments({ gameweek, scarcity, sport: Sports.VexaloFootball }));
  return store;
};
const renderPage = async (store: ReturnType<typeof createStore>) => {
  await store.dispatch(refetchLandingPage());
  renderScreen('GameweekCenter', FootballLandingPage, { store });
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
};
/** Returns the texts that are shown while a request is pending. */
const getTextsDuring = async (request: () => Promise<unknown>) => {
  let response: Promise<unknown> | undefined;
  act(() => void (response = request()));
  const texts = getTexts().join();
  await act(async () => response);
  return texts;
};

test.each<
  [what: string, endpoint: string, change: (response: any) => unknown, tile: string, gameweek?: GameweekRecord]
>([
  ['null instead of lists in the page', GET_LANDING_PAGE, setInnermostListsToNull, 'Games'],
  ['null instead of lists in the lineups', GET_VX5_RESULTS_ENDPOINT, setInnermostListsToNull, 'Vexalo results'],
  [
    'a matchup without an opponent',
    GET_GAMEWEEK_CENTER_MATCHUP,
    ([first]) => delete first.opp_team,
    'Matchup',
    NEXT_GAMEWEEK,
  ],
  [
    'an impact player without a game',
    GET_GAMEWEEK_CENTER_IMPACT_PLAYERS,
    ({ impact_players: [first] }) => (first.game = null),
    'Impact players',
  ],
])('still shows the tile despite %s', async (_, endpoint, change, tile, gameweek = LIVE_GAMEWEEK) => {
  const store = await openGameweek(gameweek);
  changeResponse(endpoint, change);
  await renderPage(store);
  expect(getTexts()).toContain(tile);
  expect(screen.queryByText(/^Something went wrong/)).toBeNull();
});

test("shows the away team as opponent when an impact player's national team plays at home", async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  changeResponse(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, ({ impact_players: [{ player, game }] }) => {
    player.NationalTeam = game.home_team_id = 'country';
    game.away_team_shortname = 'Guests';
  });
  await renderPage(store);
  expect(screen.getByLabelText('Guests')).toBeTruthy();
});

test('links to the impact players when the selected tournament has none, so that another tournament can be selected', async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  const tournamentOptions = selectGroupedGameweekTournaments(store.getState());
  const selectTournament = (tournament: string) => {
    const value = tournamentOptions.find(({ name }) => name === tournament)?.value ?? '';
    act(() => void store.dispatch(setImpactPlayersSelectedTournament(value)));
  };
  selectTournament('Champion America Limited');
  await renderPage(store);
  expect(screen.getByRole('link', { name: /^Impact players/ })).toBeTruthy();
  const requestCount = api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS').length;
  await act(() => store.dispatch(updateLandingPage()));
  expect(api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS')).toHaveLength(requestCount);
  selectTournament('Global All Star Rare');
  await act(() => store.dispatch(updateLandingPage()));
  expect(selectLandingPageImpactPlayer(store.getState())).toHaveLength(3);
});

test('shows the impact players tile without a link when there are no impact players and no tournament was selected', async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  store.dispatch(setScarcity(TradableUppercaseScarcities.Rare));
  changeResponse(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, (response) => (response.impact_players = []));
  await renderPage(store);
  expect(getTexts()).toContain('Impact players');
  expect(screen.queryByRole('link', { name: /^Impact players/ })).toBeNull();
});

test("hides yesterday's tournament progress while today's is loading", async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  await renderPage(store);
  // A successful leaderboard request must not hide a later failure.
  await act(() => store.dispatch(fetchLeaderboard()));
  const refresh = () => store.dispatch(updateGameweekTournaments(undefined, true));
  expect(await getTextsDuring(refresh)).toContain('cards remaining');
  jest.setSystemTime(TEST_NOW + ONE_DAY_AS_MS);
  expect(await getTextsDuring(refresh)).not.toContain('cards remaining');
  expect(await getTextsDuring(refresh)).toContain('cards remaining');
  // Yesterday's progress also stays hidden if today's fails to load.
  jest.setSystemTime(TEST_NOW + 2 * ONE_DAY_AS_MS);
  api.fault('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', '500');
  await getTextsDuring(refresh);
  expect(getTexts().join()).not.toContain('cards remaining');
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await screen.findByText(/cards remaining/);
});

test("hides progress from before the gameweek when a refresh fails, but shows the leaderboard's progress", async () => {
  const startTime = Date.parse(NEXT_GAMEWEEK.StartDate);
  jest.setSystemTime(startTime - ONE_HOUR_AS_MS);
  const store = await openGameweek(NEXT_GAMEWEEK);
  jest.setSystemTime(startTime + ONE_HOUR_AS_MS);
  api.advance(Date.now() - TEST_NOW);
  await renderPage(store);
  api.fault('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', '500');
  await act(() => store.dispatch(updateGameweekTournaments(undefined, true)));
  expect(getTexts().join()).not.toContain('cards remaining');
  await act(() => store.dispatch(fetchLeaderboard()));
  expect(getTexts().join()).toContain('cards remaining');
});

test('still shows a completed leaderboard a day later when a refresh fails', async () => {
  const endTime = Date.parse(LIVE_GAMEWEEK.EndDate);
  jest.setSystemTime(endTime + ONE_HOUR_AS_MS);
  api.advance(Date.now() - TEST_NOW);
  const store = await openGameweek(LIVE_GAMEWEEK);
  await renderPage(store);
  jest.setSystemTime(endTime + ONE_DAY_AS_MS);
  api.fault('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', '500');
  await act(() => store.dispatch(updateGameweekTournaments(undefined, true)));
  expect(getTexts()).toContain('Leaderboard complete');
});

test('reports the selected watchlist as empty instead of asking to create one when the watchlists fail to load', async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  api.fault('POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT', '500');
  store.dispatch(setSelectedManagerWatchlistId('w0008'));
  await renderPage(store);
  expect(getTexts()).toContain('No manager in this watchlist');
});

const NO_WATCHLIST_TEXT = 'Create a manager watchlist!';

test("doesn't ask to create a manager watchlist while a failed request is retried", async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  api.fault('POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT', '500');
  await renderPage(store);
  const request = () => store.dispatch(fetchTileData([LandingPageTiles.TileManagerWatchlists]));
  expect(await getTextsDuring(request)).not.toContain(NO_WATCHLIST_TEXT);
  expect(getTexts()).toContain('Rivals');
});

test('keeps asking to create a manager watchlist when a refresh fails', async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  changeResponse(POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT, (watchlists) => watchlists.splice(0));
  await renderPage(store);
  api.fault('POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT', '500');
  expect(await getTextsDuring(() => store.dispatch(refetchLandingPage()))).toContain(NO_WATCHLIST_TEXT);
  expect(getTexts().join()).toContain(NO_WATCHLIST_TEXT);
});

test("hides a tile's failure while the page is refreshed, and shows it again if the tile still fails", async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  api.fault('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS', '500', { times: 3 });
  await renderPage(store);
  expect(getTexts()).toContain('Retry');
  expect(await getTextsDuring(() => store.dispatch(refetchLandingPage()))).not.toContain('Retry');
  expect(getTexts()).toContain('Retry');
});

test("doesn't show an error when another gameweek is selected right after a pull to refresh", async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK, NEXT_GAMEWEEK]));
  await renderPage(store);
  const getRefreshControlProps = () => screen.UNSAFE_getByType(RefreshControlCustom).props;
  act(() => void getRefreshControlProps().onRefresh());
  expect(getRefreshControlProps().refreshing).toBe(true);
  act(() => void store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK)));
  expect(getTexts().join()).not.toContain('could not be loaded');
});
