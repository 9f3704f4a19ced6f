import { formatCountdown } from './countdown';

test.each([
  [45_999, '00:00:45'],
  [((2 * 24 + 3) * 60 + 4) * 60_000 + 5000, '51:04:05'],
  [100 * 3_600_000, '100:00:00'],
])('formats %i ms as %s', (milliseconds, text) => {
  expect(formatCountdown(milliseconds)).toBe(text);
});
