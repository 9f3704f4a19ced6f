import { StyleSheet, View } from 'react-native';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useT } from '@/hooks/useT';
import { displayPriceOrSingleDash } from '@/i18n/displayValues';
import type { TextKey } from '@/i18n/translate';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { selectPlayerFloorPrice, selectPlayerLastValuation } from '@/store/priceAlerts/selectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';

interface PriceAlertPricesProps {
  playerId: string;
  scarcity: TradableUppercaseScarcities;
}

/** Floor price and latest valuation of the player's cards in the alert's scarcity. */
export const PriceAlertPrices = ({ playerId, scarcity }: PriceAlertPricesProps) => {
  const t = useT();
  const formatPrice = useFormatPrice();
  const [currency] = useGlobalCurrencies();
  const floorPrice = useAppSelector((state) => selectPlayerFloorPrice(state, playerId, scarcity));
  const valuation = useAppSelector((state) => selectPlayerLastValuation(state, playerId, scarcity));
  const renderPrice = (titleKey: TextKey, price: number) => (
    <View style={styles.price}>
      <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
        {t(titleKey)}
      </Body>
      <Label>{displayPriceOrSingleDash(formatPrice(price, currency))}</Label>
    </View>
  );
  return (
    <View accessible style={styles.row}>
      {renderPrice('market.floor', floorPrice)}
      <Divider height={24} />
      {renderPrice('notifications.priceAlerts.latestAverage', valuation)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: SPACING.m },
  price: { flexShrink: 1 },
});
