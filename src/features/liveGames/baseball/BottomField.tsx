import { StyleSheet, View } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { LIVE_BASEBALL_PITCH_BALL } from '@/constants/liveEvents';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { LiveDetailsRecord } from '@/records/games';
import { countStrikes } from '@/store/liveGames/baseballPlays';
import {
  selectBaseballOutCount,
  selectLiveBaseballGameDetailsById,
  selectPlayersInLineupsIds,
} from '@/store/liveGames/baseballSelectors';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { BaseballPlayerOnField } from './BaseballPlayerOnField';
import { PitchMarker } from './PitchMarker';
import { calculatePosition } from './strikeZone';

type Pitches = NonNullable<LiveDetailsRecord['pitches']>;
const NO_PITCHES: Pitches = [];

/** The current at-bat, with the count, the location of each pitch, and the batter. */
export const BottomField = ({ gameId }: { gameId: string }) => {
  const liveDetails = useAppSelector((state) => selectLiveBaseballGameDetailsById(state, gameId)?.LiveDetails);
  const playerIdsInUserLineups = useAppSelector((state) => selectPlayersInLineupsIds(state, gameId));
  const pitches = liveDetails?.pitches ?? NO_PITCHES;
  const outcomes = pitches.map(({ outcome = '' }) => outcome);
  const outCount = useAppSelector((state) => selectBaseballOutCount(state, gameId));
  const batterId = liveDetails?.atBat ?? '';
  const base = liveDetails?.runners?.find(({ playerId }) => playerId === batterId)?.base;
  return (
    <View style={styles.band}>
      <ThemedView backgroundColorRef="black" style={styles.shade} />
      <View style={styles.counts}>
        <Balls
          title="gwCenter.liveGame.ball"
          count={outcomes.filter((outcome) => LIVE_BASEBALL_PITCH_BALL.has(outcome)).length}
          nbrBalls={4}
          color="qualityScaleVeryGoodQualityContainerBrightFixed"
        />
        <Balls title="gwCenter.liveGame.strike" count={countStrikes(outcomes)} nbrBalls={3} color="rareLinearStart" />
        <Balls title="gwCenter.liveGame.out" count={outCount} nbrBalls={3} color="rareLinearStart" />
      </View>
      <View style={styles.zone}>
        <StrikeZone />
        {pitches.map(({ outcome, pitchX = 0, pitchY = 0 }, index) => (
          <View
            key={index}
            style={[styles.pitch, { left: calculatePosition(-pitchX), top: calculatePosition(-pitchY) }]}
          >
            <PitchMarker number={index + 1} outcome={outcome} />
          </View>
        ))}
      </View>
      <BaseballPlayerOnField
        playerId={getPlayerStatsByGameId(batterId, gameId)}
        playersIds={playerIdsInUserLineups}
        base={base}
      />
    </View>
  );
};

interface BallsProps {
  title: TextKey;
  count: number;
  /** Number of circles. If `count` is higher, all of them are filled. */
  nbrBalls: number;
  color: ColorRef;
}
/** Labeled row of circles that shows the number of balls, strikes or outs. */
const Balls = ({ title, count, nbrBalls, color }: BallsProps) => {
  const translate = useTranslate();
  const label = translate(title).toUpperCase();
  return (
    <View accessible role="img" aria-label={`${label} ${count}`} style={styles.count}>
      <Label size="small" colorRef="white">
        {label}
      </Label>
      <View style={styles.balls}>
        {Array.from({ length: nbrBalls }, (_, index) => (
          <ThemedView
            key={index}
            backgroundColorRef={index < count ? color : 'transparent'}
            borderColorRef="black"
            style={styles.ball}
          >
            {index < count && <ThemedView backgroundColorRef="black" style={styles.dot} />}
          </ThemedView>
        ))}
      </View>
    </View>
  );
};

const STRIKE_ZONE_CELL_OFFSETS = [1, 23, 45];
const StrikeZone = () => (
  <Svg width={68} height={68}>
    {STRIKE_ZONE_CELL_OFFSETS.flatMap((x) =>
      STRIKE_ZONE_CELL_OFFSETS.map((y) => (
        <Rect key={`${x} ${y}`} x={x} y={y} width={22} height={22} fill="#133922" stroke="#fff" />
      )),
    )}
  </Svg>
);

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    borderBottomLeftRadius: BORDER_RADIUS.medium,
    borderBottomRightRadius: BORDER_RADIUS.medium,
    bottom: 0,
    flexDirection: 'row',
    height: 154,
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingVertical: SPACING.s,
    position: 'absolute',
    width: '100%',
  },
  shade: { ...StyleSheet.absoluteFill, opacity: 0.15 },
  counts: { alignItems: 'center', height: '100%', justifyContent: 'space-evenly', width: '33%' },
  count: { alignItems: 'center', gap: SPACING.xxs },
  balls: { flexDirection: 'row', gap: SPACING.xxs },
  ball: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    borderWidth: 2,
    height: 14,
    justifyContent: 'center',
    width: 14,
  },
  dot: { borderRadius: BORDER_RADIUS.fullCircle, height: 6, width: 6 },
  zone: { padding: 24, width: '33%' },
  pitch: { position: 'absolute' },
});
