import { StyleSheet, View } from 'react-native';
import { MatchupIndicator } from '@/components/games/MatchupIndicator';
import { OppScore } from '@/components/games/OppScore';
import { PlayerOdd } from '@/components/games/PlayerOdd';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { MissingOdds } from '@/features/lineupBuilder/players/MissingOdds';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import { selectVx5Odds } from '@/store/lineupBuilder/teamsStatsSelectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { isCandidateAtHome } from '@/utils/isCandidateAtHome';
import { getPlayerOddsForNextGame } from '@/utils/odds';
import { getMatchName } from '@/utils/playerNames';
import { CaptainChoice } from './CaptainChoice';
import { CaptainIndicatorComponent } from './CaptainIndicatorComponent';
import type { FootballFaceProps } from './footballCardProps';
import { LineupCardFace } from './LineupCardFace';

/** The back of a football card: his form, and what his next game promises. */
export const LineupSummaryBackCardFootball = ({
  candidate,
  eligibleToCaptain,
  isCaptain,
  pickCaptain,
  isSuggestion,
  ...face
}: FootballFaceProps) => {
  const { card, next_game: game, player } = candidate;
  const translate = useTranslate();
  const write = useWrite();
  const odds = useAppSelector((state) => selectVx5Odds(state, game.GameId));
  const { csProb, threeGsProb, threeGcProb } = getPlayerOddsForNextGame(isCandidateAtHome(candidate), odds);
  const captainColor = useThemeColor('limitedOnSurfaceContainer');
  const titled = (key: 'oppScore' | 'matchup') => (
    <Label size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
      {write(`lineupBuilder.summary.${key}`)}
    </Label>
  );
  const gauges = (
    <>
      <PlayerOdd odd="gs" probability={threeGsProb} />
      <PlayerOdd odd="ga" probability={threeGcProb} />
      <PlayerOdd odd="cs" probability={csProb} />
    </>
  );
  return (
    <LineupCardFace isBack {...face} borderColor={isCaptain ? captainColor : undefined}>
      <CaptainChoice card={card} player={player} isOffered={pickCaptain && eligibleToCaptain} style={styles.face}>
        {eligibleToCaptain && (
          <CaptainIndicatorComponent isCaptain={isCaptain} pickCaptain={pickCaptain} isSuggestion={isSuggestion} />
        )}
        <Label
          {...singleLineCropped}
          style={[styles.name, eligibleToCaptain && (isCaptain || pickCaptain) && styles.besideCaptain]}
        >
          {getMatchName(player)}
        </Label>
        <View style={styles.row}>
          <FootballScoreAverage
            label={translate('lineupBuilder.summary.l5')}
            score={candidate.last_5}
            gamesNumber={5}
            gamesPlayed={candidate.s5Apps}
          />
          <FootballScoreAverage
            label={translate('lineupBuilder.summary.l15')}
            score={candidate.last_15}
            gamesNumber={15}
            gamesPlayed={candidate.last_15_played}
          />
        </View>
        <View style={styles.row}>{odds || !game.GameId ? gauges : <MissingOdds none={gauges} />}</View>
        <View style={styles.row}>
          <View style={styles.column}>
            {titled('oppScore')}
            <OppScore small score={candidate.opp_score_adjusted} />
          </View>
          <View style={styles.column}>
            {titled('matchup')}
            <MatchupIndicator small score={candidate.matchup_score} dataIsDefined={!!game.GameId} />
          </View>
        </View>
      </CaptainChoice>
    </LineupCardFace>
  );
};

const styles = StyleSheet.create({
  face: { alignItems: 'center', flex: 1, justifyContent: 'space-evenly', paddingVertical: SPACING.s },
  name: { maxWidth: '100%', paddingHorizontal: SPACING.xs, textAlign: 'center' },
  besideCaptain: { paddingLeft: SPACING.xxl },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
  column: { alignItems: 'center', gap: SPACING.s },
});
