import { GET_BASKETBALL_GAME_ENDPOINT } from '@/api/endpoints';
import { GameTeams } from '@/constants/liveGames';
import { BasketballPositionsShort } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { getPusherState } from '@/platform/realTime';
import type { BasketballGameResponse, BasketballGamePlayer } from '@/records/basketballGames';
import { selectBasketballPlayerStatsByGameById } from '@/store/games/selectors';
import { disableWebsocketChannel, enableWebsocketChannel } from '@/store/realTime/channels';
import { selectWebsocketChannels } from '@/store/realTime/selectors';
import { userLoggedOut } from '@/store/signOut';
import { createStore } from '@/store/store';
import { changeResponse } from '@/testing/changeResponse';
import { testApi } from '@/testing/testApi';
import { flushDebouncedCalls } from '@/utils/debounce';
import { getBasketballPlayersOnFieldIds } from './basketballLineup';
import {
  selectBasketballGameBoxScoreSortedPlayersIds,
  selectBasketballGameDisplayedPlayersOnBenchIds,
  selectBasketballGameDisplayedPlayersOnFieldIds,
  selectBasketballGameIsLive,
  selectBasketballGameLastDrawablePlay,
  selectLastTenPlays,
  selectLiveBasketballGameDetailsById,
  selectLiveBasketballGameHomePlayersIds,
} from './basketballSelectors';
import { setLiveGamePageSelectedTab } from './liveGamePageSlice';
import { updateGame } from './operations';
import { getBasketballGame, newBasketballLiveStats, newBasketballPlayEventReceived } from './operationTypes';
import { selectLiveGameName } from './selectors';

const api = testApi();

const [LIVE_GAME_ID, UPCOMING_GAME_ID] = ['k01209247', 'k01208002'];
const openGame = async (gameId: string) => {
  const store = createStore();
  await store.dispatch(updateGame(gameId, Sports.VexaloBasketball));
  return { store, details: () => selectLiveBasketballGameDetailsById(store.getState(), gameId) };
};
const waitFor = async (condition: () => boolean) => {
  for (let tries = 0; !condition() && tries < 100; tries++) await new Promise((resolve) => setTimeout(resolve, 20));
  expect(condition()).toBe(true);
};

test('receives plays through the websocket, even after a reconnect, and disconnects when no channel is left', async () => {
  const { store, details } = await openGame(LIVE_GAME_ID);
  const channel = `nba_games_${LIVE_GAME_ID}`;
  const last = () => selectBasketballGameLastDrawablePlay(store.getState(), LIVE_GAME_ID)?.sequence ?? 0;
  const receivePlay = async () => {
    const previousSequence = last();
    api.advance(20_000);
    await waitFor(() => last() > previousSequence);
  };
  expect(selectBasketballGameIsLive(store.getState(), LIVE_GAME_ID)).toBe(true);
  const connections: boolean[] = [];
  store.dispatch(enableWebsocketChannel(channel, (isReconnect) => connections.push(isReconnect)));
  await waitFor(() => connections.length === 1);
  await receivePlay();

  store.dispatch(enableWebsocketChannel(channel));
  expect(selectWebsocketChannels(store.getState())).toEqual([channel]);
  await waitFor(() => connections.length === 2);
  await receivePlay();
  expect(connections).toEqual([false, true]);

  // Live events lead to the same details as a new fetch, except for what events don't contain, such as possession.
  const { details: getFetchedDetails } = await openGame(LIVE_GAME_ID);
  const gameDetails = details();
  const { LastUpdate: _, Clock: __, LiveDetails, ...row } = getFetchedDetails() ?? {};
  expect(gameDetails).toMatchObject(row);
  const { homeDetails, awayDetails, ...sharedDetails } = LiveDetails ?? {};
  const withoutPossession = { hasPossession: false };
  expect([homeDetails, awayDetails].filter((side) => side?.hasPossession)).toHaveLength(1);
  expect(gameDetails?.LiveDetails).toMatchObject({
    ...sharedDetails,
    homeDetails: { ...homeDetails, ...withoutPossession },
    awayDetails: { ...awayDetails, ...withoutPossession },
  });

  store.dispatch(disableWebsocketChannel(channel));
  expect([selectWebsocketChannels(store.getState()), getPusherState()]).toEqual([[], 'DISCONNECTED']);
});

test('keeps the newest score when a slow response or a correction of an older play arrives', async () => {
  const { store, details } = await openGame(LIVE_GAME_ID);
  const play = { sequence: 1001, homeScore: 140, awayScore: 139 };
  api.delay('GET_BASKETBALL_GAME_ENDPOINT', 200);
  const slowRequest = store.dispatch(updateGame(LIVE_GAME_ID, Sports.VexaloBasketball));
  store.dispatch(newBasketballPlayEventReceived({ gameId: LIVE_GAME_ID, gameStatus: 'inprogress', play }));
  await slowRequest;
  const correctedPlay = { sequence: 1000, homeScore: 137, awayScore: 139 };
  store.dispatch(
    newBasketballPlayEventReceived({ gameId: LIVE_GAME_ID, gameStatus: 'inprogress', play: correctedPlay }),
  );
  expect(details()).toMatchObject({ HomeScore: 140, AwayScore: 139 });
});

test('keeps a game finished if a response lacks its last play', async () => {
  const { store, details } = await openGame(LIVE_GAME_ID);
  const play = { sequence: 1001, homeScore: 140, awayScore: 139 };
  store.dispatch(newBasketballPlayEventReceived({ gameId: LIVE_GAME_ID, gameStatus: 'complete', play }));
  await store.dispatch(updateGame(LIVE_GAME_ID, Sports.VexaloBasketball));
  expect(details()).toMatchObject({ Status: 'complete', HomeScore: 140, AwayScore: 139 });
});

test('fetches again if both a slow response and the websocket have missed plays', async () => {
  const { store } = await openGame(LIVE_GAME_ID);
  const update = () => store.dispatch(updateGame(LIVE_GAME_ID, Sports.VexaloBasketball));
  const last = () => selectLastTenPlays(store.getState(), LIVE_GAME_ID)[0]?.sequence ?? 0;
  const previousSequence = last();
  changeResponse(GET_BASKETBALL_GAME_ENDPOINT, () => {
    api.advance(60_000);
    return update(); // as if the websocket had just connected
  });
  await update();
  expect(last()).toBe(previousSequence);
  flushDebouncedCalls();
  await waitFor(() => last() > previousSequence);
});

test('shows each player of the selected team once, either on the court or on the bench', async () => {
  const { store } = await openGame(LIVE_GAME_ID);
  const getShownIds = () => {
    const { forwards, center, guards } = selectBasketballGameDisplayedPlayersOnFieldIds(store.getState(), LIVE_GAME_ID);
    return [
      ...forwards,
      ...center,
      ...guards,
      ...selectBasketballGameDisplayedPlayersOnBenchIds(store.getState(), LIVE_GAME_ID),
    ];
  };
  const homePlayerIds = selectLiveBasketballGameHomePlayersIds(store.getState(), LIVE_GAME_ID);
  expect(getShownIds().sort()).toEqual([...homePlayerIds].sort());
  store.dispatch(setLiveGamePageSelectedTab({ id: LIVE_GAME_ID, selectedTab: GameTeams.away }));
  expect(getShownIds().filter((id) => homePlayerIds.includes(id))).toEqual([]);
  expect(getShownIds()).toHaveLength(10);
});

test("handles games that haven't started, have no data or don't exist", async () => {
  const { store } = await openGame(UPCOMING_GAME_ID);
  expect(selectLiveGameName(store.getState(), UPCOMING_GAME_ID, Sports.VexaloBasketball)).toBe('Clippers - Bulls');
  expect(selectLastTenPlays(store.getState(), UPCOMING_GAME_ID)).toEqual([]);
  const emptyGame = { game: { game: { GameId: 'bare' } } } as BasketballGameResponse;
  store.dispatch(getBasketballGame.fulfilled(emptyGame, { arg: 'bare', requestId: '' }));
  expect(selectBasketballGameDisplayedPlayersOnFieldIds(store.getState(), 'bare').center).toEqual([]);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await store.dispatch(updateGame('a/b', Sports.VexaloBasketball));
  expect(store.getState().liveGamePage.entities['a/b']).toMatchObject({ loadingState: 'rejected', isUnknown: true });
});

test("sorts plays by sequence number, and clears the user's data on sign-out", async () => {
  const { store } = await openGame(LIVE_GAME_ID);
  const play = (sequence: number, description = '') =>
    store.dispatch(
      newBasketballPlayEventReceived({
        gameId: LIVE_GAME_ID,
        gameStatus: 'inprogress',
        play: { sequence, description },
      }),
    );
  play(1001);
  play(1000);
  play(1001, 'corrected');
  const plays = selectLastTenPlays(store.getState(), LIVE_GAME_ID);
  expect(plays).toHaveLength(10);
  expect(plays.slice(0, 2).map(({ sequence, description }) => [sequence, description])).toEqual([
    [1001, 'corrected'],
    [1000, ''],
  ]);
  store.dispatch(userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' }));
  const { liveBasketballGames, basketballPlayersStatsByGame } = store.getState();
  expect([liveBasketballGames.ids, basketballPlayersStatsByGame.records]).toEqual([[], {}]);
});

test('sorts the box score with starters first, then by minutes, including live updates', async () => {
  const { store } = await openGame(LIVE_GAME_ID);
  const ids = selectLiveBasketballGameHomePlayersIds(store.getState(), LIVE_GAME_ID).slice(3, 7);
  const setStats = (id: string, minutes: number, started?: boolean) => {
    const playerId = selectBasketballPlayerStatsByGameById(store.getState(), id)?.player.PlayerId;
    store.dispatch(newBasketballLiveStats({ gameId: LIVE_GAME_ID, playerId, minutes, started }));
  };
  const [a = '', b = '', c = '', d = ''] = ids;
  setStats(a, 30, true);
  setStats(b, 34, true);
  setStats(c, 36);
  setStats(d, 36, false);
  expect(selectBasketballGameBoxScoreSortedPlayersIds(store.getState(), ['unknown', ...ids])).toEqual([b, a, c, d]);
});

test('sorts the bench by live scores', async () => {
  const { store } = await openGame(LIVE_GAME_ID);
  const getBenchIds = () => selectBasketballGameDisplayedPlayersOnBenchIds(store.getState(), LIVE_GAME_ID);
  const last = getBenchIds().at(-1) ?? '';
  const playerId = selectBasketballPlayerStatsByGameById(store.getState(), last)?.player.PlayerId;
  store.dispatch(newBasketballLiveStats({ gameId: LIVE_GAME_ID, playerId, score: 99 }));
  expect(getBenchIds()[0]).toBe(last);
});

const { PG, SG, SF, PF, C, NA } = BasketballPositionsShort;
/**
 * Creates players from their positions and heights, such as "SG190". Each player's name is their number in the list.
 */
const createPlayers = (players: string) =>
  players.split(' ').map((text, index): BasketballGamePlayer => {
    const name = String(index + 1);
    const [, Position = '', height] = /^(\D+)(\d+)$/.exec(text) ?? [];
    return { player: { PlayerId: name, DisplayName: name, Position, Height: Number(height) } };
  });
test.each([
  ['one player per position', `${PG}190 ${SG}195 ${SF}200 ${PF}205 ${C}210`, '12 34 5'],
  ['three guards', `${PG}190 ${SG}199 ${SG}195 ${PF}205 ${C}210`, '13 24 5'],
  ['no center', `${PG}190 ${SG}195 ${SF}208 ${PF}208 ${PF}200`, '12 45 3'],
  ['two centers', `${PG}190 ${SG}195 ${C}212 ${PF}205 ${C}210`, '12 34 5'],
  ['one guard, four forwards', `${PG}190 ${SF}200 ${SF}202 ${PF}205 ${PF}208`, '12 34 5'],
  ['only guards', `${PG}190 ${PG}191 ${SG}192 ${SG}193`, '12 3 4'],
  ['a player without a position', `${PG}190 ${SG}195 ${SF}200 ${NA}205 ${C}210`, '12 3 5'],
])('places players on the court with %s', (_, players, expected) => {
  const playersOnCourt = createPlayers(players);
  const { guards, forwards, center } = getBasketballPlayersOnFieldIds(playersOnCourt, '', false, [], playersOnCourt);
  expect([guards, forwards, center].map((ids) => ids.join('')).join(' ')).toBe(expected);
});
