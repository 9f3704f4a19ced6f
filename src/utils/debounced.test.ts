import { debounced, dropDebounced } from './debounced';

test('three quick changes run once, after the last', () => {
  jest.useFakeTimers();
  const run = jest.fn();
  const change = debounced(run, 1000);
  for (const value of ['a', 'b', 'c']) {
    change(value);
    jest.advanceTimersByTime(400);
  }
  jest.advanceTimersByTime(599);
  expect(run).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(run.mock.calls).toEqual([['c']]);
});

test('what waits is dropped at a sign-out, and nothing after it', () => {
  jest.useFakeTimers();
  const run = jest.fn();
  const change = debounced(run, 1000);
  change('before');
  dropDebounced();
  jest.advanceTimersByTime(1000);
  expect(run).not.toHaveBeenCalled();
  change('after');
  jest.advanceTimersByTime(1000);
  expect(run.mock.calls).toEqual([['after']]);
});

test('what waits of one kind can run at once, and not a second time', () => {
  jest.useFakeTimers();
  const [save, search] = [jest.fn(), jest.fn()];
  const saveSoon = debounced(save, 1000, (id: string) => id);
  ['a', 'b'].forEach((id) => saveSoon(id));
  debounced(search, 1000)();
  saveSoon.now();
  expect([save.mock.calls, search.mock.calls]).toEqual([[['a'], ['b']], []]);
  jest.advanceTimersByTime(1000);
  expect([save.mock.calls.length, search.mock.calls.length]).toEqual([2, 1]);
});
