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

/** There is room for so many circles; the last one counts the games that have none. */
const CIRCLES = 3;

interface BasketballGamesScoresProps {
  games?: BasketballStatsRecord[] | null;
  playerId: string;
  /** The card's multiplier. */
  power: number;
}

/** What a player has scored in each game of the gameweek, or when the first one begins. */
export const BasketballGamesScores = ({ games, playerId, power }: BasketballGamesScoresProps) => (
  <View style={styles.strip}>
    <Scores games={games ?? []} playerId={playerId} power={power} />
  </View>
);

const Scores = ({ games, playerId, power }: BasketballGamesScoresProps & { games: BasketballStatsRecord[] }) => {
  const [first] = games;
  if (!first) {
    return <TotalScoreCircleNoBorder hasScore={false} score={0} length={BASKETBALL_LINEUP_SCORE_CIRCLE_LENGTH} />;
  }
  if (!hasGameStarted(first)) return <FirstGame time={first.game?.GameTime} />;

  const best = getBasketballBestGameIndex(games);
  const last = CIRCLES - 1;
  const unseen = games.slice(last);
  const hasUnseen = games.length > CIRCLES;
  return games
    .slice(0, CIRCLES)
    .map((game, i) => (
      <BasketballGameInLineup
        key={game.gameId}
        gameId={game.gameId ?? ''}
        playerStatsByGameId={getPlayerStatsByGameId(playerId, game.gameId)}
        power={power}
        isOut={getInGameStatusFromStats(game) === 'out'}
        isBestGame={i === best}
        allGamesPlayed={games.every(hasGameStarted)}
        bestHiddenScore={unseen[getBasketballBestGameIndex(unseen)]?.score}
        bestGameIsHidden={hasUnseen && i === last && best > last}
        nbrLeftGames={hasUnseen && i === last ? unseen.length : 0}
      />
    ));
};

/** Its hour today, and its day otherwise. */
const FirstGame = ({ time }: { time?: string }) => {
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
  allGamesPlayed: boolean;
  /** The best score among the games that this circle or none stands for. */
  bestHiddenScore?: number;
  bestGameIsHidden: boolean;
  nbrLeftGames: number;
}

/** One game. It follows the live events, which are ahead of the lineup. */
const BasketballGameInLineup = ({
  gameId,
  playerStatsByGameId,
  power,
  isBestGame,
  bestHiddenScore = 0,
  ...circle
}: BasketballGameInLineupProps) => {
  const record = useAppSelector((state) => selectBasketballPlayerStatsByGameById(state, playerStatsByGameId));
  const isKnown = useAppSelector((state) => !!selectLiveBasketballGameDetailsById(state, gameId));
  const hasScore = useAppSelector((state) => selectHasBasketballGameStarted(state, gameId));
  if (!record || !isKnown) return null;
  return hasScore ? (
    <TotalScoreCircleNoBorder
      {...circle}
      hasScore
      score={(record.stats?.score ?? 0) * power}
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
