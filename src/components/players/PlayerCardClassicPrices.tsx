import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { isTextKey } from '@/i18n/translate';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

interface PlayerCardClassicPricesProps {
  // The formatted prices, or `NO_PRICE` if there is none.
  floorPrice: string;
  average: string;
  /** How the average was determined, such as "7d" for the last 7 days. */
  valuationOrigin?: string;
}

/** The floor price and the average price of a player's cards. */
export const PlayerCardClassicPrices = ({ floorPrice, average, valuationOrigin }: PlayerCardClassicPricesProps) => {
  const translate = useTranslate();
  const originKey = `market.valuationsOrigin.${valuationOrigin}`;
  const renderPrice = (label: string, value: string) => (
    <View collapsable={false} style={styles.column}>
      <Label size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
        {upperFirst(label)}
      </Label>
      <Label colorRef="onSurfaceVariant" {...singleLine}>
        {displayPriceOrDashes(value)}
      </Label>
    </View>
  );
  return (
    <View style={styles.row}>
      {renderPrice(translate('market.floorShort'), floorPrice)}
      <Divider height={16} />
      {renderPrice(isTextKey(originKey) ? translate(originKey) : '---', average)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'flex-end', flex: 1, flexDirection: 'row', height: '100%', paddingVertical: SPACING.s },
  column: {
    alignItems: 'center',
    flex: 1,
    height: '100%',
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.xxxs,
  },
});
