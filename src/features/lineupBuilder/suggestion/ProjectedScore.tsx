import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectProjectedScore, selectProjectedScoreDifference } from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

const HIGHLIGHT_MS = 3000;

/** Whole points; a difference of less than one is none. */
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

/** After each change it tells for a while how much better or worse the lineup has become. */
const ScoreProjection = () => {
  const score = useAppSelector(selectProjectedScore);
  const difference = useAppSelector(selectProjectedScoreDifference);
  const change = difference === undefined ? '0' : roundWithPositiveOperator(difference);
  const [told, setTold] = useState<number>();
  useEffect(() => {
    const timer = setTimeout(() => setTold(difference), HIGHLIGHT_MS);
    return () => clearTimeout(timer);
  }, [difference]);
  if (change === '0' || told === difference) {
    return (
      <ScoreIndicator
        backgroundColorRef="surfaceContainerHighest"
        colorRef="onSurfaceVariant"
        score={score === undefined ? '-' : String(Math.round(score))}
      />
    );
  }
  const quality = change.startsWith('+') ? 'VeryGood' : 'VeryBad';
  return (
    <ScoreIndicator
      backgroundColorRef={`qualityScale${quality}OnSurfaceContainer`}
      colorRef={`qualityScale${quality}OnBrightQualityContainer`}
      score={change}
    />
  );
};

export const ProjectedScore = () => {
  const write = useWrite();
  return (
    <View style={styles.row}>
      <Body forceDark size="small" colorRef="onSurfaceVariant">
        {write('lineupBuilder.suggestion.projectedScore')}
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
