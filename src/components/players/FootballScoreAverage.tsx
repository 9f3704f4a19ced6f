import { StyleSheet } from 'react-native';
import { SCORES_SCALES, STARTER_PERCENTAGE_SCALE } from '@/constants/scoreScales';
import { Sports } from '@/constants/sports';
import { displayScoreOrDash, displayPercentFromNumber } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { SCORE_COMPONENT_LENGTH } from '@/theme/badgeSizes';
import { BORDER_RADIUS } from '@/theme/sizes';
import { getColorRefBrightFixedFromScoreScale, getTextColorRefBrightFixedFromScoreScale } from '@/theme/statColors';
import { averageOrUndefined } from '@/utils/playerAverages';
import { BarWithValue } from './BarWithValue';
import { LabeledAverage } from './LabeledAverage';

export interface FootballScoreAverageProps {
  /** -1 if there is no average. */
  score?: number | null;
  label?: string;
  /** The number of games that the average covers. */
  gamesNumber?: number;
  gamesPlayed?: number;
  /** The percentage of games played, -1 if unknown. Takes precedence over `gamesNumber` and `gamesPlayed`. */
  gamesPlayedPct?: number;
  displayPercentage?: boolean;
  displayStaterPercentage?: boolean;
}

const getShareOfGamesPlayed = ({ gamesNumber, gamesPlayed, gamesPlayedPct }: FootballScoreAverageProps) => {
  if (gamesPlayedPct !== undefined) return gamesPlayedPct / 100 || 0;
  return gamesNumber && gamesPlayed ? gamesPlayed / gamesNumber : 0;
};

/** A football player's average score and the share of games that they played. */
export const FootballScoreAverage = (props: FootballScoreAverageProps) => {
  const { label, displayPercentage, displayStaterPercentage = true } = props;
  const score = averageOrUndefined(props.score);
  const scale = SCORES_SCALES[Sports.VexaloFootball];
  return (
    <LabeledAverage label={label}>
      <ThemedView backgroundColorRef={getColorRefBrightFixedFromScoreScale(score, scale)} style={styles.badge}>
        <Label colorRef={getTextColorRefBrightFixedFromScoreScale(score, scale)}>{displayScoreOrDash(score)}</Label>
      </ThemedView>
      {displayStaterPercentage && (
        <StarterPercentage
          progress={score === undefined ? -1 : getShareOfGamesPlayed(props)}
          displayPercentage={displayPercentage}
        />
      )}
    </LabeledAverage>
  );
};

interface StarterPercentageProps {
  /** From 0 to 1, or negative if unknown. */
  progress: number;
  displayPercentage?: boolean;
}

/** A bar with the share of games that a player has played. */
const StarterPercentage = ({ progress, displayPercentage = true }: StarterPercentageProps) => (
  <BarWithValue
    progress={progress}
    colorRef={getColorRefBrightFixedFromScoreScale(progress, STARTER_PERCENTAGE_SCALE)}
    trackColorRef="surfaceContainerHighest"
    text={displayPercentage ? displayPercentFromNumber(progress < 0 ? undefined : progress) : undefined}
  />
);

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS['extra-small'],
    height: SCORE_COMPONENT_LENGTH,
    justifyContent: 'center',
    width: SCORE_COMPONENT_LENGTH,
  },
});
