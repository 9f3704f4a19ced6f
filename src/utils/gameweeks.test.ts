import { ONE_HOUR_AS_MS } from '@/constants/time';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { areStandingsOld } from './gameweeks';

const [START, END] = [LIVE_GAMEWEEK.StartDate, LIVE_GAMEWEEK.EndDate].map(Date.parse) as [number, number];
const [MINUTE, HOUR] = [ONE_HOUR_AS_MS / 60, ONE_HOUR_AS_MS];

test.each([
  ['never came', START - HOUR, undefined, true],
  ['came before the gameweek, which is still to begin', START - HOUR, START - 5 * HOUR, false],
  ['came before the gameweek, which has begun', START + MINUTE, START - 5 * HOUR, true],
  ['came 20 seconds ago', START + HOUR, START + HOUR - 20_000, false],
  ['came a minute ago', START + HOUR, START + HOUR - MINUTE, true],
  ['came on the last evening, and the gameweek is over', END + 12 * HOUR, END - MINUTE, true],
  ['are corrected after the end', END + 12 * HOUR, END + 12 * HOUR - MINUTE, true],
  ['came on the last evening, days ago', END + 90 * HOUR, END - MINUTE, true],
  ['came when they were final', END + 90 * HOUR, END + 37 * HOUR, false],
])('standings that %s', (_, now, answeredAt, expected) => {
  jest.useFakeTimers({ now });
  expect(areStandingsOld(LIVE_GAMEWEEK, answeredAt)).toBe(expected);
});
