import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { BORDER_RADIUS } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { MEDIUM_PLAYER_CARD_LAST_LINE_HEIGHT } from './cardSizes';

interface PlayerCardRecentPricesProps {
  // As they are written, or `NO_PRICE`
  average: string;
  floorPrice: string;
}

/** What such cards went for lately, and for what one can be had. */
export const PlayerCardRecentPrices = ({ average, floorPrice }: PlayerCardRecentPricesProps) => {
  const translate = useTranslate();
  const price = (title: string, value: string) => (
    <View style={styles.column}>
      <Label size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
        {upperFirst(title)}
      </Label>
      <Label size="large" {...singleLine}>
        {displayPriceOrDashes(value)}
      </Label>
    </View>
  );
  return (
    <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.row}>
      {price(translate('market.recentAverage'), average)}
      {price(translate('market.floor'), floorPrice)}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  row: {
    borderRadius: BORDER_RADIUS['extra-small'],
    flexDirection: 'row',
    height: MEDIUM_PLAYER_CARD_LAST_LINE_HEIGHT,
  },
  column: { alignItems: 'center', flex: 1, justifyContent: 'center' },
});
