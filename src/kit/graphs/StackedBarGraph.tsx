import { scaleLinear } from 'd3-scale';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { Label } from '@/kit/text/Label';
import { SimpleThemedPressable } from '@/kit/themed/SimpleThemedPressable';
import { ThemedView } from '@/kit/themed/ThemedView';
import { GRAPH_AXIS_COLOR_REF, GRAPH_TICK_COLOR_REF } from '@/theme/chartColors';
import { fonts, singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getColorFromTheme, type ColorRef } from '@/theme/themeColors';
import { GraphAxes } from './GraphAxes';

interface StackedBar {
  id: string;
  /** Lines of the label below the bar, from top to bottom. */
  lines: readonly string[];
  /** Values of the bar's segments, from bottom to top. */
  parts: readonly number[];
  /** Text of the tooltip that opens when the bar is tapped. */
  text: string;
}

export interface StackedBarGraphProps {
  bars: readonly StackedBar[];
  /** Colors of the segments, from bottom to top. */
  colorRefs: readonly ColorRef[];
  width: number;
  height: number;
  /** Space around the graph for its labels. */
  margins: Readonly<Record<'left' | 'right' | 'top' | 'bottom', number>>;
}

const MAX_BAR_WIDTH = 24;
const TOOLTIP_WIDTH = 120;
const TOOLTIP_HEIGHT = 24;
/** Approximate distance between two labels of the value axis. */
const VALUE_LABEL_SPACING = 30;

/** Graph of stacked bars. Tapping a bar shows its text. */
export const StackedBarGraph = ({ bars, colorRefs, width, height, margins }: StackedBarGraphProps) => {
  const theme = useSafeTheme();
  const [selectedBarId, setSelectedBarId] = useState('');
  const frame = { left: margins.left, right: width - margins.right, top: margins.top, bottom: height - margins.bottom };
  const totals = bars.map(({ parts }) => parts.reduce((sum, part) => sum + part, 0));
  const toY = scaleLinear([0, Math.max(...totals) || 1], [frame.bottom, frame.top]);
  const columnWidth = (frame.right - frame.left) / bars.length;
  const values = toY
    .ticks(Math.floor((frame.bottom - frame.top) / VALUE_LABEL_SPACING))
    .map((value) => ({ y: toY(value), text: String(value) }));
  /** Whether larger labels fit below the bars and next to the value axis. */
  const hasSpace = columnWidth >= 28 && values.every(({ text }) => text.length <= 5);
  const barWidth = Math.min(MAX_BAR_WIDTH, columnWidth * 0.7);
  const getCenterX = (index: number) => frame.left + (index + 0.5) * columnWidth;
  const selectedIndex = bars.findIndex(({ id }) => id === selectedBarId);
  const tooltipLeft = Math.min(Math.max(getCenterX(selectedIndex) - TOOLTIP_WIDTH / 2, 0), width - TOOLTIP_WIDTH);
  return (
    <View style={{ height, width }}>
      <Svg aria-hidden width={width} height={height}>
        <GraphAxes
          frame={frame}
          dates={bars.map(({ lines }, index) => ({ x: getCenterX(index), lines }))}
          values={values}
          labelColorRef={GRAPH_TICK_COLOR_REF}
          labelSize={hasSpace ? fonts.sizes.xxs : fonts.sizes.xxxs}
        />
        {bars.map(({ id, parts }, index) => {
          const segmentTops = parts.map((_, i) => parts.slice(0, i + 1).reduce((sum, part) => sum + part, 0));
          return parts.map((part, i) => (
            <Rect
              key={`${id} ${i}`}
              x={getCenterX(index) - barWidth / 2}
              y={toY(segmentTops[i] ?? 0)}
              width={barWidth}
              height={toY(0) - toY(part)}
              fill={getColorFromTheme(colorRefs[i] ?? 'onSurface', theme)}
            />
          ));
        })}
      </Svg>
      {bars.map(({ id, lines, text }, index) => (
        <SimpleThemedPressable
          backgroundColorRef="transparent"
          pressedBackgroundColorRef="transparent"
          key={id}
          role="button"
          aria-label={`${lines.join(' ')}, ${text}`}
          onPress={() => setSelectedBarId(id === selectedBarId ? '' : id)}
          viewStyle={[styles.column, { height, left: frame.left + index * columnWidth, width: columnWidth }]}
        />
      ))}
      {selectedIndex >= 0 && (
        <View
          aria-hidden
          style={[
            styles.tooltip,
            { left: tooltipLeft, top: Math.max(0, toY(totals[selectedIndex] ?? 0) - TOOLTIP_HEIGHT - 4) },
          ]}
        >
          <ThemedView borderColorRef={GRAPH_AXIS_COLOR_REF} style={styles.box}>
            <Label {...singleLine}>{bars[selectedIndex]?.text}</Label>
          </ThemedView>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { position: 'absolute', top: 0 },
  tooltip: {
    alignItems: 'center',
    height: TOOLTIP_HEIGHT,
    pointerEvents: 'none',
    position: 'absolute',
    width: TOOLTIP_WIDTH,
  },
  box: {
    borderRadius: BORDER_RADIUS.xs,
    borderWidth: 1,
    height: TOOLTIP_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACING.s,
  },
});
