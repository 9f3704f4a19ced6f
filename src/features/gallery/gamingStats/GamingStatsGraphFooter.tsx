import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { UPPERCASE_SCARCITIES_FOR_LIST_WITH_CUSTOM_SERIES as SCARCITIES } from '@/constants/scarcities';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectGamingStatsIsValueNow, setGamingStatsIsValueNow } from '@/store/gallery/gamingSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { singleLineCropped } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

/** Number of reward cards by scarcity, in the order of `SCARCITIES`. */
type RewardCardCounts = readonly number[];

/** Number of reward cards by scarcity. Also serves as the graph's legend, so it includes the color for cash. */
const CardsCount = ({ counts }: { counts: RewardCardCounts }) => {
  const translate = useTranslate();
  return (
    <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.counts}>
      {SCARCITIES.map((scarcity, index) => (
        <View
          key={scarcity}
          accessible
          role="img"
          aria-label={`${counts[index] ?? 0} ${translate(`scarcities.${scarcity}`)}`}
          style={styles.count}
        >
          <VexaloCardIcon small scarcity={scarcity} />
          <Label size="large" colorRef="onSurfaceVariant">
            {counts[index] ?? 0}
          </Label>
        </View>
      ))}
      <View style={styles.count}>
        <ThemedView backgroundColorRef="tertiaryFixed" style={styles.cash} />
        <Label size="large" colorRef="onSurfaceVariant">
          Cash
        </Label>
      </View>
    </ThemedView>
  );
};

interface GamingStatsGraphFooterProps {
  counts: RewardCardCounts;
  /** Total value of the won cards and of the cash, in the user's main currency. */
  totals: { cards: number; cash: number };
}

/** Totals of the rewards won in the selected period. */
export const GamingStatsGraphFooter = ({ counts, totals }: GamingStatsGraphFooterProps) => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const renderTotal = (title: string, amount: number) => (
    <View collapsable={false} style={styles.total}>
      <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
        {upperFirst(title)}
      </Body>
      <Label size="large" {...singleLineCropped}>
        {formatPrice(amount, currency)}
      </Label>
    </View>
  );
  return (
    <View style={styles.column}>
      <CardsCount counts={counts} />
      <View style={styles.totals}>
        {renderTotal(translate('gallery.stats.rewardsVal'), totals.cards)}
        {renderTotal(translate('gallery.stats.cashVal'), totals.cash)}
      </View>
      <Divider />
      <BottomSheetToggle
        title={t('gallery.stats.valueToggle')}
        valueSelector={selectGamingStatsIsValueNow}
        onToggle={(isValueNow) => dispatch(setGamingStatsIsValueNow(isValueNow))}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: SPACING.m, paddingBottom: SPACING.s },
  counts: {
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginHorizontal: SPACING.m,
    paddingVertical: SPACING.s,
  },
  count: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  cash: { borderRadius: BORDER_RADIUS.xxxs, height: 13, width: 10 },
  totals: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: SPACING.l },
  total: { flexShrink: 1, gap: SPACING.xxs },
});
