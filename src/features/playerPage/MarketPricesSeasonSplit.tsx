import { StyleSheet, View } from 'react-native';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useT } from '@/hooks/useT';
import { displayPriceOrDashes, displayPriceOrNoSale } from '@/i18n/displayValues';
import { getTradingAverageLegend } from '@/i18n/getTradingAverageLegend';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { type PriceWithOrigin } from '@/records/prices';
import { singleLine } from '@/theme/fonts';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getPriceInCurrency } from '@/utils/priceRecords';
import { upperFirst } from '@/utils/upperFirst';

interface MarketPricesSeasonSplitProps {
  /** `false` for classic cards. */
  isInSeason: boolean;
  scarcity: string;
  supply: number;
  /** Floor price in each currency. */
  marketPrices?: PriceWithOrigin;
  /** Recent average price in each currency. `origin` says what it is based on. */
  valuation?: PriceWithOrigin;
}

/** Prices and supply of a player's in-season or classic cards. */
export const MarketPricesSeasonSplit = ({
  isInSeason,
  scarcity,
  supply,
  marketPrices,
  valuation,
}: MarketPricesSeasonSplitProps) => {
  const t = useT();
  const formatPrice = useFormatPrice();
  const [currency] = useGlobalCurrencies();
  const formatSeasonPrice = (values?: PriceWithOrigin) => formatPrice(getPriceInCurrency(currency, values), currency);
  const accentColorRef = isInSeason ? getScarcityColorRef(scarcity) : undefined;
  const renderCaption = (key: 'floorPrice' | 'lastSalesAverageShort') => (
    <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
      {t(`market.seasonSplit.${key}`)}
    </Label>
  );
  return (
    <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.box}>
      <View style={styles.cards}>
        <Label size="large" colorRef={accentColorRef ?? 'onSurfaceVariant'} numberOfLines={2}>
          {t(`market.seasonSplit.${isInSeason ? 'newSeasonCards' : 'classicCards'}`)}
        </Label>
        <Label colorRef={accentColorRef ?? 'onSurfaceVariant'}>{`x${supply}`}</Label>
      </View>
      {renderCaption('floorPrice')}
      <Label size="large" colorRef={accentColorRef ?? 'onSurface'} {...singleLine}>
        {upperFirst(displayPriceOrNoSale(formatSeasonPrice(marketPrices)))}
      </Label>
      {renderCaption('lastSalesAverageShort')}
      <View style={styles.average}>
        <Label size="large">{displayPriceOrDashes(formatSeasonPrice(valuation))}</Label>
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
  // Keeps the prices of in-season and classic cards aligned if only one title wraps.
  cards: { flexGrow: 1, gap: SPACING.xxs },
  average: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  legend: { flexShrink: 1 },
});
