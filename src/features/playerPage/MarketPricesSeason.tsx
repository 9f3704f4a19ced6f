import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { CardSeasonTypes } from '@/constants/cards';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardPricesAndSupply } from '@/records/prices';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { capitalize } from '@/utils/texts';
import { MarketPricesSeasonSplit } from './MarketPricesSeasonSplit';

export interface MarketPricesSeasonProps {
  /** Prices by season type. `undefined` if there are no cards of this scarcity. */
  data?: Partial<Record<CardSeasonTypes, CardPricesAndSupply | null>>;
  scarcity: string;
}

/** Prices of a player's cards of one scarcity, with in-season and classic cards side by side. */
export const MarketPricesSeason = ({ data, scarcity }: MarketPricesSeasonProps) => {
  if (!data) return null;
  const renderSeasonPrices = (seasonType: CardSeasonTypes) => {
    const { supply = 0, bestMarketPrice, valuation } = data[seasonType] ?? {};
    return (
      <MarketPricesSeasonSplit
        isInSeason={seasonType === CardSeasonTypes.InSeason}
        scarcity={scarcity}
        supply={supply}
        marketPrices={bestMarketPrice}
        valuation={valuation}
      />
    );
  };
  return (
    <ThemedView style={styles.block}>
      <View style={styles.title}>
        <VexaloCardIcon scarcity={scarcity} />
        <Label size="large" colorRef="onSurfaceVariant">
          {`${capitalize(scarcity)} · x${data[CardSeasonTypes.All]?.supply ?? 0}`}
        </Label>
      </View>
      <View style={styles.splits}>
        {renderSeasonPrices(CardSeasonTypes.InSeason)}
        {renderSeasonPrices(CardSeasonTypes.Classic)}
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  block: { borderRadius: BORDER_RADIUS.large, gap: SPACING.m, padding: SPACING.m, width: WIDTH_WITH_PADDING },
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  splits: { flexDirection: 'row', gap: SPACING.m },
});
