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
import { getScoreColorRef, getTextScoreColorRef } from '@/theme/figureColors';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, ELEVATIONS } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

export interface GameScoreProps {
  score?: number | null;
  /** The card's, by which the shown score is multiplied; the colours follow the score itself. */
  power?: number;
  sport?: Sports;
  gameStatus?: GameStatus;
  /** The kick-off. */
  gameTime?: string;
  /** He did not play. */
  dnp?: boolean;
  onBench?: boolean;
  outOfGameSheet?: boolean;
  small?: boolean;
  withShadow?: boolean;
  /** On the grass, where the words of a fainter chip can't be read. */
  onField?: boolean;
}

interface Content {
  text: string;
  size?: 'small' | 'large';
  /** In smaller letters if need be. */
  mustFit?: boolean;
  /** Of the chip and the text. */
  colors?: [ColorRef, ColorRef];
}

/** A player's game in one chip: his score, when it begins, or why he has none. */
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
  const hasTime = score === 0 && !!gameTime && !!gameStatus && NOT_STARTED_GAME_STATUSES.includes(gameStatus);
  const isToday = useIsToday(hasTime ? gameTime : undefined);

  const getAbsence = () => {
    if (dnp) return translate('playingStatus.dnp');
    if (onBench) return translate('playingStatus.sub');
    return outOfGameSheet && translate('playingStatus.out');
  };
  const getContent = (): Content => {
    if (score == null) return { text: '-' };
    const size = small ? 'small' : 'large';
    const absence = getAbsence();
    if (absence) return { text: absence, size };
    if (hasTime) {
      const pattern = isToday ? hoursAndMinutes : localDayOfWeekWithDate;
      return { text: getLocalizedDate(gameTime, pattern), size: 'small', mustFit: true };
    }
    return {
      text: displayLocalizedScoreOrDash(localizeNumber(score * (power || 1), small ? 0 : 1)),
      size,
      colors: [getScoreColorRef(score, sport), getTextScoreColorRef(score, sport)],
    };
  };
  const neutral = onField ? 'transparentSurfaceContainerHigh' : 'transparentInverseSurfaceLow';
  const { text, size, mustFit, colors = [neutral, 'onSurfaceVariant'] } = getContent();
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
