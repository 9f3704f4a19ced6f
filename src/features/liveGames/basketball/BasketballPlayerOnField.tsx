import { StyleSheet, View } from 'react-native';
import { DeprecatedPlayerAvatar } from '@/components/players/DeprecatedPlayerAvatar';
import { PlayerOnFieldName } from '@/components/players/PlayerOnFieldName';
import { PlayerScoreEllipse } from '@/components/players/PlayerScoreEllipse';
import { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { displayMinutesOrNA } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { selectBasketballPlayerStatsByGameById } from '@/store/games/selectors';
import { selectHasBasketballGameStarted } from '@/store/liveGames/basketballSelectors';
import { useAppSelector } from '@/store/store';
import { BASKETBALL_PLAYER_ON_FIELD_WIDTH } from '@/theme/liveGameSizes';
import { SPACING } from '@/theme/sizes';
import { getPlayerName } from '@/utils/playerNames';

interface BasketballPlayerOnFieldProps {
  /** Id of the player's game stats. If there are no stats, an empty space is shown instead of the player. */
  id?: string;
  /** Players whose stats the user can swipe through after tapping this player. */
  playersIds: readonly string[];
}

/** A player on the court or the bench. Tapping opens their stats. */
export const BasketballPlayerOnField = ({ id = '', playersIds }: BasketballPlayerOnFieldProps) => {
  const playerRecord = useAppSelector((state) => selectBasketballPlayerStatsByGameById(state, id));
  const hasStarted = useAppSelector((state) => selectHasBasketballGameStarted(state, playerRecord?.stats?.gameId));
  const push = useNavigationPush();
  if (!playerRecord) return <View style={styles.player} />;
  const { player, stats, manager_details } = playerRecord;
  return (
    <ThemedTouchableOpacity
      role="button"
      backgroundColorRef="transparent"
      onPress={() => push('BasketballPlayersStats', { initialPlayerId: id, playersIds: [...playersIds] })}
      style={styles.player}
    >
      <MinutesOnField minutes={stats?.minutes} />
      <DeprecatedPlayerAvatar
        onField
        withBorder
        avatar={player.Avatar}
        sport={Sports.VexaloBasketball}
        emphasized={manager_details?.inLineups}
      />
      <View style={styles.name}>
        <PlayerOnFieldName
          displayZero
          jerseyNumber={player.JerseyNumber}
          playerName={getPlayerName(player.DisplayName, player.MatchName)}
        />
      </View>
      {hasStarted && <PlayerScoreEllipse shadow score={stats?.score} sport={Sports.VexaloBasketball} />}
    </ThemedTouchableOpacity>
  );
};

const MinutesOnField = ({ minutes }: { minutes?: number }) => {
  const localizeNumber = useLocalizeNumber();
  return (
    <Label size="small" colorRef="white" style={styles.minutes}>
      {displayMinutesOrNA(localizeNumber(minutes, 0))}
    </Label>
  );
};

const styles = StyleSheet.create({
  player: { alignItems: 'center', paddingHorizontal: SPACING.xxs, width: BASKETBALL_PLAYER_ON_FIELD_WIDTH },
  minutes: { textAlign: 'center' },
  name: { marginBottom: SPACING.xxxs, maxWidth: '100%', paddingHorizontal: SPACING.xxxs },
});
