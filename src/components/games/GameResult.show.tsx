import { GameStatus } from '@/constants/games';
import { GameResult } from './GameResult';

const game = {
  homeTeam: 'Leipzig',
  awayTeam: 'Borussia Mönchengladbach',
  homeGoals: 2,
  awayGoals: 1,
  gameTime: new Date(Date.now() + 48 * 3_600_000).toISOString(),
  minutesPlayed: 34,
};

export default {
  'scheduled, live, finished': (
    <>
      <GameResult {...game} gameStatus={GameStatus.scheduled} />
      <GameResult {...game} gameStatus={GameStatus.playing} />
      <GameResult {...game} awayGoals={2} gameStatus={GameStatus.played} />
    </>
  ),
  small: (
    <GameResult
      {...game}
      small
      homeTeam="LEI"
      awayTeam="BMG"
      displayOnlyHour={false}
      gameStatus={GameStatus.scheduled}
    />
  ),
};
