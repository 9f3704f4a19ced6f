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
import { WIDTH_WITH_PADDING, ACTIVE_OPACITIES, BORDER_RADIUS, SPACING, getLowHitSlop } from '@/theme/sizes';
import { BaseballGameScores } from './BaseballGameScores';
import { BasketballGamePlayerScores } from './BasketballGamePlayerScores';
import { FootballActionsIcons, FootballGamePlayerScores } from './FootballGamePlayerScores';
import { getPrecisePosition, type InGameStats } from './inGameStatus';
import { PlayerPosition } from './PlayerInGameStatus';

/** Lists reckon with it. */
export const VX5_SCORE_CARD_HEIGHT = 140;

interface GameweekDetailsProps {
  gameweekNumber: string;
  gameweekStart?: string;
  gameweekEnd?: string;
}

export const GameweekDetails = ({ gameweekNumber, gameweekStart, gameweekEnd }: GameweekDetailsProps) => {
  const getText = useGetDisplayableGameweekTextFromParams();
  if (!gameweekNumber && !gameweekStart) return null;
  const { gameweekText, datesText } = getText(Number(gameweekNumber), gameweekEnd, gameweekStart);
  return (
    <>
      <Label size="large">{gameweekText}</Label>
      <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
        {datesText}
      </Body>
    </>
  );
};

/** As tall as its letters. */
const LINE_HEIGHT = 16;

export const isFootballGame = (game?: GameRow | null) => game?.AwayGoals !== undefined;

interface GameResultForPlayerStatsProps {
  game?: GameRow | null;
  homeLogo?: string;
  awayLogo?: string;
  sport: Sports;
  closeSheet?: () => void;
}

/** Leads to the game, but in baseball. */
export const GameResultForPlayerStats = ({
  game,
  homeLogo,
  awayLogo,
  sport,
  closeSheet,
}: GameResultForPlayerStatsProps) => {
  if (!game) return null;
  const [home, away] = isFootballGame(game) ? [game.HomeGoals, game.AwayGoals] : [game.HomeScore, game.AwayScore];
  const isLink = sport !== Sports.VexaloBaseball;
  return (
    <ThemedTouchableOpacity
      role={isLink ? 'link' : undefined}
      aria-label={`${game.HomeCode ?? ''} ${home ?? ''} - ${away ?? ''} ${game.AwayCode ?? ''}`}
      disabled={!isLink}
      hitSlop={getLowHitSlop(LINE_HEIGHT)}
      onPress={() => {
        closeSheet?.();
        pushInTab('Game', { gameId: game.GameId, sport });
      }}
      activeOpacity={ACTIVE_OPACITIES.middle}
      backgroundColorRef="transparent"
      style={styles.result}
    >
      <TeamImage source={homeLogo} />
      <Label size="large">{home}</Label>
      <Label size="large">-</Label>
      <Label size="large">{away}</Label>
      <TeamImage source={awayLogo} />
    </ThemedTouchableOpacity>
  );
};

interface Positions {
  sport: Sports;
  /** That of the card: chosen in football, the player's own in other sports. */
  safePosition: string | null;
  /** That in the game. */
  precisePosition: string;
}

const PlayerVX5ScoreCardHeader = ({
  sport,
  safePosition,
  precisePosition,
  stats: entry,
  closeSheet,
}: Positions & Pick<PlayerVX5ScoreCardProps, 'closeSheet' | 'stats'>) => (
  <View style={styles.header}>
    <View style={styles.side}>
      <GameweekDetails
        gameweekNumber={String(entry.vexaloGwNumber ?? entry.gw_number ?? '')}
        gameweekStart={entry.gwStart}
        gameweekEnd={entry.gwEnd}
      />
    </View>
    {sport === Sports.VexaloFootball && <FootballActionsIcons stats={entry.stats} position={safePosition} />}
    {sport === Sports.VexaloBasketball && (
      <PlayerPosition precisePosition={precisePosition} playerStats={entry.stats} />
    )}
    <View style={[styles.side, styles.right]}>
      <GameResultForPlayerStats
        game={entry.game}
        homeLogo={entry.home_team_logo}
        awayLogo={entry.away_team_logo}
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
}: Positions & { game?: GameRow | null; playerStats: InGameStats }) => {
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
  /** The player page whose sport and filters hold. */
  routeId: string;
  stats: PlayerScoreRecord;
  /** The player's own. */
  position?: string;
  /** For a card in a sheet: closes that, before the game opens. */
  closeSheet?: () => void;
}

/** What a player did in one game, and what it brought him. */
export const PlayerVX5ScoreCard = ({ routeId, stats, position, closeSheet }: PlayerVX5ScoreCardProps) => {
  const sport = useAppSelector((state) => selectPlayerStatsSport(state, routeId));
  const chosenPosition = useAppSelector((state) => selectVX5ScoresPosition(state, routeId));
  const safePosition = sport === Sports.VexaloFootball ? chosenPosition : (position ?? null);
  const positions = { sport, safePosition, precisePosition: getPrecisePosition(stats.stats, safePosition, sport) };
  return (
    <ThemedView style={styles.card}>
      <PlayerVX5ScoreCardHeader {...positions} stats={stats} closeSheet={closeSheet} />
      <ThemedView backgroundColorRef="outlineVariant" style={styles.line} />
      <PlayerVX5ScoreCardFooter {...positions} game={stats.game} playerStats={stats.stats} />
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
