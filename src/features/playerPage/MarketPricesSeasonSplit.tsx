import { StyleSheet, View } from 'react-native';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useWrite } from '@/hooks/useWrite';
import { displayPriceOrDashes, displayPriceOrNoSale } from '@/i18n/displayValues';
import { getTradingAverageLegend } from '@/i18n/getTradingAverageLegend';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { type SeasonPrice } from '@/records/prices';
import { singleLine } from '@/theme/fonts';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getPriceOfValues } from '@/utils/priceRecords';
import { upperFirst } from '@/utils/upperFirst';

interface MarketPricesSeasonSplitProps {
  /** Else the classic cards. */
  isInSeason: boolean;
  scarcity: string;
  supply: number;
  /** The floor price. */
  marketPrices?: SeasonPrice;
  /** The average of the last sales. */
  valuation?: SeasonPrice;
}

/** What the new or the classic cards of a player cost, and how many there are. */
export const MarketPricesSeasonSplit = ({
  isInSeason,
  scarcity,
  supply,
  marketPrices,
  valuation,
}: MarketPricesSeasonSplitProps) => {
  const write = useWrite();
  const formatPrice = useFormatPrice();
  const [currency] = useGlobalCurrencies();
  const price = (values?: SeasonPrice) => formatPrice(getPriceOfValues(currency, values), currency);
  const accent = isInSeason ? getScarcityColorRef(scarcity) : undefined;
  const caption = (key: 'floorPrice' | 'lastSalesAverageShort') => (
    <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
      {write(`market.seasonSplit.${key}`)}
    </Label>
  );
  return (
    <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.box}>
      <View style={styles.cards}>
        <Label size="large" colorRef={accent ?? 'onSurfaceVariant'} numberOfLines={2}>
          {write(`market.seasonSplit.${isInSeason ? 'newSeasonCards' : 'classicCards'}`)}
        </Label>
        <Label colorRef={accent ?? 'onSurfaceVariant'}>{`x${supply}`}</Label>
      </View>
      {caption('floorPrice')}
      <Label size="large" colorRef={accent ?? 'onSurface'} {...singleLine}>
        {upperFirst(displayPriceOrNoSale(price(marketPrices)))}
      </Label>
      {caption('lastSalesAverageShort')}
      <View style={styles.average}>
        <Label size="large">{displayPriceOrDashes(price(valuation))}</Label>
        {!!valuation?.origin && (
          <Label size="small" colorRef="onSurfaceVariant" style={styles.legend} {...singleLine}>
            {`(${getTradingAverageLegend(valuation.origin)})`}
          </Label>
        )}
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.small, flex: 1, gap: SPACING.s, padding: SPACING.m },
  // The prices stand side by side, though one title takes two lines.
  cards: { flexGrow: 1, gap: SPACING.xxs },
  average: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  legend: { flexShrink: 1 },
});
