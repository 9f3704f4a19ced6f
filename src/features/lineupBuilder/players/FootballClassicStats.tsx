import { View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { PickScore } from '@/components/players/PickScore';
import { StatsColumn } from '@/components/players/StatsColumn';
import { useWrite } from '@/hooks/useWrite';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import { selectPlayerVx5ScoreL15, selectPlayerVx5ScoreL5 } from '@/store/lineupBuilder/candidateScores';
import {
  selectLineupBuilderPowerAdjusted,
  selectLineupBuilderSelectedCompetitionRules,
} from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderPlayersPreferences } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { getPickScoreGroupOfCandidate } from '@/utils/pickScores';
import { knownAverage } from '@/utils/playerAverages';

export interface FootballClassicStatsProps {
  item: FootballCandidateRecord;
  /** The grade for the card's own position, not for the one that is being filled. */
  getPickScoreFromCard?: boolean;
}

/** The figures of a football candidate: his cost, his form and his grade. */
export const FootballClassicStats = ({ item, getPickScoreFromCard = false }: FootballClassicStatsProps) => {
  const write = useWrite();
  const rules = useAppSelector(selectLineupBuilderSelectedCompetitionRules);
  const { alwaysShowCost } = useAppSelector(selectLineupBuilderPlayersPreferences);
  const isPowerAdjusted = useAppSelector(selectLineupBuilderPowerAdjusted);
  const l5 = useAppSelector((state) => selectPlayerVx5ScoreL5(state, item));
  const l15 = useAppSelector((state) => selectPlayerVx5ScoreL15(state, item));
  const power = isPowerAdjusted ? Number(item.card.Power ?? 1) : 1;
  const getAverage = (detailed: number, other: number) => {
    const average = knownAverage(detailed) ?? knownAverage(other);
    return average === undefined ? undefined : average * power;
  };
  return (
    <View style={rowStyles.statsContainer}>
      {(rules?.isCapped || alwaysShowCost) && (
        <StatsColumn title={write('lineupBuilder.selection.legendTitle.cost')}>
          <Cost small cost={item.cost} />
        </StatsColumn>
      )}
      <StatsColumn title={write('lineupBuilder.selection.legendTitle.l5')}>
        <FootballScoreAverage
          score={getAverage(l5.average, item.last_5)}
          gamesNumber={5}
          gamesPlayed={knownAverage(l5.gamesPlayed) ?? item.s5Apps}
        />
      </StatsColumn>
      <StatsColumn title={write('lineupBuilder.selection.legendTitle.l15')}>
        <FootballScoreAverage
          score={getAverage(l15.average, item.last_15)}
          gamesNumber={15}
          gamesPlayed={knownAverage(l15.gamesPlayed) ?? item.s15Apps}
        />
      </StatsColumn>
      <StatsColumn title={write('lineupBuilder.selection.legendTitle.pickScore')}>
        <PickScore
          pickScore={getPickScoreGroupOfCandidate(
            item,
            getPickScoreFromCard ? item.card.Position : item.lineup_position,
          )}
          dataIsDefined={item.next_game.GameId !== ''}
        />
      </StatsColumn>
    </View>
  );
};
