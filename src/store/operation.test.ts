import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { operation, operationType } from './operation';

// Each run ends when the test says so.
const answers = new Map<string, () => void>();
const answer = (text: string) => new Promise<string>((done) => answers.set(text, () => done(text)));

const search = operationType<string, string>('search');
const more = operationType<string, string>('more');
const searchPlayers = operation(search, answer, { question: 'players' });
const loadMorePlayers = operation(more, answer, { question: 'players' });
const goOn = operation(more, answer, { follows: 'players' });
const searchByLetter = operation(search, answer, { question: (text) => `players ${text[0]}` });

test.each([
  ['an older answer is not heard', [searchPlayers('a'), searchPlayers('ab')], ['a', 'ab'], ['search/fulfilled ab']],
  ['nor when it comes last', [searchPlayers('a'), searchPlayers('ab')], ['ab', 'a'], ['search/fulfilled ab']],
  [
    'another operation hears that its answer is outdated',
    [loadMorePlayers('page 2'), searchPlayers('a')],
    ['page 2', 'a'],
    ['more/rejected Asked again since', 'search/fulfilled a'],
  ],
  [
    'what goes on from an older answer is not heard, and outdates nothing',
    [searchPlayers('a'), goOn('page 2'), searchPlayers('ab'), goOn('page 3')],
    ['page 2', 'a', 'ab', 'page 3'],
    ['search/fulfilled ab', 'more/fulfilled page 3'],
  ],
  [
    'different questions are all answered',
    [searchByLetter('a'), searchByLetter('b')],
    ['b', 'a'],
    ['search/fulfilled b', 'search/fulfilled a'],
  ],
])('%s', async (_, runs, order, heard) => {
  const store = configureStore({
    reducer: (ends: string[] = [], { type, payload }: UnknownAction): string[] =>
      typeof payload === 'string' ? [...ends, `${type} ${payload}`] : ends,
  });
  const ended = runs.map((run) => store.dispatch(run as never));
  for (const text of order) answers.get(text)?.();
  await Promise.all(ended);
  expect(store.getState()).toEqual(heard);
});
