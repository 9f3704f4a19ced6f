import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { combineReducers } from '@reduxjs/toolkit';
import type { NextGameRecord } from '@/records/games';
import type { PlayerRecord } from '@/records/players';
import { brings } from './brings';
import { operationType } from './operation';
import { selectNextGameById, selectPlayerById } from './players/selectors';
import { players } from './players/slices';
import { queryType } from './queryType';
import type { RootState } from './store';

type Found = { found: PlayerRecord };
const find = operationType<Found, string>('late/find');
brings(find, { players: ({ found }, name) => [{ ...found, DisplayName: name }] });
const ask = queryType<Found, { name: string }>('askLate');
// @ts-expect-error -- an entry knows what its operation answers
const wrong = () => brings(find, { players: ({ players }) => players });

test('the caches take what a family brings that has loaded after them', () => {
  brings(ask, { players: ({ found }, { name }) => [{ ...found, DisplayName: name }] });

  const answers = [
    find.fulfilled({ found: { PlayerId: 'a' } }, { arg: 'Ada', requestId: '' }),
    {
      type: 'api/executeQuery/fulfilled',
      payload: { found: { PlayerId: 'b' } },
      meta: { arg: { endpointName: 'askLate', originalArgs: { name: 'Bea' } } },
    },
  ];
  const state = answers.reduce(combineReducers(players), undefined) as RootState;
  const nameOf = (id: string) => selectPlayerById(state, id)?.DisplayName;
  expect([nameOf('a'), nameOf('b')]).toEqual(['Ada', 'Bea']);
  expect(wrong).toBeDefined();
});

test('an answer to an older question takes nothing back, and still adds what is missing', () => {
  const told = (requestId: string, found: PlayerRecord) => find.fulfilled({ found }, { arg: requestId, requestId });
  const answers = [
    told('2', { PlayerId: 'c', Age: 31 }),
    told('1', { PlayerId: 'c', Age: 30, Height: 180 }),
    told('3', { PlayerId: 'd', Age: 20 }),
    told('4', { PlayerId: 'd', Age: 21 }),
  ];
  const state = answers.reduce(combineReducers(players), undefined) as RootState;
  expect(selectPlayerById(state, 'c')).toMatchObject({ Age: 31, Height: 180, DisplayName: '2' });
  expect(selectPlayerById(state, 'd')).toMatchObject({ Age: 21, DisplayName: '4' });
});

test('of what replaces a whole record, the latest question counts as well', () => {
  const next = operationType<NextGameRecord>('late/next');
  brings(next, { nextGames: (game) => [game] });
  const told = (requestId: string, game: Partial<NextGameRecord>) =>
    next.fulfilled({ id: 'team', gameweekId: requestId, ...game } as NextGameRecord, { arg: undefined, requestId });
  const answers = [told('1', { home_code: 'ARS' }), told('3', {}), told('2', { away_code: 'LIV' })];
  const state = answers.reduce(combineReducers(players), undefined) as RootState;
  expect(selectNextGameById(state, 'team')).toEqual({ id: 'team', gameweekId: '3' });
});

test('the store loads what every family brings', () => {
  const families = readdirSync(__dirname).filter((name) => existsSync(join(__dirname, name, 'brings.ts')));
  const loaded: string[] = [];
  for (const family of families) {
    jest.doMock(`./${family}/brings`, () => {
      loaded.push(family);
      return {};
    });
  }
  jest.isolateModules(() => require('./store'));
  expect(loaded.sort()).toEqual(families);
});
