import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { createOperation, createOperationType } from './createOperation';

// Maps the argument of each pending operation to a function that resolves it, so that tests can finish operations in
// any order.
const resolvers = new Map<string, () => void>();
const runUntilResolved = (text: string) => new Promise<string>((resolve) => resolvers.set(text, () => resolve(text)));

const searchType = createOperationType<string, string>('search');
const loadMoreType = createOperationType<string, string>('more');
const searchPlayers = createOperation(searchType, runUntilResolved, { takeLatest: 'players' });
const loadNextPage = createOperation(loadMoreType, runUntilResolved, { cancelledBy: 'players' });
const searchByLetter = createOperation(searchType, runUntilResolved, { takeLatest: (text) => `players ${text[0]}` });

test.each([
  ['ignores an older run', [searchPlayers('a'), searchPlayers('ab')], ['a', 'ab'], ['search/fulfilled ab']],
  [
    'ignores an older run that ends last',
    [searchPlayers('a'), searchPlayers('ab')],
    ['ab', 'a'],
    ['search/fulfilled ab'],
  ],
  [
    'a new search cancels loading the next page, but not the other way around',
    [searchPlayers('a'), loadNextPage('page 2'), searchPlayers('ab'), loadNextPage('page 3')],
    ['page 2', 'a', 'ab', 'page 3'],
    ['search/fulfilled ab', 'more/fulfilled page 3'],
  ],
  [
    'runs with different keys all deliver their results',
    [searchByLetter('a'), searchByLetter('b')],
    ['b', 'a'],
    ['search/fulfilled b', 'search/fulfilled a'],
  ],
])('%s', async (_, runs, resolveOrder, expected) => {
  const store = configureStore({
    reducer: (log: string[] = [], { type, payload }: UnknownAction): string[] =>
      typeof payload === 'string' ? [...log, `${type} ${payload}`] : log,
  });
  const finished = runs.map((run) => store.dispatch(run as never));
  for (const text of resolveOrder) resolvers.get(text)?.();
  await Promise.all(finished);
  expect(store.getState()).toEqual(expected);
});

test('rejects a response if its dependencies have changed', async () => {
  const searchWithFilter = createOperation(searchType, runUntilResolved, {
    dependsOn: (_, state) => [(state as unknown as string[])[0]],
  });
  const store = configureStore({
    reducer: (log: string[] = ['all'], { type, payload }: UnknownAction): string[] => {
      if (type === 'filter') return [payload as string, ...log];
      return typeof payload === 'string' ? [...log, `${type} ${payload}`] : log;
    },
  });
  const runSearch = async (text: string, filter?: string) => {
    const finished = store.dispatch(searchWithFilter(text) as never);
    if (filter) store.dispatch({ type: 'filter', payload: filter });
    resolvers.get(text)?.();
    await finished;
    return store.getState().at(-1);
  };
  expect(await runSearch('a')).toBe('search/fulfilled a');
  expect(await runSearch('b', 'goalkeepers')).toBe('search/rejected Superseded');
});
