import { StyleSheet } from 'react-native';
import { GameScore } from '@/components/games/GameScore';
import type { GameStatus } from '@/constants/games';
import {
  BASEBALL_NEGATIVE_SCORE_SCALE,
  BASEBALL_POSITIVE_SCORE_SCALE,
  type QualityScale,
} from '@/constants/scoreScales';
import { Sports } from '@/constants/sports';
import { displayScoreOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS } from '@/theme/sizes';
import { getColorRefDimFixedFromScoreScale, getTextColorRefDimFixedFromScoreScale } from '@/theme/statColors';
import type { ColorRef } from '@/theme/themeColors';
import { getBaseballScores, type BaseballScoringStats } from '@/utils/baseballScores';
import { getDnp } from './inGameStatus';
import { PlayerStatuses } from './PlayerInGameStatus';
import { ScoreColumns } from './ScoreColumns';

interface BaseballSecondaryScoreProps {
  /** Can be negative. -1 is a real score here, not a placeholder for a missing one. */
  score?: number;
  backgroundColorRef: ColorRef;
  colorRef: ColorRef;
  small?: boolean;
}

export const BaseballSecondaryScore = ({
  score,
  backgroundColorRef,
  colorRef,
  small = false,
}: BaseballSecondaryScoreProps) => (
  <ThemedView backgroundColorRef={backgroundColorRef} style={[styles.circle, small && styles.small]}>
    <Label size={small ? 'small' : 'medium'} colorRef={colorRef}>
      {displayScoreOrDash(score)}
    </Label>
  </ThemedView>
);

interface BaseballGameScoresProps {
  stats?: BaseballScoringStats | null;
  precisePosition: string;
  gameStatus?: GameStatus;
}

export const BaseballGameScores = ({ stats, precisePosition, gameStatus }: BaseballGameScoresProps) => {
  const { negative, positive, score } = getBaseballScores(stats);
  const renderSecondaryScore = (score: number, scale: QualityScale) => (
    <BaseballSecondaryScore
      score={score}
      backgroundColorRef={getColorRefDimFixedFromScoreScale(score, scale)}
      colorRef={getTextColorRefDimFixedFromScoreScale(score, scale)}
    />
  );
  return (
    <ScoreColumns
      left={renderSecondaryScore(negative, BASEBALL_NEGATIVE_SCORE_SCALE)}
      leftCaption="scores.negative"
      right={renderSecondaryScore(positive, BASEBALL_POSITIVE_SCORE_SCALE)}
      rightCaption="scores.positive"
    >
      <GameScore score={score} sport={Sports.VexaloBaseball} gameStatus={gameStatus} dnp={getDnp(stats)} />
      <PlayerStatuses playerStats={stats} precisePosition={precisePosition} />
    </ScoreColumns>
  );
};

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  small: { height: 24, width: 24 },
});
