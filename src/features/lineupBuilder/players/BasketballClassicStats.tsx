import { View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { Ratio } from '@/components/players/Ratio';
import { ScoreDifference } from '@/components/players/ScoreDifference';
import { Sports } from '@/constants/sports';
import type { BasketballCandidateRecord } from '@/records/lineupBuilder';

/** The figures of a basketball candidate: his cost, and what is expected of him. */
export const BasketballClassicStats = ({ item }: { item: BasketballCandidateRecord }) => (
  <View style={rowStyles.statsContainer}>
    <View style={rowStyles.statsColumn}>
      <Cost cost={item.average.AverageNoDnp} />
    </View>
    <View style={rowStyles.statsColumn}>
      <ProjectedScore large score={item.bestProjection} power={item.card.Power} sport={Sports.VexaloBasketball} />
    </View>
    <View style={rowStyles.statsColumn}>
      <ScoreDifference difference={item.projectionDiff} />
    </View>
    <View style={rowStyles.statsColumn}>
      <Ratio ratio={item.projectionRatio} />
    </View>
  </View>
);
