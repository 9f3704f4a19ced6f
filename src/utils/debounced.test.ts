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
