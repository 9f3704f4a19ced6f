import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeprecatedPlayerAvatar } from '@/components/players/DeprecatedPlayerAvatar';
import { PlayerScoreEllipse } from '@/components/players/PlayerScoreEllipse';
import { TotalScoreCircle } from '@/components/players/TotalScoreCircle';
import { GAME_LIVE_STATUSES, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { BasketballPlayerStatsByGameRecord } from '@/records/basketballGames';
import type { GameToDisplayRecord } from '@/records/games';
import { selectBaseballPlayerStatsByGameById, selectBasketballPlayerStatsByGameById } from '@/store/games/selectors';
import { selectBasketballPlayerIsOnField } from '@/store/liveGames/basketballSelectors';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { PLAYER_IN_GAME_WIDTH } from '@/theme/gamesListSizes';
import { SPACING } from '@/theme/sizes';

interface PlayerInGameProps {
  playerStatsByGameId: string;
  game: GameToDisplayRecord;
}

const hasStarted = ({ status }: GameToDisplayRecord) => !NOT_STARTED_GAME_STATUSES.includes(status);
const isLive = ({ status }: GameToDisplayRecord) => GAME_LIVE_STATUSES.includes(status);

const getColumnHeight = (game: GameToDisplayRecord) => {
  if (!hasStarted(game)) return 56;
  if (!isLive(game)) return 86;
  return game.sport === Sports.VexaloBasketball ? 106 : 103;
};

/** Column with a player. Tapping it opens their stats once the game has started. */
const PlayerColumn = ({
  playerStatsByGameId,
  game,
  name,
  children,
}: PlayerInGameProps & { name: string; children: ReactNode }) => {
  const push = useNavigationPush();
  const route = game.sport === Sports.VexaloBasketball ? 'BasketballPlayersStats' : 'BaseballPlayersStats';
  const isPressable = hasStarted(game);
  const params = { initialPlayerId: playerStatsByGameId, playersIds: game.playersLinedUpIds };
  return (
    <ThemedTouchableOpacity
      role={isPressable ? 'button' : undefined}
      backgroundColorRef="transparent"
      disabled={!isPressable}
      onPress={() => push(route, params)}
      style={[styles.column, { height: getColumnHeight(game) }]}
    >
      <SpokenLabel text={name} style={StyleSheet.absoluteFill} />
      {children}
    </ThemedTouchableOpacity>
  );
};

export const BaseballPlayerInGame = ({ playerStatsByGameId, game }: PlayerInGameProps) => {
  const translate = useTranslate();
  const playerRecord = useAppSelector((state) => selectBaseballPlayerStatsByGameById(state, playerStatsByGameId));
  if (!playerRecord) return null;
  const { player, stats, manager_details } = playerRecord;
  const isLinedUp = manager_details?.inLineups ?? false;
  const { atBat, pitching } = game.liveDetails ?? {};
  const getLiveRole = () => {
    if (player.PlayerId === atBat) return translate('games.baseball.atBat').toUpperCase();
    return player.PlayerId === pitching && translate('games.baseball.pitching').toUpperCase();
  };
  const liveRole = getLiveRole();
  return (
    <PlayerColumn playerStatsByGameId={playerStatsByGameId} game={game} name={player.DisplayName}>
      <DeprecatedPlayerAvatar
        small
        withBorder
        avatar={player.Avatar}
        sport={Sports.VexaloBaseball}
        emphasized={isLinedUp || isLive(game)}
        lowOpacity={!isLinedUp}
        borderColorRef={isLive(game) ? 'superRareOnSurfaceContainer' : undefined}
      />
      {isLive(game) && (
        <Label colorRef={liveRole ? 'liveOnSurface' : undefined} {...singleLine}>
          {liveRole || player.Position}
        </Label>
      )}
      {hasStarted(game) && <PlayerScoreEllipse score={stats?.Score ?? 0} sport={Sports.VexaloBaseball} />}
    </PlayerColumn>
  );
};

export const BasketballPlayerInGame = ({ playerStatsByGameId, game }: PlayerInGameProps) => {
  const playerRecord = useAppSelector((state) => selectBasketballPlayerStatsByGameById(state, playerStatsByGameId));
  if (!playerRecord) return null;
  const { player, stats, manager_details } = playerRecord;
  const isLinedUp = manager_details?.inLineups ?? false;
  return (
    <PlayerColumn playerStatsByGameId={playerStatsByGameId} game={game} name={player.DisplayName}>
      {isLive(game) && <CourtStatus gameId={game.gameId} record={playerRecord} />}
      <DeprecatedPlayerAvatar
        small
        withBorder
        avatar={player.Avatar}
        sport={Sports.VexaloBasketball}
        emphasized={isLinedUp}
        lowOpacity={!isLinedUp}
      />
      {hasStarted(game) && <TotalScoreCircle length={22} score={stats?.score ?? 0} />}
    </PlayerColumn>
  );
};

/** Shows whether a basketball player is on the court, on the bench or out during a live game. */
const CourtStatus = ({ gameId, record }: { gameId: string; record: BasketballPlayerStatsByGameRecord }) => {
  const { player, stats } = record;
  const isOnCourt = useAppSelector((state) => selectBasketballPlayerIsOnField(state, gameId, player.PlayerId));
  const isOnBench = stats?.started || stats?.played || stats?.onRoster;
  return (
    <View style={styles.status}>
      {!isOnCourt && <Icon name={isOnBench ? 'Bench' : 'Out'} width={10} colorRef="onSurfaceVariant" />}
      <Label size="extraSmall" {...singleLine}>
        {isOnCourt ? '🏀 On court' : isOnBench ? 'Bench' : 'Out'}
      </Label>
    </View>
  );
};

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingVertical: SPACING.xs,
    width: PLAYER_IN_GAME_WIDTH,
  },
  status: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxxs, height: 14 },
});
