import { Sports } from '@/constants/sports';
import { BasketballLineupCardBestScore } from './BasketballLineupCardBestScore';
import { GamesPlayed } from './GamesPlayed';
import { TotalScoreCircleNoBorder } from './TotalScoreCircleNoBorder';

const game = (score: number, minutes: number, Status: 'scheduled' | 'closed') => ({ score, minutes, game: { Status } });

export default {
  'totals on cards': (
    <>
      {[0, 10, 20, 40, 59.9, 60].map((score) => (
        <TotalScoreCircleNoBorder key={score} hasScore length={28} score={score} />
      ))}
      <TotalScoreCircleNoBorder score={40} hasScore={false} />
      <TotalScoreCircleNoBorder hasScore score={-1} sport={Sports.VexaloBaseball} />
      <TotalScoreCircleNoBorder hasScore score={30} nbrLeftGames={2} bestHiddenScore={50} length={28} />
      <TotalScoreCircleNoBorder hasScore allGamesPlayed score={30} nbrLeftGames={2} length={28} />
      <TotalScoreCircleNoBorder hasScore isOut score={30} length={28} />
      <TotalScoreCircleNoBorder hasScore lowOpacity score={30} length={28} />
    </>
  ),
  'games of a gameweek': (
    <>
      <GamesPlayed
        sport={Sports.VexaloBasketball}
        games={[game(0, 0, 'scheduled'), game(9, 9, 'closed'), game(9, 9, 'closed')]}
      />
      <BasketballLineupCardBestScore power={1.05} games={[game(10, 0, 'closed'), game(25, 30, 'closed')]} />
      <BasketballLineupCardBestScore power={1} games={[game(0, 0, 'scheduled'), game(0, 0, 'scheduled')]} />
      <BasketballLineupCardBestScore power={1} />
    </>
  ),
};
