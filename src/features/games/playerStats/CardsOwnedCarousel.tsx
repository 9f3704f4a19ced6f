import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { useT } from '@/hooks/useT';
import { FlashList } from '@/kit/lists/FlashList';
import { RequestResult } from '@/kit/lists/RequestResult';
import { Title } from '@/kit/text/Title';
import { useCardsOwned } from '@/store/players/playersApi';
import { selectSortedCardsOwned } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { SPACING } from '@/theme/sizes';

const CARD_HEIGHT = 114;
const CARD_WIDTH = Math.round(CARD_HEIGHT / CARD_WIDTH_TO_HEIGHT_RATIO);

/** Carousel with the player's cards that the user owns. Renders `null` if there are none. */
export const CardsOwnedCarousel = ({ playerId }: { playerId: string }) => {
  const t = useT();
  const request = useCardsOwned(playerId);
  const cards = useAppSelector((state) => selectSortedCardsOwned(state, playerId));
  if (request.isError) {
    return (
      <View style={styles.failure}>
        <Title role="heading" size="small" colorRef="onSurfaceVariant">
          {t('playerPage.ownCards')}
        </Title>
        <RequestResult small request={request} />
      </View>
    );
  }
  if (!cards?.length) return null;
  return (
    <View style={styles.block}>
      <Title role="heading" size="small" colorRef="onSurfaceVariant">
        {t('playerPage.cardsOwnedShort', { count: cards.length })}
      </Title>
      <View style={styles.list}>
        <FlashList
          horizontal
          data={cards}
          keyExtractor={({ card }, index) => `${card.TokenId ?? ''}${index}`}
          renderItem={({ item }) => <CardImage uri={item.card.PictureUrl} width={CARD_WIDTH} />}
          ItemSeparatorComponent={CardSeparator}
          bounces={false}
          showsHorizontalScrollIndicator={false}
        />
      </View>
    </View>
  );
};

const CardSeparator = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  block: { gap: SPACING.m },
  failure: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  list: { height: CARD_HEIGHT },
  gap: { width: SPACING.s },
});
