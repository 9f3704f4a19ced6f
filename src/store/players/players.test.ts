import { combineReducers } from '@reduxjs/toolkit';
import { priceAlerts } from '@/store/priceAlerts/slices';
import { createStore, type RootState } from '@/store/store';
import { initializeUser, userLoggedOut } from '@/store/user/operations';
import { storeSignIn } from '@/testing/storeSignIn';
import { testApi } from '@/testing/testApi';
import { playersApi } from './playersApi';
import * as select from './selectors';
import { players } from './slices';

const caches = combineReducers({ ...players, ...priceAlerts });
type Answer = [name: string, payload: unknown, argument?: unknown];

/** The caches after some answers, by the names of the operations and queries that they belong to. */
const after = (...answers: Answer[]) =>
  answers.reduce(
    (state, [name, payload, argument]) => {
      const isQuery = !name.includes('/');
      const arg = isQuery ? { endpointName: name, originalArgs: argument } : argument;
      const type = `${isQuery ? 'api/executeQuery' : name}/fulfilled`;
      return caches(state, { type, payload, meta: { arg } } as never);
    },
    caches(undefined, { type: '' }),
  ) as RootState;

const named = (PlayerId: string) => ({ PlayerId, DisplayName: PlayerId });
const status = (playerId: string) => ({ playerId, status: '' });
const entry = (id: string, flags = {}) => ({ player: named(id), playerStatus: status(id), ...flags });
const lite = { playerId: 'a', name: 'a', position: 'Forward' };

describe('a player is known as soon as an answer has named him', () => {
  const lineup = { players: { common_players: [entry('a')], rare_players: [entry('b')] } };
  const lineups = { lineups: [lineup, {}], playerStatuses: { a: { status: '' } } };
  const tournamentResults = { managers: [{ lineup }, {}] };

  test.each<[name: string, known: string, withStatus: string, payload: unknown]>([
    ['footballLineups/footballLineupsResultsUpdated', 'a b', 'a', { lineups }],
    ['footballLineups/footballLineupsResultsUpdated', '', '', { lineups: {} }],
    ['getManagerFootballLineupsResults', 'a b', 'a', lineups],
    ['liveFootballGames/getFootballGame', 'a', 'b', { allPlayers: [named('a')], allPlayerStatuses: [status('b')] }],
    ['liveFootballGames/getFootballGame', '', '', { preGameData: {} }],
    ['games/gamesFetched', 'a', 'a', { playersMap: { game: [entry('a')], other: null } }],
    ['games/playersInGamesFetched', 'a', '', { players: [named('a')] }],
    ['managers/tournamentPerformanceFetched', 'a b', '', { sport: 'vl_football', tournamentResults }],
    ['managers/tournamentPerformanceFetched', '', '', { sport: 'vl_baseball', tournamentResults }],
    ['priceAlerts/getAllPriceAlerts', 'a', '', { alertConfigs: [], players: [lite] }],
    ['gameweekPerformers/fetchedGameweekPerformers', 'a', 'a', { performers: [entry('a')] }],
    ['gameweekPerformers/fetchedMoreGameweekPerformers', 'a', '', { performers: [entry('a')] }],
    ['marketPage/getLiveOffers', 'a', '', { offers: [entry('a')] }],
    ['marketPage/loadMoreLiveOffers', 'a', '', { offers: [entry('a')] }],
    ['marketPage/getLiveAuctions', 'a', '', { auctions: [entry('a')] }],
    ['marketPage/loadMoreLiveAuctions', 'a', '', { auctions: [entry('a')] }],
    ['getPlayerInfo', 'a', '', { player: named('a') }],
    ['getInstantBuyInfo', 'a', '', { player: lite }],
    ['getPlayerStats', 'a', 'a', { player: lite, playerStatus: { status: '' } }],
  ])('%s: "%s", with a status "%s"', (name, known, withStatus, payload) => {
    const state = after([name, payload]);
    const found = (selector: (state: RootState, id: string) => unknown) =>
      ['a', 'b'].filter((id) => selector(state, id)).join(' ');
    expect([found(select.selectPlayerById), found(select.selectPlayerStatusById)]).toEqual([known, withStatus]);
  });
});

test('a shorter record changes what it speaks of, and an equal one nothing', () => {
  const full = { ...named('a'), Sport: 'vl_football', MatchName: 'A.', TeamId: 'old', Country: 'fr' };
  const status = { status: 'Injury', reliabilityScore: 50 };
  const score = { player: { ...lite, name: 'New' }, team: { teamId: 'new' } };
  const state = after(['getPlayerInfo', { player: full }], ['getPlayerStats', score]);
  expect(select.selectPlayerById(state, 'a')).toMatchObject({
    DisplayName: 'New',
    TeamId: 'new',
    Country: undefined,
    Sport: 'vl_football',
    MatchName: 'A.',
  });

  const offers = () => ({ offers: [{ player: { ...full, availabilityStatus: { ...status } } }] });
  const once = after(['marketPage/getLiveOffers', offers()]);
  const twice = caches(once, { type: 'marketPage/getLiveOffers/fulfilled', payload: offers(), meta: {} } as never);
  expect(twice.players).toBe(once.players);
});

describe('whether a player has alerts', () => {
  const about = { playerId: 'a', alertConfigId: 'one' };
  const alertConfigs = [{ alertConfigId: 'one', playerIds: ['a'] }];
  const row = (flag: string, value = true) => [entry('a', { [flag]: value })];
  const found: Answer = ['priceAlerts/getAllPriceAlerts', { alertConfigs, players: [{ playerId: 'a' }] }];
  const flagged: Answer = ['getPlayerInfo', entry('a', { has_player_alerts: true })];

  test.each<[name: string, expected: boolean | undefined, payload: unknown, ...before: Answer[]]>([
    ['playerStatsOverallView/similarPlayersFetched', true, { players: row('has_price_alerts') }],
    ['watchlistPage/getWatchlistPlayers', true, { players: row('has_price_alerts') }],
    ['galleryCards/fetchedGalleryCards', true, { cards: row('has_price_alerts') }],
    ['galleryRoaster/fetchedRoasterPrice', true, { cards: [{ card: { PlayerId: 'a' }, has_price_alerts: true }] }],
    ['playerFinder/getPlayersForPlayerFinder', true, row('has_price_alerts')],
    ['marketPage/getLiveOffers', true, { offers: row('has_player_alerts') }],
    ['marketPage/loadMoreLiveOffers', true, { offers: row('has_player_alerts') }],
    ['marketPage/getLiveAuctions', true, { auctions: row('notification_enabled') }],
    ['marketPage/loadMoreLiveAuctions', true, { auctions: row('notification_enabled') }],
    ['marketPage/refetchLiveOffers', true, { offers: row('has_player_alerts') }],
    ['marketPage/refetchLiveAuctions', true, { auctions: row('notification_enabled') }],
    ['getTeamRoster', true, { roster: { Defender: [], Forward: row('hasPriceAlerts') } }],
    ['getPlayerInfo', false, entry('a', { has_player_alerts: false }), flagged],
    ['getPlayerInfo', undefined, entry('a'), flagged],
    ['priceAlerts/createPriceAlert', true, undefined],
    ['priceAlerts/deletePriceAlert', undefined, undefined, found], // there may be others
    ['priceAlerts/deletePlayerPriceAlerts', false, undefined, found],
    // An alert that is held counts more than what a list says.
    ['getPlayerInfo', true, entry('a', { has_player_alerts: false }), found],
    ['getPlayerPriceAlerts', true, { alertConfigs }],
    ['getPlayerPriceAlerts', false, { alertConfigs: [] }],
  ])('%s: %s', (name, expected, payload, ...before) => {
    const state = after(...before, [name, payload, about]);
    expect(select.selectPlayerHasPriceAlerts(state, 'a')).toBe(expected);
  });
});

test('a team keeps its last known game until another one is known', () => {
  const games = (gameweekId: string, ...teams: string[]): Answer => {
    const map = Object.fromEntries(teams.map((team) => [team, { game: { GameId: `${team} ${gameweekId}` } }]));
    return ['lineupBuilder/gamesOddsFetched', { gameweekId, gamesStats: { games: map } }];
  };
  const state = after(games('1', 'both', 'first'), games('2', 'both'), ['lineupBuilder/gamesOddsFetched', {}]);
  expect(select.selectNextGameById(state, 'both')).toMatchObject({ gameweekId: '2', game: { GameId: 'both 2' } });
  expect(select.selectNextGameById(state, 'first')).toMatchObject({ gameweekId: '1' });
});

describe('with the API', () => {
  const api = testApi({ as: '' });
  const OWNED = 'p00546';

  test.each([OWNED, 'p00011', 'p00010'])(
    'the information on %s has the prices that come alone too',
    async (playerId) => {
      const store = createStore();
      await storeSignIn('marie');
      const prices = () => select.selectPlayerPricesById(store.getState(), playerId);
      await store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId }));
      const fromInformation = prices();
      await store.dispatch(playersApi.endpoints.getPlayerPrices.initiate({ playerId }));
      expect(api.requests('GET_PLAYER_PRICES_ENDPOINT')).toHaveLength(1);
      expect(prices()).toEqual(fromInformation);
    },
  );

  test('one answer fills every cache at once; the next manager finds neither prices nor cards of the last one', async () => {
    const store = createStore();
    const signIn = async (account: string) => {
      await storeSignIn(account);
      await store.dispatch(initializeUser());
    };
    const open = () => store.dispatch(playersApi.endpoints.getPlayerInfo.initiate({ playerId: OWNED }));
    const now = <Value>(selector: (state: RootState, id: string) => Value) => selector(store.getState(), OWNED);

    await signIn('marie');
    await open();
    expect(now(select.selectPlayerInfo)).toMatchObject({ player: now(select.selectPlayerById) });
    expect(now(select.selectPlayerPricesById)).toMatchObject({ id: OWNED });
    expect(now(select.selectPlayerHasPriceAlerts)).toBe(false);
    await store.dispatch(playersApi.endpoints.getCardsOwned.initiate({ playerId: OWNED, slug: 'marie-orvelin' }));
    expect(now(select.selectCardsOwnedTitle)).toBe('3 cards owned ');

    await store.dispatch(userLoggedOut({ skipRequest: true }));
    await signIn('noah');
    expect(now(select.selectCardsOwned)).toEqual([]);
    expect(now(select.selectPlayerInfo)).toBeUndefined();
    expect(now(select.selectPlayerById)?.PlayerId).toBe(OWNED);
    await open();
    expect(api.requests('GET_PLAYER_INFO_ENDPOINT')).toHaveLength(2);
    expect(now(select.selectPlayerInfo)).toBeDefined();
  });
});
