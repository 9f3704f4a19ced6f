import { screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { render } from '@/testing/render';
import { PlayerScoreEllipse, type PlayerScoreEllipseProps } from './PlayerScoreEllipse';

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 11, 20, 12), doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const getGameTime = (month: number, day: number) => new Date(2024, month, day, 20, 30).toISOString();

test.each<[string, PlayerScoreEllipseProps, string]>([
  ['the score', { score: 64.25 }, '64.3'],
  ['the rounded score if the pill is small', { score: 64.25, small: true }, '64'],
  ['the score multiplied by the power of the card', { score: 50, power: 1.1 }, '55'],
  ['0 without a score', {}, '0'],
  [
    'SUB for a player on the bench, regardless of other statuses',
    { onBench: true, outOfGameSheet: true, dnp: true },
    'SUB',
  ],
  ['OUT for a player who is not on the game sheet', { outOfGameSheet: true }, 'OUT'],
  ['DNP for a player who did not play', { score: 12, dnp: true }, 'DNP'],
  ['! while the data is being corrected', { score: 12, isMaintenance: true, isScheduled: true }, '!'],
  ['the time of a game today', { isScheduled: true, gameTime: getGameTime(11, 20) }, '20:30'],
  ['the day of a game tomorrow', { isScheduled: true, gameTime: getGameTime(11, 21) }, 'SAT 21'],
  ['the day of a game in a month', { isScheduled: true, gameTime: getGameTime(12, 20) }, 'MON 20'],
  ['0 for an announced starter', { isScheduled: true, inStartingLineup: true, gameTime: getGameTime(11, 20) }, '0'],
])('the pill shows %s', (_, props, text) => {
  render(<PlayerScoreEllipse sport={Sports.VexaloFootball} {...props} />);
  expect(screen.getByText(/./).props.children).toBe(text);
});

test('the pill is empty once a scheduled game has started', () => {
  render(<PlayerScoreEllipse isScheduled gameHasStarted gameTime={getGameTime(11, 20)} />);
  expect(screen.queryByText(/./)).toBeNull();
});
