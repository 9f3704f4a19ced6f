import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from '@testing-library/react-native';
import { enableFreeze } from 'react-native-screens';
import type { AppRoutes } from '@/navigation/routeParameters';
import { navigationRef } from '@/platform/navigation';
import { comeToFront } from '@/testing/appState';
import { render } from '@/testing/render';
import { useAppReturn, useFresh, useFreshPage, useReturn } from './useFresh';
import { useFreshAuction } from './useFreshAuction';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));
jest.mock('react-freeze', () => jest.requireActual('@/platform/Freeze')); // as the bundler does

const SECOND = 1000;
const Stack = createStackNavigator<AppRoutes>();
const Nothing = () => null;

const wait = (seconds: number) => () => jest.advanceTimersByTime(seconds * SECOND);
const leave = () => comeToFront(false);
const comeBack = () => comeToFront(true);
/** The clock goes on, the timers don't. */
const sleep = (seconds: number) => () => jest.setSystemTime(Date.now() + seconds * SECOND);
const cover = () => navigationRef.navigate('Settings');
const uncover = () => navigationRef.goBack();
const renderUnderOthers = (Screen: () => null, Above = Nothing) =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="BottomTabNavigator" component={Screen} />
        <Stack.Screen name="Settings" component={Above} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

test.each<[string, Parameters<typeof useFresh>[2], number[]]>([
  [
    'is asked for at once and after each interval; hidden it waits, and is asked for once',
    {},
    [1, 0, 1, 0, 0, 0, 0, 1, 0, 0, 1, 0, 0, 1],
  ],
  [
    'that has just been asked for begins with the interval',
    { isAsked: true },
    [0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 1, 0, 0, 1],
  ],
  [
    'that looks itself how old it is has its say on each return',
    { reason: 'a' },
    [1, 0, 1, 0, 1, 0, 0, 1, 0, 0, 1, 0, 0, 1],
  ],
  ['that nobody may ask for is left alone', { when: false }, [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0]],
])('what %s', async (_, options, expected) => {
  jest.useFakeTimers();
  let asked = 0;
  const Screen = () => {
    useFresh(() => (asked += 1), 60 * SECOND, options);
    return null;
  };
  const count = async (step: () => unknown) => {
    asked = 0;
    await act(async () => void step());
    return asked;
  };
  renderUnderOthers(Screen);
  const counts = [asked];
  for (const step of [wait(59), wait(1), cover, uncover, cover, wait(150), uncover]) counts.push(await count(step));
  for (const step of [leave, wait(150), comeBack]) counts.push(await count(step));
  for (const step of [leave, sleep(70), comeBack]) counts.push(await count(step));
  expect(counts).toEqual(expected);
});

test('what fails on a return is tried again soon, then less and less often', async () => {
  jest.useFakeTimers();
  let asked = 0;
  let answer: unknown;
  const Screen = () => {
    useFreshPage(() => {
      asked += 1;
      return Promise.resolve(answer);
    });
    return null;
  };
  render(<Screen />);
  const count = async (step: () => unknown) => {
    asked = 0;
    await act(async () => void step());
    return asked;
  };
  const counts = [await count(leave), await count(sleep(9 * 3600))];
  answer = [{ type: 'answered' }, { error: 'No network' }];
  for (const step of [comeBack, wait(22), wait(1), wait(45), wait(1)]) counts.push(await count(step));
  answer = { error: {}, meta: { condition: true } }; // asked again since: whoever did that looks after it
  for (const step of [wait(92), wait(3600)]) counts.push(await count(step));
  expect(counts).toEqual([0, 0, 1, 0, 1, 0, 1, 1, 0]);
});

test('what is asked for on a return is not asked for again by a timer of the phone’s sleep', async () => {
  jest.useFakeTimers();
  let asked = 0;
  const Screen = () => {
    useFresh(() => (asked += 1), 60 * SECOND);
    return null;
  };
  render(<Screen />);
  const counts: number[] = [];
  for (const step of [wait(59.9), leave, sleep(600), comeBack, wait(0.1), wait(60), leave, comeBack, wait(60)]) {
    asked = 0;
    await act(async () => step());
    counts.push(asked);
  }
  expect(counts).toEqual([0, 0, 0, 1, 0, 1, 0, 0, 1]);
});

test('an auction is asked for until the server says that it is over, also after its end by this phone’s clock', async () => {
  jest.useFakeTimers();
  const end = new Date(Date.now() + 20 * SECOND).toISOString();
  const refetch = jest.fn();
  const Screen = ({ isOver = false }) => {
    useFreshAuction(refetch, end, isOver);
    return null;
  };
  const { rerender } = render(<Screen />);
  await act(async () => wait(55)());
  expect(refetch).toHaveBeenCalledTimes(4); // three intervals and the end
  rerender(<Screen isOver />);
  await act(async () => wait(60)());
  expect(refetch).toHaveBeenCalledTimes(4);
});

test('only hours away let a page choose anew, not hours on it with a look at something else', async () => {
  jest.useFakeTimers();
  const choose = jest.fn();
  const Screen = () => {
    useReturn(choose);
    return null;
  };
  render(<Screen />);
  for (const step of [sleep(4 * 3600), leave, sleep(600), comeBack, sleep(4 * 3600 - 600)])
    await act(async () => step());
  expect(choose).not.toHaveBeenCalled();
  for (const step of [leave, sleep(4 * 3600), comeBack]) await act(async () => step());
  expect(choose).toHaveBeenCalledTimes(1);
});

test('who comes back to the app is told from who comes back from another page', async () => {
  jest.useFakeTimers();
  const choose = jest.fn();
  const Screen = () => {
    useAppReturn(choose);
    return null;
  };
  renderUnderOthers(Screen);
  const count = async (...steps: (() => unknown)[]) => {
    for (const step of steps) await act(async () => void step());
    return choose.mock.calls.length;
  };
  expect(await count(cover, sleep(3600), uncover)).toBe(0);
  const leftAt = Date.now();
  expect(await count(cover, leave, sleep(3600), comeBack)).toBe(0);
  expect(await count(uncover, cover, uncover)).toBe(1);
  expect(choose).toHaveBeenCalledWith(leftAt);
});

test('of the pages that were open, frozen as on phones or not, the first that is seen again chooses', async () => {
  jest.useFakeTimers();
  enableFreeze();
  const choose = jest.fn();
  const Screen = () => {
    useAppReturn(choose);
    return null;
  };
  const push = () => navigationRef.dispatch(StackActions.push('Settings'));
  const popToTop = () => navigationRef.dispatch(StackActions.popToTop());
  const counts: number[] = [];
  const count = () => counts.push(choose.mock.calls.length);
  for (const Above of [Nothing, Screen]) {
    const { unmount } = renderUnderOthers(Screen, Above);
    for (const step of [push, push, wait(1), leave, sleep(3600), comeBack]) await act(async () => step());
    count();
    render(<Screen />).unmount(); // opened since
    count();
    await act(async () => popToTop());
    count();
    unmount();
  }
  expect(counts).toEqual([0, 0, 1, 2, 2, 2]);
});
