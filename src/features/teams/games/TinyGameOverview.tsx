import { StyleSheet, View } from 'react-native';
import { HomeOrAway } from '@/components/games/HomeOrAway';
import { MatchupDifficulty } from '@/components/games/MatchupDifficulty';
import type { Sports } from '@/constants/sports';
import { TINY_GAME_TILE_HEIGHT } from '@/features/teams/teamPageSizes';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { RoundImage } from '@/kit/images/RoundImage';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { TeamGameRecord } from '@/records/teamPage';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { GameGameweekAndDate } from './GameGameweekAndDate';
import { GameTileScore } from './GameTileScore';

type GameOpponentProps = Pick<TeamGameRecord, 'game' | 'home' | 'opponentLogo' | 'compCountryPictureUrl'>;

const GameOpponent = ({ game, home, opponentLogo, compCountryPictureUrl }: GameOpponentProps) => (
  <View style={styles.opponent}>
    <HomeOrAway large home={home} />
    <Body size="small">vs</Body>
    <View accessible role="img" aria-label={home ? game.AwayCode : game.HomeCode}>
      <TeamImage source={opponentLogo} length={32} />
    </View>
    <View style={styles.country}>
      <RoundImage uri={compCountryPictureUrl} />
    </View>
  </View>
);

interface TinyGameOverviewProps {
  game: TeamGameRecord;
  sport?: Sports;
  /**
   * Whether the game is upcoming. If so, the tile shows the matchup difficulty instead of the score and can't be
   * tapped.
   */
  nextGame?: boolean;
}

/** Small tile for games that are shown side by side. */
export const TinyGameOverview = ({ game: teamGame, sport, nextGame = false }: TinyGameOverviewProps) => {
  const push = useNavigationPush();
  const { game, home, vexaloGwNumber, matchupScore, matchupLabel } = teamGame;
  const content = (
    <>
      <GameGameweekAndDate shortDate gameTime={game.GameTime} gameweekNumber={vexaloGwNumber} />
      <GameOpponent {...teamGame} />
      {nextGame ? (
        <MatchupDifficulty isOverallScore matchupDifficulty={matchupScore} matchupLabel={matchupLabel} />
      ) : (
        <GameTileScore tiny game={game} home={home} />
      )}
    </>
  );
  const teamCodes = `${game.HomeCode ?? ''} – ${game.AwayCode ?? ''}`;
  if (nextGame) return <ThemedView style={styles.tile}>{content}</ThemedView>;
  return (
    <ThemedPressable
      role="button"
      aria-label={`${teamCodes}, ${game.HomeGoals ?? 0} - ${game.AwayGoals ?? 0}`}
      backgroundColorRef="surfaceContainer"
      pressedBackgroundColorRef="containersSurfacePressNeutralTint"
      onPress={() => push('Game', { gameId: game.GameId, sport })}
      viewStyle={styles.tile}
    >
      {content}
    </ThemedPressable>
  );
};

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.large,
    flex: 1,
    gap: SPACING.m,
    height: TINY_GAME_TILE_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACING.xxs,
  },
  opponent: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  country: { bottom: 0, height: 12, position: 'absolute', right: 0, width: 12 },
});
