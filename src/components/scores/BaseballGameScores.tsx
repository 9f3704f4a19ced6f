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
import { getColorRefDimFixedFromScoreScale, getTextColorRefDimFixedFromScoreScale } from '@/theme/figureColors';
import { BORDER_RADIUS } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getBaseballScores, type BaseballCounts } from '@/utils/baseballScores';
import { getDnp } from './inGameStatus';
import { PlayerStatuses } from './PlayerInGameStatus';
import { ScoreColumns } from './ScoreColumns';

interface BaseballSecondaryScoreProps {
  /** -1 is a score like any other. */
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
  stats?: BaseballCounts | null;
  precisePosition: string;
  gameStatus?: GameStatus;
}

export const BaseballGameScores = ({ stats, precisePosition, gameStatus }: BaseballGameScoresProps) => {
  const { negative, positive, score } = getBaseballScores(stats);
  const badge = (value: number, scale: QualityScale) => (
    <BaseballSecondaryScore
      score={value}
      backgroundColorRef={getColorRefDimFixedFromScoreScale(value, scale)}
      colorRef={getTextColorRefDimFixedFromScoreScale(value, scale)}
    />
  );
  return (
    <ScoreColumns
      left={badge(negative, BASEBALL_NEGATIVE_SCORE_SCALE)}
      leftCaption="scores.negative"
      right={badge(positive, BASEBALL_POSITIVE_SCORE_SCALE)}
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
