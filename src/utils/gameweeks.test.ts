import { ONE_HOUR_AS_MS } from '@/constants/time';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { shouldRefetchStandings } from './gameweeks';

const [START, END] = [LIVE_GAMEWEEK.StartDate, LIVE_GAMEWEEK.EndDate].map(Date.parse) as [number, number];
const [MINUTE, HOUR] = [ONE_HOUR_AS_MS / 60, ONE_HOUR_AS_MS];

test.each([
  ['were never received', START - HOUR, undefined, true],
  ['were received before the gameweek, which has not started yet', START - HOUR, START - 5 * HOUR, false],
  ['were received before the gameweek, which has started since', START + MINUTE, START - 5 * HOUR, true],
  ['were received 20 seconds ago', START + HOUR, START + HOUR - 20_000, false],
  ['were received a minute ago', START + HOUR, START + HOUR - MINUTE, true],
  ['were received on the last evening of a gameweek that has ended since', END + 12 * HOUR, END - MINUTE, true],
  ['were received after the end, but may still be corrected', END + 12 * HOUR, END + 12 * HOUR - MINUTE, true],
  ['were received on the last evening, days ago', END + 90 * HOUR, END - MINUTE, true],
  ['were received when they were final', END + 90 * HOUR, END + 37 * HOUR, false],
])('decides whether to refetch standings that %s', (_, now, receivedAt, expected) => {
  jest.useFakeTimers({ now });
  expect(shouldRefetchStandings(LIVE_GAMEWEEK, receivedAt)).toBe(expected);
});
