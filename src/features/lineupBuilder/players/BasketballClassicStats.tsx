import { View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { Ratio } from '@/components/players/Ratio';
import { ScoreDifference } from '@/components/players/ScoreDifference';
import { StatCell } from '@/components/players/StatCell';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import type { BasketballCandidateRecord } from '@/records/lineupBuilder';

/** A basketball candidate's average score over the last 10 games, and projections for the next ones. */
export const BasketballClassicStats = ({ item }: { item: BasketballCandidateRecord }) => {
  const t = useT();
  return (
    <View style={rowStyles.statsContainer}>
      <StatCell title={t('lineupBuilder.selection.legendTitle.l10')}>
        <Cost cost={item.average.AverageNoDnp} />
      </StatCell>
      <StatCell title={t('lineupBuilder.selection.legendTitle.bestProj')}>
        <ProjectedScore large score={item.bestProjection} power={item.card.Power} sport={Sports.VexaloBasketball} />
      </StatCell>
      <StatCell title={t('lineupBuilder.selection.legendTitle.diff')}>
        <ScoreDifference difference={item.projectionDiff} />
      </StatCell>
      <StatCell title={t('lineupBuilder.selection.legendTitle.ratio')}>
        <Ratio ratio={item.projectionRatio} />
      </StatCell>
    </View>
  );
};
