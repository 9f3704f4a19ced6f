import { StyleSheet, View } from 'react-native';
import { LiveGameIndicator } from '@/components/games/LiveGameIndicator';
import { GAME_LIVE_STATUSES, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { CHARACTERS_TO_SLICE_FOR_DAY_AND_MONTH, hoursAndMinutes, longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { pushInTab } from '@/platform/navigation';
import type { BasketballStatsRecord } from '@/records/basketballGames';
import { selectBasketballGameIdFromPlayerStatsByGameIds } from '@/store/games/selectors';
import {
  selectLiveBasketballGameDetailsById,
  selectLiveBasketballGameResultById,
} from '@/store/liveGames/basketballSelectors';
import type { AmericanGameResult } from '@/store/liveGames/gameResult';
import { useAppSelector } from '@/store/store';
import { fonts, singleLine } from '@/theme/fonts';
import { BASKETBALL_LINEUP_SCORE_HEIGHT } from '@/theme/lineupResultsSizes';
import { SPACING } from '@/theme/sizes';

interface BasketballShowcasedGameProps {
  games?: readonly BasketballStatsRecord[] | null;
  /** Id of the player's stats in the game to show if none is live. Empty if the player has no game. */
  playerStatsByGameId: string;
}

/**
 * The player's live game or, if none is live, the game of `playerStatsByGameId`. The user can open it once it has
 * started or its lineups are available.
 */
export const BasketballShowcasedGame = ({ games, playerStatsByGameId }: BasketballShowcasedGameProps) => {
  const translate = useTranslate();
  const t = useT();
  const bestGameId = useAppSelector((state) =>
    selectBasketballGameIdFromPlayerStatsByGameIds(state, playerStatsByGameId),
  );
  const liveGame = games?.find(({ game }) => game && GAME_LIVE_STATUSES.includes(game.Status));
  const gameId = liveGame?.gameId ?? bestGameId ?? '';
  const details = useAppSelector((state) => selectLiveBasketballGameDetailsById(state, gameId));
  const result = useAppSelector((state) => selectLiveBasketballGameResultById(state, gameId));
  if (!details || !result) {
    return (
      <View style={styles.box}>
        <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
          {t('playerPage.noGame')}
        </Label>
      </View>
    );
  }
  const { Status, LiveDetails } = details;
  const hasStarted = !NOT_STARTED_GAME_STATUSES.includes(Status);
  const isPressable = hasStarted || !!result.hasLineups;
  const openGame = () => pushInTab('Game', { gameId, sport: Sports.VexaloBasketball });
  return (
    <ThemedTouchableOpacity
      role={isPressable ? 'link' : undefined}
      backgroundColorRef="transparent"
      disabled={!isPressable}
      onPress={openGame}
      style={styles.box}
    >
      <GameSummary hasStarted={hasStarted} result={result} />
      {hasStarted &&
        (GAME_LIVE_STATUSES.includes(Status) ? (
          <LiveGameIndicator sport={Sports.VexaloBasketball} status={Status} liveDetails={LiveDetails} />
        ) : (
          <Label size="small" colorRef="onSurfaceVariant">
            {translate('games.FT')}
          </Label>
        ))}
    </ThemedTouchableOpacity>
  );
};

/** Both teams' logos, with the score or the start time between them. */
const GameSummary = ({ hasStarted, result: { gameResult } }: { hasStarted: boolean; result: AmericanGameResult }) => {
  const getLocalizedDate = useGetLocalizedDate();
  const { homeGoals, awayGoals, homeLogo, awayLogo, gameTime } = gameResult;
  const date = getLocalizedDate(gameTime, longLocalizedDate).slice(0, CHARACTERS_TO_SLICE_FOR_DAY_AND_MONTH);
  return (
    <View style={styles.game}>
      <TeamImage source={homeLogo} length={LOGO_SIZE} />
      {hasStarted || !gameTime ? (
        <View style={styles.score}>
          <Points points={homeGoals} isWinner={homeGoals > awayGoals} />
          <Label size="small" colorRef="onSurfaceVariant">
            -
          </Label>
          <Points points={awayGoals} isWinner={awayGoals > homeGoals} />
        </View>
      ) : (
        <Label size="small" colorRef="onSurfaceVariant" numberOfLines={2} adjustsFontSizeToFit style={styles.time}>
          {`${date}\n${getLocalizedDate(gameTime, hoursAndMinutes)}`}
        </Label>
      )}
      <TeamImage source={awayLogo} length={LOGO_SIZE} />
    </View>
  );
};

const Points = ({ points, isWinner }: { points: number; isWinner: boolean }) => (
  <Label size="small" colorRef={isWinner ? 'onSurface' : 'onSurfaceVariant'} style={isWinner && styles.winner}>
    {points}
  </Label>
);

const LOGO_SIZE = 12;

const styles = StyleSheet.create({
  box: { alignItems: 'center', height: BASKETBALL_LINEUP_SCORE_HEIGHT / 2, justifyContent: 'center' },
  game: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxxs, justifyContent: 'center' },
  score: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center', minWidth: 30 },
  time: { minWidth: 30, paddingHorizontal: SPACING.xxxs, textAlign: 'center' },
  winner: { fontFamily: fonts.families.interBold },
});
