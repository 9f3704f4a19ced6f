import { StyleSheet, View } from 'react-native';
import { LineupSummaryCardFootball } from '@/features/lineupBuilder/cards/LineupSummaryCardFootball';
import { FOOTBALL_POSITION_ROWS } from '@/features/lineupBuilder/lineupCardsLayout';
import { useCap240Odds } from '@/features/lineupBuilder/useCap240Odds';
import { useTeamStatsAutoRefresh } from '@/hooks/useTeamStats';
import { WhiteWatermark } from '@/kit/icons/WhiteWatermark';
import {
  selectCurrentFootballLineup,
  selectFootballSelectedCompetition,
  selectGameweekOfSelectedLineup,
  selectLineupCaptainTokenId,
} from '@/store/lineupBuilder/selectedLineup';
import { selectLineupSummaryCandidates } from '@/store/lineupBuilder/summarySelectors';
import { useAppSelector } from '@/store/store';
import { getRawStrength } from '@/utils/lineupStrength';
import { LineupSummaryCarousel } from './LineupSummaryCarousel';
import { useLineupSummaryStrength } from './LineupSummaryFootballStrength';
import { LineupSummaryFooter } from './LineupSummaryFooter';
import { LineupSummaryHeader, useDisplayedGameweekNumber, useFootballLineupSubtitle } from './LineupSummaryHeader';
import { ShareableLineupSummary } from './ShareableLineupSummary';
import { SummaryField } from './SummaryField';

const useLineupCap240Odds = () => {
  const lineup = useAppSelector(selectCurrentFootballLineup);
  const { captainPower = 0 } = useAppSelector(selectFootballSelectedCompetition)?.rules ?? {};
  return useCap240Odds(lineup?.competitionId ?? '', getRawStrength(lineup, captainPower));
};

const ShareableFootballLineupSummary = () => {
  const lineup = useAppSelector(selectCurrentFootballLineup);
  const candidates = useAppSelector(selectLineupSummaryCandidates);
  const captainTokenId = useAppSelector(selectLineupCaptainTokenId);
  return (
    <ShareableLineupSummary
      tournament={lineup?.competitionShortName ?? ''}
      gameweekNumber={useDisplayedGameweekNumber()}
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
  // Fetches the odds shown on the backs of the cards if they are missing or more than an hour old.
  useTeamStatsAutoRefresh(useAppSelector(selectGameweekOfSelectedLineup));
  return (
    <SummaryField>
      <ShareableFootballLineupSummary />
      <View style={styles.watermark}>
        <WhiteWatermark width={332} height={468} opacity={0.04} />
      </View>
      <LineupSummaryHeader subtitle={useFootballLineupSubtitle()} />
      <LineupSummaryCarousel indicators={useLineupCap240Odds()} />
      <LineupSummaryFooter editMode={editMode} />
    </SummaryField>
  );
};

const styles = StyleSheet.create({
  watermark: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
