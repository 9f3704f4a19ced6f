import { GET_BASEBALL_GAME_ENDPOINT } from '@/api/endpoints';
import { BaseballHalf, BaseballPitchOutcome } from '@/constants/liveEvents';
import { Sports } from '@/constants/sports';
import { getPusherState } from '@/platform/realTime';
import type {
  BaseballAtBatRecord,
  BaseballGameResponse,
  BaseballGamePlayerRecord,
  BaseballPlayRecord,
} from '@/records/baseballGames';
import type { LiveDetailsRecord } from '@/records/games';
import { disableWebsocketChannel, enableWebsocketChannel, onWebSocketEvent } from '@/store/realTime/channels';
import { createStore } from '@/store/store';
import { changeResponse } from '@/testing/changeResponse';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { testApi } from '@/testing/testApi';
import {
  getBaseballFieldPlayerIds,
  getBaseballFieldPlayersIdsFlat,
  getPlayerLivePosition,
  getPlayerSummaries,
} from './baseballLineup';
import { countOuts, countStrikes } from './baseballPlays';
import {
  selectBaseballPlaysEvents,
  selectBenchIdsByTeam,
  selectHittersIdsByTeam,
  selectLiveBaseballGameDetailsById,
  selectPlayersIds,
} from './baseballSelectors';
import { getBaseballGamePlays as fetchPlays, updateGame } from './operations';
import { getBaseballGame, getBaseballGamePlays } from './operationTypes';

const api = testApi();

const [LIVE, ENDED] = ['b02409066', 'b02408003'];
const openGame = async (gameId: string) => {
  const store = createStore();
  await store.dispatch(updateGame(gameId, Sports.VexaloBaseball));
  const plays = (scoringOnly = false) => selectBaseballPlaysEvents(store.getState(), gameId, scoringOnly);
  return { store, plays };
};

test('matches a newly fetched game after receiving live events and an older response', async () => {
  const { store, plays } = await openGame(LIVE);
  const channel = `mlb_games_${LIVE}`;
  const rows = () => plays().flatMap(({ data }) => data).length;
  const previousCount = rows();
  store.dispatch(enableWebsocketChannel(channel));
  while (getPusherState() !== 'CONNECTED') await new Promise((resolve) => setTimeout(resolve, 20));
  await new Promise((resolve) => setTimeout(resolve, 50));
  const { responded, arrive } = holdNextResponse();
  const lateRequest = store.dispatch(fetchPlays(LIVE));
  await responded;
  api.advance(120_000);
  for (let tries = 0; rows() <= previousCount && tries < 100; tries++)
    await new Promise((resolve) => setTimeout(resolve, 20));
  arrive();
  await lateRequest;

  const { store: freshStore, plays: freshPlays } = await openGame(LIVE);
  const {
    home_team_name: _,
    LastUpdate: __,
    ...row
  } = selectLiveBaseballGameDetailsById(freshStore.getState(), LIVE) ?? {};
  expect(selectLiveBaseballGameDetailsById(store.getState(), LIVE)).toMatchObject(row);
  const summarizePlays = (sections: ReturnType<typeof plays>) =>
    sections.map(({ index, data }) => [
      index,
      data.map(({ type, event }) => (type === 'atBat' ? event.events?.map(({ id }) => id) : type)),
    ]);
  expect(summarizePlays(plays())).toEqual(summarizePlays(freshPlays()));
  store.dispatch(disableWebsocketChannel(channel));
});

test('shows each pitcher above their plays, and can show scoring plays only', async () => {
  const { plays } = await openGame(ENDED);
  const atBats = plays().flatMap(({ data }) => {
    let pitcher = '';
    return data.flatMap((row) => {
      if (row.type === 'pitcher') pitcher = row.event.playerId;
      return row.type === 'atBat' ? { pitcher, expected: row.pitcherId + ENDED } : [];
    });
  });
  expect(atBats.length).toBeGreaterThan(50);
  expect(atBats.filter(({ pitcher, expected }) => pitcher !== expected)).toEqual([]);
  const scoringPlays = plays(true);
  const runs = scoringPlays.flatMap(({ data }) =>
    data.flatMap((row) => (row.type === 'atBat' ? row.event.scoring?.points : [])),
  );
  // The third run was scored in the tenth inning, which isn't listed.
  expect(runs.reduce((sum = 0, points = 0) => sum + points, 0)).toBe(2);
  expect(scoringPlays.map(({ index }) => index)).toEqual(scoringPlays.map(({ index }) => index).sort((a, b) => b - a));
});

test('keeps the pitches of an at-bat that is sent again, and drops pitches of unknown at-bats', () => {
  const store = createStore();
  const atBat = (description: string) => {
    const at_bat = { id: 'a', sequence_number: 3, hitter_id: 'h', pitcher_id: 'p', description };
    store.dispatch(onWebSocketEvent('mlb_live_new_at_bat', { game_id: '12', half: 'T', inning: 1, at_bat }));
  };
  const pitch = (id: string, at_bat_id = 'a') =>
    store.dispatch(onWebSocketEvent('mlb_live_new_pitch', { game_id: '12', at_bat_id, pitch: { id, type: 'pitch' } }));
  pitch('0');
  atBat('first');
  pitch('1');
  pitch('2', 'unknown');
  pitch('1');
  atBat('second');
  const { ids, entities } = store.getState().baseballPlays;
  const { description, events, scoring } = entities['123']!.event as BaseballAtBatRecord;
  expect([ids, description, events?.map(({ id }) => id)]).toEqual([['123'], 'second', ['1']]);
  expect(scoring).toBeUndefined();
});

test('adds pitches to an at-bat that was fetched before its first pitch', () => {
  const store = createStore();
  const at_bat = { id: 'a', sequence_number: 3, hitter_id: 'h', pitcher_id: 'p', description: '' };
  const innings = [{ number: 1, halfs: [{ half: BaseballHalf.T, events: [{ at_bat }] }] }];
  const response = { game_id: '12', events: { innings } };
  store.dispatch(getBaseballGamePlays.fulfilled(response, { arg: '12', requestId: '' }));
  const pitch = { id: '1', type: 'pitch' };
  store.dispatch(onWebSocketEvent('mlb_live_new_pitch', { game_id: '12', at_bat_id: 'a', pitch }));
  expect(store.getState().baseballPlays.entities['123']?.event).toMatchObject({ events: [pitch] });
});

test('sorts plays by sequence number, regardless of the order in which they arrive', () => {
  const store = createStore();
  const receiveEvent = (name: string, record: object) => store.dispatch(onWebSocketEvent(name, record));
  receiveEvent('mlb_live_event', { GameId: '12', InningDetails: [{}] });
  for (const sequence_number of [9, 10, 8]) {
    const at_bat = { id: `${sequence_number}`, sequence_number, hitter_id: 'h', pitcher_id: 'p', description: '' };
    receiveEvent('mlb_live_new_at_bat', { game_id: '12', half: 'T', inning: 1, at_bat });
  }
  const [inning] = selectBaseballPlaysEvents(store.getState(), '12', false);
  expect(inning?.data.flatMap((row) => (row.type === 'atBat' ? row.event.id : []))).toEqual(['10', '9', '8']);
});

test("merges events that contain only one team's score or only the innings", () => {
  const store = createStore();
  const InningDetails = [{ inning: 1 }];
  const rows = [{ HomeScore: 0, AwayScore: 3 }, { HomeScore: 1 }, { InningDetails }];
  rows.forEach((row) => store.dispatch(onWebSocketEvent('mlb_live_event', { GameId: '12', ...row })));
  const gameDetails = selectLiveBaseballGameDetailsById(store.getState(), '12');
  expect(gameDetails).toMatchObject({ HomeScore: 1, AwayScore: 3, InningDetails });
});

test('drops null innings and runners from an event, but keeps the others', () => {
  const store = createStore();
  const LiveDetails = { inning: 2, runners: [null, { base: 1, playerId: 'p' }] };
  store.dispatch(onWebSocketEvent('mlb_live_event', { GameId: '12', InningDetails: [{}, null], LiveDetails }));
  expect(selectLiveBaseballGameDetailsById(store.getState(), '12')).toMatchObject({
    InningDetails: [{}],
    LiveDetails: { runners: [{ base: 1 }] },
  });
});

test('uses the score of a response even if an event without a score arrives before it', async () => {
  const { store } = await openGame(LIVE);
  changeResponse(GET_BASEBALL_GAME_ENDPOINT, ({ game }) => {
    store.dispatch(onWebSocketEvent('mlb_live_event', { GameId: LIVE, LiveDetails: game.game.LiveDetails }));
    game.game.HomeScore = 1;
  });
  await store.dispatch(updateGame(LIVE, Sports.VexaloBaseball));
  expect(selectLiveBaseballGameDetailsById(store.getState(), LIVE)).toMatchObject({ HomeScore: 1, AwayScore: 3 });
});

const details: LiveDetailsRecord = {
  half: BaseballHalf.T,
  atBat: 'batter',
  pitching: 'pitcher',
  lineupPosition: 9,
  runners: [{ base: 2, playerId: 'runner' }],
};
test.each([
  ['batter', 9, false, details, 'AT_BAT'],
  ['pitcher', 0, true, details, 'PITCHING'],
  ['runner', 4, false, details, 'SECOND_BASE'],
  ['runner', 4, false, { ...details, atBat: 'runner' }, 'SECOND_BASE'],
  ['next batter', 1, false, details, 'ON_DECK'],
  ['player of the fielding team', 1, true, details, undefined],
  ['player before the game', 1, false, null, undefined],
])(
  'returns the live role: %s, lineup position %d, home team: %s',
  (playerId, lineupPosition, isHome, liveDetails, role) => {
    expect(getPlayerLivePosition(playerId, lineupPosition, isHome, liveDetails)).toBe(role);
  },
);

const buildPlayer = (PlayerId: string, fields: Partial<BaseballGamePlayerRecord>): BaseballGamePlayerRecord => ({
  player: { PlayerId, DisplayName: PlayerId, Position: '' },
  ...fields,
});
test("gives a substitute the replaced player's place in the batting order", () => {
  const substitution = { id: '', gameId: '', inning: 1, half: BaseballHalf.T, sequence_number: 1 };
  const hitters = [
    buildPlayer('a', { LineupPosition: 1 }),
    buildPlayer('b', { LineupPosition: 2 }),
    buildPlayer('c', {}),
  ];
  const { hitters: battingOrder, bench } = getPlayerSummaries(
    { hitters, hittersBench: [buildPlayer('c', {}), buildPlayer('d', {})] },
    '',
    true,
    null,
    [{ ...substitution, player_in: 'c', player_out: 'b', position: 2 }],
  );
  expect(battingOrder.map(({ id, lineupPosition, position }) => [id, lineupPosition, position])).toEqual([
    ['b', -1, 'SUBSTITUTED'],
    ['a', 1, undefined],
    ['c', 2, undefined],
  ]);
  expect(bench.map(({ id }) => id)).toEqual(['d']);
});

test('puts starters on the field, and returns empty lists for a game without data', () => {
  const hitters = [
    buildPlayer('a', { Position: 'SS', Started: true }),
    buildPlayer('b', { Position: 'CF', Started: false, Score: 1 }),
    buildPlayer('c', { Position: 'CF', Started: false, Score: 5 }),
  ];
  expect(getBaseballFieldPlayerIds({ hitters }, '')).toMatchObject({ SS: 'a', CF: '', DH: '', benched: ['c', 'b'] });
  const store = createStore();
  const emptyGame = { game: { game: { GameId: 'bare' } } } as BaseballGameResponse;
  store.dispatch(getBaseballGame.fulfilled(emptyGame, { arg: 'bare', requestId: '' }));
  const state = store.getState();
  for (const select of [selectPlayersIds, selectHittersIdsByTeam, selectBenchIdsByTeam])
    expect(select(state, 'bare')).toEqual([]);
  expect(selectBaseballPlaysEvents(state, 'bare', false)).toEqual([]);
});

test('lists each player once, even if they both bat and pitch', () => {
  const playerLists = {
    hitters: [
      buildPlayer('a', { Position: 'DH', Started: true }),
      buildPlayer('b', { Position: 'PH', Started: false }),
    ],
    pitchers: [
      buildPlayer('a', { Position: 'SP', Started: true }),
      buildPlayer('b', { Position: 'RP', Started: false }),
    ],
  };
  const ids = getBaseballFieldPlayerIds(playerLists, '');
  expect([getBaseballFieldPlayersIdsFlat(ids), ids.benched]).toEqual([['a', 'b'], ['b']]);
});

const { kF, kKL, kKS, bB, oGO, aS } = BaseballPitchOutcome;
test.each([
  [[kF, kF, kF, bB], 2, 0],
  [[kF, kKL, kF, kKS], 3, 1],
  [[kKL, oGO], 1, 1],
  [[kKL, kKS, aS], 2, 0],
])('counts the pitches %j as %d strikes and %d outs', (outcomes, strikes, outs) => {
  const events = outcomes.map((outcome_id, id) => ({ id: `${id}`, type: 'pitch', outcome_id }));
  const atBat = { type: 'atBat', inning: 2, half: 'T', event: { events } } as BaseballPlayRecord;
  const plays = [atBat, { ...atBat, inning: 1 }];
  expect([countStrikes(outcomes), countOuts(plays, { inning: 2, half: 'T' })]).toEqual([strikes, outs]);
});
