import { StyleSheet, View } from 'react-native';
import { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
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

/** The progress of a live game, such as "Top 5" in baseball or "4:12' Q3" in basketball. */
export const LiveGameIndicator = ({ sport, status, liveDetails }: LiveGameIndicatorProps) => {
  const translate = useTranslate();
  const t = useT();
  const { half, inning, clock, quarter, lastPlay } = liveDetails ?? {};
  const getTexts = () => {
    if (sport === Sports.VexaloBaseball) {
      return half && inning ? [`${t(`games.baseball.${half}`)} ${inning}`] : [];
    }
    const shownClock = clock ?? lastPlay?.clock;
    const shownQuarter = quarter ?? lastPlay?.quarter;
    const time = status === GameStatus.halftime ? translate('games.HT').toUpperCase() : shownClock && `${shownClock}'`;
    return [time, shownQuarter && `Q${shownQuarter}`].filter((text) => !!text);
  };
  return (
    <View style={styles.row}>
      <LiveCircle />
      {getTexts().map((text, index) => (
        <Label
          key={text}
          size="small"
          colorRef={index ? 'onSurface' : 'liveOnSurface'}
          {...singleLine}
          style={styles.text}
        >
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
