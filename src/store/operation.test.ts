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

test('an answer is dropped when what it depends on has changed', async () => {
  const searchIn = operation(search, answer, { dependsOn: (_, state) => [(state as unknown as string[])[0]] });
  const store = configureStore({
    reducer: (ends: string[] = ['all'], { type, payload }: UnknownAction): string[] => {
      if (type === 'filter') return [payload as string, ...ends];
      return typeof payload === 'string' ? [...ends, `${type} ${payload}`] : ends;
    },
  });
  const ask = async (text: string, filter?: string) => {
    const ended = store.dispatch(searchIn(text) as never);
    if (filter) store.dispatch({ type: 'filter', payload: filter });
    answers.get(text)?.();
    await ended;
    return store.getState().at(-1);
  };
  expect(await ask('a')).toBe('search/fulfilled a');
  expect(await ask('b', 'goalkeepers')).toBe('search/rejected Asked again since');
});
