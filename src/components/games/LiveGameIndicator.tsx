import { StyleSheet, View } from 'react-native';
import { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { LiveCircle } from '@/kit/lists/LiveCircle';
import { Label } from '@/kit/text/Label';
import type { LiveDetailsRecord } from '@/records/games';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';

interface LiveGameIndicatorProps {
  sport: Sports;
  status?: GameStatus;
  liveDetails?: LiveDetailsRecord | null;
}

/** How far a live game is: "Top 5" in baseball, "4:12' Q3" in basketball. */
export const LiveGameIndicator = ({ sport, status, liveDetails }: LiveGameIndicatorProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const { half, inning, clock, quarter, lastPlay } = liveDetails ?? {};
  const getTexts = () => {
    if (sport === Sports.VexaloBaseball) {
      return half && inning ? [`${write(`games.baseball.${half}`)} ${inning}`] : [];
    }
    const shownClock = clock ?? lastPlay?.clock;
    const shownQuarter = quarter ?? lastPlay?.quarter;
    const time = status === GameStatus.halftime ? translate('games.HT').toUpperCase() : shownClock && `${shownClock}'`;
    return [time, shownQuarter && `Q${shownQuarter}`].filter((text) => !!text);
  };
  return (
    <View style={styles.row}>
      <LiveCircle />
      {getTexts().map((text) => (
        <Label key={text} size="small" colorRef="liveOnSurface" {...singleLine} style={styles.text}>
          {text}
        </Label>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs, justifyContent: 'center', maxWidth: '100%' },
  text: { flexShrink: 1 },
});
