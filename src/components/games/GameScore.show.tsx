import { GameStatus } from '@/constants/games';
import { FootballPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { AllDecisiveActions } from './AllDecisiveActions';
import { GameScore } from './GameScore';

const today = new Date(new Date().setHours(23, 30)).toISOString();
const inTwoDays = new Date(Date.now() + 48 * 3_600_000).toISOString();
const scheduledGame = { score: 0, gameStatus: GameStatus.scheduled };
const playerStats = { AdjustedGoalAssist: 1, Goals: 2, ClearanceOffLine: 1, PenaltySave: 1, CleanSheet: 1, RedCard: 1 };

export default {
  scores: (
    <>
      {[0, 15, 30, 45, 62.4, 75, 100].map((score) => (
        <GameScore key={score} score={score} />
      ))}
      <GameScore score={62.4} power={1.1} />
      <GameScore score={-2.5} sport={Sports.VexaloBasketball} />
      <GameScore withShadow score={24} sport={Sports.VexaloBaseball} />
    </>
  ),
  'before the game: today, another day': (
    <>
      <GameScore {...scheduledGame} gameTime={today} />
      <GameScore {...scheduledGame} gameTime={inTwoDays} />
    </>
  ),
  'without a score': (
    <>
      <GameScore dnp score={0} />
      <GameScore onBench score={0} />
      <GameScore outOfGameSheet score={0} />
      <GameScore />
    </>
  ),
  small: (
    <>
      <GameScore small score={62.4} power={1.1} />
      <GameScore small score={100} />
      <GameScore small onBench score={0} />
      <GameScore small {...scheduledGame} gameTime={today} />
      <GameScore small {...scheduledGame} gameTime={inTwoDays} />
      <GameScore small />
    </>
  ),
  'decisive actions, with small and large spacing': (
    <>
      <AllDecisiveActions stats={playerStats} position={FootballPositions.Goalkeeper} />
      <AllDecisiveActions largeSpacing iconWidth={24} stats={{ Goals: 3, OwnGoals: 1, PenaltyConceded: 1 }} />
    </>
  ),
};
