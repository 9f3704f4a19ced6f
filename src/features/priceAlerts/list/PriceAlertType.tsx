import { StyleSheet, View } from 'react-native';
import { PriceAlertTypes } from '@/constants/market';
import { PriceAlertTypeTag } from '@/features/priceAlerts/PriceAlertTypeTag';
import { getPriceAlertTypeLabel } from '@/i18n/priceAlertOptions';
import { Body } from '@/kit/text/Body';
import type { PriceAlertRecord } from '@/records/priceAlerts';
import { SPACING, WIDTH_WITH_PADDING } from '@/theme/sizes';

/** Describes an alert's condition and shows the price that triggers it. */
export const PriceAlertType = ({ priceAlert }: { priceAlert: PriceAlertRecord }) => {
  const { listingType, priceFilters } = priceAlert;
  if (listingType === PriceAlertTypes.Auction && !Object.keys(priceFilters).length) return null;
  return (
    <View style={styles.column}>
      <Body size="small" colorRef="onSurfaceVariant" style={styles.label}>
        {getPriceAlertTypeLabel(priceFilters, listingType)}
      </Body>
      <PriceAlertTypeTag priceAlert={priceAlert} />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: SPACING.xxs },
  label: { maxWidth: 0.37 * WIDTH_WITH_PADDING, textAlign: 'right' },
});
