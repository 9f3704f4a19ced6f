import { StyleSheet, View } from 'react-native';
import { TotalScoreCircleNoBorder } from '@/components/players/TotalScoreCircleNoBorder';
import { getInGameStatusFromStats } from '@/components/scores/inGameStatus';
import { Sports } from '@/constants/sports';
import { hoursAndMinutes, localDayOfWeekWithDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useIsToday } from '@/hooks/useIsToday';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BasketballStatsRecord } from '@/records/basketballGames';
import { selectBasketballPlayerStatsByGameById } from '@/store/games/selectors';
import {
  selectHasBasketballGameStarted,
  selectLiveBasketballGameDetailsById,
} from '@/store/liveGames/basketballSelectors';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { BASKETBALL_LINEUP_SCORE_CIRCLE_LENGTH, BASKETBALL_LINEUP_SCORE_HEIGHT } from '@/theme/lineupResultsSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getBasketballBestGameIndex, hasGameStarted } from '@/utils/bestGame';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

/**
 * Number of score circles that fit below a card. If there are more games, the last circle shows how many games remain,
 * such as "+2".
 */
const MAX_SCORE_CIRCLES = 3;

interface BasketballGamesScoresProps {
  games?: BasketballStatsRecord[] | null;
  playerId: string;
  /** The card's score multiplier. */
  power: number;
}

/** A player's scores in the games of a gameweek. Until the first game starts, its time or date is shown instead. */
export const BasketballGamesScores = ({ games, playerId, power }: BasketballGamesScoresProps) => (
  <View style={styles.strip}>
    <ScoreCircles games={games ?? []} playerId={playerId} power={power} />
  </View>
);

const ScoreCircles = ({ games, playerId, power }: BasketballGamesScoresProps & { games: BasketballStatsRecord[] }) => {
  const [firstGame] = games;
  if (!firstGame) {
    return <TotalScoreCircleNoBorder hasScore={false} score={0} length={BASKETBALL_LINEUP_SCORE_CIRCLE_LENGTH} />;
  }
  if (!hasGameStarted(firstGame)) return <FirstGameStartTime time={firstGame.game?.GameTime} />;

  const bestIndex = getBasketballBestGameIndex(games);
  const lastCircleIndex = MAX_SCORE_CIRCLES - 1;
  const remainingGames = games.slice(lastCircleIndex);
  const hasTooManyGames = games.length > MAX_SCORE_CIRCLES;
  return games
    .slice(0, MAX_SCORE_CIRCLES)
    .map((game, index) => (
      <BasketballGameInLineup
        key={game.gameId}
        gameId={game.gameId ?? ''}
        playerStatsByGameId={getPlayerStatsByGameId(playerId, game.gameId)}
        power={power}
        isOut={getInGameStatusFromStats(game) === 'out'}
        isBestGame={index === bestIndex}
        allGamesPlayed={games.every(hasGameStarted)}
        bestHiddenScore={remainingGames[getBasketballBestGameIndex(remainingGames)]?.score}
        bestGameIsHidden={hasTooManyGames && index === lastCircleIndex && bestIndex > lastCircleIndex}
        nbrLeftGames={hasTooManyGames && index === lastCircleIndex ? remainingGames.length : 0}
      />
    ));
};

/** Shows the start time of the player's first game if it is today, or its date if it isn't. */
const FirstGameStartTime = ({ time }: { time?: string }) => {
  const getLocalizedDate = useGetLocalizedDate();
  const isToday = useIsToday(time);
  return (
    <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.day}>
      <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
        {getLocalizedDate(time, isToday ? hoursAndMinutes : localDayOfWeekWithDate).toUpperCase()}
      </Label>
    </ThemedView>
  );
};

interface BasketballGameInLineupProps {
  gameId: string;
  playerStatsByGameId: string;
  power: number;
  isOut: boolean;
  isBestGame: boolean;
  /** Whether all games have started. Some may still be live. */
  allGamesPlayed: boolean;
  /** Best score among the games that the last circle stands for. */
  bestHiddenScore?: number;
  bestGameIsHidden: boolean;
  nbrLeftGames: number;
}

/**
 * Score of a single game. It is read from the player's live stats, which are more recent than the score in the lineup.
 */
const BasketballGameInLineup = ({
  gameId,
  playerStatsByGameId,
  power,
  isBestGame,
  bestHiddenScore = 0,
  ...circleProps
}: BasketballGameInLineupProps) => {
  const playerRecord = useAppSelector((state) => selectBasketballPlayerStatsByGameById(state, playerStatsByGameId));
  const hasDetails = useAppSelector((state) => !!selectLiveBasketballGameDetailsById(state, gameId));
  const hasScore = useAppSelector((state) => selectHasBasketballGameStarted(state, gameId));
  if (!playerRecord || !hasDetails) return null;
  return hasScore ? (
    <TotalScoreCircleNoBorder
      {...circleProps}
      hasScore
      score={(playerRecord.stats?.score ?? 0) * power}
      bestHiddenScore={bestHiddenScore * power}
      lowOpacity={!isBestGame}
      sport={Sports.VexaloBasketball}
      length={BASKETBALL_LINEUP_SCORE_CIRCLE_LENGTH}
    />
  ) : (
    <Icon name="Schedule" colorRef="onSurfaceVariant" width={21} />
  );
};

const styles = StyleSheet.create({
  strip: {
    alignItems: 'flex-start',
    flexDirection: 'row',
    height: BASKETBALL_LINEUP_SCORE_HEIGHT / 2,
    justifyContent: 'space-evenly',
    paddingTop: SPACING.m,
  },
  day: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 20,
    justifyContent: 'center',
    minWidth: 48,
    paddingHorizontal: SPACING.xs,
  },
});
