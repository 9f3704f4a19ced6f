import { act, screen } from '@testing-library/react-native';
import { GameStatus } from '@/constants/games';
import { Locales } from '@/constants/locales';
import { createStore } from '@/store/store';
import { setLocale } from '@/store/user/userSlice';
import { render } from '@/testing/render';
import { GameScore, type GameScoreProps } from './GameScore';

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 11, 20, 12), doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const before = (day: number): GameScoreProps => ({
  score: 0,
  gameStatus: GameStatus.scheduled,
  gameTime: new Date(2024, 11, day, 20, 30).toISOString(),
});

test.each<[string, GameScoreProps, string]>([
  ['his score by the power of his card', { score: 62.4, power: 1.1 }, '68.6'],
  ['no decimal when it is small', { score: 62.4, power: 1.1, small: true }, '69'],
  ['the score itself without a power', { score: 62, power: 0 }, '62'],
  ['nothing without a score, whatever else is known', { dnp: true }, '-'],
  ['the time of a game today', before(20), '20:30'],
  ['the day of another game', before(21), 'Sat 21'],
  ['a score that he has before the game', { ...before(20), score: 5 }, '5'],
  ['0 while the game is on', { ...before(20), gameStatus: GameStatus.inProgress }, '0'],
  ['that he did not play, before all else', { ...before(20), dnp: true, onBench: true }, 'DNP'],
  ['that he is on the bench, before the game too', { ...before(20), onBench: true, outOfGameSheet: true }, 'SUB'],
  ['that he is not on the sheet', { score: 12, outOfGameSheet: true }, 'OUT'],
])('the chip tells %s', (_, props, text) => {
  render(<GameScore {...props} />);
  expect(screen.getByText(/./).props.children).toBe(text);
});

test('the chip follows the language', () => {
  const store = createStore();
  store.dispatch(setLocale(Locales.fr));
  render(<GameScore {...before(21)} onBench />, store);
  expect(screen.getByText(/./).props.children).toBe('REM');
});

test('the day of a game gives way to its time at midnight, while the chip stands', () => {
  render(<GameScore {...before(21)} />);
  const text = () => screen.getByText(/./).props.children as string;
  expect(text()).toBe('Sat 21');
  jest.setSystemTime(new Date(2024, 11, 21));
  act(() => jest.advanceTimersByTime(1000));
  expect(text()).toBe('20:30');
});

test('on the grass the chip of a substitute has a lighter ground', () => {
  render(<GameScore onField onBench score={0} />);
  expect(screen.root).toHaveStyle({ backgroundColor: '#FFFFFFB3' });
});
