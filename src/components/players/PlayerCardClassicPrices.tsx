import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { hasText } from '@/i18n/translate';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

interface PlayerCardClassicPricesProps {
  // Both prices as they are written, or `NO_PRICE`.
  floorPrice: string;
  average: string;
  /** How the average was found, such as "7d". */
  valuationOrigin?: string;
}

/** What a player's cards cost: the floor price beside the average. */
export const PlayerCardClassicPrices = ({ floorPrice, average, valuationOrigin }: PlayerCardClassicPricesProps) => {
  const translate = useTranslate();
  const originKey = `market.valuationsOrigin.${valuationOrigin}`;
  const price = (label: string, value: string) => (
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
      {price(translate('market.floorShort'), floorPrice)}
      <Divider height={16} />
      {price(hasText(originKey) ? translate(originKey) : '---', average)}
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
