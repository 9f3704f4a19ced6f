import { StyleSheet } from 'react-native';
import type { Currencies } from '@/constants/currencies';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { TagContainer } from '@/kit/buttons/TagContainer';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { getScarcityContainerDimColorRef, getScarcityOnDimContainerColorRef } from '@/theme/scarcityColors';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';

export interface PriceAlertTagProps {
  scarcity: string;
  price?: number;
  currency: Currencies;
  /** Required discount on the market price, in percent. */
  threshold?: number;
  /** Whether the price follows the market. Not needed with a `threshold`. */
  dynamic?: boolean;
}

/** The price that triggers an alert, in the colors of the card's scarcity. */
export const PriceAlertTag = ({ scarcity, price, currency, threshold, dynamic = false }: PriceAlertTagProps) => {
  const formatPrice = useFormatPrice();
  const colorRef = getScarcityOnDimContainerColorRef(scarcity);
  return (
    <TagContainer backgroundColorRef={getScarcityContainerDimColorRef(scarcity)}>
      {(dynamic || threshold !== undefined) && (
        <>
          <Icon name="VitalSigns" colorRef={colorRef} width={SMALL_ICON_WIDTH} />
          {threshold !== undefined && <Label colorRef={colorRef}>{`-${threshold}%`}</Label>}
          <Divider colorRef={colorRef} height="100%" style={styles.separator} />
        </>
      )}
      <Label colorRef={colorRef}>{displayPriceOrDashes(formatPrice(price, currency))}</Label>
    </TagContainer>
  );
};

const styles = StyleSheet.create({
  separator: { opacity: 0.3 },
});
