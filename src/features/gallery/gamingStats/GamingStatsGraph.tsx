import { StyleSheet, View } from 'react-native';
import { localMonth, localYear } from '@/constants/time';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useWrite } from '@/hooks/useWrite';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { StackedBarGraph } from '@/kit/graphs/StackedBarGraph';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { GamingStatsRecord } from '@/records/gamingStats';
import {
  selectGamingStatsIsValueNow,
  selectGamingStatsPeriod,
  setGamingStatsPeriod,
} from '@/store/gallery/gamingSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getShownGameweekNumber } from '@/utils/gameweekNumber';
import { countRewardCards, getEntriesOfPeriod, getRewardBars, getRewardTotals } from '@/utils/gamingStats';
import { GamingStatsGraphFooter } from './GamingStatsGraphFooter';
import { GamingStatsGraphSelector } from './GamingStatsGraphSelector';

/** Of cash, then of the cards from the rarest to the most frequent. */
const COLORS = [
  'tertiaryFixed',
  'graphicChartsUnique',
  'graphicChartsSuperRare',
  'graphicChartsRare',
  'graphicChartsLimited',
] as const;
const ROOM = { left: 40, right: 20, top: 30, bottom: 40 };

/** What the manager has won over time, in cash and in cards. */
export const GamingStatsGraph = ({ graph }: { graph: GamingStatsRecord['rewards_graph'] }) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const formatPrice = useFormatPrice();
  const getDate = useGetLocalizedDate();
  const currency = useAppSelector(selectMainCurrency);
  const period = useAppSelector(selectGamingStatsPeriod);
  const isValueNow = useAppSelector(selectGamingStatsIsValueNow);
  const { isMonthly } = period;
  const entries = getEntriesOfPeriod(graph, period);
  const bars = getRewardBars(entries, currency, isValueNow, isMonthly);
  return (
    <View style={styles.column}>
      <ListSectionTitle label={write('gallery.stats.rewards')} />
      <SegmentedButton
        data={[
          { value: true, name: write('gallery.stats.monthly') },
          { value: false, name: write('gallery.stats.yearly') },
        ]}
        selectedItem={isMonthly}
        onPressItem={(value) => dispatch(setGamingStatsPeriod({ isMonthly: value }))}
      />
      <ThemedView style={styles.panel}>
        <View style={styles.body}>
          <GamingStatsGraphSelector />
          {bars.length > 0 && (
            <StackedBarGraph
              bars={bars.map(({ gameweek: { GwNumber, EndDate }, parts }) => {
                const { cash, unique, super_rare: superRare, rare, limited } = parts;
                const all = [cash, unique, superRare, rare, limited];
                return {
                  id: String(GwNumber),
                  lines: isMonthly
                    ? ['GW', `#${getShownGameweekNumber(GwNumber)}`]
                    : [getDate(EndDate, localMonth), getDate(EndDate, localYear)],
                  parts: all,
                  text: formatPrice(
                    all.reduce((sum, part) => sum + part, 0),
                    currency,
                  ),
                };
              })}
              colorRefs={COLORS}
              width={WIDTH_WITH_PADDING}
              height={220}
              room={ROOM}
            />
          )}
        </View>
        <GamingStatsGraphFooter counts={countRewardCards(entries)} totals={getRewardTotals(bars)} />
      </ThemedView>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: SPACING.s },
  panel: { borderRadius: BORDER_RADIUS.large },
  body: { alignItems: 'center', height: 278, paddingTop: SPACING.s },
});
