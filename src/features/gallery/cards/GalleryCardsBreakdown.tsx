import { StyleSheet } from 'react-native';
import { OverviewGraph } from '@/features/gallery/OverviewGraph';
import { ScarcityCounts } from '@/features/gallery/ScarcityCounts';
import { getSportSlices, SportShares } from '@/features/gallery/SportShares';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useTranslate } from '@/hooks/useTranslate';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardsSplitRecord } from '@/records/gallery';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { bySport, countByScarcity, countCards } from '@/utils/cardSplits';

/** How many cards the manager has, and what they are worth in each sport. */
export const GalleryCardsBreakdown = ({ split }: { split: readonly CardsSplitRecord[] }) => {
  const translate = useTranslate();
  const formatPrice = useFormatPrice();
  const [currency, secondaryCurrency] = useGlobalCurrencies();
  const count = countCards(split);
  const worth = bySport(split, (one) => one[`total_${currency}`]);
  const total = split.reduce((sum, one) => sum + (one[`total_${currency}`] ?? 0), 0);
  const secondaryTotal =
    secondaryCurrency && split.reduce((sum, one) => sum + (one[`total_${secondaryCurrency}`] ?? 0), 0);
  const isShared = Object.values(worth).filter(Boolean).length > 1;
  return (
    <ThemedView style={styles.box}>
      <Title size="small" style={styles.title}>{`${count} ${translate('card.card', { count })}`}</Title>
      {count > 0 && <ScarcityCounts counts={countByScarcity(split)} />}
      <Divider />
      {isShared && (
        <OverviewGraph
          slices={getSportSlices(worth)}
          legend={formatPrice(total, currency)}
          subLegend={secondaryCurrency ? formatPrice(secondaryTotal || 0, secondaryCurrency) : undefined}
        />
      )}
      <SportShares figures={worth} total={total} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.m, paddingVertical: SPACING.m },
  title: { textAlign: 'center' },
});
