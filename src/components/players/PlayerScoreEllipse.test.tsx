import { screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { render } from '@/testing/render';
import { PlayerScoreEllipse, type PlayerScoreEllipseProps } from './PlayerScoreEllipse';

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 11, 20, 12), doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const at = (month: number, day: number) => new Date(2024, month, day, 20, 30).toISOString();

test.each<[string, PlayerScoreEllipseProps, string]>([
  ['his score', { score: 64.25 }, '64.3'],
  ['his score in a small pill', { score: 64.25, small: true }, '64'],
  ['his score by the power of his card', { score: 50, power: 1.1 }, '55'],
  ['0 without a score', {}, '0'],
  ['that he was on the bench, whatever else is known', { onBench: true, outOfGameSheet: true, dnp: true }, 'SUB'],
  ['that he was not on the sheet', { outOfGameSheet: true }, 'OUT'],
  ['that he did not play', { score: 12, dnp: true }, 'DNP'],
  ['that the data are being mended', { score: 12, isMaintenance: true, isScheduled: true }, '!'],
  ['the time of a game today', { isScheduled: true, gameTime: at(11, 20) }, '20:30'],
  ['the day of a game tomorrow', { isScheduled: true, gameTime: at(11, 21) }, 'SAT 21'],
  ['the day of a game in a month', { isScheduled: true, gameTime: at(12, 20) }, 'MON 20'],
  ['0 for an announced starter', { isScheduled: true, inStartingLineup: true, gameTime: at(11, 20) }, '0'],
])('the pill tells %s', (_, props, text) => {
  render(<PlayerScoreEllipse sport={Sports.VexaloFootball} {...props} />);
  expect(screen.getByText(/./).props.children).toBe(text);
});

test('the pill is empty once a scheduled game has begun', () => {
  render(<PlayerScoreEllipse isScheduled gameHasStarted gameTime={at(11, 20)} />);
  expect(screen.queryByText(/./)).toBeNull();
});
