import { Matchup } from '@/components/games/Matchup';
import { PickScoreGroups } from '@/constants/games';
import { PickScoreRadarChart } from './PickScoreRadarChart';
import { ScoringProjections } from './ScoringProjections';

const radar = { form: 4, scoringHistory: -1, odds: 0, matchup: 0.2, lineupProjection: -30 };
const { odds: _, ...withoutOdds } = radar;

export default {
  'with a grade': (
    <ScoringProjections
      hasGame
      pickScoreProps={{ score: PickScoreGroups.AA, matchupScore: 11, radar }}
      oppScoreAdjusted={54}
    />
  ),
  'waiting for its grade, with places of his own': (
    <ScoringProjections
      hasGame
      pickScoreProps={{ score: PickScoreGroups.NoValue }}
      positions={['centreDef', 'leftDef', 'gk', 'leftMid']}
      oppScores={{ centreDef: { Average: 24 }, leftDef: { Average: 60 } }}
    />
  ),
  'without a game': <ScoringProjections hasGame={false} />,
  'a grade of which a part, or all, is missing': (
    <>
      <PickScoreRadarChart pickScore={PickScoreGroups.C} detailed={withoutOdds} />
      <PickScoreRadarChart pickScore={PickScoreGroups.NoGame} />
    </>
  ),
  'odds on goals alone, and none at all': (
    <>
      <Matchup gameId="" odds={{ csProb: 60, threeGsProb: 0, threeGcProb: 40 }} />
      <Matchup gameId="unknown" />
    </>
  ),
};
