import { GET_BASEBALL_GAME_ENDPOINT } from '@/api/endpoints';
import { BaseballHalf, BaseballPitchOutcome } from '@/constants/liveEvents';
import { Sports } from '@/constants/sports';
import { getPusherState } from '@/platform/realTime';
import type {
  BaseballAtBatRecord,
  BaseballGameAnswer,
  BaseballGamePlayerRecord,
  BaseballPlayRecord,
} from '@/records/baseballGames';
import type { LiveDetailsRecord } from '@/records/games';
import { disableWebsocketChannel, enableWebsocketChannel, onWebSocketEvent } from '@/store/realTime/channels';
import { createStore } from '@/store/store';
import { changeAnswer } from '@/testing/changeAnswer';
import { testApi } from '@/testing/testApi';
import {
  getBaseballFieldPlayersIds,
  getBaseballFieldPlayersIdsFlat,
  getPlayerLivePosition,
  getPlayersSummaries,
} from './baseballLineup';
import { countOuts, countStrikes } from './baseballPlays';
import {
  selectBaseballPlaysEvents,
  selectBenchIdsByTeam,
  selectHittersIdsByTeam,
  selectLiveBaseballGameDetailsById,
  selectPlayersIds,
} from './baseballSelectors';
import { updateGame } from './operations';
import { getBaseballGame, getBaseballGamePlays } from './operationTypes';

const api = testApi();

const [LIVE, ENDED] = ['b02409066', 'b02408003'];
const open = async (gameId: string) => {
  const store = createStore();
  await store.dispatch(updateGame(gameId, Sports.VexaloBaseball));
  const plays = (scoringOnly = false) => selectBaseballPlaysEvents(store.getState(), gameId, scoringOnly);
  return { store, plays };
};

test('a followed game ends up as the server would tell it now', async () => {
  const { store, plays } = await open(LIVE);
  const channel = `mlb_games_${LIVE}`;
  const rows = () => plays().flatMap(({ data }) => data).length;
  const before = rows();
  store.dispatch(enableWebsocketChannel(channel));
  while (getPusherState() !== 'CONNECTED') await new Promise((done) => setTimeout(done, 20));
  await new Promise((done) => setTimeout(done, 50));
  api.advance(120_000);
  for (let tries = 0; rows() <= before && tries < 100; tries++) await new Promise((done) => setTimeout(done, 20));

  const { store: fresh, plays: freshPlays } = await open(LIVE);
  const { home_team_name: _, LastUpdate: __, ...row } = selectLiveBaseballGameDetailsById(fresh.getState(), LIVE) ?? {};
  expect(selectLiveBaseballGameDetailsById(store.getState(), LIVE)).toMatchObject(row);
  const pitches = (sections: ReturnType<typeof plays>) =>
    sections.map(({ index, data }) => [
      index,
      data.map(({ type, event }) => (type === 'atBat' ? event.events?.map(({ id }) => id) : type)),
    ]);
  expect(pitches(plays())).toEqual(pitches(freshPlays()));
  store.dispatch(disableWebsocketChannel(channel));
});

test('each pitcher stands above his plays, and scoring plays can be read alone', async () => {
  const { plays } = await open(ENDED);
  const named = plays().flatMap(({ data }) => {
    let pitcher = '';
    return data.flatMap((row) => {
      if (row.type === 'pitcher') pitcher = row.event.playerId;
      return row.type === 'atBat' ? { pitcher, his: row.pitcherId + ENDED } : [];
    });
  });
  expect(named.length).toBeGreaterThan(50);
  expect(named.filter(({ pitcher, his }) => pitcher !== his)).toEqual([]);
  const scoring = plays(true);
  const runs = scoring.flatMap(({ data }) =>
    data.flatMap((row) => (row.type === 'atBat' ? row.event.scoring?.points : [])),
  );
  // The third run was made in the tenth inning, which isn't listed.
  expect(runs.reduce((sum = 0, points = 0) => sum + points, 0)).toBe(2);
  expect(scoring.map(({ index }) => index)).toEqual(scoring.map(({ index }) => index).sort((a, b) => b - a));
});

test('an at-bat heard anew keeps its pitches and its score; a pitch without one is dropped', () => {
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

test('an at-bat that was answered before its first pitch takes those that follow', () => {
  const store = createStore();
  const at_bat = { id: 'a', sequence_number: 3, hitter_id: 'h', pitcher_id: 'p', description: '' };
  const innings = [{ number: 1, halfs: [{ half: BaseballHalf.T, events: [{ at_bat }] }] }];
  const answer = { game_id: '12', events: { innings } };
  store.dispatch(getBaseballGamePlays.fulfilled(answer, { arg: '12', requestId: '' }));
  const pitch = { id: '1', type: 'pitch' };
  store.dispatch(onWebSocketEvent('mlb_live_new_pitch', { game_id: '12', at_bat_id: 'a', pitch }));
  expect(store.getState().baseballPlays.entities['123']?.event).toMatchObject({ events: [pitch] });
});

test('plays stand in their order, whichever was heard first', () => {
  const store = createStore();
  const hear = (name: string, record: object) => store.dispatch(onWebSocketEvent(name, record));
  hear('mlb_live_event', { GameId: '12', InningDetails: [{}] });
  for (const sequence_number of [9, 10, 8]) {
    const at_bat = { id: `${sequence_number}`, sequence_number, hitter_id: 'h', pitcher_id: 'p', description: '' };
    hear('mlb_live_new_at_bat', { game_id: '12', half: 'T', inning: 1, at_bat });
  }
  const [inning] = selectBaseballPlaysEvents(store.getState(), '12', false);
  expect(inning?.data.flatMap((row) => (row.type === 'atBat' ? row.event.id : []))).toEqual(['10', '9', '8']);
});

test('a run counts also where only its side is told, and an inning where no run is', () => {
  const store = createStore();
  const InningDetails = [{ inning: 1 }];
  const rows = [{ HomeScore: 0, AwayScore: 3 }, { HomeScore: 1 }, { InningDetails }];
  rows.forEach((row) => store.dispatch(onWebSocketEvent('mlb_live_event', { GameId: '12', ...row })));
  const standing = selectLiveBaseballGameDetailsById(store.getState(), '12');
  expect(standing).toMatchObject({ HomeScore: 1, AwayScore: 3, InningDetails });
});

test('an entry that is null in an event costs only itself', () => {
  const store = createStore();
  const LiveDetails = { inning: 2, runners: [null, { base: 1, playerId: 'p' }] };
  store.dispatch(onWebSocketEvent('mlb_live_event', { GameId: '12', InningDetails: [{}, null], LiveDetails }));
  expect(selectLiveBaseballGameDetailsById(store.getState(), '12')).toMatchObject({
    InningDetails: [{}],
    LiveDetails: { runners: [{ base: 1 }] },
  });
});

test('an event that tells no runs holds back no answer that does', async () => {
  const { store } = await open(LIVE);
  changeAnswer(GET_BASEBALL_GAME_ENDPOINT, ({ game }) => {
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
  ['after the last one', 1, false, details, 'ON_DECK'],
  ['of the other side', 1, true, details, undefined],
  ['before the game', 1, false, null, undefined],
])('%s, in place %d, at home: %s', (playerId, place, isHome, live, role) => {
  expect(getPlayerLivePosition(playerId, place, isHome, live)).toBe(role);
});

const player = (PlayerId: string, fields: Partial<BaseballGamePlayerRecord>): BaseballGamePlayerRecord => ({
  player: { PlayerId, DisplayName: PlayerId, Position: '' },
  ...fields,
});
test('who came in takes a place in the batting order, and who went out loses his', () => {
  const change = { id: '', gameId: '', inning: 1, half: BaseballHalf.T, sequence_number: 1 };
  const hitters = [player('a', { LineupPosition: 1 }), player('b', { LineupPosition: 2 }), player('c', {})];
  const { hitters: order, bench } = getPlayersSummaries(
    { hitters, hittersBench: [player('c', {}), player('d', {})] },
    '',
    true,
    null,
    [{ ...change, player_in: 'c', player_out: 'b', position: 2 }],
  );
  expect(order.map(({ id, lineupPosition, position }) => [id, lineupPosition, position])).toEqual([
    ['b', -1, 'SUBSTITUTED'],
    ['a', 1, undefined],
    ['c', 2, undefined],
  ]);
  expect(bench.map(({ id }) => id)).toEqual(['d']);
});

test('on the field stand those who started; a game without any part stays readable', () => {
  const hitters = [
    player('a', { Position: 'SS', Started: true }),
    player('b', { Position: 'CF', Started: false, Score: 1 }),
    player('c', { Position: 'CF', Started: false, Score: 5 }),
  ];
  expect(getBaseballFieldPlayersIds({ hitters }, '')).toMatchObject({ SS: 'a', CF: '', DH: '', benched: ['c', 'b'] });
  const store = createStore();
  const bare = { game: { game: { GameId: 'bare' } } } as BaseballGameAnswer;
  store.dispatch(getBaseballGame.fulfilled(bare, { arg: 'bare', requestId: '' }));
  const state = store.getState();
  for (const select of [selectPlayersIds, selectHittersIdsByTeam, selectBenchIdsByTeam])
    expect(select(state, 'bare')).toEqual([]);
  expect(selectBaseballPlaysEvents(state, 'bare', false)).toEqual([]);
});

test('whoever bats and pitches is paged through once', () => {
  const lists = {
    hitters: [player('a', { Position: 'DH', Started: true }), player('b', { Position: 'PH', Started: false })],
    pitchers: [player('a', { Position: 'SP', Started: true }), player('b', { Position: 'RP', Started: false })],
  };
  const ids = getBaseballFieldPlayersIds(lists, '');
  expect([getBaseballFieldPlayersIdsFlat(ids), ids.benched]).toEqual([['a', 'b'], ['b']]);
});

const { kF, kKL, kKS, bB, oGO, aS } = BaseballPitchOutcome;
test.each([
  [[kF, kF, kF, bB], 2, 0],
  [[kF, kKL, kF, kKS], 3, 1],
  [[kKL, oGO], 1, 1],
  [[kKL, kKS, aS], 2, 0],
])('the pitches %j are %d strikes, and %d out', (outcomes, strikes, outs) => {
  const events = outcomes.map((outcome_id, id) => ({ id: `${id}`, type: 'pitch', outcome_id }));
  const atBat = { type: 'atBat', inning: 2, half: 'T', event: { events } } as BaseballPlayRecord;
  const plays = [atBat, { ...atBat, inning: 1 }];
  expect([countStrikes(outcomes), countOuts(plays, { inning: 2, half: 'T' })]).toEqual([strikes, outs]);
});
