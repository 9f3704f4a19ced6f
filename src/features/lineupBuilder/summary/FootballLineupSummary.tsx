import { StyleSheet, View } from 'react-native';
import { LineupSummaryCardFootball } from '@/features/lineupBuilder/cards/LineupSummaryCardFootball';
import { FOOTBALL_POSITION_ROWS } from '@/features/lineupBuilder/lineupCardsLayout';
import { useCap240Indicators } from '@/features/lineupBuilder/useCap240Indicators';
import { useTeamsStatsAutoRefresh } from '@/hooks/useTeamsStats';
import { WhiteWatermark } from '@/kit/icons/WhiteWatermark';
import {
  selectCurrentFootballLineup,
  selectFootballSelectedCompetition,
  selectGameweekOfLineup,
  selectLineupCaptainTokenId,
} from '@/store/lineupBuilder/selectedLineup';
import { selectLineupSummaryCandidates } from '@/store/lineupBuilder/summarySelectors';
import { useAppSelector } from '@/store/store';
import { getRawStrength } from '@/utils/lineupStrength';
import { LineupSummaryCarousel } from './LineupSummaryCarousel';
import { useLineupSummaryStrength } from './LineupSummaryFootballStrength';
import { LineupSummaryFooter } from './LineupSummaryFooter';
import { LineupSummaryHeader, useFootballGameweekNumber, useFootballSubtitle } from './LineupSummaryHeader';
import { ShareableLineupSummary } from './ShareableLineupSummary';
import { SummaryField } from './SummaryField';

const useLineupIndicators = () => {
  const lineup = useAppSelector(selectCurrentFootballLineup);
  const { captainPower = 0 } = useAppSelector(selectFootballSelectedCompetition)?.rules ?? {};
  return useCap240Indicators(lineup?.competitionId ?? '', getRawStrength(lineup, captainPower));
};

const ShareableFootballLineupSummary = () => {
  const lineup = useAppSelector(selectCurrentFootballLineup);
  const candidates = useAppSelector(selectLineupSummaryCandidates);
  const captainTokenId = useAppSelector(selectLineupCaptainTokenId);
  return (
    <ShareableLineupSummary
      tournament={lineup?.competitionShortName ?? ''}
      gameweekNumber={useFootballGameweekNumber()}
      strength={useLineupSummaryStrength()}
      rows={FOOTBALL_POSITION_ROWS}
      renderCard={(position, cardSizes) => {
        const candidate = candidates[position];
        return (
          candidate && (
            <LineupSummaryCardFootball
              {...cardSizes}
              eligibleToCaptain
              candidate={candidate}
              position={position}
              isCaptain={candidate.card.TokenId === captainTokenId}
              pickCaptain={false}
            />
          )
        );
      }}
    />
  );
};

export const FootballLineupSummary = ({ editMode }: { editMode: boolean }) => {
  // Fetches the team stats for the backs of the cards, in case they failed to load on the lineup builder's home page.
  useTeamsStatsAutoRefresh(useAppSelector(selectGameweekOfLineup));
  return (
    <SummaryField>
      <ShareableFootballLineupSummary />
      <View style={styles.watermark}>
        <WhiteWatermark width={332} height={468} opacity={0.04} />
      </View>
      <LineupSummaryHeader subtitle={useFootballSubtitle()} />
      <LineupSummaryCarousel indicators={useLineupIndicators()} />
      <LineupSummaryFooter editMode={editMode} />
    </SummaryField>
  );
};

const styles = StyleSheet.create({
  watermark: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
