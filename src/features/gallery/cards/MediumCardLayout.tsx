import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { FavoritePlayerIndicator } from '@/components/players/FavoritePlayerIndicator';
import { PriceAlertIndicator } from '@/components/players/PriceAlertIndicator';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { getScarcityNameKey } from '@/i18n/scarcityNames';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { CardRecord } from '@/records/cards';
import type { PlayerRecord } from '@/records/players';
import { ICON_BUTTON_LENGTH, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { AdditionalData } from './AdditionalData';
import { MEDIUM_PLAYER_CARD_HEIGHT, MEDIUM_PLAYER_CARD_PADDING, MEDIUM_PLAYER_CARD_PICTURE_WIDTH } from './cardSizes';

interface MediumCardLayoutProps {
  card: CardRecord;
  /** If omitted, the price alert and favorite buttons are hidden. */
  playerId?: string;
  playerName: string;
  sport?: PlayerRecord['Sport'];
  // Title and value below the picture.
  additionalTitle: string;
  additionalValue?: string;
  /** Name and details of the card's player, next to the price alert and favorite buttons. */
  id: ReactNode;
  /** Content below `id`. */
  children: ReactNode;
}

/**
 * Layout of a card in a gallery list, with the picture on the left and the player's price alert and favorite buttons at
 * the top right.
 */
export const MediumCardLayout = ({
  card,
  playerId,
  playerName,
  sport,
  additionalTitle,
  additionalValue,
  id,
  children,
}: MediumCardLayoutProps) => {
  const t = useT();
  const push = useNavigationPush();
  return (
    <View style={styles.item}>
      <ThemedTouchableOpacity role="button" onPress={() => push('Card', { cardId: card.TokenId })} style={styles.card}>
        <View style={styles.left}>
          <SpokenLabel text={t(getScarcityNameKey(card.Scarcity))}>
            <CardImage uri={card.PictureUrl} width={MEDIUM_PLAYER_CARD_PICTURE_WIDTH} />
          </SpokenLabel>
          <AdditionalData title={additionalTitle} value={additionalValue} />
        </View>
        <View style={styles.right}>
          <View style={playerId ? styles.besideToggles : undefined}>{id}</View>
          {children}
        </View>
      </ThemedTouchableOpacity>
      {/* These buttons are outside the card's button, because screen readers on devices can't reach buttons inside it. */}
      {playerId && (
        <View style={styles.toggles}>
          <PriceAlertIndicator closed={['right']} playerId={playerId} playerName={playerName} />
          <FavoritePlayerIndicator closed={['left']} playerId={playerId} playerName={playerName} sport={sport} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  item: { marginHorizontal: MAIN_CONTAINER_PADDING },
  card: {
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    gap: SPACING.s,
    height: MEDIUM_PLAYER_CARD_HEIGHT,
    padding: MEDIUM_PLAYER_CARD_PADDING,
  },
  left: { justifyContent: 'space-between', width: MEDIUM_PLAYER_CARD_PICTURE_WIDTH },
  right: { flex: 1, justifyContent: 'space-between' },
  besideToggles: { paddingRight: 2 * ICON_BUTTON_LENGTH },
  toggles: { flexDirection: 'row', position: 'absolute', right: SPACING.xxs, top: SPACING.xs },
});
