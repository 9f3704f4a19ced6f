import { StyleSheet, View } from 'react-native';
import { GameResult } from '@/components/games/GameResult';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { ToggleIconButton } from '@/kit/buttons/ToggleIconButton';
import { Icon } from '@/kit/icons/Icon';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FeaturedGameRecord } from '@/records/games';
import { pinGame } from '@/store/games/operations';
import { useAppDispatch } from '@/store/store';
import { SMALL_ICON_WIDTH, BORDER_RADIUS } from '@/theme/sizes';
import { canOpenGame } from '@/utils/gamesList';
import { LandingPageGamePlayers } from './LandingPageGamePlayers';

export interface LandingPageGameProps {
  game: FeaturedGameRecord;
  isFutureGW: boolean;
  /** Hides the players. */
  small: boolean;
}

/** A featured game in the games tile. */
export const LandingPageGame = ({ game, isFutureGW, small }: LandingPageGameProps) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const { gameId, pinned = false } = game;
  return (
    <ThemedView backgroundColorRef="transparentSurfaceContainerHigh" style={[styles.cell, small && styles.small]}>
      <View style={styles.pin}>
        <ToggleIconButton
          small
          dim
          closed={['top', 'left', 'bottom']}
          of={`${game.homeCode ?? ''} - ${game.awayCode ?? ''}`}
          icon={ToggleButtonIcons.PushPin}
          active={pinned}
          onPress={() => gameId && void dispatch(pinGame({ gameId, pin: !pinned }))}
        />
      </View>
      {game.hasLineups && (
        <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={styles.lineups}>
          <Icon name="Jersey" width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />
        </ThemedView>
      )}
      <View style={styles.result}>
        <GameResult
          small
          homeTeam={game.homeCode}
          awayTeam={game.awayCode}
          homeTeamLogo={game.homeTeamLogo}
          awayTeamLogo={game.awayTeamLogo}
          homeGoals={game.homeGoals ?? 0}
          awayGoals={game.awayGoals ?? 0}
          gameStatus={game.status}
          gameTime={game.gameTime}
          minutesPlayed={game.timeMin}
          period={game.period}
          displayOnlyHour={false}
          onPress={canOpenGame(game.status, game.hasLineups) ? () => push('Game', { gameId }) : undefined}
        />
      </View>
      {!small && (
        <>
          <Divider colorRef="transparentInverseSurfaceLow" />
          <LandingPageGamePlayers game={game} isFutureGW={isFutureGW} />
        </>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  cell: { borderRadius: BORDER_RADIUS.medium, flex: 1, height: 140, overflow: 'hidden' },
  small: { height: 68 },
  pin: { left: 0, position: 'absolute', top: 0, zIndex: 1 },
  lineups: {
    alignItems: 'center',
    borderBottomLeftRadius: BORDER_RADIUS.medium,
    borderTopRightRadius: BORDER_RADIUS.medium,
    height: 32,
    justifyContent: 'center',
    position: 'absolute',
    right: 0,
    top: 0,
    width: 32,
  },
  result: { height: 60 },
});
