import { View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { Ratio } from '@/components/players/Ratio';
import { ScoreDifference } from '@/components/players/ScoreDifference';
import { StatsColumn } from '@/components/players/StatsColumn';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import type { BasketballCandidateRecord } from '@/records/lineupBuilder';

/** The figures of a basketball candidate: his cost, and what is expected of him. */
export const BasketballClassicStats = ({ item }: { item: BasketballCandidateRecord }) => {
  const write = useWrite();
  return (
    <View style={rowStyles.statsContainer}>
      <StatsColumn title={write('lineupBuilder.selection.legendTitle.l10')}>
        <Cost cost={item.average.AverageNoDnp} />
      </StatsColumn>
      <StatsColumn title={write('lineupBuilder.selection.legendTitle.bestProj')}>
        <ProjectedScore large score={item.bestProjection} power={item.card.Power} sport={Sports.VexaloBasketball} />
      </StatsColumn>
      <StatsColumn title={write('lineupBuilder.selection.legendTitle.diff')}>
        <ScoreDifference difference={item.projectionDiff} />
      </StatsColumn>
      <StatsColumn title={write('lineupBuilder.selection.legendTitle.ratio')}>
        <Ratio ratio={item.projectionRatio} />
      </StatsColumn>
    </View>
  );
};
