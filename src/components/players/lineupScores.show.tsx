import { Sports } from '@/constants/sports';
import { TotalScoreCircleNoBorder } from './TotalScoreCircleNoBorder';

export default {
  'total scores on cards': (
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
};
