import { act, screen } from '@testing-library/react-native';
import { GameStatus } from '@/constants/games';
import { Locales } from '@/constants/locales';
import { createStore } from '@/store/store';
import { setLocale } from '@/store/user/userSlice';
import { render } from '@/testing/render';
import { GameScore, type GameScoreProps } from './GameScore';

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 11, 20, 12), doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const buildUpcomingGame = (day: number): GameScoreProps => ({
  score: 0,
  gameStatus: GameStatus.scheduled,
  gameTime: new Date(2024, 11, day, 20, 30).toISOString(),
});

test.each<[string, GameScoreProps, string]>([
  ['the score multiplied by the card’s power', { score: 62.4, power: 1.1 }, '68.6'],
  ['no decimals if it is small', { score: 62.4, power: 1.1, small: true }, '69'],
  ['the unchanged score if the power is 0', { score: 62, power: 0 }, '62'],
  ['a dash without a score, even if the player did not play', { dnp: true }, '-'],
  ['the time of a game today', buildUpcomingGame(20), '20:30'],
  ['the date of a game on another day', buildUpcomingGame(21), 'Sat 21'],
  ['a score other than 0 even before the game', { ...buildUpcomingGame(20), score: 5 }, '5'],
  ['0 during the game', { ...buildUpcomingGame(20), gameStatus: GameStatus.inProgress }, '0'],
  ['DNP rather than SUB or the kick-off time', { ...buildUpcomingGame(20), dnp: true, onBench: true }, 'DNP'],
  [
    'SUB rather than OUT or the kick-off time',
    { ...buildUpcomingGame(20), onBench: true, outOfGameSheet: true },
    'SUB',
  ],
  ['OUT instead of the score if the player isn’t on the game sheet', { score: 12, outOfGameSheet: true }, 'OUT'],
])('shows %s', (_, props, text) => {
  render(<GameScore {...props} />);
  expect(screen.getByText(/./).props.children).toBe(text);
});

test('uses the user’s language', () => {
  const store = createStore();
  store.dispatch(setLocale(Locales.fr));
  render(<GameScore {...buildUpcomingGame(21)} onBench />, store);
  expect(screen.getByText(/./).props.children).toBe('REM');
});

test('switches from the day to the time of the game at midnight', () => {
  render(<GameScore {...buildUpcomingGame(21)} />);
  const text = () => screen.getByText(/./).props.children as string;
  expect(text()).toBe('Sat 21');
  jest.setSystemTime(new Date(2024, 11, 21));
  act(() => jest.advanceTimersByTime(1000));
  expect(text()).toBe('20:30');
});

test('has a lighter background for substitutes on the field', () => {
  render(<GameScore onField onBench score={0} />);
  expect(screen.root).toHaveStyle({ backgroundColor: '#FFFFFFB3' });
});
