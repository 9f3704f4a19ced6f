import { scaleLinear } from 'd3-scale';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { Label } from '@/kit/text/Label';
import { SimpleThemedPressable } from '@/kit/themed/SimpleThemedPressable';
import { ThemedView } from '@/kit/themed/ThemedView';
import { GRAPH_AXIS_COLOR_REF } from '@/theme/chartColors';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getColorFromTheme, type ColorRef } from '@/theme/themeColors';
import { GraphAxes } from './GraphAxes';

interface StackedBar {
  id: string;
  /** Below it, one above another. */
  lines: readonly string[];
  /** From the bottom up. */
  parts: readonly number[];
  /** What it says when it is pressed. */
  text: string;
}

export interface StackedBarGraphProps {
  bars: readonly StackedBar[];
  /** One for each part. */
  colorRefs: readonly ColorRef[];
  width: number;
  height: number;
  /** For the texts around the graph. */
  room: Readonly<Record<'left' | 'right' | 'top' | 'bottom', number>>;
}

const MOST_WIDTH = 24;
const FLYOUT_WIDTH = 120;
const FLYOUT_HEIGHT = 24;
/** Between two values. */
const VALUE_DISTANCE = 30;

/** Bars of several parts. A press on one tells what it stands for. */
export const StackedBarGraph = ({ bars, colorRefs, width, height, room }: StackedBarGraphProps) => {
  const theme = useSafeTheme();
  const [pressed, setPressed] = useState('');
  const frame = { left: room.left, right: width - room.right, top: room.top, bottom: height - room.bottom };
  const totals = bars.map(({ parts }) => parts.reduce((sum, part) => sum + part, 0));
  const toY = scaleLinear([0, Math.max(...totals) || 1], [frame.bottom, frame.top]);
  const column = (frame.right - frame.left) / bars.length;
  const barWidth = Math.min(MOST_WIDTH, column * 0.7);
  const centerOf = (place: number) => frame.left + (place + 0.5) * column;
  const chosen = bars.findIndex(({ id }) => id === pressed);
  const flyoutLeft = Math.min(Math.max(centerOf(chosen) - FLYOUT_WIDTH / 2, 0), width - FLYOUT_WIDTH);
  return (
    <View style={{ height, width }}>
      <Svg aria-hidden width={width} height={height}>
        <GraphAxes
          frame={frame}
          dates={bars.map(({ lines }, place) => ({ x: centerOf(place), lines }))}
          values={toY
            .ticks(Math.floor((frame.bottom - frame.top) / VALUE_DISTANCE))
            .map((value) => ({ y: toY(value), text: String(value) }))}
        />
        {bars.map(({ id, parts }, place) => {
          const tops = parts.map((_, i) => parts.slice(0, i + 1).reduce((sum, part) => sum + part, 0));
          return parts.map((part, i) => (
            <Rect
              key={`${id} ${i}`}
              x={centerOf(place) - barWidth / 2}
              y={toY(tops[i] ?? 0)}
              width={barWidth}
              height={toY(0) - toY(part)}
              fill={getColorFromTheme(colorRefs[i] ?? 'onSurface', theme)}
            />
          ));
        })}
      </Svg>
      {bars.map(({ id, lines, text }, place) => (
        <SimpleThemedPressable
          backgroundColorRef="transparent"
          pressedBackgroundColorRef="transparent"
          key={id}
          role="button"
          aria-label={`${lines.join(' ')}, ${text}`}
          onPress={() => setPressed(id === pressed ? '' : id)}
          viewStyle={[styles.column, { height, left: frame.left + place * column, width: column }]}
        />
      ))}
      {chosen >= 0 && (
        <View
          aria-hidden
          style={[styles.flyout, { left: flyoutLeft, top: Math.max(0, toY(totals[chosen] ?? 0) - FLYOUT_HEIGHT - 4) }]}
        >
          <ThemedView borderColorRef={GRAPH_AXIS_COLOR_REF} style={styles.box}>
            <Label {...singleLine}>{bars[chosen]?.text}</Label>
          </ThemedView>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { position: 'absolute', top: 0 },
  flyout: {
    alignItems: 'center',
    height: FLYOUT_HEIGHT,
    pointerEvents: 'none',
    position: 'absolute',
    width: FLYOUT_WIDTH,
  },
  box: {
    borderRadius: BORDER_RADIUS.xs,
    borderWidth: 1,
    height: FLYOUT_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACING.s,
  },
});
