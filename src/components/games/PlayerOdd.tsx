import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { CleanSheetOdds, Concede3GoalsOdds, Score3GoalsOdds } from './OddsCircularProgress';

const GAUGES = { cs: CleanSheetOdds, gs: Score3GoalsOdds, ga: Concede3GoalsOdds };

interface PlayerOddProps {
  /** No goal against, three scored or three conceded. */
  odd: keyof typeof GAUGES;
  /** In per cent. */
  probability?: number;
}

/** How likely is what counts for a player in his next game. */
export const PlayerOdd = ({ odd, probability }: PlayerOddProps) => {
  const translate = useTranslate();
  const Gauge = GAUGES[odd];
  return (
    <View collapsable={false} style={styles.column}>
      <Label size="small" colorRef="onSurfaceVariant">
        {translate(`gwCenter.matchups.legendTitle.${odd}`)}
      </Label>
      <Gauge probability={probability} />
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
