import { combineReducers } from '@reduxjs/toolkit';
import { priceAlerts } from '@/store/priceAlerts/slices';
import { createStore, type RootState } from '@/store/store';
import { initializeUser, userLoggedOut } from '@/store/user/operations';
import { signInAndStoreSession } from '@/testing/signInAndStoreSession';
import { testApi } from '@/testing/testApi';
import { playersApi } from './playersApi';
import * as select from './selectors';
import { players } from './slices';

const reduceCaches = combineReducers({ ...players, ...priceAlerts });
type TestResponse = [name: string, payload: unknown, argument?: unknown];

/** Returns the state after the given responses. Each response comes with the name of its operation or query. */
const getStateAfter = (...responses: TestResponse[]) =>
  responses.reduce(
    (state, [name, payload, argument]) => {
      const isQuery = !name.includes('/');
      const arg = isQuery ? { endpointName: name, originalArgs: argument } : argument;
      const type = `${isQuery ? 'api/executeQuery' : name}/fulfilled`;
      return reduceCaches(state, { type, payload, meta: { arg } } as never);
    },
    reduceCaches(undefined, { type: '' }),
  ) as RootState;

const createPlayer = (PlayerId: string) => ({ PlayerId, DisplayName: PlayerId });
const status = (playerId: string) => ({ playerId, status: '' });
const createPlayerRow = (id: string, flags = {}) => ({ player: createPlayer(id), playerStatus: status(id), ...flags });
const playerLite = { playerId: 'a', name: 'a', position: 'Forward' };

describe('stores the players of a response', () => {
  const lineup = { players: { common_players: [createPlayerRow('a')], rare_players: [createPlayerRow('b')] } };
  const lineups = { lineups: [lineup, {}], playerStatuses: { a: { status: '' } } };
  const tournamentResults = { managers: [{ lineup }, {}] };

  test.each<[name: string, known: string, withStatus: string, payload: unknown]>([
    ['footballLineups/footballLineupsResultsUpdated', 'a b', 'a', { lineups }],
    ['footballLineups/footballLineupsResultsUpdated', '', '', { lineups: {} }],
    ['getManagerFootballLineupsResults', 'a b', 'a', lineups],
    [
      'liveFootballGames/getFootballGame',
      'a',
      'b',
      { allPlayers: [createPlayer('a')], allPlayerStatuses: [status('b')] },
    ],
    ['liveFootballGames/getFootballGame', '', '', { preGameData: {} }],
    ['games/gamesFetched', 'a', 'a', { playersMap: { game: [createPlayerRow('a')], other: null } }],
    ['games/playersInGamesFetched', 'a', '', { players: [createPlayer('a')] }],
    ['managers/tournamentPerformanceFetched', 'a b', '', { sport: 'vl_football', tournamentResults }],
    ['managers/tournamentPerformanceFetched', '', '', { sport: 'vl_baseball', tournamentResults }],
    ['priceAlerts/getAllPriceAlerts', 'a', '', { alertConfigs: [], players: [playerLite] }],
    ['gameweekPerformers/fetchedGameweekPerformers', 'a', 'a', { performers: [createPlayerRow('a')] }],
    ['gameweekPerformers/fetchedMoreGameweekPerformers', 'a', '', { performers: [createPlayerRow('a')] }],
    ['marketPage/getLiveOffers', 'a', '', { offers: [createPlayerRow('a')] }],
    ['marketPage/loadMoreLiveOffers', 'a', '', { offers: [createPlayerRow('a')] }],
    ['marketPage/getLiveAuctions', 'a', '', { auctions: [createPlayerRow('a')] }],
    ['marketPage/loadMoreLiveAuctions', 'a', '', { auctions: [createPlayerRow('a')] }],
    ['getPlayerInfo', 'a', '', { player: createPlayer('a') }],
    ['getInstantBuyInfo', 'a', '', { player: playerLite }],
    ['getPlayerStats', 'a', 'a', { player: playerLite, playerStatus: { status: '' } }],
  ])('%s: players "%s", statuses "%s"', (name, expectedPlayers, expectedStatuses, payload) => {
    const state = getStateAfter([name, payload]);
    const stored = (selector: (state: RootState, id: string) => unknown) =>
      ['a', 'b'].filter((id) => selector(state, id)).join(' ');
    expect([stored(select.selectPlayerById), stored(select.selectPlayerStatusById)]).toEqual([
      expectedPlayers,
      expectedStatuses,
    ]);
  });
});

test('keeps fields that a shorter record format lacks, and reuses the objects if nothing has changed', () => {
  const fullPlayer = { ...createPlayer('a'), Sport: 'vl_football', MatchName: 'A.', TeamId: 'old', Country: 'fr' };
  const status = { status: 'Injury', reliabilityScore: 50 };
  const statsResponse = { player: { ...playerLite, name: 'New' }, team: { teamId: 'new' } };
  const state = getStateAfter(['getPlayerInfo', { player: fullPlayer }], ['getPlayerStats', statsResponse]);
  expect(select.selectPlayerById(state, 'a')).toMatchObject({
    DisplayName: 'New',
    TeamId: 'new',
    Country: undefined,
    Sport: 'vl_football',
    MatchName: 'A.',
  });

  const createOffersResponse = () => ({ offers: [{ player: { ...fullPlayer, availabilityStatus: { ...status } } }] });
  const firstState = getStateAfter(['marketPage/getLiveOffers', createOffersResponse()]);
  const secondState = reduceCaches(firstState, {
    type: 'marketPage/getLiveOffers/fulfilled',
    payload: createOffersResponse(),
    meta: {},
  } as never);
  expect(secondState.players).toBe(firstState.players);
});

describe('whether a player has price alerts', () => {
  const alertArgument = { playerId: 'a', alertConfigId: 'one' };
  const alertConfigs = [{ alertConfigId: 'one', playerIds: ['a'] }];
  const createRows = (flag: string, value = true) => [createPlayerRow('a', { [flag]: value })];
  const stored: TestResponse = ['priceAlerts/getAllPriceAlerts', { alertConfigs, players: [{ playerId: 'a' }] }];
  const withAlertFlag: TestResponse = ['getPlayerInfo', createPlayerRow('a', { has_player_alerts: true })];

  test.each<[name: string, expected: boolean | undefined, payload: unknown, ...before: TestResponse[]]>([
    ['playerStatsOverallView/similarPlayersFetched', true, { players: createRows('has_price_alerts') }],
    ['watchlistPage/getWatchlistPlayers', true, { players: createRows('has_price_alerts') }],
    ['galleryCards/fetchedGalleryCards', true, { cards: createRows('has_price_alerts') }],
    ['galleryRoaster/fetchedRoasterPrice', true, { cards: [{ card: { PlayerId: 'a' }, has_price_alerts: true }] }],
    ['playerFinder/getPlayersForPlayerFinder', true, createRows('has_price_alerts')],
    ['marketPage/getLiveOffers', true, { offers: createRows('has_player_alerts') }],
    ['marketPage/loadMoreLiveOffers', true, { offers: createRows('has_player_alerts') }],
    ['marketPage/getLiveAuctions', true, { auctions: createRows('notification_enabled') }],
    ['marketPage/loadMoreLiveAuctions', true, { auctions: createRows('notification_enabled') }],
    ['marketPage/refetchLiveOffers', true, { offers: createRows('has_player_alerts') }],
    ['marketPage/refetchLiveAuctions', true, { auctions: createRows('notification_enabled') }],
    ['getTeamRoster', true, { roster: { Defender: [], Forward: createRows('hasPriceAlerts') } }],
    ['getPlayerInfo', false, createPlayerRow('a', { has_player_alerts: false }), withAlertFlag],
    ['getPlayerInfo', undefined, createPlayerRow('a'), withAlertFlag],
    ['priceAlerts/createPriceAlert', true, undefined],
    ['priceAlerts/deletePriceAlert', undefined, undefined, stored], // the player may have other alerts
    ['priceAlerts/deletePlayerPriceAlerts', false, undefined, stored],
    // A stored alert takes precedence over the flag in a response.
    ['getPlayerInfo', true, createPlayerRow('a', { has_player_alerts: false }), stored],
    ['getPlayerPriceAlerts', true, { alertConfigs }],
    ['getPlayerPriceAlerts', false, { alertConfigs: [] }],
  ])('after %s: %s', (name, expected, payload, ...previousResponses) => {
    const state = getStateAfter(...previousResponses, [name, payload, alertArgument]);
    expect(select.selectPlayerHasPriceAlerts(state, 'a')).toBe(expected);
  });
});

test("keeps a team's next game until a response contains another one", () => {
  const createGamesResponse = (gameweekId: string, ...teams: string[]): TestResponse => {
    const gamesByTeam = Object.fromEntries(teams.map((team) => [team, { game: { GameId: `${team} ${gameweekId}` } }]));
    return ['lineupBuilder/gamesOddsFetched', { gameweekId, gamesStats: { games: gamesByTeam } }];
  };
  const state = getStateAfter(createGamesResponse('1', 'both', 'first'), createGamesResponse('2', 'both'), [
    'lineupBuilder/gamesOddsFetched',
    {},
  ]);
  expect(select.selectNextGameById(state, 'both')).toMatchObject({ gameweekId: '2', game: { GameId: 'both 2' } });
  expect(select.selectNextGameById(state, 'first')).toMatchObject({ gameweekId: '1' });
});

describe('with the API', () => {
  const api = testApi({ as: '' });
  const OWNED_PLAYER_ID = 'p00546';

  test.each([OWNED_PLAYER_ID, 'p00011', 'p00010'])(
    'the player info of %s contains the same prices as the prices request',
    async (playerId) => {
      const store = createStore();
      await signInAndStoreSession('marie');
      const getPrices = () => select.selectPlayerPricesById(store.getState(), playerId);
      await store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId }));
      const pricesFromInfo = getPrices();
      await store.dispatch(playersApi.endpoints.getPlayerPrices.initiate({ playerId }));
      expect(api.requests('GET_PLAYER_PRICES_ENDPOINT')).toHaveLength(1);
      expect(getPrices()).toEqual(pricesFromInfo);
    },
  );

  test('fills several caches from one response, and clears player info and owned cards for the next user', async () => {
    const store = createStore();
    const signIn = async (account: string) => {
      await signInAndStoreSession(account);
      await store.dispatch(initializeUser());
    };
    const fetchPlayerInfo = () =>
      store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId: OWNED_PLAYER_ID }));
    const selectForPlayer = <Value>(selector: (state: RootState, id: string) => Value) =>
      selector(store.getState(), OWNED_PLAYER_ID);

    await signIn('marie');
    await fetchPlayerInfo();
    expect(selectForPlayer(select.selectPlayerInfo)).toMatchObject({
      player: selectForPlayer(select.selectPlayerById),
    });
    expect(selectForPlayer(select.selectPlayerPricesById)).toMatchObject({ id: OWNED_PLAYER_ID });
    expect(selectForPlayer(select.selectPlayerHasPriceAlerts)).toBe(false);
    await store.dispatch(
      playersApi.endpoints.getCardsOwned.initiate({ playerId: OWNED_PLAYER_ID, slug: 'marie-orvelin' }),
    );
    expect(selectForPlayer(select.selectCardsOwnedTitle)).toBe('3 cards owned ');

    await store.dispatch(userLoggedOut({ skipRequest: true }));
    await signIn('noah');
    expect(selectForPlayer(select.selectCardsOwned)).toEqual([]);
    expect(selectForPlayer(select.selectPlayerInfo)).toBeUndefined();
    expect(selectForPlayer(select.selectPlayerById)?.PlayerId).toBe(OWNED_PLAYER_ID);
    await fetchPlayerInfo();
    expect(api.requests('GET_PLAYER_INFO_ENDPOINT')).toHaveLength(2);
    expect(selectForPlayer(select.selectPlayerInfo)).toBeDefined();
  });
});
