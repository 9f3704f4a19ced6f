import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/store/store';
import { useRefreshTitle } from './useRefreshTitle';

const NOW = Date.parse('2024-12-20T12:00:00Z');
const secondsAgo = (seconds: number) => new Date(Date.now() - seconds * 1000).toISOString();

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

type Times = Parameters<typeof useRefreshTitle>[0];
const setUp = (initialProps: Times) => {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return renderHook((times: Times) => useRefreshTitle(times), { initialProps, wrapper });
};
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('a pull is answered once with how fresh the data are', () => {
  const old = secondsAgo(600);
  const { result, rerender } = setUp({ updatedAt: old, thresholdMs: 30_000 });
  expect(result.current).toBe('Checking for updates...');
  const requestedAt = secondsAgo(0);
  rerender({ updatedAt: old, requestedAt, thresholdMs: 30_000 });
  wait(1);
  rerender({ updatedAt: secondsAgo(0), requestedAt, thresholdMs: 30_000 });
  expect(result.current).toBe('Updated just now');
  wait(3);
  expect(result.current).toBe('Checking for updates...');
});

test('data that came shortly before are called so for a moment', () => {
  const { result } = setUp({ updatedAt: secondsAgo(10), thresholdMs: 30_000 });
  expect(result.current).toBe('Updated few seconds ago');
  wait(3);
  expect(result.current).toBe('Checking for updates...');
});
