import { StyleSheet, View } from 'react-native';
import { localMonth, localYear } from '@/constants/time';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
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
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';
import {
  countRewardCardsByScarcity,
  getGameweekRewardsInPeriod,
  getRewardBars,
  getRewardTotals,
} from '@/utils/gamingStats';
import { GamingStatsGraphFooter } from './GamingStatsGraphFooter';
import { GamingStatsGraphSelector } from './GamingStatsGraphSelector';

/** Colors of a bar's segments: first cash, then the cards from the rarest to the most common scarcity. */
const SEGMENT_COLOR_REFS = [
  'tertiaryFixed',
  'graphicChartsUnique',
  'graphicChartsSuperRare',
  'graphicChartsRare',
  'graphicChartsLimited',
] as const;
const GRAPH_MARGINS = { left: 40, right: 20, top: 30, bottom: 40 };

/** Graph of the cash and cards that the manager has won over time. */
export const GamingStatsGraph = ({ graph }: { graph: GamingStatsRecord['rewards_graph'] }) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const formatPrice = useFormatPrice();
  const formatDate = useGetLocalizedDate();
  const currency = useAppSelector(selectMainCurrency);
  const period = useAppSelector(selectGamingStatsPeriod);
  const isValueNow = useAppSelector(selectGamingStatsIsValueNow);
  const { isMonthly } = period;
  const gameweekRewards = getGameweekRewardsInPeriod(graph, period);
  const bars = getRewardBars(gameweekRewards, currency, isValueNow, isMonthly);
  return (
    <View style={styles.column}>
      <ListSectionTitle label={t('gallery.stats.rewards')} />
      <SegmentedButton
        data={[
          { value: true, name: t('gallery.stats.monthly') },
          { value: false, name: t('gallery.stats.yearly') },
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
                const segmentValues = [cash, unique, superRare, rare, limited];
                return {
                  id: String(GwNumber),
                  lines: isMonthly
                    ? ['GW', `#${getDisplayedGameweekNumber(GwNumber)}`]
                    : [formatDate(EndDate, localMonth), formatDate(EndDate, localYear)],
                  parts: segmentValues,
                  text: formatPrice(
                    segmentValues.reduce((sum, segmentValue) => sum + segmentValue, 0),
                    currency,
                  ),
                };
              })}
              colorRefs={SEGMENT_COLOR_REFS}
              width={WIDTH_WITH_PADDING}
              height={220}
              margins={GRAPH_MARGINS}
            />
          )}
        </View>
        <GamingStatsGraphFooter counts={countRewardCardsByScarcity(gameweekRewards)} totals={getRewardTotals(bars)} />
      </ThemedView>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: SPACING.s },
  panel: { borderRadius: BORDER_RADIUS.large },
  body: { alignItems: 'center', height: 278, paddingTop: SPACING.s },
});
