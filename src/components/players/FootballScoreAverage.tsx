import { StyleSheet } from 'react-native';
import { SCORES_SCALES, STARTER_PERCENTAGE_SCALE } from '@/constants/scoreScales';
import { Sports } from '@/constants/sports';
import { displayScoreOrDash, displayPercentFromNumber } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { SCORE_COMPONENT_LENGTH } from '@/theme/badgeSizes';
import { getColorRefBrightFixedFromScoreScale, getTextColorRefBrightFixedFromScoreScale } from '@/theme/figureColors';
import { BORDER_RADIUS } from '@/theme/sizes';
import { knownAverage } from '@/utils/playerAverages';
import { BarWithFigure } from './BarWithFigure';
import { LabelledAverage } from './LabelledAverage';

export interface FootballScoreAverageProps {
  /** -1 for none. */
  score?: number | null;
  label?: string;
  /** Over how many games. */
  gamesNumber?: number;
  gamesPlayed?: number;
  /** Of 100; it wins over the two counts. */
  gamesPlayedPct?: number;
  displayPercentage?: boolean;
  displayStaterPercentage?: boolean;
}

const getShare = ({ gamesNumber, gamesPlayed, gamesPlayedPct }: FootballScoreAverageProps) => {
  if (gamesPlayedPct !== undefined) return gamesPlayedPct / 100 || 0;
  return gamesNumber && gamesPlayed ? gamesPlayed / gamesNumber : 0;
};

/** A football player's average, and in how many of the games he played. */
export const FootballScoreAverage = (props: FootballScoreAverageProps) => {
  const { label, displayPercentage, displayStaterPercentage = true } = props;
  const score = knownAverage(props.score);
  const scale = SCORES_SCALES[Sports.VexaloFootball];
  return (
    <LabelledAverage label={label}>
      <ThemedView backgroundColorRef={getColorRefBrightFixedFromScoreScale(score, scale)} style={styles.badge}>
        <Label colorRef={getTextColorRefBrightFixedFromScoreScale(score, scale)}>{displayScoreOrDash(score)}</Label>
      </ThemedView>
      {displayStaterPercentage && (
        <StarterPercentage
          progress={score === undefined ? -1 : getShare(props)}
          displayPercentage={displayPercentage}
        />
      )}
    </LabelledAverage>
  );
};

interface StarterPercentageProps {
  /** 0 to 1; less than 0 when it is not known. */
  progress: number;
  displayPercentage?: boolean;
}

/** In how many of his games a player has played. */
const StarterPercentage = ({ progress, displayPercentage = true }: StarterPercentageProps) => (
  <BarWithFigure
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
