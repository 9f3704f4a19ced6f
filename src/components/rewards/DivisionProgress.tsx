import { StyleSheet, View } from 'react-native';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useRoundBigIntegers } from '@/hooks/useRoundBigIntegers';
import { useTranslate } from '@/hooks/useTranslate';
import { ProgressBar } from '@/kit/lists/ProgressBar';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { DIVISION_PROGRESS_CONTAINER_HEIGHT, PROGRESS_LINE_HEIGHT } from '@/theme/lineupResultsSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

export interface DivisionProgressProps {
  /** Card counts of all lineups in the division. Missing counts are treated as 0. */
  competition?: { cardsPlayed?: number; cardsLeft?: number; cardsLive?: number } | null;
}

/** Shows how many of a division's cards have already played. */
export const DivisionProgress = ({ competition }: DivisionProgressProps) => {
  const translate = useTranslate();
  const localizeNumber = useLocalizeNumber();
  const roundBigIntegers = useRoundBigIntegers();
  if (!competition) return null;
  const { cardsPlayed = 0, cardsLeft = 0, cardsLive = 0 } = competition;
  const totalCards = cardsPlayed + cardsLeft + cardsLive;
  const isDone = !cardsLeft && !cardsLive && cardsPlayed > 0;
  // Cards in live games count as played
  const completedPercent = totalCards && Math.floor(100 - (cardsLeft * 100) / totalCards);
  return (
    <ThemedView style={styles.block}>
      <View style={styles.texts}>
        <Label colorRef="primary" style={styles.title}>
          {upperFirst(
            isDone
              ? translate('gwCenter.lineups.rewards.rankingsCompleted')
              : translate('gwCenter.lineups.rewards.completedX', { completion: completedPercent }),
          )}
        </Label>
        <Body size="small">
          {isDone
            ? translate('gwCenter.lineups.rewards.totalCards', { totalCards: roundBigIntegers(totalCards) })
            : translate('gwCenter.lineups.rewards.remainingCardsShort', {
                cardsLeft: roundBigIntegers(cardsLeft),
                count: cardsLeft,
              })}
        </Body>
        <Divider height={SPACING.l} />
        <Body size="small">
          {translate('gwCenter.lineups.rewards.cardsLiveShort', { cardsLive: localizeNumber(cardsLive, 0) })}
        </Body>
      </View>
      <ProgressBar
        progress={totalCards && 1 - cardsLeft / totalCards}
        lineWidth="100%"
        lineHeight={PROGRESS_LINE_HEIGHT}
        colorRef="primary"
      />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  block: {
    borderRadius: BORDER_RADIUS.small,
    height: DIVISION_PROGRESS_CONTAINER_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingVertical: SPACING.l,
    width: '100%',
  },
  texts: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  title: { flex: 1 },
});
