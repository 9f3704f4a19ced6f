import { GameStatus } from '@/constants/games';
import { GamesLoadingSkeleton } from './GamesLoadingSkeleton';
import { GameResult } from './GameResult';
import { SectionListHeader } from './SectionListHeader';

const game = {
  homeTeam: 'Leipzig',
  awayTeam: 'Borussia Mönchengladbach',
  homeGoals: 2,
  awayGoals: 1,
  gameTime: new Date(Date.now() + 48 * 3_600_000).toISOString(),
  minutesPlayed: 34,
};

export default {
  'to come, live, over': (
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
  'above the games of a day': (
    <>
      <SectionListHeader type="pinnedGames" numberOfGames={1} />
      <SectionListHeader type="allGames" numberOfGames={12} />
    </>
  ),
  loading: <GamesLoadingSkeleton />,
};
