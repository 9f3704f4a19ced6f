import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { GAME_STARTED_STATUSES, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import type { Sports } from '@/constants/sports';
import { hoursAndMinutes, longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { AmericanGameResult as Result } from '@/store/liveGames/gameResult';
import { fonts } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

/**
 * A game with its score and date. Tapping it opens the game, or goes back if the previous screen already shows the
 * game.
 */
export const AmericanGameResult = ({ result, sport }: { result: Result; sport: Sports }) => {
  const navigation = useNavigation();
  const push = useNavigationPush();
  const getLocalizedDate = useGetLocalizedDate();
  const { gameResult, homeCode, awayCode, hasLineups = false, status } = result;
  const { homeGoals, awayGoals, gameId, gameTime } = gameResult;
  const hasStarted = GAME_STARTED_STATUSES.includes(status);
  const hasScore = !NOT_STARTED_GAME_STATUSES.includes(status);
  const openGame = () => {
    const previousRoute = navigation.getState()?.routes.at(-2);
    const isPreviousScreen =
      previousRoute?.name === 'Game' && (previousRoute.params as { gameId?: string } | undefined)?.gameId === gameId;
    if (isPreviousScreen) navigation.goBack();
    else push('Game', { gameId, sport });
  };
  return (
    <ThemedTouchableOpacity role="link" disabled={!hasStarted && !hasLineups} onPress={openGame} style={styles.row}>
      <Team logo={gameResult.homeLogo} code={homeCode} />
      <View style={styles.middle}>
        {hasScore && (
          <View style={styles.score}>
            <Points points={homeGoals} isWinner={homeGoals > awayGoals} />
            <Title colorRef="onSurfaceVariant">-</Title>
            <Points points={awayGoals} isWinner={awayGoals > homeGoals} />
          </View>
        )}
        <Label size="small" colorRef="onSurfaceVariant">
          {`${getLocalizedDate(gameTime, longLocalizedDate).slice(0, 5)} - ${getLocalizedDate(gameTime, hoursAndMinutes)}`}
        </Label>
      </View>
      <Team logo={gameResult.awayLogo} code={awayCode} />
    </ThemedTouchableOpacity>
  );
};

const Points = ({ points, isWinner }: { points: number; isWinner: boolean }) => (
  <Title colorRef={isWinner ? 'onSurface' : 'onSurfaceVariant'} style={isWinner && styles.winner}>
    {points}
  </Title>
);

const Team = ({ logo, code }: { logo?: string; code?: string }) => (
  <View style={styles.team}>
    <TeamImage source={logo} length={24} />
    <Label colorRef="onSurfaceVariant">{code}</Label>
  </View>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.large,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: SPACING.m,
  },
  team: { alignItems: 'center', gap: SPACING.xxs, width: 60 },
  middle: { alignItems: 'center' },
  score: { flexDirection: 'row', gap: SPACING.s },
  winner: { fontFamily: fonts.families.poppinsBold },
});
