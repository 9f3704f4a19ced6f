import { View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { PickScore } from '@/components/players/PickScore';
import { StatCell } from '@/components/players/StatCell';
import { useT } from '@/hooks/useT';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import { selectPlayerVx5ScoreL15, selectPlayerVx5ScoreL5 } from '@/store/lineupBuilder/candidateScores';
import {
  selectAreAveragesPowerAdjusted,
  selectLineupBuilderSelectedCompetitionRules,
} from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderPlayersPreferences } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { getPickScoreGroup } from '@/utils/pickScores';
import { averageOrUndefined } from '@/utils/playerAverages';

export interface FootballClassicStatsProps {
  item: FootballCandidateRecord;
  /** Whether to show the pick score for the card's own position instead of the selected position. */
  getPickScoreFromCard?: boolean;
}

/** A football candidate's cost, average scores, and pick score. */
export const FootballClassicStats = ({ item, getPickScoreFromCard = false }: FootballClassicStatsProps) => {
  const t = useT();
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  const { alwaysShowCost } = useAppSelector(selectLineupBuilderPlayersPreferences);
  const isPowerAdjusted = useAppSelector(selectAreAveragesPowerAdjusted);
  const l5 = useAppSelector((state) => selectPlayerVx5ScoreL5(state, item));
  const l15 = useAppSelector((state) => selectPlayerVx5ScoreL15(state, item));
  const power = isPowerAdjusted ? Number(item.card.Power ?? 1) : 1;
  const getPowerAdjustedAverage = (detailedAverage: number, fallbackAverage: number) => {
    const average = averageOrUndefined(detailedAverage) ?? averageOrUndefined(fallbackAverage);
    return average === undefined ? undefined : average * power;
  };
  return (
    <View style={rowStyles.statsContainer}>
      {(rules?.isCapped || alwaysShowCost) && (
        <StatCell title={t('lineupBuilder.selection.legendTitle.cost')}>
          <Cost small cost={item.cost} />
        </StatCell>
      )}
      <StatCell title={t('lineupBuilder.selection.legendTitle.l5')}>
        <FootballScoreAverage
          score={getPowerAdjustedAverage(l5.average, item.last_5)}
          gamesNumber={5}
          gamesPlayed={averageOrUndefined(l5.gamesPlayed) ?? item.s5Apps}
        />
      </StatCell>
      <StatCell title={t('lineupBuilder.selection.legendTitle.l15')}>
        <FootballScoreAverage
          score={getPowerAdjustedAverage(l15.average, item.last_15)}
          gamesNumber={15}
          gamesPlayed={averageOrUndefined(l15.gamesPlayed) ?? item.s15Apps}
        />
      </StatCell>
      <StatCell title={t('lineupBuilder.selection.legendTitle.pickScore')}>
        <PickScore
          pickScore={getPickScoreGroup(item, getPickScoreFromCard ? item.card.Position : item.lineup_position)}
          dataIsDefined={item.next_game.GameId !== ''}
        />
      </StatCell>
    </View>
  );
};
