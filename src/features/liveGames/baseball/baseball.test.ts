import {
  LIVE_BASEBALL_PITCH_BALL as BALL,
  LIVE_BASEBALL_PITCH_OUT as OUT,
  LIVE_BASEBALL_PITCH_STRIKE as STRIKE,
} from '@/constants/liveEvents';
import { calculateInningsSum } from './innings';
import { getPitcherDecision } from './pitcherDecisions';
import { calculatePosition } from './strikeZone';

test.each([
  ['Foul Ball', STRIKE],
  ['Single', BALL],
  ['Intentional Ball', BALL],
  ['Ruling Pending, At Bat Over', BALL],
  ['Strike Swinging - Out at 3rd', OUT],
  ['Ruling Pending, At Bat Continues', undefined],
])('counts "%s" as at most one of ball, strike and out', (outcome, expected) => {
  expect([BALL, STRIKE, OUT].filter((outcomes) => outcomes.has(outcome))).toEqual(expected ? [expected] : []);
});

test.each([
  [0, 48],
  [-100, 14],
  [100, 82],
  [250, 200],
  [-160, 0],
])('converts a pitch coordinate of %d to an offset of %d', (coordinate, offset) =>
  expect(calculatePosition(coordinate)).toBeCloseTo(offset),
);

test('prefers a hold or a save over a win, and adds up all innings, even if values are strings', () => {
  expect([{ Hold: 1, Win: 1 }, { Save: 1, Win: 1 }, { Win: 1 }, { Win: 2 }].map(getPitcherDecision)).toEqual([
    '(H, 1)',
    '(S, 1)',
    '(W, 1-0)',
    '',
  ]);
  const innings = [...Array.from({ length: 9 }, () => ({ home: { runs: '1', hits: 2 } })), { home: { runs: 3 } }, {}];
  expect(calculateInningsSum(innings, 'home')).toEqual({ runs: 12, hits: 18, errors: 0 });
});
