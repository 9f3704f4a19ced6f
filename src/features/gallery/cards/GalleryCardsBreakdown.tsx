import { StyleSheet } from 'react-native';
import { OverviewGraph } from '@/features/gallery/OverviewGraph';
import { ScarcityCounts } from '@/features/gallery/ScarcityCounts';
import { getSportSlices, SportBreakdown } from '@/features/gallery/SportBreakdown';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useTranslate } from '@/hooks/useTranslate';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardsSplitRecord } from '@/records/gallery';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getValuesBySport, countByScarcity, countCards } from '@/utils/cardSplits';

/** The number of a manager's cards by scarcity, and their value by sport. */
export const GalleryCardsBreakdown = ({ split }: { split: readonly CardsSplitRecord[] }) => {
  const translate = useTranslate();
  const formatPrice = useFormatPrice();
  const [currency, secondaryCurrency] = useGlobalCurrencies();
  const cardCount = countCards(split);
  const valuesBySport = getValuesBySport(split, (sportSplit) => sportSplit[`total_${currency}`]);
  const totalValue = split.reduce((sum, sportSplit) => sum + (sportSplit[`total_${currency}`] ?? 0), 0);
  const secondaryTotalValue =
    secondaryCurrency && split.reduce((sum, sportSplit) => sum + (sportSplit[`total_${secondaryCurrency}`] ?? 0), 0);
  const hasSeveralSports = Object.values(valuesBySport).filter(Boolean).length > 1;
  return (
    <ThemedView style={styles.box}>
      <Title size="small" style={styles.title}>{`${cardCount} ${translate('card.card', { count: cardCount })}`}</Title>
      {cardCount > 0 && <ScarcityCounts counts={countByScarcity(split)} />}
      <Divider />
      {hasSeveralSports && (
        <OverviewGraph
          slices={getSportSlices(valuesBySport)}
          legend={formatPrice(totalValue, currency)}
          subLegend={secondaryCurrency ? formatPrice(secondaryTotalValue || 0, secondaryCurrency) : undefined}
        />
      )}
      <SportBreakdown valuesBySport={valuesBySport} total={totalValue} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.m, paddingVertical: SPACING.m },
  title: { textAlign: 'center' },
});
