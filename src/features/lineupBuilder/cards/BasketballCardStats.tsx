import { StyleSheet, View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { ScoreDifference } from '@/components/players/ScoreDifference';
import { Sports } from '@/constants/sports';
import { SMALL_LINEUP_CARD_WIDTH } from '@/features/lineupBuilder/lineupSummarySizes';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BasketballCandidateRecord } from '@/records/lineupBuilder';
import { BORDER_RADIUS } from '@/theme/sizes';
import type { LineupCardSizes } from './LineupCardFace';

// Player stats shown on both the front and the back of a basketball card

type LineupSummaryMainStatsProps = Pick<LineupCardSizes, 'lineupCardWidth'> & { player: BasketballCandidateRecord };

/** The player's cost, projected score, and the difference between that score and their average. */
export const LineupSummaryMainStats = ({ player, lineupCardWidth }: LineupSummaryMainStatsProps) => (
  <View style={styles.stats}>
    <Cost small cost={player.average.AverageNoDnp} />
    <ProjectedScore
      small={lineupCardWidth < SMALL_LINEUP_CARD_WIDTH}
      score={player.bestProjection}
      power={player.card.Power}
      sport={Sports.VexaloBasketball}
    />
    <ScoreDifference difference={player.projectionDiff} />
  </View>
);

/** Badge at the top edge of the MVP's card. */
export const MVPIndicator = ({ isSmall = false }: { isSmall?: boolean }) => (
  <ThemedView
    backgroundColorRef="vexaloBrand"
    aria-label={isSmall ? 'MVP' : undefined}
    style={[styles.mvp, isSmall ? styles.smallMvp : styles.largeMvp]}
  >
    {!isSmall && (
      <Label size="small" colorRef="white">
        MVP
      </Label>
    )}
  </ThemedView>
);

const styles = StyleSheet.create({
  stats: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
  mvp: {
    alignItems: 'center',
    borderBottomLeftRadius: BORDER_RADIUS.medium,
    borderBottomRightRadius: BORDER_RADIUS.medium,
    justifyContent: 'center',
    position: 'absolute',
    top: 0,
    width: 34,
    zIndex: 1,
  },
  largeMvp: { height: 18, left: 6 },
  smallMvp: { height: 9, right: 6 },
});
