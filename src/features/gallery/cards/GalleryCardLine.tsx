import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { getScarcityNameKey } from '@/i18n/scarcityNames';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { GalleryCardRecord } from '@/records/gallery';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { layout, MAIN_CONTAINER_PADDING, ACTIVE_OPACITIES, SPACING } from '@/theme/sizes';
import { getSerialText } from '@/utils/scarcities';

const GAP = SPACING.s;

interface GalleryCardLineProps {
  entries: readonly GalleryCardRecord[];
  /** How many cards a full line has. */
  cardsByLine: number;
}

/** A line of the grid: the pictures of some cards. */
export const GalleryCardLine = ({ entries, cardsByLine }: GalleryCardLineProps) => {
  const write = useWrite();
  const push = useNavigationPush();
  const width = Math.floor((layout.width - GAP * (cardsByLine - 1) - 2 * MAIN_CONTAINER_PADDING) / cardsByLine);
  return (
    <View style={[styles.line, { height: Math.floor(width * CARD_WIDTH_TO_HEIGHT_RATIO) }]}>
      {entries.map(({ card, player }) => (
        <ThemedTouchableOpacity
          key={card.TokenId}
          role="button"
          aria-label={[
            player.DisplayName,
            write(getScarcityNameKey(card.Scarcity)),
            getSerialText(card, player.Sport || undefined),
            card.Season,
          ]
            .filter(Boolean)
            .join(', ')}
          activeOpacity={ACTIVE_OPACITIES.light}
          backgroundColorRef="transparent"
          onPress={() => push('Card', { cardId: card.TokenId })}
          style={{ width }}
        >
          <CardImage uri={card.PictureUrl} width={width} />
        </ThemedTouchableOpacity>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: GAP, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
