import { View } from 'react-native';
import { Matchup } from '@/components/games/Matchup';
import { PickScoreGroups } from '@/constants/games';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { PickScoreRadarChart } from './PickScoreRadarChart';
import { ScoringProjections } from './ScoringProjections';

const columnStyle = { gap: 16, width: WIDTH_WITH_PADDING };
const radar = { form: 4, scoringHistory: -1, odds: 0, matchup: 0.2, lineupProjection: -30 };
const { odds: _, ...radarWithoutOdds } = radar;

export default {
  'with a grade; pending, with several positions; without a game': (
    <View style={columnStyle}>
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
  'radar chart with one factor missing, with all missing': (
    <>
      <PickScoreRadarChart pickScore={PickScoreGroups.C} detailed={radarWithoutOdds} />
      <PickScoreRadarChart pickScore={PickScoreGroups.NoGame} />
    </>
  ),
  'matchup with goal odds only, without odds': (
    <View style={columnStyle}>
      <Matchup gameId="" odds={{ csProb: 60, threeGsProb: 0, threeGcProb: 40 }} />
      <Matchup gameId="unknown" />
    </View>
  ),
};
