import { StyleSheet, View } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ScoringTimelineBarRecord } from '@/records/games';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { GameMomentumLabel } from './GameMomentumLabel';

/**
 * A bar for five minutes of a game, or the marker for half-time. `startMin` is its position on the axis, `score` its
 * height above or below the zero line.
 */
export interface MomentumBar extends ScoringTimelineBarRecord {
  colorRef: ColorRef;
}

export interface MomentumBarsProps {
  bars: readonly MomentumBar[];
  /** The last minute on the axis. */
  lastMin: number;
  width: number;
  height: number;
}

const BAR_WIDTH = SPACING.s;
const HALF_TIME_MARKER_WIDTH = 2;
/** Space for the event icons beyond the longest bars. */
const LABEL_HEIGHT = 20;

/** A bar chart that shows a score for every five minutes of a game, with icons for the events. */
export const MomentumBars = ({ bars, lastMin, width, height }: MomentumBarsProps) => {
  const scores = bars.map(({ score }) => score);
  const [lowestScore, highestScore] = [Math.min(0, ...scores), Math.max(0, ...scores)];
  const barsTop = highestScore > 0 ? LABEL_HEIGHT : 0;
  const barsHeight = height - barsTop - (lowestScore < 0 ? LABEL_HEIGHT : 0);
  const pixelsPerPoint = barsHeight / (highestScore - lowestScore || 1);
  const zeroLineY = barsTop + highestScore * pixelsPerPoint;
  const toX = (startMin: number) => BAR_WIDTH + (startMin / lastMin) * (width - 2 * BAR_WIDTH);
  const visibleBars = bars.filter(({ score }) => score !== 0);
  return (
    <View aria-hidden style={{ height, width }}>
      {visibleBars.map(({ startMin, score, colorRef, isHalfTime }, index) => {
        const barWidth = isHalfTime ? HALF_TIME_MARKER_WIDTH : BAR_WIDTH;
        const barLength = Math.abs(score) * pixelsPerPoint;
        return (
          <ThemedView
            key={index}
            backgroundColorRef={colorRef}
            style={[
              styles.bar,
              !isHalfTime && (score > 0 ? styles.up : styles.down),
              {
                height: barLength,
                left: toX(startMin) - barWidth / 2,
                top: score > 0 ? zeroLineY - barLength : zeroLineY,
                width: barWidth,
              },
            ]}
          />
        );
      })}
      {visibleBars.map((bar, index) => (
        <GameMomentumLabel key={index} datum={bar} x={toX(bar.startMin)} y={zeroLineY - bar.score * pixelsPerPoint} />
      ))}
    </View>
  );
};

const BAR_RADIUS = BORDER_RADIUS['extra-small'];
const styles = StyleSheet.create({
  bar: { position: 'absolute' },
  up: { borderTopLeftRadius: BAR_RADIUS, borderTopRightRadius: BAR_RADIUS },
  down: { borderBottomLeftRadius: BAR_RADIUS, borderBottomRightRadius: BAR_RADIUS },
});
