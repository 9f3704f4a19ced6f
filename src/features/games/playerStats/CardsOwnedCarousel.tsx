import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { useWrite } from '@/hooks/useWrite';
import { FlashList } from '@/kit/lists/FlashList';
import { Title } from '@/kit/text/Title';
import { getCardsOwned } from '@/store/players/operations';
import { selectSortedCardsOwned } from '@/store/players/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { SPACING } from '@/theme/sizes';

const HEIGHT = 114;
const WIDTH = Math.round(HEIGHT / CARD_WIDTH_TO_HEIGHT_RATIO);

/** The manager's own cards of a player; nothing when there are none. */
export const CardsOwnedCarousel = ({ playerId }: { playerId: string }) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const cards = useAppSelector((state) => selectSortedCardsOwned(state, playerId));
  const isKnown = !!cards;
  useEffect(() => {
    if (!isKnown && playerId) void dispatch(getCardsOwned({ playerId }));
  }, [dispatch, isKnown, playerId]);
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
  list: { height: HEIGHT },
  gap: { width: SPACING.s },
});
