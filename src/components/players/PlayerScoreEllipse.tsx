import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { LiveCircle } from '@/kit/lists/LiveCircle';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { fonts } from '@/theme/fonts';
import { SCORE_ELLIPSE_SMALL_CONTAINER_HEIGHT, SCORE_ELLIPSE_SMALL_CONTAINER_WIDTH } from '@/theme/playerSizes';
import { BORDER_RADIUS, ELEVATIONS, SPACING } from '@/theme/sizes';
import { getScoreColorRef } from '@/theme/statColors';
import { ScoreEllipseGameTime } from './ScoreEllipseGameTime';
import { ScoreEllipsePlayerScore } from './ScoreEllipsePlayerScore';

export interface PlayerScoreEllipseProps {
  /** A missing score counts as 0. */
  score?: number | null;
  sport?: Sports;
  /**
   * The power of the player's card, by which the displayed score is multiplied. The colors depend on the original
   * score.
   */
  power?: number;
  small?: boolean;
  shadow?: boolean;
  isLive?: boolean;
  wasSubbedOff?: boolean;
  /** Shows the time of the game instead of a score. */
  isScheduled?: boolean;
  /** Whether the player is in the starting lineup of a scheduled game. */
  inStartingLineup?: boolean;
  gameTime?: string;
  gameHasStarted?: boolean;
  onBench?: boolean;
  outOfGameSheet?: boolean;
  /** Short for "did not play". */
  dnp?: boolean;
  /** Whether the game's data is being corrected. */
  isMaintenance?: boolean;
}

/**
 * A pill with a basketball or baseball player's score in a game, their status or the time of the game. Football uses
 * `GameScore` instead.
 */
export const PlayerScoreEllipse = ({
  score: rawScore,
  sport = Sports.VexaloFootball,
  power = 0,
  small = false,
  shadow = false,
  isLive = false,
  wasSubbedOff = false,
  isScheduled = false,
  inStartingLineup = false,
  gameTime,
  gameHasStarted = false,
  onBench = false,
  outOfGameSheet = false,
  dnp = false,
  isMaintenance = false,
}: PlayerScoreEllipseProps) => {
  const score = rawScore ?? 0;
  const hasPlayed = !isScheduled && !onBench && !outOfGameSheet;
  const isStarter = isScheduled && inStartingLineup;
  const scoreColorRef = hasPlayed ? getScoreColorRef(score, sport) : 'surfaceContainerHighest';
  return (
    <View>
      <ThemedView
        backgroundColorRef={isMaintenance ? 'primary' : scoreColorRef}
        style={[styles.pill, small && styles.small, shadow && ELEVATIONS.small]}
      >
        {isMaintenance ? (
          <Label size="large" colorRef="white" style={styles.maintenance}>
            !
          </Label>
        ) : isScheduled && !isStarter ? (
          <ScoreEllipseGameTime gameTime={gameTime} gameHasStarted={gameHasStarted} />
        ) : (
          <ScoreEllipsePlayerScore
            score={score}
            sport={sport}
            power={power}
            small={small}
            hasPlayed={hasPlayed}
            onBench={onBench}
            outOfGameSheet={outOfGameSheet}
            dnp={dnp}
          />
        )}
      </ThemedView>
      {isLive && !wasSubbedOff && (
        <View style={styles.mark}>
          <LiveCircle />
        </View>
      )}
      {isStarter && (
        <View style={styles.mark}>
          <ThemedView backgroundColorRef="graphicChartsSuperRare" style={styles.starter} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    height: 24,
    justifyContent: 'center',
    minWidth: 40,
    paddingHorizontal: SPACING.xs,
  },
  small: { height: SCORE_ELLIPSE_SMALL_CONTAINER_HEIGHT, minWidth: SCORE_ELLIPSE_SMALL_CONTAINER_WIDTH },
  maintenance: { fontSize: fonts.fitSizes.s },
  mark: { bottom: 0, justifyContent: 'center', left: -SPACING.xs, position: 'absolute', top: 0 },
  starter: { borderRadius: 2, height: 4, width: 4 },
});
