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
  // Formatted prices, or `NO_PRICE`.
  average: string;
  floorPrice: string;
}

/** Recent average price and floor price of a card. */
export const PlayerCardRecentPrices = ({ average, floorPrice }: PlayerCardRecentPricesProps) => {
  const translate = useTranslate();
  const renderPrice = (title: string, value: string) => (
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
      {renderPrice(translate('market.recentAverage'), average)}
      {renderPrice(translate('market.floor'), floorPrice)}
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
