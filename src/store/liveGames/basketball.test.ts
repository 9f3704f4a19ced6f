import { GET_BASKETBALL_GAME_ENDPOINT } from '@/api/endpoints';
import { GameTeams } from '@/constants/liveGames';
import { BasketballPositionsShort } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { getPusherState } from '@/platform/realTime';
import type { BasketballGameAnswer, BasketballPlayerEntry } from '@/records/basketballGames';
import { selectBasketballPlayerStatsByGameById } from '@/store/games/selectors';
import { disableWebsocketChannel, enableWebsocketChannel } from '@/store/realTime/channels';
import { selectWebsocketChannels } from '@/store/realTime/selectors';
import { userLoggedOut } from '@/store/signOut';
import { createStore } from '@/store/store';
import { changeAnswer } from '@/testing/changeAnswer';
import { testApi } from '@/testing/testApi';
import { runDebounced } from '@/utils/debounced';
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

const [LIVE, STARTING] = ['k01209247', 'k01208002'];
const open = async (gameId: string) => {
  const store = createStore();
  await store.dispatch(updateGame(gameId, Sports.VexaloBasketball));
  return { store, details: () => selectLiveBasketballGameDetailsById(store.getState(), gameId) };
};
const until = async (isTrue: () => boolean) => {
  for (let tries = 0; !isTrue() && tries < 100; tries++) await new Promise((done) => setTimeout(done, 20));
  expect(isTrue()).toBe(true);
};

test('plays reach a followed game by themselves, also after a new connection, and end with the last channel', async () => {
  const { store, details } = await open(LIVE);
  const channel = `nba_games_${LIVE}`;
  const last = () => selectBasketballGameLastDrawablePlay(store.getState(), LIVE)?.sequence ?? 0;
  const hear = async () => {
    const before = last();
    api.advance(20_000);
    await until(() => last() > before);
  };
  expect(selectBasketballGameIsLive(store.getState(), LIVE)).toBe(true);
  const followed: boolean[] = [];
  store.dispatch(enableWebsocketChannel(channel, (isAgain) => followed.push(isAgain)));
  await until(() => followed.length === 1);
  await hear();

  store.dispatch(enableWebsocketChannel(channel));
  expect(selectWebsocketChannels(store.getState())).toEqual([channel]);
  await until(() => followed.length === 2);
  await hear();
  expect(followed).toEqual([false, true]);

  // What was heard is what the server would answer now, but for who has the ball: that no event says.
  const { details: asked } = await open(LIVE);
  const heard = details();
  const { LastUpdate: _, Clock: __, LiveDetails, ...row } = asked() ?? {};
  expect(heard).toMatchObject(row);
  const { homeDetails, awayDetails, ...both } = LiveDetails ?? {};
  const withoutBall = { hasPossession: false };
  expect([homeDetails, awayDetails].filter((side) => side?.hasPossession)).toHaveLength(1);
  expect(heard?.LiveDetails).toMatchObject({
    ...both,
    homeDetails: { ...homeDetails, ...withoutBall },
    awayDetails: { ...awayDetails, ...withoutBall },
  });

  store.dispatch(disableWebsocketChannel(channel));
  expect([selectWebsocketChannels(store.getState()), getPusherState()]).toEqual([[], 'DISCONNECTED']);
});

test('neither a slow answer nor a corrected play takes back the score that was heard since', async () => {
  const { store, details } = await open(LIVE);
  const play = { sequence: 1001, homeScore: 140, awayScore: 139 };
  api.delay('GET_BASKETBALL_GAME_ENDPOINT', 200);
  const slow = store.dispatch(updateGame(LIVE, Sports.VexaloBasketball));
  store.dispatch(newBasketballPlayEventReceived({ gameId: LIVE, gameStatus: 'inprogress', play }));
  await slow;
  const corrected = { sequence: 1000, homeScore: 137, awayScore: 139 };
  store.dispatch(newBasketballPlayEventReceived({ gameId: LIVE, gameStatus: 'inprogress', play: corrected }));
  expect(details()).toMatchObject({ HomeScore: 140, AwayScore: 139 });
});

test('an answer that lacks the last play of a game that has ended does not take it up again', async () => {
  const { store, details } = await open(LIVE);
  const play = { sequence: 1001, homeScore: 140, awayScore: 139 };
  store.dispatch(newBasketballPlayEventReceived({ gameId: LIVE, gameStatus: 'complete', play }));
  await store.dispatch(updateGame(LIVE, Sports.VexaloBasketball));
  expect(details()).toMatchObject({ Status: 'complete', HomeScore: 140, AwayScore: 139 });
});

test('plays that neither a slow answer nor the connection has brought come with another answer', async () => {
  const { store } = await open(LIVE);
  const update = () => store.dispatch(updateGame(LIVE, Sports.VexaloBasketball));
  const last = () => selectLastTenPlays(store.getState(), LIVE)[0]?.sequence ?? 0;
  const before = last();
  changeAnswer(GET_BASKETBALL_GAME_ENDPOINT, () => {
    api.advance(60_000);
    return update(); // the connection stands
  });
  await update();
  expect(last()).toBe(before);
  runDebounced();
  await until(() => last() > before);
});

test('court and bench show the chosen side, each player once', async () => {
  const { store } = await open(LIVE);
  const shown = () => {
    const { forwards, center, guards } = selectBasketballGameDisplayedPlayersOnFieldIds(store.getState(), LIVE);
    return [
      ...forwards,
      ...center,
      ...guards,
      ...selectBasketballGameDisplayedPlayersOnBenchIds(store.getState(), LIVE),
    ];
  };
  const home = selectLiveBasketballGameHomePlayersIds(store.getState(), LIVE);
  expect(shown().sort()).toEqual([...home].sort());
  store.dispatch(setLiveGamePageSelectedTab({ id: LIVE, selectedTab: GameTeams.away }));
  expect(shown().filter((id) => home.includes(id))).toEqual([]);
  expect(shown()).toHaveLength(10);
});

test('a game before its start, one without any part, and one that the server does not know', async () => {
  const { store } = await open(STARTING);
  expect(selectLiveGameName(store.getState(), STARTING, Sports.VexaloBasketball)).toBe('Clippers - Bulls');
  expect(selectLastTenPlays(store.getState(), STARTING)).toEqual([]);
  const bare = { game: { game: { GameId: 'bare' } } } as BasketballGameAnswer;
  store.dispatch(getBasketballGame.fulfilled(bare, { arg: 'bare', requestId: '' }));
  expect(selectBasketballGameDisplayedPlayersOnFieldIds(store.getState(), 'bare').center).toEqual([]);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await store.dispatch(updateGame('a/b', Sports.VexaloBasketball));
  expect(store.getState().liveGamePage.entities['a/b']).toMatchObject({ loadingState: 'rejected', isUnknown: true });
});

test('plays stand in their order, whenever they came; signing out leaves nothing of a manager', async () => {
  const { store } = await open(LIVE);
  const play = (sequence: number, description = '') =>
    store.dispatch(
      newBasketballPlayEventReceived({ gameId: LIVE, gameStatus: 'inprogress', play: { sequence, description } }),
    );
  play(1001);
  play(1000);
  play(1001, 'corrected');
  const plays = selectLastTenPlays(store.getState(), LIVE);
  expect(plays).toHaveLength(10);
  expect(plays.slice(0, 2).map(({ sequence, description }) => [sequence, description])).toEqual([
    [1001, 'corrected'],
    [1000, ''],
  ]);
  store.dispatch(userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' }));
  const { liveBasketballGames, basketballPlayersStatsByGame } = store.getState();
  expect([liveBasketballGames.ids, basketballPlayersStatsByGame.records]).toEqual([[], {}]);
});

test('the box score has the starters first, then whoever played longer, as events change it', async () => {
  const { store } = await open(LIVE);
  const ids = selectLiveBasketballGameHomePlayersIds(store.getState(), LIVE).slice(3, 7);
  const set = (id: string, minutes: number, started?: boolean) => {
    const playerId = selectBasketballPlayerStatsByGameById(store.getState(), id)?.player.PlayerId;
    store.dispatch(newBasketballLiveStats({ gameId: LIVE, playerId, minutes, started }));
  };
  const [a = '', b = '', c = '', d = ''] = ids;
  set(a, 30, true);
  set(b, 34, true);
  set(c, 36);
  set(d, 36, false);
  expect(selectBasketballGameBoxScoreSortedPlayersIds(store.getState(), ['unknown', ...ids])).toEqual([b, a, c, d]);
});

test('whoever on the bench has scored most, as events tell it, sits first', async () => {
  const { store } = await open(LIVE);
  const bench = () => selectBasketballGameDisplayedPlayersOnBenchIds(store.getState(), LIVE);
  const last = bench().at(-1) ?? '';
  const playerId = selectBasketballPlayerStatsByGameById(store.getState(), last)?.player.PlayerId;
  store.dispatch(newBasketballLiveStats({ gameId: LIVE, playerId, score: 99 }));
  expect(bench()[0]).toBe(last);
});

const { PG, SG, SF, PF, C, NA } = BasketballPositionsShort;
/** "SG190" is a guard of that height; each is named by his place in the list. */
const entries = (players: string) =>
  players.split(' ').map((text, place): BasketballPlayerEntry => {
    const name = String(place + 1);
    const [, Position = '', height] = /^(\D+)(\d+)$/.exec(text) ?? [];
    return { player: { PlayerId: name, DisplayName: name, Position, Height: Number(height) } };
  });
test.each([
  ['one of each', `${PG}190 ${SG}195 ${SF}200 ${PF}205 ${C}210`, '12 34 5'],
  ['three guards', `${PG}190 ${SG}199 ${SG}195 ${PF}205 ${C}210`, '13 24 5'],
  ['no center', `${PG}190 ${SG}195 ${SF}208 ${PF}208 ${PF}200`, '12 45 3'],
  ['two centers', `${PG}190 ${SG}195 ${C}212 ${PF}205 ${C}210`, '12 34 5'],
  ['one guard, four forwards', `${PG}190 ${SF}200 ${SF}202 ${PF}205 ${PF}208`, '12 34 5'],
  ['guards alone', `${PG}190 ${PG}191 ${SG}192 ${SG}193`, '12 3 4'],
  ['one without a place', `${PG}190 ${SG}195 ${SF}200 ${NA}205 ${C}210`, '12 3 5'],
])('on court with %s', (_, players, places) => {
  const five = entries(players);
  const { guards, forwards, center } = getBasketballPlayersOnFieldIds(five, '', false, [], five);
  expect([guards, forwards, center].map((ids) => ids.join('')).join(' ')).toBe(places);
});
