import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { getScarcityNameKey } from '@/i18n/scarcityNames';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { GalleryCardRecord } from '@/records/gallery';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { layout, MAIN_CONTAINER_PADDING, ACTIVE_OPACITIES, SPACING } from '@/theme/sizes';
import { getSerialNumberText } from '@/utils/scarcities';

const CARD_GAP = SPACING.s;

interface GalleryCardLineProps {
  galleryCards: readonly GalleryCardRecord[];
  /** Number of cards in a full row. */
  cardsPerRow: number;
}

/** A row of the card grid, which only shows the cards' pictures. */
export const GalleryCardLine = ({ galleryCards, cardsPerRow }: GalleryCardLineProps) => {
  const t = useT();
  const push = useNavigationPush();
  const cardWidth = Math.floor(
    (layout.width - CARD_GAP * (cardsPerRow - 1) - 2 * MAIN_CONTAINER_PADDING) / cardsPerRow,
  );
  return (
    <View style={[styles.line, { height: Math.floor(cardWidth * CARD_WIDTH_TO_HEIGHT_RATIO) }]}>
      {galleryCards.map(({ card, player }) => (
        <ThemedTouchableOpacity
          key={card.TokenId}
          role="button"
          aria-label={[
            player.DisplayName,
            t(getScarcityNameKey(card.Scarcity)),
            getSerialNumberText(card, player.Sport || undefined),
            card.Season,
          ]
            .filter(Boolean)
            .join(', ')}
          activeOpacity={ACTIVE_OPACITIES.light}
          backgroundColorRef="transparent"
          onPress={() => push('Card', { cardId: card.TokenId })}
          style={{ width: cardWidth }}
        >
          <CardImage uri={card.PictureUrl} width={cardWidth} />
        </ThemedTouchableOpacity>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: CARD_GAP, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
