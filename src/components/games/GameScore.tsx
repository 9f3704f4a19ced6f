import { StyleSheet } from 'react-native';
import { NOT_STARTED_GAME_STATUSES, type GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { hoursAndMinutes, localDayOfWeekWithDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useIsToday } from '@/hooks/useIsToday';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { displayLocalizedScoreOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import {
  MEDIUM_CONTAINER_HEIGHT,
  MEDIUM_CONTAINER_WIDTH,
  SMALL_CONTAINER_HEIGHT,
  SMALL_CONTAINER_WIDTH,
} from '@/theme/badgeSizes';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, ELEVATIONS } from '@/theme/sizes';
import { getScoreColorRef, getTextScoreColorRef } from '@/theme/statColors';
import type { ColorRef } from '@/theme/themeColors';

export interface GameScoreProps {
  score?: number | null;
  /** Power of the card. Multiplies the displayed score but doesn't affect its color. */
  power?: number;
  sport?: Sports;
  gameStatus?: GameStatus;
  /** Kick-off time. */
  gameTime?: string;
  /** Whether the player did not play. */
  dnp?: boolean;
  onBench?: boolean;
  outOfGameSheet?: boolean;
  small?: boolean;
  withShadow?: boolean;
  /** Makes the badge less transparent, so that its text is readable on the field. */
  onField?: boolean;
}

interface BadgeContent {
  text: string;
  size?: 'small' | 'large';
  /** Shrinks the text if it doesn't fit into the badge. */
  mustFit?: boolean;
  /** Colors of the badge and its text. */
  colors?: [ColorRef, ColorRef];
}

/** A badge with a player's score, the time of their game, or the reason why they have no score. */
export const GameScore = ({
  score,
  power,
  sport = Sports.VexaloFootball,
  gameStatus,
  gameTime,
  dnp = false,
  onBench = false,
  outOfGameSheet = false,
  small = false,
  withShadow = false,
  onField = false,
}: GameScoreProps) => {
  const translate = useTranslate();
  const localizeNumber = useLocalizeNumber();
  const getLocalizedDate = useGetLocalizedDate();
  const shouldShowGameTime =
    score === 0 && !!gameTime && !!gameStatus && NOT_STARTED_GAME_STATUSES.includes(gameStatus);
  const isToday = useIsToday(shouldShowGameTime ? gameTime : undefined);

  const getAbsenceText = () => {
    if (dnp) return translate('playingStatus.dnp');
    if (onBench) return translate('playingStatus.sub');
    return outOfGameSheet && translate('playingStatus.out');
  };
  const getContent = (): BadgeContent => {
    if (score == null) return { text: '-' };
    const size = small ? 'small' : 'large';
    const absenceText = getAbsenceText();
    if (absenceText) return { text: absenceText, size };
    if (shouldShowGameTime) {
      const pattern = isToday ? hoursAndMinutes : localDayOfWeekWithDate;
      return { text: getLocalizedDate(gameTime, pattern), size: 'small', mustFit: true };
    }
    return {
      text: displayLocalizedScoreOrDash(localizeNumber(score * (power || 1), small ? 0 : 1)),
      size,
      colors: [getScoreColorRef(score, sport), getTextScoreColorRef(score, sport)],
    };
  };
  const neutralColor = onField ? 'transparentSurfaceContainerHigh' : 'transparentInverseSurfaceLow';
  const { text, size, mustFit, colors = [neutralColor, 'onSurfaceVariant'] } = getContent();
  return (
    <ThemedView
      backgroundColorRef={colors[0]}
      style={[styles.chip, small && styles.small, withShadow && ELEVATIONS.medium]}
    >
      <Label size={size} colorRef={colors[1]} {...(mustFit && singleLine)} style={styles.text}>
        {text}
      </Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: MEDIUM_CONTAINER_HEIGHT,
    justifyContent: 'center',
    width: MEDIUM_CONTAINER_WIDTH,
  },
  text: { maxWidth: '90%' },
  small: { height: SMALL_CONTAINER_HEIGHT, width: SMALL_CONTAINER_WIDTH },
});
