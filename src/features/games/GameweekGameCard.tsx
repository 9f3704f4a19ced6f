import { StyleSheet, View } from 'react-native';
import { GameResult } from '@/components/games/GameResult';
import { GameNotificationsButton } from '@/components/notifications/GameNotificationsButton';
import { NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { ToggleIconButton } from '@/kit/buttons/ToggleIconButton';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { pinGame } from '@/store/games/operations';
import { selectGameToDisplayById } from '@/store/games/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { canOpenGame } from '@/utils/gamesList';
import { PlayersInGameFlatlist } from './PlayersInGameFlatlist';

/** A football game of the gameweek, with the user's players in it. */
export const GameweekGameCard = ({ gameId }: { gameId: string }) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const game = useAppSelector((state) => selectGameToDisplayById(state, gameId));
  if (!game) return null;
  const { status, homeTeamShortName = '', awayTeamShortName = '', pinned = false } = game;
  const matchName = `${homeTeamShortName} - ${awayTeamShortName}`;
  return (
    <ThemedView style={styles.card}>
      {game.hasLineups && NOT_STARTED_GAME_STATUSES.includes(status) && (
        <View style={styles.tag}>
          <DefaultTag neutral icon="Jersey" label={t('gwCenter.games.lineups')} />
        </View>
      )}
      <View style={styles.toggles}>
        <ToggleIconButton
          small
          dim
          closed={['right', 'bottom']}
          of={matchName}
          icon={ToggleButtonIcons.PushPin}
          active={pinned}
          onPress={() => void dispatch(pinGame({ gameId, pin: !pinned }))}
        />
        <Divider height={SPACING.m} />
        <GameNotificationsButton small dim closed={['left', 'bottom']} gameId={gameId} matchName={matchName} />
      </View>
      <GameResult
        homeTeam={homeTeamShortName}
        awayTeam={awayTeamShortName}
        homeTeamLogo={game.homeTeamLogo}
        awayTeamLogo={game.awayTeamLogo}
        homeGoals={game.homeGoals}
        awayGoals={game.awayGoals}
        gameStatus={status}
        gameTime={game.gameTime}
        minutesPlayed={game.timeMin}
        period={game.period}
        onPress={canOpenGame(status, game.hasLineups) ? () => push('Game', { gameId, sport: game.sport }) : undefined}
      />
      {game.hasGalleryPlayers && (
        <>
          <Divider />
          <View style={styles.players}>
            <PlayersInGameFlatlist gameData={game} />
          </View>
        </>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: BORDER_RADIUS.medium, width: '100%' },
  players: { borderRadius: BORDER_RADIUS.medium, overflow: 'hidden' },
  tag: { position: 'absolute', right: SPACING.s, top: SPACING.m },
  toggles: {
    alignItems: 'center',
    flexDirection: 'row',
    left: SPACING.xxs,
    position: 'absolute',
    top: SPACING.xxs,
    zIndex: 1,
  },
});
