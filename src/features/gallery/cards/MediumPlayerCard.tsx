import { StyleSheet, View } from 'react-native';
import { PlayerScoreAverages } from '@/components/players/PlayerScoreAverages';
import { Sports } from '@/constants/sports';
import { useGetBonus } from '@/hooks/useGetBonus';
import type { CardRecord } from '@/records/cards';
import type { PlayerAvailabilityRecord, PlayerRecord } from '@/records/players';
import { MEDIUM_PLAYER_CARD_LAST_LINE_HEIGHT } from './cardSizes';
import { MediumCardLayout } from './MediumCardLayout';
import { MediumCardPlayerId } from './MediumCardPlayerId';
import { NextGameweekGame } from './NextGameweekGame';
import { PlayerCardRecentPrices } from './PlayerCardRecentPrices';

export interface MediumPlayerCardProps {
  card: CardRecord;
  player: PlayerRecord;
  playerAvailability?: PlayerAvailabilityRecord | null;
  // Stats of the player's last games, as described in `GalleryCardRecord`.
  avg5: number;
  avg20: number;
  l5: number;
  l20: number;
  // Formatted prices, or `NO_PRICE`.
  recentAverage: string;
  floor: string;
  additionalTitle: string;
  additionalValue?: string;
}

/** One of a manager's cards, with its prices and the player's average scores. */
export const MediumPlayerCard = ({ card, player, ...rest }: MediumPlayerCardProps) => {
  const getBonus = useGetBonus();
  const { PlayerId: playerId, DisplayName: name = '' } = player;
  return (
    <MediumCardLayout
      card={card}
      playerId={playerId}
      playerName={name}
      sport={player.Sport}
      additionalTitle={rest.additionalTitle}
      additionalValue={rest.additionalValue}
      id={
        <MediumCardPlayerId
          name={name}
          bonus={getBonus(String(card.Power ?? 0))}
          playerAvailability={rest.playerAvailability}
          position={card.Position || player.Position}
          playingStatus={player.PlayingStatus}
        />
      }
    >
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
      <PlayerCardRecentPrices average={rest.recentAverage} floorPrice={rest.floor} />
    </MediumCardLayout>
  );
};

const styles = StyleSheet.create({
  form: { alignItems: 'center', flexDirection: 'row', height: 180 - 2 * MEDIUM_PLAYER_CARD_LAST_LINE_HEIGHT - 40 },
  averages: { alignItems: 'center', flex: 1 },
});
