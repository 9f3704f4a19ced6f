import { StyleSheet } from 'react-native';
import { MatchupDifficulties } from '@/constants/games';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

interface MatchupDifficultyProps {
  /** The matchup's score. Negative if it is unknown. */
  matchupDifficulty?: number;
  matchupLabel?: MatchupDifficulties;
  /** Uses brighter colors, for the score of a whole game. */
  isOverallScore?: boolean;
}

type MatchupQuality = 'Excellent' | 'Good' | 'AverageGood' | 'Terrible';
const MATCHUP_RATINGS: Partial<Record<MatchupDifficulties, { text: TextKey; quality: MatchupQuality }>> = {
  [MatchupDifficulties.Great]: { text: 'scores.matchup.great', quality: 'Excellent' },
  [MatchupDifficulties.Good]: { text: 'scores.matchup.good', quality: 'Good' },
  [MatchupDifficulties.Decent]: { text: 'scores.matchup.decent', quality: 'AverageGood' },
  [MatchupDifficulties.Bad]: { text: 'scores.matchup.bad', quality: 'Terrible' },
};

const getMatchupColors = (quality: MatchupQuality, isBright: boolean): [container: ColorRef, text: ColorRef] => {
  const prefix = `qualityScale${quality}` as const;
  return isBright
    ? [`${prefix}QualityContainerBrightFixed`, `${prefix}OnBrightQualityContainer`]
    : [`${prefix}QualityContainerDimFixed`, `${prefix}OnDimQualityContainerFixed`];
};

/** Shows how easy a game is for a team. */
export const MatchupDifficulty = ({
  matchupDifficulty = -1,
  matchupLabel,
  isOverallScore = false,
}: MatchupDifficultyProps) => {
  const t = useT();
  const rating = matchupDifficulty >= 0 && matchupLabel && MATCHUP_RATINGS[matchupLabel];
  const [containerColorRef, colorRef] = rating
    ? getMatchupColors(rating.quality, isOverallScore)
    : (['surfaceContainerHighest', 'onSurfaceVariant'] as const);
  return (
    <ThemedView backgroundColorRef={containerColorRef} style={styles.pill}>
      <Label size="small" colorRef={colorRef}>
        {rating ? t(rating.text) : '-'}
      </Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    height: 20,
    justifyContent: 'center',
    minWidth: 32,
    paddingHorizontal: SPACING.s,
  },
});
