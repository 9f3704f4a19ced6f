import { isUpdateNeeded } from './versions';

test.each([
  ['1.9.0', '1.10.0', true],
  ['1.9.0', '1.9.7', false],
  ['2.0.0', '1.10.0', false],
  ['1.2', '2', true],
  ['', '1.0', true],
])('returns whether version %s needs an update to %s: %s', (current, latest, expected) => {
  expect(isUpdateNeeded(current, latest)).toBe(expected);
});
