import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { useWrite } from '@/hooks/useWrite';
import { Answer } from '@/kit/lists/Answer';
import { FlashList } from '@/kit/lists/FlashList';
import { Title } from '@/kit/text/Title';
import { useCardsOwned } from '@/store/players/playersApi';
import { selectSortedCardsOwned } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { SPACING } from '@/theme/sizes';

const HEIGHT = 114;
const WIDTH = Math.round(HEIGHT / CARD_WIDTH_TO_HEIGHT_RATIO);

/** The manager's own cards of a player; nothing when there are none. */
export const CardsOwnedCarousel = ({ playerId }: { playerId: string }) => {
  const write = useWrite();
  const request = useCardsOwned(playerId);
  const cards = useAppSelector((state) => selectSortedCardsOwned(state, playerId));
  if (request.isError) {
    return (
      <View style={styles.failure}>
        <Title role="heading" size="small" colorRef="onSurfaceVariant">
          {write('playerPage.ownCards')}
        </Title>
        <Answer small to={request} />
      </View>
    );
  }
  if (!cards?.length) return null;
  return (
    <View style={styles.block}>
      <Title role="heading" size="small" colorRef="onSurfaceVariant">
        {write('playerPage.cardsOwnedShort', { count: cards.length })}
      </Title>
      <View style={styles.list}>
        <FlashList
          horizontal
          data={cards}
          keyExtractor={({ card }, place) => `${card.TokenId ?? ''}${place}`}
          renderItem={({ item }) => <CardImage uri={item.card.PictureUrl} width={WIDTH} />}
          ItemSeparatorComponent={Gap}
          bounces={false}
          showsHorizontalScrollIndicator={false}
        />
      </View>
    </View>
  );
};

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  block: { gap: SPACING.m },
  failure: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  list: { height: HEIGHT },
  gap: { width: SPACING.s },
});
