import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { useFormatEthPrice } from '@/hooks/useFormatEthPrice';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { FlatList } from '@/kit/lists/FlatList';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { TraderRecord, OfferedCardRecord, TransactionValuesRecord } from '@/records/cards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { singleLineCropped } from '@/theme/fonts';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import {
  isVerySmallDevice,
  MAIN_CONTAINER_PADDING,
  WIDTH_WITH_DOUBLE_PADDING,
  WIDTH_WITH_PADDING,
  BORDER_RADIUS,
  SPACING,
} from '@/theme/sizes';
import { getItemLayoutFixedLength } from '@/utils/getItemLayoutFixedLength';
import { upperFirst } from '@/utils/upperFirst';

interface PrivateOfferDetailsProps {
  manager?: TraderRecord;
  players: readonly OfferedCardRecord[];
  totalOffer?: TransactionValuesRecord;
}

const MAX_CARDS_WITHOUT_SCROLLING = isVerySmallDevice ? 2 : 3;

/** The cards and money that a manager gives in a trade, with their value on the day of the trade. */
export const PrivateOfferDetails = ({ manager, players, totalOffer }: PrivateOfferDetailsProps) => {
  const translate = useTranslate();
  const formatPrice = useFormatPrice();
  const formatEthPrice = useFormatEthPrice();
  const currency = useAppSelector(selectMainCurrency);
  const { eth = 0, valuation_history: valuation } = totalOffer?.value_eth ?? {};
  const amounts = [
    !!eth && [translate('market.ethSent'), formatEthPrice(eth)],
    eth !== valuation && [
      translate('market.totalOffer'),
      formatPrice(totalOffer?.[`value_${currency}`].valuation_history, currency),
    ],
  ].filter((amount) => !!amount);
  const [firstCard] = players;
  const isScrollable = players.length > MAX_CARDS_WITHOUT_SCROLLING;
  return (
    <ThemedView style={styles.tile}>
      <View style={styles.line}>
        <View style={styles.manager}>
          <Label size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
            {manager?.TeamName}
          </Label>
          <Label {...singleLineCropped}>{manager?.Nickname}</Label>
        </View>
        {amounts.map(([label = '', price = '']) => (
          <View key={label} style={styles.amount}>
            <Label size="small" colorRef="onSurfaceVariant">
              {upperFirst(label)}
            </Label>
            <Label>{displayPriceOrDashes(price)}</Label>
          </View>
        ))}
      </View>
      {firstCard && <Divider style={styles.edgeToEdge} />}
      {players.length === 1 && <CardImage uri={firstCard?.card.PictureUrl} width={120} />}
      {players.length > 1 && (
        <FlatList
          horizontal
          data={players}
          keyExtractor={({ player }, index) => `${player?.PlayerId}${index}`}
          renderItem={({ item }) => <PrivateOfferCardExchanged item={item} />}
          getItemLayout={getItemLayoutFixedLength(OFFER_CARDS_FULL_WIDTH)}
          scrollEnabled={isScrollable}
          bounces={false}
          showsHorizontalScrollIndicator={false}
          style={styles.cards}
          contentContainerStyle={[styles.strip, !isScrollable && styles.centered]}
        />
      )}
    </ThemedView>
  );
};

const MULTIPLE_OFFER_CARDS_WIDTH = 90;
const OFFER_CARDS_SEPARATOR_WIDTH = SPACING.s;
const OFFER_CARDS_FULL_WIDTH = MULTIPLE_OFFER_CARDS_WIDTH + OFFER_CARDS_SEPARATOR_WIDTH;

const PrivateOfferCardExchanged = ({ item }: { item: OfferedCardRecord }) => (
  <CardImage uri={item.card.PictureUrl} width={MULTIPLE_OFFER_CARDS_WIDTH} />
);

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    gap: SPACING.m,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    padding: SPACING.m,
  },
  line: { flexDirection: 'row', gap: SPACING.m, width: '100%' },
  manager: { flex: 1, gap: SPACING.xxs },
  amount: { alignItems: 'flex-end', gap: SPACING.xxs },
  edgeToEdge: { width: WIDTH_WITH_PADDING },
  cards: {
    flexGrow: 0,
    height: Math.round(MULTIPLE_OFFER_CARDS_WIDTH * CARD_WIDTH_TO_HEIGHT_RATIO),
    width: WIDTH_WITH_DOUBLE_PADDING,
  },
  strip: { gap: OFFER_CARDS_SEPARATOR_WIDTH },
  centered: { flexGrow: 1, justifyContent: 'center' },
});
