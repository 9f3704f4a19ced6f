import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectProjectedScore, selectProjectedScoreDifference } from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

const DIFFERENCE_DISPLAY_MS = 3000;

/**
 * Rounds a score difference to whole points and adds a plus sign to gains, such as "+3". Returns "0" for less than one
 * point.
 */
const roundWithPositiveOperator = (difference: number) =>
  Math.abs(difference) < 1 ? '0' : `${difference > 0 ? '+' : ''}${Math.round(difference)}`;

interface ScoreIndicatorProps {
  backgroundColorRef: ColorRef;
  colorRef: ColorRef;
  score: string;
}
const ScoreIndicator = ({ backgroundColorRef, colorRef, score }: ScoreIndicatorProps) => (
  <ThemedView forceDark backgroundColorRef={backgroundColorRef} style={styles.score}>
    <Label forceDark colorRef={colorRef}>
      {score}
    </Label>
  </ThemedView>
);

/** The lineup's projected score. For a few seconds after it changes, the difference is shown instead. */
const ScoreProjection = () => {
  const score = useAppSelector(selectProjectedScore);
  const difference = useAppSelector(selectProjectedScoreDifference);
  const differenceText = difference === undefined ? '0' : roundWithPositiveOperator(difference);
  const [seenDifference, setSeenDifference] = useState<number>();
  useEffect(() => {
    const timer = setTimeout(() => setSeenDifference(difference), DIFFERENCE_DISPLAY_MS);
    return () => clearTimeout(timer);
  }, [difference]);
  if (differenceText === '0' || seenDifference === difference) {
    return (
      <ScoreIndicator
        backgroundColorRef="surfaceContainerHighest"
        colorRef="onSurfaceVariant"
        score={score === undefined ? '-' : String(Math.round(score))}
      />
    );
  }
  const quality = differenceText.startsWith('+') ? 'VeryGood' : 'VeryBad';
  return (
    <ScoreIndicator
      backgroundColorRef={`qualityScale${quality}OnSurfaceContainer`}
      colorRef={`qualityScale${quality}OnBrightQualityContainer`}
      score={differenceText}
    />
  );
};

export const ProjectedScore = () => {
  const t = useT();
  return (
    <View style={styles.row}>
      <Body forceDark size="small" colorRef="onSurfaceVariant">
        {t('lineupBuilder.suggestion.projectedScore')}
      </Body>
      <ScoreProjection />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  score: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    height: 20,
    justifyContent: 'center',
    width: 36,
  },
});
