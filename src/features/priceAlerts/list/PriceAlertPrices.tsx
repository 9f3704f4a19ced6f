import { StyleSheet, View } from 'react-native';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useWrite } from '@/hooks/useWrite';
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

/** What such cards of the player cost now, and what they were worth at last. */
export const PriceAlertPrices = ({ playerId, scarcity }: PriceAlertPricesProps) => {
  const write = useWrite();
  const formatPrice = useFormatPrice();
  const [currency] = useGlobalCurrencies();
  const floor = useAppSelector((state) => selectPlayerFloorPrice(state, playerId, scarcity));
  const valuation = useAppSelector((state) => selectPlayerLastValuation(state, playerId, scarcity));
  const renderPrice = (title: TextKey, price: number) => (
    <View style={styles.price}>
      <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
        {write(title)}
      </Body>
      <Label>{displayPriceOrSingleDash(formatPrice(price, currency))}</Label>
    </View>
  );
  return (
    <View accessible style={styles.row}>
      {renderPrice('market.floor', floor)}
      <Divider height={24} />
      {renderPrice('notifications.priceAlerts.latestAverage', valuation)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: SPACING.m },
  price: { flexShrink: 1 },
});
