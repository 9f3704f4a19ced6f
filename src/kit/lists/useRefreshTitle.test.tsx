import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/store/store';
import { useRefreshTitle } from './useRefreshTitle';

const NOW = Date.parse('2024-12-20T12:00:00Z');
const getTimestampSecondsAgo = (seconds: number) => new Date(Date.now() - seconds * 1000).toISOString();

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

type RefreshTimes = Parameters<typeof useRefreshTitle>[0];
const renderRefreshTitle = (initialProps: RefreshTimes) => {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return renderHook((refreshTimes: RefreshTimes) => useRefreshTitle(refreshTimes), { initialProps, wrapper });
};
const waitSeconds = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('briefly shows "Updated just now" after the user has refreshed', () => {
  const oldTime = getTimestampSecondsAgo(600);
  const { result, rerender } = renderRefreshTitle({ updatedAt: oldTime, thresholdMs: 30_000 });
  expect(result.current).toBe('Checking for updates...');
  const requestedAt = getTimestampSecondsAgo(0);
  rerender({ updatedAt: oldTime, requestedAt, thresholdMs: 30_000 });
  waitSeconds(1);
  rerender({ updatedAt: getTimestampSecondsAgo(0), requestedAt, thresholdMs: 30_000 });
  expect(result.current).toBe('Updated just now');
  waitSeconds(3);
  expect(result.current).toBe('Checking for updates...');
});

test('briefly shows "Updated few seconds ago" if the data is recent', () => {
  const { result } = renderRefreshTitle({ updatedAt: getTimestampSecondsAgo(10), thresholdMs: 30_000 });
  expect(result.current).toBe('Updated few seconds ago');
  waitSeconds(3);
  expect(result.current).toBe('Checking for updates...');
});
