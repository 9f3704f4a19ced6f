import { screen } from '@testing-library/react-native';
import { FOOTBALL_HALF_TIME_PERIOD, GameStatus } from '@/constants/games';
import { render } from '@/testing/render';
import { GameResult, type GameResultProps } from './GameResult';

const { closed, halftime, played, playing, scheduled } = GameStatus;
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 12, 12), doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

test.each<[string, Partial<GameResultProps>, string]>([
  ['before the kick-off, by its hour', { gameStatus: scheduled }, '20:30 A - B'],
  ['on another day, by that day', { gameStatus: scheduled, displayOnlyHour: false }, '14 Dec A - B'],
  ['while it runs', { gameStatus: playing }, 'Live 34′ A 2 - 1 B'],
  ['in the break', { gameStatus: playing, period: FOOTBALL_HALF_TIME_PERIOD }, 'Half time A 2 - 1 B'],
  ['when only its minute is sure', { gameStatus: halftime }, 'Live 34′ A - B'],
  ['at its end', { gameStatus: played }, 'Full time A 2 - 1 B'],
  ['when its goals are not settled', { gameStatus: closed }, 'Full time A - B'],
])('a game shows %s', (_, game, text) => {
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
