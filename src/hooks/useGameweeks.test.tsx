import { act } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { selectNextFootballGameweek } from '@/store/gameweeks/calendarSelectors';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { gameweekOfLateLineupShown } from '@/store/lineupBuilder/lineupBuilderSlice';
import { lineupBuilderSelectedGameweekChanged } from '@/store/lineupBuilder/operationTypes';
import { selectLineupBuilderSelectedGameweekNumber } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { comeToFront } from '@/testing/appState';
import { buildGameweek } from '@/testing/gameweeks';
import { render, shownTexts } from '@/testing/render';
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

const CALENDAR = 'gw/all?sport=vl_football gw/all?sport=vl_basketball gw/all?sport=vl_baseball';

test('the calendar is asked for once signed in, and next games follow it while the app is in front', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.useFakeTimers({ now: new Date('2026-03-05T11:35:00Z') });
  const asked: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    asked.push((url as string).split('/apiv2/')[1] ?? '');
    return Response.json({ gameweeks: GAMEWEEKS });
  });
  const asks = async (step: () => unknown) => {
    asked.length = 0;
    await act(async () => {
      step();
      await jest.advanceTimersByTimeAsync(0);
    });
    return asked.join(' ');
  };
  const pass = (minutes: number) => () => jest.advanceTimersByTime(minutes * ONE_MINUTE_AS_MS);

  const { store } = render(<Root />);
  expect(await asks(() => store.dispatch(fullGameweeksReceived(GAMEWEEKS)))).toBe('');
  expect(await asks(() => store.dispatch(setUser({ isConnected: true })))).toBe(`games/teamMap/11 ${CALENDAR}`);
  expect(await asks(pass(20))).toBe('');
  expect(await asks(pass(10))).toBe('games/teamMap/12');

  expect(await asks(() => comeToFront(false))).toBe('');
  jest.setSystemTime(new Date('2026-03-09T12:00:00Z'));
  expect(await asks(pass(60))).toBe('');
  expect(await asks(() => comeToFront(true))).toBe(`games/teamMap/13 ${CALENDAR}`);
  expect(await asks(() => comeToFront(false))).toBe('');
  jest.setSystemTime(new Date('2026-03-09T21:00:00Z'));
  expect(await asks(() => comeToFront(true))).toBe(`games/teamMap/13 ${CALENDAR}`); // with projections of the evening

  expect(await asks(() => store.dispatch(setUser({ isConnected: false })))).toBe('');
  expect(await asks(() => store.dispatch(setUser({ isConnected: true })))).toBe('');
});

test('whoever looks at the next gameweek sees its deadline pass at once', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-05T11:59:58Z') });
  const Next = () => {
    useGameweeks();
    return <Text>{useAppSelector(selectNextFootballGameweek)?.GwNumber}</Text>;
  };
  const { store } = render(<Next />);
  act(() => void store.dispatch(fullGameweeksReceived(GAMEWEEKS)));
  expect(shownTexts()).toEqual(['11']);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(shownTexts()).toEqual(['12']);
});

test.each([
  ['saved a lineup late goes on with the next gameweek some hours later', true, 4, 12],
  ['saved one late finds it where it stands after a short absence', true, 1, 11],
  ['has chosen a gameweek himself finds that again, even days after its end', false, 96, 11],
])('whoever %s', async (_, isLate, hours, expected) => {
  jest.useFakeTimers({ now: new Date('2026-03-05T12:01:00Z') });
  const { store } = render(<Root />);
  const steps = [
    () => store.dispatch(fullGameweeksReceived(GAMEWEEKS)),
    () => store.dispatch(lineupBuilderSelectedGameweekChanged(GAMEWEEKS[1]!)),
    () => isLate && store.dispatch(gameweekOfLateLineupShown()),
    () => comeToFront(false),
    () => jest.setSystemTime(Date.now() + hours * 60 * ONE_MINUTE_AS_MS),
    () => comeToFront(true),
  ];
  for (const step of steps) await act(async () => step());
  expect(selectLineupBuilderSelectedGameweekNumber(store.getState())).toBe(expected);
});
