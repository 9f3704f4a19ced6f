import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from '@testing-library/react-native';
import { enableFreeze } from 'react-native-screens';
import type { RouteParameters } from '@/navigation/routeParameters';
import { navigationRef } from '@/platform/navigation';
import { setAppActive } from '@/testing/appState';
import { render } from '@/testing/render';
import { useAuctionAutoRefresh } from './useAuctionAutoRefresh';
import { useOnAppReturn, useAutoRefresh, useRefreshWhenStale, useOnReturn } from './useAutoRefresh';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));
// the bundler replaces this module in the same way
jest.mock('react-freeze', () => jest.requireActual('@/platform/Freeze'));

const SECOND_MS = 1000;
const Stack = createStackNavigator<RouteParameters>();
const EmptyScreen = () => null;

const wait = (seconds: number) => () => jest.advanceTimersByTime(seconds * SECOND_MS);
const leaveApp = () => setAppActive(false);
const returnToApp = () => setAppActive(true);
/** Advances the clock without running timers, as if the device were asleep. */
const sleep = (seconds: number) => () => jest.setSystemTime(Date.now() + seconds * SECOND_MS);
const coverScreen = () => navigationRef.navigate('Settings');
const uncoverScreen = () => navigationRef.goBack();
const renderInStack = (Screen: () => null, TopScreen = EmptyScreen) =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="BottomTabNavigator" component={Screen} />
        <Stack.Screen name="Settings" component={TopScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

test.each<[string, Parameters<typeof useAutoRefresh>[2], number[]]>([
  [
    'fetches immediately and after each interval, and once on return if the data is outdated',
    {},
    [1, 0, 1, 0, 0, 0, 0, 1, 0, 0, 1, 0, 0, 1],
  ],
  [
    'waits for the first interval if the data has just been fetched',
    { isFetched: true },
    [0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 1, 0, 0, 1],
  ],
  ['fetches on every return if there is a `reason`', { reason: 'a' }, [1, 0, 1, 0, 1, 0, 0, 1, 0, 0, 1, 0, 0, 1]],
  ['never fetches while it is disabled', { enabled: false }, [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0]],
])('useAutoRefresh %s', async (_, options, expectedCounts) => {
  jest.useFakeTimers();
  let callCount = 0;
  const Screen = () => {
    useAutoRefresh(() => (callCount += 1), 60 * SECOND_MS, options);
    return null;
  };
  const countCalls = async (step: () => unknown) => {
    callCount = 0;
    await act(async () => void step());
    return callCount;
  };
  renderInStack(Screen);
  const counts = [callCount];
  for (const step of [wait(59), wait(1), coverScreen, uncoverScreen, coverScreen, wait(150), uncoverScreen])
    counts.push(await countCalls(step));
  for (const step of [leaveApp, wait(150), returnToApp]) counts.push(await countCalls(step));
  for (const step of [leaveApp, sleep(70), returnToApp]) counts.push(await countCalls(step));
  expect(counts).toEqual(expectedCounts);
});

test('retries soon after a failed refresh on return, then with growing delays', async () => {
  jest.useFakeTimers();
  let callCount = 0;
  let response: unknown;
  const Screen = () => {
    useRefreshWhenStale(() => {
      callCount += 1;
      return Promise.resolve(response);
    });
    return null;
  };
  render(<Screen />);
  const countCalls = async (step: () => unknown) => {
    callCount = 0;
    await act(async () => void step());
    return callCount;
  };
  const counts = [await countCalls(leaveApp), await countCalls(sleep(9 * 3600))];
  response = [{ type: 'fulfilled' }, { error: 'No network' }];
  for (const step of [returnToApp, wait(22), wait(1), wait(45), wait(1)]) counts.push(await countCalls(step));
  response = { error: {}, meta: { condition: true } }; // a newer request has replaced this one and takes care of retries
  for (const step of [wait(92), wait(3600)]) counts.push(await countCalls(step));
  expect(counts).toEqual([0, 0, 1, 0, 1, 0, 1, 1, 0]);
});

test("refreshes only once on return when a timer delayed by the device's sleep fires right afterwards", async () => {
  jest.useFakeTimers();
  let callCount = 0;
  const Screen = () => {
    useAutoRefresh(() => (callCount += 1), 60 * SECOND_MS);
    return null;
  };
  render(<Screen />);
  const counts: number[] = [];
  for (const step of [
    wait(59.9),
    leaveApp,
    sleep(600),
    returnToApp,
    wait(0.1),
    wait(60),
    leaveApp,
    returnToApp,
    wait(60),
  ]) {
    callCount = 0;
    await act(async () => step());
    counts.push(callCount);
  }
  expect(counts).toEqual([0, 0, 0, 1, 0, 1, 0, 0, 1]);
});

test("refreshes an auction until the server reports that it is over, even after the end by the device's clock", async () => {
  jest.useFakeTimers();
  const end = new Date(Date.now() + 20 * SECOND_MS).toISOString();
  const refetch = jest.fn();
  const Screen = ({ isOver = false }) => {
    useAuctionAutoRefresh(refetch, end, isOver);
    return null;
  };
  const { rerender } = render(<Screen />);
  await act(async () => wait(55)());
  expect(refetch).toHaveBeenCalledTimes(4); // after each of three intervals and at the scheduled end
  rerender(<Screen isOver />);
  await act(async () => wait(60)());
  expect(refetch).toHaveBeenCalledTimes(4);
});

test('useOnReturn runs after hours away, but not after hours on the page with a short break', async () => {
  jest.useFakeTimers();
  const onReturn = jest.fn();
  const Screen = () => {
    useOnReturn(onReturn);
    return null;
  };
  render(<Screen />);
  for (const step of [sleep(4 * 3600), leaveApp, sleep(600), returnToApp, sleep(4 * 3600 - 600)])
    await act(async () => step());
  expect(onReturn).not.toHaveBeenCalled();
  for (const step of [leaveApp, sleep(4 * 3600), returnToApp]) await act(async () => step());
  expect(onReturn).toHaveBeenCalledTimes(1);
});

test('useOnAppReturn runs on return to the app, but not on return from another page', async () => {
  jest.useFakeTimers();
  const onReturn = jest.fn();
  const Screen = () => {
    useOnAppReturn(onReturn);
    return null;
  };
  renderInStack(Screen);
  const countCalls = async (...steps: (() => unknown)[]) => {
    for (const step of steps) await act(async () => void step());
    return onReturn.mock.calls.length;
  };
  expect(await countCalls(coverScreen, sleep(3600), uncoverScreen)).toBe(0);
  const leftAt = Date.now();
  expect(await countCalls(coverScreen, leaveApp, sleep(3600), returnToApp)).toBe(0);
  expect(await countCalls(uncoverScreen, coverScreen, uncoverScreen)).toBe(1);
  expect(onReturn).toHaveBeenCalledWith(leftAt);
});

test('useOnAppReturn runs only on the first open page to become visible again, frozen or not', async () => {
  jest.useFakeTimers();
  enableFreeze();
  const onReturn = jest.fn();
  const Screen = () => {
    useOnAppReturn(onReturn);
    return null;
  };
  const push = () => navigationRef.dispatch(StackActions.push('Settings'));
  const popToTop = () => navigationRef.dispatch(StackActions.popToTop());
  const counts: number[] = [];
  const countCalls = () => counts.push(onReturn.mock.calls.length);
  for (const TopScreen of [EmptyScreen, Screen]) {
    const { unmount } = renderInStack(Screen, TopScreen);
    for (const step of [push, push, wait(1), leaveApp, sleep(3600), returnToApp]) await act(async () => step());
    countCalls();
    render(<Screen />).unmount(); // a page opened after the return doesn't count
    countCalls();
    await act(async () => popToTop());
    countCalls();
    unmount();
  }
  expect(counts).toEqual([0, 0, 1, 2, 2, 2]);
});
