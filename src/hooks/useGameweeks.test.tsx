import { act } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { selectNextFootballGameweek } from '@/store/gameweeks/calendarSelectors';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { gameweekOfLateLineupShown } from '@/store/lineupBuilder/lineupBuilderSlice';
import { lineupBuilderSelectedGameweekChanged } from '@/store/lineupBuilder/operationTypes';
import { selectLineupBuilderSelectedGameweekNumber } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { userLoggedOut } from '@/store/user/operations';
import { setUser } from '@/store/user/userSlice';
import { setAppActive } from '@/testing/appState';
import { buildGameweek } from '@/testing/gameweeks';
import { render, getTexts } from '@/testing/render';
import { useGameweeks } from './useGameweeks';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));

const GAMEWEEKS = [
  buildGameweek(10, '2026-03-02T12:00:00Z', '2026-03-05T12:00:00Z'),
  buildGameweek(11, '2026-03-05T12:00:00Z', '2026-03-09T12:00:00Z'),
  buildGameweek(12, '2026-03-09T12:00:00Z', '2026-03-13T12:00:00Z'),
  buildGameweek(13, '2026-03-13T12:00:00Z', '2026-03-16T12:00:00Z'),
];
const Root = () => {
  useGameweeks();
  return null;
};

const CALENDAR_REQUESTS = 'gw/all?sport=vl_football gw/all?sport=vl_basketball gw/all?sport=vl_baseball';

test("fetches the calendar after sign-in and each new gameweek's games while the app is in the foreground", async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.useFakeTimers({ now: new Date('2026-03-05T11:35:00Z') });
  const requests: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    requests.push((url as string).split('/apiv2/')[1] ?? '');
    return Response.json({ gameweeks: GAMEWEEKS });
  });
  const getRequestsDuring = async (step: () => unknown) => {
    requests.length = 0;
    await act(async () => {
      step();
      await jest.advanceTimersByTimeAsync(0);
    });
    return requests.join(' ');
  };
  const wait = (minutes: number) => () => jest.advanceTimersByTime(minutes * ONE_MINUTE_AS_MS);

  const { store } = render(<Root />);
  expect(await getRequestsDuring(() => store.dispatch(fullGameweeksReceived(GAMEWEEKS)))).toBe('');
  expect(await getRequestsDuring(() => store.dispatch(setUser({ isConnected: true })))).toBe(
    `games/teamMap/11 ${CALENDAR_REQUESTS}`,
  );
  expect(await getRequestsDuring(wait(20))).toBe('');
  expect(await getRequestsDuring(wait(10))).toBe('games/teamMap/12');

  expect(await getRequestsDuring(() => setAppActive(false))).toBe('');
  jest.setSystemTime(new Date('2026-03-09T12:00:00Z'));
  expect(await getRequestsDuring(wait(60))).toBe('');
  expect(await getRequestsDuring(() => setAppActive(true))).toBe(`games/teamMap/13 ${CALENDAR_REQUESTS}`);
  expect(await getRequestsDuring(() => setAppActive(false))).toBe('');
  jest.setSystemTime(new Date('2026-03-09T21:00:00Z'));
  // The data is some hours old, so the games are refetched to get the evening's projections.
  expect(await getRequestsDuring(() => setAppActive(true))).toBe(`games/teamMap/13 ${CALENDAR_REQUESTS}`);

  expect(await getRequestsDuring(() => store.dispatch(setUser({ isConnected: false })))).toBe('');
  expect(await getRequestsDuring(() => store.dispatch(setUser({ isConnected: true })))).toBe('');
});

test('fetches the calendar for the next user if the previous one signed out while it was loading', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-12T12:00:00Z') });
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  const { store } = render(<Root />);
  const signIn = () => act(async () => void store.dispatch(setUser({ isConnected: true })));
  await signIn();
  expect(fetchMock).toHaveBeenCalled();
  await act(() => store.dispatch(userLoggedOut({ skipRequest: true })));
  fetchMock.mockImplementation(async () => Response.json({ gameweeks: GAMEWEEKS }));
  await signIn();
  expect(selectNextFootballGameweek(store.getState())?.GwNumber).toBe(13);
});

test('moves on to the following gameweek as soon as the deadline has passed', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-05T11:59:58Z') });
  const Next = () => {
    useGameweeks();
    return <Text>{useAppSelector(selectNextFootballGameweek)?.GwNumber}</Text>;
  };
  const { store } = render(<Next />);
  act(() => void store.dispatch(fullGameweeksReceived(GAMEWEEKS)));
  expect(getTexts()).toEqual(['11']);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(getTexts()).toEqual(['12']);
});

test.each([
  ['selects the next gameweek some hours after a late lineup was saved', true, 4, 12],
  ['keeps the gameweek of a late lineup after a short absence', true, 1, 11],
  ['keeps a gameweek that the user has selected, even after its end', false, 96, 11],
])('on return to the app, %s', async (_, isLateLineup, hoursAway, expectedGameweekNumber) => {
  jest.useFakeTimers({ now: new Date('2026-03-05T12:01:00Z') });
  const { store } = render(<Root />);
  const steps = [
    () => store.dispatch(fullGameweeksReceived(GAMEWEEKS)),
    () => store.dispatch(lineupBuilderSelectedGameweekChanged(GAMEWEEKS[1]!)),
    () => isLateLineup && store.dispatch(gameweekOfLateLineupShown()),
    () => setAppActive(false),
    () => jest.setSystemTime(Date.now() + hoursAway * 60 * ONE_MINUTE_AS_MS),
    () => setAppActive(true),
  ];
  for (const step of steps) await act(async () => step());
  expect(selectLineupBuilderSelectedGameweekNumber(store.getState())).toBe(expectedGameweekNumber);
});
