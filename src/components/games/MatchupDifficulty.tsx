import { StyleSheet } from 'react-native';
import { MatchupDifficulties } from '@/constants/games';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

interface MatchupDifficultyProps {
  /** The matchup's score: below 0 nothing is known of it. */
  matchupDifficulty?: number;
  matchupLabel?: MatchupDifficulties;
  /** In brighter colours, for a whole game. */
  isOverallScore?: boolean;
}

type Quality = 'Excellent' | 'Good' | 'AverageGood' | 'Terrible';
const BANDS: Partial<Record<MatchupDifficulties, { text: TextKey; quality: Quality }>> = {
  [MatchupDifficulties.Great]: { text: 'scores.matchup.great', quality: 'Excellent' },
  [MatchupDifficulties.Good]: { text: 'scores.matchup.good', quality: 'Good' },
  [MatchupDifficulties.Decent]: { text: 'scores.matchup.decent', quality: 'AverageGood' },
  [MatchupDifficulties.Bad]: { text: 'scores.matchup.bad', quality: 'Terrible' },
};

const getColors = (quality: Quality, isBright: boolean): [container: ColorRef, text: ColorRef] => {
  const stem = `qualityScale${quality}` as const;
  return isBright
    ? [`${stem}QualityContainerBrightFixed`, `${stem}OnBrightQualityContainer`]
    : [`${stem}QualityContainerDimFixed`, `${stem}OnDimQualityContainerFixed`];
};

/** How easy a game is for a team. */
export const MatchupDifficulty = ({
  matchupDifficulty = -1,
  matchupLabel,
  isOverallScore = false,
}: MatchupDifficultyProps) => {
  const write = useWrite();
  const band = matchupDifficulty >= 0 && matchupLabel && BANDS[matchupLabel];
  const [containerColorRef, colorRef] = band
    ? getColors(band.quality, isOverallScore)
    : (['surfaceContainerHighest', 'onSurfaceVariant'] as const);
  return (
    <ThemedView backgroundColorRef={containerColorRef} style={styles.pill}>
      <Label size="small" colorRef={colorRef}>
        {band ? write(band.text) : '-'}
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
