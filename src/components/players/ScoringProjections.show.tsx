import { View } from 'react-native';
import { Matchup } from '@/components/games/Matchup';
import { PickScoreGroups } from '@/constants/games';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { PickScoreRadarChart } from './PickScoreRadarChart';
import { ScoringProjections } from './ScoringProjections';

const column = { gap: 16, width: WIDTH_WITH_PADDING };
const radar = { form: 4, scoringHistory: -1, odds: 0, matchup: 0.2, lineupProjection: -30 };
const { odds: _, ...withoutOdds } = radar;

export default {
  'with a grade; waiting for one, with places of his own; without a game': (
    <View style={column}>
      <ScoringProjections
        hasGame
        pickScoreProps={{ score: PickScoreGroups.AA, matchupScore: 11, radar }}
        oppScoreAdjusted={54}
      />
      <ScoringProjections
        hasGame
        pickScoreProps={{ score: PickScoreGroups.NoValue }}
        positions={['centreDef', 'leftDef', 'gk', 'leftMid']}
        oppScores={{ centreDef: { Average: 24 }, leftDef: { Average: 60 } }}
      />
      <ScoringProjections hasGame={false} />
    </View>
  ),
  'a grade of which a part, or all, is missing': (
    <>
      <PickScoreRadarChart pickScore={PickScoreGroups.C} detailed={withoutOdds} />
      <PickScoreRadarChart pickScore={PickScoreGroups.NoGame} />
    </>
  ),
  'odds on goals alone, and none at all': (
    <View style={column}>
      <Matchup gameId="" odds={{ csProb: 60, threeGsProb: 0, threeGcProb: 40 }} />
      <Matchup gameId="unknown" />
    </View>
  ),
};
