import { debounce, cancelDebouncedCalls } from './debounce';

test('runs once, after the last of three quick calls', () => {
  jest.useFakeTimers();
  const run = jest.fn();
  const debouncedRun = debounce(run, 1000);
  for (const value of ['a', 'b', 'c']) {
    debouncedRun(value);
    jest.advanceTimersByTime(400);
  }
  jest.advanceTimersByTime(599);
  expect(run).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(run.mock.calls).toEqual([['c']]);
});

test('cancels pending calls at sign-out, but not later ones', () => {
  jest.useFakeTimers();
  const run = jest.fn();
  const debouncedRun = debounce(run, 1000);
  debouncedRun('before');
  cancelDebouncedCalls();
  jest.advanceTimersByTime(1000);
  expect(run).not.toHaveBeenCalled();
  debouncedRun('after');
  jest.advanceTimersByTime(1000);
  expect(run.mock.calls).toEqual([['after']]);
});

test('runs the pending calls of one function immediately, and only once', () => {
  jest.useFakeTimers();
  const [save, search] = [jest.fn(), jest.fn()];
  const debouncedSave = debounce(save, 1000, (id: string) => id);
  ['a', 'b'].forEach((id) => debouncedSave(id));
  debounce(search, 1000)();
  debouncedSave.now();
  expect([save.mock.calls, search.mock.calls]).toEqual([[['a'], ['b']], []]);
  jest.advanceTimersByTime(1000);
  expect([save.mock.calls.length, search.mock.calls.length]).toEqual([2, 1]);
});
