import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { combineReducers } from '@reduxjs/toolkit';
import type { NextGameRecord } from '@/records/games';
import type { PlayerRecord } from '@/records/players';
import { createOperationType } from './createOperation';
import { createQueryType } from './createQueryType';
import { selectNextGameById, selectPlayerById } from './players/selectors';
import { players } from './players/slices';
import { providesRecords } from './sharedRecords';
import type { RootState } from './store';

type PlayerResponse = { found: PlayerRecord };
const findPlayer = createOperationType<PlayerResponse, string>('test/findPlayer');
providesRecords(findPlayer, { players: ({ found }, name) => [{ ...found, DisplayName: name }] });
const findPlayerByName = createQueryType<PlayerResponse, { name: string }>('findPlayerByName');
// @ts-expect-error -- the response of `findPlayer` has no `players`
const registerInvalidProvider = () => providesRecords(findPlayer, { players: ({ players }) => players });

test('shared caches collect records from operations that are registered later', () => {
  providesRecords(findPlayerByName, { players: ({ found }, { name }) => [{ ...found, DisplayName: name }] });

  const actions = [
    findPlayer.fulfilled({ found: { PlayerId: 'a' } }, { arg: 'Ada', requestId: '' }),
    {
      type: 'api/executeQuery/fulfilled',
      payload: { found: { PlayerId: 'b' } },
      meta: { arg: { endpointName: 'findPlayerByName', originalArgs: { name: 'Bea' } } },
    },
  ];
  const state = actions.reduce(combineReducers(players), undefined) as RootState;
  const getName = (id: string) => selectPlayerById(state, id)?.DisplayName;
  expect([getName('a'), getName('b')]).toEqual(['Ada', 'Bea']);
  expect(registerInvalidProvider).toBeDefined();
});

test('a response to an older request only adds missing fields', () => {
  const createResponseAction = (requestId: string, player: PlayerRecord) =>
    findPlayer.fulfilled({ found: player }, { arg: requestId, requestId });
  const actions = [
    createResponseAction('2', { PlayerId: 'c', Age: 31 }),
    createResponseAction('1', { PlayerId: 'c', Age: 30, Height: 180 }),
    createResponseAction('3', { PlayerId: 'd', Age: 20 }),
    createResponseAction('4', { PlayerId: 'd', Age: 21 }),
  ];
  const state = actions.reduce(combineReducers(players), undefined) as RootState;
  expect(selectPlayerById(state, 'c')).toMatchObject({ Age: 31, Height: 180, DisplayName: '2' });
  expect(selectPlayerById(state, 'd')).toMatchObject({ Age: 21, DisplayName: '4' });
});

test('the latest request also wins if responses replace whole records', () => {
  const getNextGame = createOperationType<NextGameRecord>('test/getNextGame');
  providesRecords(getNextGame, { nextGames: (game) => [game] });
  const createResponseAction = (requestId: string, game: Partial<NextGameRecord>) =>
    getNextGame.fulfilled({ id: 'team', gameweekId: requestId, ...game } as NextGameRecord, {
      arg: undefined,
      requestId,
    });
  const actions = [
    createResponseAction('1', { home_code: 'ARS' }),
    createResponseAction('3', {}),
    createResponseAction('2', { away_code: 'LIV' }),
  ];
  const state = actions.reduce(combineReducers(players), undefined) as RootState;
  expect(selectNextGameById(state, 'team')).toEqual({ id: 'team', gameweekId: '3' });
});

test('the store loads the shared records of every feature', () => {
  const features = readdirSync(__dirname).filter((name) => existsSync(join(__dirname, name, 'sharedRecords.ts')));
  const loadedFeatures: string[] = [];
  for (const feature of features) {
    jest.doMock(`./${feature}/sharedRecords`, () => {
      loadedFeatures.push(feature);
      return {};
    });
  }
  jest.isolateModules(() => require('./store'));
  expect(loadedFeatures.sort()).toEqual(features);
});
