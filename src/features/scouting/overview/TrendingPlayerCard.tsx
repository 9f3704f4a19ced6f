import { StyleSheet } from 'react-native';
import { PlayerScoresWithPosition } from '@/components/players/PlayerScoresWithPosition';
import { PlayerStatsCardHeader } from '@/components/players/PlayerStatsCardHeader';
import { Sports } from '@/constants/sports';
import { TRENDING_BASKETBALL_PLAYER_CARD_HEIGHT, TRENDING_PLAYER_CARD_HEIGHT } from '@/features/scouting/scoutingSizes';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { TrendingPlayerRecord } from '@/records/scouting';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, BORDER_RADIUS } from '@/theme/sizes';

/** Returns the card's minimum height. The card gets taller if the name needs two lines. */
const getMinCardHeight = ({ player }: TrendingPlayerRecord) =>
  player.Sport === Sports.VexaloBasketball ? TRENDING_BASKETBALL_PLAYER_CARD_HEIGHT : TRENDING_PLAYER_CARD_HEIGHT;

interface TrendingPlayerCardProps {
  trendingPlayer: TrendingPlayerRecord;
  disabled?: boolean;
}

/** A trending player with their club and average scores. */
export const TrendingPlayerCard = ({ trendingPlayer, disabled }: TrendingPlayerCardProps) => {
  const push = useNavigationPush();
  const { player, team, scores, availability_status } = trendingPlayer;
  return (
    <ThemedTouchableOpacity
      role="button"
      disabled={disabled}
      onPress={() => push('SelectedPlayer', { id: player.PlayerId })}
      style={[styles.card, { minHeight: getMinCardHeight(trendingPlayer) }]}
    >
      <PlayerStatsCardHeader
        name={player.DisplayName ?? ''}
        playerPictureUrl={player.SquaredPictureUrl}
        age={player.Age}
        country={player.Country}
        teamName={team?.ClubName}
        teamPictureUrl={team?.PictureUrl}
        league={team?.League}
      />
      <PlayerScoresWithPosition
        averages={scores}
        availabilityStatus={availability_status}
        position={player.Position}
        positionShortNames={null}
        sport={player.Sport || Sports.VexaloFootball}
      />
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    alignSelf: 'flex-start', // prevents the carousel from stretching the card to the height of the tallest one
    borderRadius: BORDER_RADIUS.large,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    overflow: 'hidden',
    width: WIDTH_WITH_PADDING,
  },
});
