import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { displayNumberOrDash } from '@/i18n/displayValues';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { colors } from '@/theme/colors';
import { fonts, singleLine } from '@/theme/fonts';
import { BORDER_RADIUS } from '@/theme/sizes';
import { getTotalScoreColorsRefsWithContrastDarker } from '@/theme/statColors';

export interface TotalScoreCircleNoBorderProps {
  score: number;
  /** If `false`, a dash is shown. */
  hasScore: boolean;
  sport?: Sports;
  /** The diameter. */
  length?: number;
  /**
   * The number of games that this circle summarizes if there is no space for one circle per game. Shown instead of the
   * score, such as "+2", unless it is 0.
   */
  nbrLeftGames?: number;
  allGamesPlayed?: boolean;
  /** The best score of the summarized games. It determines the text color, unless `allGamesPlayed` is set. */
  bestHiddenScore?: number;
  bestGameIsHidden?: boolean;
  isOut?: boolean;
  lowOpacity?: boolean;
}

/** A score in a small circle. */
export const TotalScoreCircleNoBorder = ({
  score,
  hasScore,
  sport = Sports.VexaloBasketball,
  length = 18,
  nbrLeftGames = 0,
  allGamesPlayed = false,
  bestHiddenScore = 0,
  bestGameIsHidden = false,
  isOut = false,
  lowOpacity = false,
}: TotalScoreCircleNoBorderProps) => {
  const localizeNumber = useLocalizeNumber();
  const [colorRef, backgroundColorRef] = getTotalScoreColorsRefsWithContrastDarker(hasScore ? score : null, sport);
  const [, hiddenScoreColorRef] = getTotalScoreColorsRefsWithContrastDarker(bestHiddenScore, sport);
  const hasUnplayedGames = nbrLeftGames > 0 && !allGamesPlayed;
  const isFaded = lowOpacity && !bestGameIsHidden && !hasUnplayedGames;
  const text = hasScore ? displayNumberOrDash(localizeNumber(score, 0), sport === Sports.VexaloBaseball) : '-';
  // The text color of a score is only legible on that score's own background, not on a faded or gray one
  const textColorRef = hasUnplayedGames ? hiddenScoreColorRef : isFaded ? 'onSurface' : colorRef;
  const fontSize = length >= 24 ? fonts.sizes.xs : fonts.fitSizes.xxs - 1;
  return (
    <View style={[styles.box, { height: length, width: length }]}>
      <ThemedView
        backgroundColorRef={backgroundColorRef}
        style={[styles.circle, isFaded && styles.faint, hasUnplayedGames && styles.waiting]}
      />
      {isOut && hasScore ? (
        <Icon name="Out" colorRef="white" width={14} />
      ) : (
        <Label colorRef={textColorRef} {...singleLine} style={{ fontSize }}>
          {nbrLeftGames > 0 ? `+${nbrLeftGames}` : text}
        </Label>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  circle: { ...StyleSheet.absoluteFill, borderRadius: BORDER_RADIUS.fullCircle },
  faint: { opacity: 0.5 },
  waiting: { backgroundColor: colors.greyText8 },
});
