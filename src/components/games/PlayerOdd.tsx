import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { CleanSheetOdds, Concede3GoalsOdds, Score3GoalsOdds } from './OddsCircularProgress';

const ODDS_GAUGES = { cs: CleanSheetOdds, gs: Score3GoalsOdds, ga: Concede3GoalsOdds };

interface PlayerOddProps {
  /** `cs` is a clean sheet, `gs` three or more goals scored, `ga` three or more goals conceded. */
  odd: keyof typeof ODDS_GAUGES;
  /** In percent. */
  probability?: number;
}

/** A titled gauge with the probability of a clean sheet or of many goals in a game. */
export const PlayerOdd = ({ odd, probability }: PlayerOddProps) => {
  const translate = useTranslate();
  const Gauge = ODDS_GAUGES[odd];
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
