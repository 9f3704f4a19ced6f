import { StyleSheet, View } from 'react-native';
import { LiveGameIndicator } from '@/components/games/LiveGameIndicator';
import {
  GAME_LIVE_STATUSES,
  GameStatus,
  OPENABLE_BASKETBALL_GAME_STATUSES,
  NOT_STARTED_GAME_STATUSES,
} from '@/constants/games';
import { Sports } from '@/constants/sports';
import { hoursAndMinutes } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { Icon } from '@/kit/icons/Icon';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { GameToDisplayRecord } from '@/records/games';
import { fonts, singleLine } from '@/theme/fonts';
import { GAME_SCORE_HEIGHT } from '@/theme/gamesListSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/**
 * Whether tapping a game opens it. Basketball games can be opened if their lineups are out or their status allows it,
 * baseball games once they have started.
 */
const canOpenAmericanGame = ({ sport, status, hasLineups = false }: GameToDisplayRecord, hasStarted: boolean) =>
  sport === Sports.VexaloBasketball ? hasLineups || OPENABLE_BASKETBALL_GAME_STATUSES.includes(status) : hasStarted;

/** A basketball or baseball game in a single row. Tapping it opens the game. */
export const AmericanGameScore = ({ game }: { game: GameToDisplayRecord }) => {
  const push = useNavigationPush();
  const getLocalizedDate = useGetLocalizedDate();
  const { gameId, sport, status, gameTime, homeGoals, awayGoals, hasLineups } = game;
  const hasStarted = !NOT_STARTED_GAME_STATUSES.includes(status);
  const isPressable = canOpenAmericanGame(game, hasStarted);
  return (
    <ThemedTouchableOpacity
      role={isPressable ? 'button' : undefined}
      disabled={!isPressable}
      onPress={() => push('Game', { gameId, sport })}
      style={styles.line}
    >
      <View style={styles.side}>
        {GAME_LIVE_STATUSES.includes(status) && <LiveGameIndicator {...game} />}
        {hasLineups && status === GameStatus.scheduled && <Icon name="Jersey" />}
      </View>
      <View style={styles.team}>
        <Body {...singleLine}>{game.homeCode}</Body>
        <TeamImage source={game.homeTeamLogo} length={24} />
      </View>
      <View style={styles.middle}>
        {hasStarted ? (
          <>
            <Points points={homeGoals} isWinner={homeGoals > awayGoals} />
            <Label size="large" colorRef="onSurfaceVariant">
              -
            </Label>
            <Points points={awayGoals} isWinner={awayGoals > homeGoals} />
          </>
        ) : (
          <Label size="small">{getLocalizedDate(gameTime, hoursAndMinutes)}</Label>
        )}
      </View>
      <View style={[styles.team, styles.away]}>
        <TeamImage source={game.awayTeamLogo} length={24} />
        <Body {...singleLine}>{game.awayCode}</Body>
      </View>
      <View style={styles.side} />
    </ThemedTouchableOpacity>
  );
};

const Points = ({ points, isWinner }: { points: number; isWinner: boolean }) => (
  <Label size="large" colorRef={isWinner ? 'onSurface' : 'onSurfaceVariant'} style={isWinner && styles.winner}>
    {points}
  </Label>
);

const styles = StyleSheet.create({
  line: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    height: GAME_SCORE_HEIGHT,
    paddingHorizontal: SPACING.s,
  },
  side: { alignItems: 'center', flex: 1.6 },
  team: { alignItems: 'center', flex: 2.2, flexDirection: 'row', gap: SPACING.s, justifyContent: 'flex-end' },
  away: { justifyContent: 'flex-start' },
  middle: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs, justifyContent: 'center', width: 74 },
  winner: { fontFamily: fonts.families.interBold },
});
