import { StyleSheet, View } from 'react-native';
import { MatchupIndicator } from '@/components/games/MatchupIndicator';
import { OppScore } from '@/components/games/OppScore';
import { PlayerOdd } from '@/components/games/PlayerOdd';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { MissingOdds } from '@/features/lineupBuilder/players/MissingOdds';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { selectVx5Odds } from '@/store/lineupBuilder/teamStatsSelectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { isCandidateAtHome } from '@/utils/isCandidateAtHome';
import { getPlayerOddsForNextGame } from '@/utils/odds';
import { getMatchName } from '@/utils/playerNames';
import { CaptainIndicatorComponent } from './CaptainIndicatorComponent';
import { CaptainOption } from './CaptainOption';
import type { FootballCardFaceProps } from './footballCardProps';
import { LineupCardFace } from './LineupCardFace';

/** The back of a football card, with the player's average scores and the odds for their next game. */
export const LineupSummaryBackCardFootball = ({
  candidate,
  eligibleToCaptain,
  isCaptain,
  pickCaptain,
  isSuggestion,
  ...faceProps
}: FootballCardFaceProps) => {
  const { card, next_game: game, player } = candidate;
  const translate = useTranslate();
  const t = useT();
  const odds = useAppSelector((state) => selectVx5Odds(state, game.GameId));
  const { csProb, threeGsProb, threeGcProb } = getPlayerOddsForNextGame(isCandidateAtHome(candidate), odds);
  const captainColor = useThemeColor('limitedOnSurfaceContainer');
  const renderTitle = (key: 'oppScore' | 'matchup') => (
    <Label size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
      {t(`lineupBuilder.summary.${key}`)}
    </Label>
  );
  const playerOdds = (
    <>
      <PlayerOdd odd="gs" probability={threeGsProb} />
      <PlayerOdd odd="ga" probability={threeGcProb} />
      <PlayerOdd odd="cs" probability={csProb} />
    </>
  );
  return (
    <LineupCardFace isBack {...faceProps} borderColor={isCaptain ? captainColor : undefined}>
      <CaptainOption card={card} player={player} isSelectable={pickCaptain && eligibleToCaptain} style={styles.face}>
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
            gamesPlayed={candidate.l5 ?? candidate.s5Apps}
          />
          <FootballScoreAverage
            label={translate('lineupBuilder.summary.l15')}
            score={candidate.last_15}
            gamesNumber={15}
            gamesPlayed={candidate.last_15_played}
          />
        </View>
        <View style={styles.row}>{odds || !game.GameId ? playerOdds : <MissingOdds none={playerOdds} />}</View>
        <View style={styles.row}>
          <View style={styles.column}>
            {renderTitle('oppScore')}
            <OppScore small score={candidate.opp_score_adjusted} />
          </View>
          <View style={styles.column}>
            {renderTitle('matchup')}
            <MatchupIndicator small score={candidate.matchup_score} dataIsDefined={!!game.GameId} />
          </View>
        </View>
      </CaptainOption>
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
