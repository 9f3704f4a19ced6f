import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { FavoritePlayerIndicator } from '@/components/players/FavoritePlayerIndicator';
import { PlayerScoreAverages } from '@/components/players/PlayerScoreAverages';
import { PriceAlertIndicator } from '@/components/players/PriceAlertIndicator';
import { Sports } from '@/constants/sports';
import { useGetBonus } from '@/hooks/useGetBonus';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { CardRecord } from '@/records/cards';
import type { Availability, PlayerRecord } from '@/records/players';
import { ICON_BUTTON_LENGTH } from '@/theme/buttonSizes';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { AdditionalData } from './AdditionalData';
import {
  MEDIUM_PLAYER_CARD_HEIGHT,
  MEDIUM_PLAYER_CARD_LAST_LINE_HEIGHT,
  MEDIUM_PLAYER_CARD_PADDING,
  MEDIUM_PLAYER_CARD_PICTURE_WIDTH,
} from './cardSizes';
import { MediumCardPlayerId } from './MediumCardPlayerId';
import { NextGameweekGame } from './NextGameweekGame';
import { PlayerCardRecentPrices } from './PlayerCardRecentPrices';

export interface MediumPlayerCardProps {
  card: CardRecord;
  player: PlayerRecord;
  playerAvailability?: Availability | null;
  // Averages over the short and the long window, and the games in these
  avg5: number;
  avg20: number;
  l5: number;
  l20: number;
  // Prices as they are written, or `NO_PRICE`
  recentAverage: string;
  floor: string;
  additionalTitle: string;
  additionalValue?: string;
}

/** One of the manager's cards, with its player's form and its price. */
export const MediumPlayerCard = ({ card, player, ...rest }: MediumPlayerCardProps) => {
  'use memo';
  const getBonus = useGetBonus();
  const push = useNavigationPush();
  const { PlayerId: playerId, DisplayName: name = '' } = player;
  return (
    <View style={styles.item}>
      <ThemedTouchableOpacity
        role="button"
        aria-label={name}
        onPress={() => push('Card', { cardId: card.TokenId })}
        style={styles.card}
      >
        <View style={styles.left}>
          <CardImage uri={card.PictureUrl} width={MEDIUM_PLAYER_CARD_PICTURE_WIDTH} />
          <AdditionalData title={rest.additionalTitle} value={rest.additionalValue} />
        </View>
        <View style={styles.right}>
          <View style={styles.id}>
            <MediumCardPlayerId
              name={name}
              bonus={getBonus(String(card.Power ?? 0))}
              playerAvailability={rest.playerAvailability}
              position={card.Position || player.Position}
              playingStatus={player.PlayingStatus}
            />
          </View>
          <View style={styles.form}>
            <View style={styles.averages}>
              <PlayerScoreAverages
                include40={false}
                sport={player.Sport || Sports.VexaloFootball}
                averages={{
                  average5: rest.avg5,
                  average20: rest.avg20,
                  gamesPlayedLast5: rest.l5,
                  gamesPlayedLast20: rest.l20,
                }}
              />
            </View>
            <NextGameweekGame player={player} />
          </View>
          <PlayerCardRecentPrices average={rest.recentAverage} bestMarketPrice={rest.floor} />
        </View>
      </ThemedTouchableOpacity>
      {/* Beside the card, not in it: their presses don't open it. */}
      <View style={styles.toggles}>
        <PriceAlertIndicator playerId={playerId} playerName={name} />
        <FavoritePlayerIndicator playerId={playerId} playerName={name} />
      </View>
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
  id: { paddingRight: 2 * ICON_BUTTON_LENGTH },
  form: { alignItems: 'center', flexDirection: 'row', height: 180 - 2 * MEDIUM_PLAYER_CARD_LAST_LINE_HEIGHT - 40 },
  averages: { alignItems: 'center', flex: 1 },
  toggles: { flexDirection: 'row', position: 'absolute', right: SPACING.xxs, top: SPACING.xs },
});
