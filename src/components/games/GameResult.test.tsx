import { screen } from '@testing-library/react-native';
import { FOOTBALL_HALF_TIME_PERIOD, GameStatus } from '@/constants/games';
import { render } from '@/testing/render';
import { GameResult, type GameResultProps } from './GameResult';

const { closed, halftime, played, playing, scheduled } = GameStatus;
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 12, 12), doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

test.each<[string, Partial<GameResultProps>, string]>([
  ['before kick-off, with the time', { gameStatus: scheduled }, '20:30 A - B'],
  ['on another day, with the date', { gameStatus: scheduled, displayOnlyHour: false }, '14 Dec A - B'],
  ['in progress, with the minute and the score', { gameStatus: playing }, 'Live 34′ A 2 - 1 B'],
  ['at half-time, with the score', { gameStatus: playing, period: FOOTBALL_HALF_TIME_PERIOD }, 'Half time A 2 - 1 B'],
  ['of the status "halftime", with the minute but without the score', { gameStatus: halftime }, 'Live 34′ A - B'],
  ['after full time, with the score', { gameStatus: played }, 'Full time A 2 - 1 B'],
  ['of the status "closed", without the score', { gameStatus: closed }, 'Full time A - B'],
])('shows a game %s', (_, game, text) => {
  const gameTime = new Date(2026, 11, 14, 20, 30).toISOString();
  render(
    <GameResult
      homeTeam="A"
      awayTeam="B"
      homeGoals={2}
      awayGoals={1}
      gameTime={gameTime}
      minutesPlayed={34}
      {...game}
    />,
  );
  expect(
    screen
      .getAllByText(/./)
      .map(({ props }) => [props.children].flat().join(''))
      .join(' '),
  ).toBe(text);
});
