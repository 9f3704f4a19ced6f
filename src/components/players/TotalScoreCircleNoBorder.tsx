import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { displayNumberOrDash } from '@/i18n/displayValues';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { colors } from '@/theme/colors';
import { getTotalScoreColorsRefsWithContrastDarker } from '@/theme/figureColors';
import { fonts, singleLine } from '@/theme/fonts';
import { BORDER_RADIUS } from '@/theme/sizes';

export interface TotalScoreCircleNoBorderProps {
  score: number;
  /** Without one there is a dash. */
  hasScore: boolean;
  sport?: Sports;
  /** The diameter. */
  length?: number;
  /** How many games he still has: they are counted in place of the score. */
  nbrLeftGames?: number;
  allGamesPlayed?: boolean;
  /** The score of a game that is not shown, whose colour the count takes. */
  bestHiddenScore?: number;
  bestGameIsHidden?: boolean;
  isOut?: boolean;
  lowOpacity?: boolean;
}

/** A total score where there is little room. */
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
  const [, hiddenColorRef] = getTotalScoreColorsRefsWithContrastDarker(bestHiddenScore, sport);
  const isWaiting = nbrLeftGames > 0 && !allGamesPlayed;
  const isFaint = lowOpacity && !bestGameIsHidden && !isWaiting;
  const text = hasScore ? displayNumberOrDash(localizeNumber(score, 0), sport === Sports.VexaloBaseball) : '-';
  // The colours of a score are made for each other: what stands on a paler one or on grey needs a colour of its own.
  const textColorRef = isWaiting ? hiddenColorRef : isFaint ? 'onSurface' : colorRef;
  const fontSize = length >= 24 ? fonts.sizes.xs : fonts.fitSizes.xxs - 1;
  return (
    <View style={[styles.box, { height: length, width: length }]}>
      <ThemedView
        backgroundColorRef={backgroundColorRef}
        style={[styles.circle, isFaint && styles.faint, isWaiting && styles.waiting]}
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
