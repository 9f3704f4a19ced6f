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
import { askLandingPageAnew, fetchTilesData } from '@/store/gameweeks/landingPageOperations';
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
import { changeAnswer } from '@/testing/changeAnswer';
import { LIVE_GAMEWEEK, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { shownTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { FootballLandingPage } from './FootballLandingPage';

const api = testApi();

/** Null for each list that holds none itself. The kinds of tiles stay. */
const withoutLists = (record: object): boolean => {
  let isOutermost = true;
  for (const [name, value] of Object.entries(record)) {
    if (typeof value !== 'object' || value === null || name === 'tiles') continue;
    const hasLists = !withoutLists(value);
    if (Array.isArray(value) && !hasLists) Object.assign(record, { [name]: null });
    if (Array.isArray(value) || hasLists) isOutermost = false;
  }
  return isOutermost;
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
const showPage = async (store: ReturnType<typeof createStore>) => {
  await store.dispatch(askLandingPageAnew());
  renderScreen('GameweekCenter', FootballLandingPage, { store });
  await act(() => new Promise((done) => setTimeout(done, 300)));
};
/** What the page shows until the answer comes. */
const shownMeanwhile = async (ask: () => Promise<unknown>) => {
  let answer: Promise<unknown> | undefined;
  act(() => void (answer = ask()));
  const texts = shownTexts().join();
  await act(async () => answer);
  return texts;
};

test.each<[what: string, endpoint: string, spoil: (answer: any) => unknown, tile: string, gameweek?: GameweekRecord]>([
  ['null for each list of the page', GET_LANDING_PAGE, withoutLists, 'Games'],
  ['null for each list of the lineups', GET_VX5_RESULTS_ENDPOINT, withoutLists, 'Vexalo results'],
  [
    'a match-up without its opponent',
    GET_GAMEWEEK_CENTER_MATCHUP,
    ([first]) => delete first.opp_team,
    'Matchup',
    NEXT_GAMEWEEK,
  ],
  [
    'an impact player without his game',
    GET_GAMEWEEK_CENTER_IMPACT_PLAYERS,
    ({ impact_players: [first] }) => (first.game = null),
    'Impact players',
  ],
])('%s takes no tile away', async (_, endpoint, spoil, tile, gameweek = LIVE_GAMEWEEK) => {
  const store = await openGameweek(gameweek);
  changeAnswer(endpoint, spoil);
  await showPage(store);
  expect(shownTexts()).toContain(tile);
  expect(screen.queryByText(/^Something went wrong/)).toBeNull();
});

test('an impact player who plays at home for his country has the other one as opponent', async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  changeAnswer(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, ({ impact_players: [{ player, game }] }) => {
    player.NationalTeam = game.home_team_id = 'country';
    game.away_team_shortname = 'Guests';
  });
  await showPage(store);
  expect(screen.getByLabelText('Guests')).toBeTruthy();
});

test('a tournament without impact players can be left where it was chosen, for one that has some', async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  const options = selectGroupedGameweekTournaments(store.getState());
  const choose = (tournament: string) => {
    const value = options.find(({ name }) => name === tournament)?.value ?? '';
    act(() => void store.dispatch(setImpactPlayersSelectedTournament(value)));
  };
  choose('Champion America Limited');
  await showPage(store);
  expect(screen.getByRole('link', { name: /^Impact players/ })).toBeTruthy();
  const asked = api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS').length;
  await act(() => store.dispatch(updateLandingPage()));
  expect(api.requests('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS')).toHaveLength(asked);
  choose('Global All Star Rare');
  await act(() => store.dispatch(updateLandingPage()));
  expect(selectLandingPageImpactPlayer(store.getState())).toHaveLength(3);
});

test('whoever has chosen no tournament has only to wait for impact players, also after a search for other cards', async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  store.dispatch(setScarcity(TradableUppercaseScarcities.Rare));
  changeAnswer(GET_GAMEWEEK_CENTER_IMPACT_PLAYERS, (answer) => (answer.impact_players = []));
  await showPage(store);
  expect(shownTexts()).toContain('Impact players');
  expect(screen.queryByRole('link', { name: /^Impact players/ })).toBeNull();
});

test('yesterday’s progress of a tournament is not shown while today’s is on its way', async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  await showPage(store);
  await act(() => store.dispatch(fetchLeaderboard())); // their success hides no later failure
  const refresh = () => store.dispatch(updateGameweekTournaments(undefined, true));
  expect(await shownMeanwhile(refresh)).toContain('cards remaining');
  jest.setSystemTime(TEST_NOW + ONE_DAY_AS_MS);
  expect(await shownMeanwhile(refresh)).not.toContain('cards remaining');
  expect(await shownMeanwhile(refresh)).toContain('cards remaining');
  // Nor where today's could not be had.
  jest.setSystemTime(TEST_NOW + 2 * ONE_DAY_AS_MS);
  api.fault('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', '500');
  await shownMeanwhile(refresh);
  expect(shownTexts().join()).not.toContain('cards remaining');
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await screen.findByText(/cards remaining/);
});

test('progress from before a gameweek began is not shown where a newer one fails, but what the rankings tell is', async () => {
  const begin = Date.parse(NEXT_GAMEWEEK.StartDate);
  jest.setSystemTime(begin - ONE_HOUR_AS_MS);
  const store = await openGameweek(NEXT_GAMEWEEK);
  jest.setSystemTime(begin + ONE_HOUR_AS_MS);
  api.advance(Date.now() - TEST_NOW);
  await showPage(store);
  api.fault('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', '500');
  await act(() => store.dispatch(updateGameweekTournaments(undefined, true)));
  expect(shownTexts().join()).not.toContain('cards remaining');
  await act(() => store.dispatch(fetchLeaderboard()));
  expect(shownTexts().join()).toContain('cards remaining');
});

test('how a gameweek ended is still shown a day later, also where it is asked for in vain', async () => {
  const end = Date.parse(LIVE_GAMEWEEK.EndDate);
  jest.setSystemTime(end + ONE_HOUR_AS_MS);
  api.advance(Date.now() - TEST_NOW);
  const store = await openGameweek(LIVE_GAMEWEEK);
  await showPage(store);
  jest.setSystemTime(end + ONE_DAY_AS_MS);
  api.fault('GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', '500');
  await act(() => store.dispatch(updateGameweekTournaments(undefined, true)));
  expect(shownTexts()).toContain('Leaderboard complete');
});

test('whoever has chosen a watchlist without managers is not told at the next start that he has none', async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  api.fault('POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT', '500');
  store.dispatch(setSelectedManagerWatchlistId('w0008'));
  await showPage(store);
  expect(shownTexts()).toContain('No manager in this watchlist');
});

const NO_WATCHLIST = 'Create a manager watchlist!';

test('whoever waits for his watchlists of managers once more is not told meanwhile that he has none', async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  api.fault('POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT', '500');
  await showPage(store);
  const ask = () => store.dispatch(fetchTilesData([LandingPageTiles.TileManagerWatchlists]));
  expect(await shownMeanwhile(ask)).not.toContain(NO_WATCHLIST);
  expect(shownTexts()).toContain('Rivals');
});

test('whoever has no watchlist of managers still reads so when they cannot be had anew', async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  changeAnswer(POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT, (watchlists) => watchlists.splice(0));
  await showPage(store);
  api.fault('POST_SEARCH_INTERESTING_WATCHLISTS_ENDPOINT', '500');
  expect(await shownMeanwhile(() => store.dispatch(askLandingPageAnew()))).toContain(NO_WATCHLIST);
  expect(shownTexts().join()).toContain(NO_WATCHLIST);
});

test('a tile that has failed waits along with the page, and says so if it fails again', async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  api.fault('GET_GAMEWEEK_CENTER_IMPACT_PLAYERS', '500', { times: 3 });
  await showPage(store);
  expect(shownTexts()).toContain('Retry');
  expect(await shownMeanwhile(() => store.dispatch(askLandingPageAnew()))).not.toContain('Retry');
  expect(shownTexts()).toContain('Retry');
});

test('whoever steps to another gameweek just after a pull reads of no failure before its page is there', async () => {
  const store = await openGameweek(LIVE_GAMEWEEK);
  store.dispatch(fullGameweeksReceived([LIVE_GAMEWEEK, NEXT_GAMEWEEK]));
  await showPage(store);
  const pull = () => screen.UNSAFE_getByType(RefreshControlCustom).props;
  act(() => void pull().onRefresh());
  expect(pull().refreshing).toBe(true);
  act(() => void store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK)));
  expect(shownTexts().join()).not.toContain('could not be loaded');
});
