import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useGetDisplayableGameweekTextFromParams } from '@/hooks/useGetDisplayableGameweekText';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { pushInTab } from '@/platform/navigation';
import type { GameRow } from '@/records/games';
import type { PlayerScoreRecord } from '@/records/playerPage';
import { selectPlayerStatsSport, selectVX5ScoresPosition } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING, getVerticalHitSlop } from '@/theme/sizes';
import { BaseballGameScores } from './BaseballGameScores';
import { BasketballGamePlayerScores } from './BasketballGamePlayerScores';
import { FootballActionsIcons, FootballGamePlayerScores } from './FootballGamePlayerScores';
import { getPrecisePosition, type InGameStats } from './inGameStatus';
import { PlayerPosition } from './PlayerInGameStatus';

/** The height of a score card, and of the placeholder that is shown while it loads. */
export const VX5_SCORE_CARD_HEIGHT = 140;

interface GameweekDetailsProps {
  gameweekNumber: string;
  gameweekStart?: string;
  gameweekEnd?: string;
}

export const GameweekDetails = ({ gameweekNumber, gameweekStart, gameweekEnd }: GameweekDetailsProps) => {
  const getGameweekTexts = useGetDisplayableGameweekTextFromParams();
  if (!gameweekNumber && !gameweekStart) return null;
  const { gameweekText, datesText } = getGameweekTexts(Number(gameweekNumber), gameweekEnd, gameweekStart);
  return (
    <>
      <Label size="large">{gameweekText}</Label>
      <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
        {datesText}
      </Body>
    </>
  );
};

/** The height of the text in a game result. The touch area extends beyond it. */
const RESULT_TEXT_HEIGHT = 16;

export const isFootballGame = (game?: GameRow | null) => game?.AwayGoals !== undefined;

interface GameResultForPlayerStatsProps {
  game?: GameRow | null;
  homeLogo?: string;
  awayLogo?: string;
  sport: Sports;
  closeSheet?: () => void;
}

/** The result of a game. Tapping it opens the game, except in baseball. */
export const GameResultForPlayerStats = ({
  game,
  homeLogo,
  awayLogo,
  sport,
  closeSheet,
}: GameResultForPlayerStatsProps) => {
  if (!game) return null;
  const [homeScore, awayScore] = isFootballGame(game)
    ? [game.HomeGoals, game.AwayGoals]
    : [game.HomeScore, game.AwayScore];
  const isLink = sport !== Sports.VexaloBaseball;
  return (
    <ThemedTouchableOpacity
      role={isLink ? 'link' : undefined}
      aria-label={`${game.HomeCode ?? ''} ${homeScore ?? ''} - ${awayScore ?? ''} ${game.AwayCode ?? ''}`}
      disabled={!isLink}
      hitSlop={getVerticalHitSlop(RESULT_TEXT_HEIGHT)}
      onPress={() => {
        closeSheet?.();
        pushInTab('Game', { gameId: game.GameId, sport });
      }}
      backgroundColorRef="transparent"
      style={styles.result}
    >
      <TeamImage source={homeLogo} />
      <Label size="large">{homeScore}</Label>
      <Label size="large">-</Label>
      <Label size="large">{awayScore}</Label>
      <TeamImage source={awayLogo} />
    </ThemedTouchableOpacity>
  );
};

interface PositionProps {
  sport: Sports;
  /** In football, the position selected on the player page. In other sports, the player's own position. */
  safePosition: string | null;
  /** In football, the player's position in this game. In other sports, the same as `safePosition`. */
  precisePosition: string;
}

const PlayerVX5ScoreCardHeader = ({
  sport,
  safePosition,
  precisePosition,
  stats: playerScore,
  closeSheet,
}: PositionProps & Pick<PlayerVX5ScoreCardProps, 'closeSheet' | 'stats'>) => (
  <View style={styles.header}>
    <View style={styles.side}>
      <GameweekDetails
        gameweekNumber={String(playerScore.vexaloGwNumber ?? playerScore.gw_number ?? '')}
        gameweekStart={playerScore.gwStart}
        gameweekEnd={playerScore.gwEnd}
      />
    </View>
    {sport === Sports.VexaloFootball && <FootballActionsIcons stats={playerScore.stats} position={safePosition} />}
    {sport === Sports.VexaloBasketball && (
      <PlayerPosition precisePosition={precisePosition} playerStats={playerScore.stats} />
    )}
    <View style={[styles.side, styles.right]}>
      <GameResultForPlayerStats
        game={playerScore.game}
        homeLogo={playerScore.home_team_logo}
        awayLogo={playerScore.away_team_logo}
        sport={sport}
        closeSheet={closeSheet}
      />
    </View>
  </View>
);

const PlayerVX5ScoreCardFooter = ({
  sport,
  game,
  playerStats,
  safePosition,
  precisePosition,
}: PositionProps & { game?: GameRow | null; playerStats: InGameStats }) => {
  if (sport === Sports.VexaloBasketball) return <BasketballGamePlayerScores playerStats={playerStats ?? {}} />;
  if (sport === Sports.VexaloBaseball) {
    return <BaseballGameScores stats={playerStats} precisePosition={precisePosition} gameStatus={game?.Status} />;
  }
  return (
    <FootballGamePlayerScores
      stats={playerStats ?? {}}
      position={safePosition}
      precisePosition={precisePosition}
      gameStatus={game?.Status}
    />
  );
};

export interface PlayerVX5ScoreCardProps {
  /** The key of the player page's state, which holds the sport and the selected position. */
  routeId: string;
  stats: PlayerScoreRecord;
  /** The player's own position. Ignored in football. */
  position?: string;
  /** Closes the bottom sheet that contains the card before the game opens. */
  closeSheet?: () => void;
}

/** A player's score in a game and the stats behind it. */
export const PlayerVX5ScoreCard = ({ routeId, stats, position, closeSheet }: PlayerVX5ScoreCardProps) => {
  const sport = useAppSelector((state) => selectPlayerStatsSport(state, routeId));
  const selectedPosition = useAppSelector((state) => selectVX5ScoresPosition(state, routeId));
  const safePosition = sport === Sports.VexaloFootball ? selectedPosition : (position ?? null);
  const positionProps = { sport, safePosition, precisePosition: getPrecisePosition(stats.stats, safePosition, sport) };
  return (
    <ThemedView style={styles.card}>
      <PlayerVX5ScoreCardHeader {...positionProps} stats={stats} closeSheet={closeSheet} />
      <ThemedView backgroundColorRef="outlineVariant" style={styles.line} />
      <PlayerVX5ScoreCardFooter {...positionProps} game={stats.game} playerStats={stats.stats} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    borderRadius: BORDER_RADIUS.large,
    height: VX5_SCORE_CARD_HEIGHT,
    justifyContent: 'space-between',
    padding: SPACING.m,
    width: WIDTH_WITH_PADDING,
  },
  header: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  side: { flex: 1 },
  right: { alignItems: 'flex-end' },
  result: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  line: { height: StyleSheet.hairlineWidth },
});
