import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { displayPercentOrDashes } from '@/i18n/displayValues';
import { ProgressBar } from '@/kit/lists/ProgressBar';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { BASEBALL_COLOR_REF, BASKETBALL_COLOR_REF, FOOTBALL_COLOR_REF } from '@/theme/chartColors';
import { singleLine } from '@/theme/fonts';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { SPORTS_WITH_CARDS, type SportWithCards } from '@/utils/cardSplits';
import { getPercent, roundHalfAwayFromZero } from '@/utils/numbers';

const SPORT_LEGEND = {
  [Sports.VexaloFootball]: { name: 'FOOTBALL', colorRef: FOOTBALL_COLOR_REF },
  [Sports.VexaloBasketball]: { name: 'NBA', colorRef: BASKETBALL_COLOR_REF },
  [Sports.VexaloBaseball]: { name: 'MLB', colorRef: BASEBALL_COLOR_REF },
} as const;

/** Returns slices for an `OverviewGraph`, in the same colors as `SportBreakdown`. */
export const getSportSlices = (valuesBySport: Record<SportWithCards, number>) =>
  SPORTS_WITH_CARDS.map((sport) => ({ value: valuesBySport[sport], colorRef: SPORT_LEGEND[sport].colorRef }));

interface SportBreakdownProps {
  valuesBySport: Record<SportWithCards, number>;
  total: number;
  /** Formats the values. If omitted, percentages are shown instead. */
  formatValue?: (value: number) => string;
}

/** Shows how a total is split between the sports. If the total is 0, dashes are shown instead of percentages. */
export const SportBreakdown = ({ valuesBySport, total, formatValue }: SportBreakdownProps) => (
  <View style={styles.row}>
    {SPORTS_WITH_CARDS.map((sport) => (
      <View key={sport} collapsable={false} style={styles.sport}>
        <Label size="small" colorRef="onSurfaceVariant">
          {SPORT_LEGEND[sport].name}
        </Label>
        <Title size={formatValue ? 'small' : 'medium'} {...singleLine}>
          {formatValue
            ? formatValue(valuesBySport[sport])
            : displayPercentOrDashes(String(roundHalfAwayFromZero(getPercent(valuesBySport[sport], total))))}
        </Title>
        <ProgressBar
          progress={total ? valuesBySport[sport] / total : 0}
          lineHeight={6}
          lineWidth={(WIDTH_WITH_PADDING * 0.8) / 3}
          colorRef={SPORT_LEGEND[sport].colorRef}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
  sport: { alignItems: 'center', height: 55, justifyContent: 'space-between' },
});
