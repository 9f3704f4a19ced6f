import { StyleSheet, View } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ScoringTimelineBarRecord } from '@/records/games';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { GameMomentumLabel } from './GameMomentumLabel';

/** Five minutes: `startMin` is their place on the axis, `score` the height above or below the zero line. */
export interface MomentumBar extends ScoringTimelineBarRecord {
  colorRef: ColorRef;
}

export interface MomentumBarsProps {
  bars: readonly MomentumBar[];
  /** Where the axis ends. */
  lastMin: number;
  width: number;
  height: number;
}

const BAR_WIDTH = SPACING.s;
const MARKER_WIDTH = 2;
/** Beyond the longest bars, for what happened in them. */
const LABEL_HEIGHT = 20;

/** Scores in the course of a game, with what happened in each five minutes. */
export const MomentumBars = ({ bars, lastMin, width, height }: MomentumBarsProps) => {
  const scores = bars.map(({ score }) => score);
  const [lowest, highest] = [Math.min(0, ...scores), Math.max(0, ...scores)];
  const top = highest > 0 ? LABEL_HEIGHT : 0;
  const room = height - top - (lowest < 0 ? LABEL_HEIGHT : 0);
  const scale = room / (highest - lowest || 1);
  const zero = top + highest * scale;
  const xOf = (startMin: number) => BAR_WIDTH + (startMin / lastMin) * (width - 2 * BAR_WIDTH);
  const drawn = bars.filter(({ score }) => score !== 0);
  return (
    <View aria-hidden style={{ height, width }}>
      {drawn.map(({ startMin, score, colorRef, isHalfTime }, place) => {
        const barWidth = isHalfTime ? MARKER_WIDTH : BAR_WIDTH;
        const length = Math.abs(score) * scale;
        return (
          <ThemedView
            key={place}
            backgroundColorRef={colorRef}
            style={[
              styles.bar,
              !isHalfTime && (score > 0 ? styles.up : styles.down),
              {
                height: length,
                left: xOf(startMin) - barWidth / 2,
                top: score > 0 ? zero - length : zero,
                width: barWidth,
              },
            ]}
          />
        );
      })}
      {drawn.map((bar, place) => (
        <GameMomentumLabel key={place} datum={bar} x={xOf(bar.startMin)} y={zero - bar.score * scale} />
      ))}
    </View>
  );
};

const RADIUS = BORDER_RADIUS['extra-small'];
const styles = StyleSheet.create({
  bar: { position: 'absolute' },
  up: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  down: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
});
