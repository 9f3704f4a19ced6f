import { useEffect, useState } from 'react';
import { StyleSheet, View, type AccessibilityActionEvent } from 'react-native';
import { Gesture, GestureDetector, State } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslate } from '@/hooks/useTranslate';
import { ThemedView } from '@/kit/themed/ThemedView';
import { announce } from '@/platform/announce';
import { isAndroid, isIos } from '@/platform/operatingSystem';
import { BORDER_RADIUS, DISABLED_OPACITY } from '@/theme/sizes';
import { SliderFloatingLabel } from './SliderFloatingLabel';
import { SliderThumb, THUMB_CONTAINER_HEIGHT, THUMB_CONTAINER_WIDTH } from './SliderThumb';
import { toThumbOffset, getClosestThumb, toSliderValue, type SliderRange, type Thumb } from './sliderValues';

const RAIL_HEIGHT = 4;
/** A drag is canceled if it moves further up or down than this, or faster than `MAX_VERTICAL_SPEED`. */
const MAX_VERTICAL_DISTANCE = 100;
const MAX_VERTICAL_SPEED = 1000; // points per second

/**
 * Whether React Native has canceled the last touch on a slider. On Android, a touch that stops a scrolling sheet only
 * differs from a tap in this way.
 */
let isTouchCanceled = false;

interface ThumbValues {
  low: number;
  high: number;
}

interface ActiveThumbLabelProps {
  range: SliderRange;
  values: SharedValue<ThumbValues>;
  activeThumb: SharedValue<Thumb | null>;
  formatValue: (value: number) => string;
  /** Initial value of the low thumb. */
  low: number;
}

/**
 * Label above the thumb that is being dragged. A separate component, so that nothing else re-renders when the value
 * changes.
 */
const ActiveThumbLabel = ({ range, values, activeThumb, formatValue, low }: ActiveThumbLabelProps) => {
  const value = useDerivedValue(() => values.get()[activeThumb.get() ?? 'low']);
  const [displayedValue, setDisplayedValue] = useState(low);
  useAnimatedReaction(
    () => value.get(),
    (next, last) => {
      if (last !== null && next !== last) scheduleOnRN(setDisplayedValue, next);
    },
  );
  const positionStyle = useAnimatedStyle(() => ({
    opacity: activeThumb.get() ? 1 : 0,
    transform: [{ translateX: toThumbOffset(value.get(), range) }],
  }));
  return (
    <Animated.View aria-hidden style={[styles.floatingLabel, positionStyle]}>
      <SliderFloatingLabel text={formatValue(displayedValue)} />
    </Animated.View>
  );
};

export interface SliderTrackProps {
  /** Accessibility label. */
  label: string;
  min: number;
  max: number;
  step?: number;
  low: number;
  /** Omitted for a slider with a single thumb. */
  high?: number;
  /** Called when the touch ends, not while a thumb moves. */
  onChange: (low: number, high: number) => void;
  width: number;
  disabled?: boolean;
  formatValue?: (value: number) => string;
}

/**
 * Track of a slider with one or two thumbs. Dragging a thumb neither re-renders this component nor changes the layout.
 */
export const SliderTrack = ({
  label,
  min,
  max,
  step = 1,
  low,
  high,
  onChange,
  width,
  disabled = false,
  formatValue = String,
}: SliderTrackProps) => {
  const translate = useTranslate();
  const isRange = high !== undefined;
  const range = { min, max, step, length: width - THUMB_CONTAINER_WIDTH };
  const propValues = { low, high: high ?? max };
  const values = useSharedValue<ThumbValues>(propValues);
  const activeThumb = useSharedValue<Thumb | null>(null);
  const start = useSharedValue({ ...propValues, y: 0 });
  const hasTouchEnded = useSharedValue(false);

  // Moves the thumbs to the parent's values. Also runs after each reported change, in case the parent rejects it.
  const [changeCount, setChangeCount] = useState(0);
  useEffect(() => values.set({ low, high: high ?? max }), [values, low, high, max, changeCount]);
  const reportChange = (next: ThumbValues) => {
    onChange(next.low, next.high);
    setChangeCount((count) => count + 1);
  };

  const reportTap = (next: ThumbValues) => {
    if (isAndroid && isTouchCanceled) values.set(propValues);
    else reportChange(next);
  };

  const moveThumb = (x: number) => {
    'worklet';
    if (!activeThumb.get()) return;
    const value = toSliderValue(x - THUMB_CONTAINER_WIDTH / 2, range);
    const { low: from, high: to } = start.get();
    // If both thumbs are at the same position, the direction of the drag selects one.
    if (isRange && toThumbOffset(from, range) === toThumbOffset(to, range))
      activeThumb.set(value < from ? 'low' : 'high');
    if (activeThumb.get() === 'low') values.set({ low: Math.min(value, to), high: to });
    else values.set({ low: from, high: Math.max(value, from) });
  };
  const panGesture = Gesture.Pan()
    .enabled(!disabled)
    .minDistance(1) // activates before the bottom sheet or the page starts moving
    .maxPointers(1)
    .onBegin(({ x, absoluteY, numberOfPointers }) => {
      if (numberOfPointers > 1) return;
      const { low: from, high: to } = values.get();
      hasTouchEnded.set(false);
      activeThumb.set(isRange ? getClosestThumb(x - THUMB_CONTAINER_WIDTH / 2, from, to, range) : 'low');
      start.set({ low: from, high: to, y: absoluteY });
      moveThumb(x);
    })
    .onUpdate(({ x, absoluteY, velocityY }) => {
      const isCancelled =
        Math.abs(absoluteY - start.get().y) > MAX_VERTICAL_DISTANCE || Math.abs(velocityY) > MAX_VERTICAL_SPEED;
      if (isCancelled && activeThumb.get()) {
        activeThumb.set(null);
        values.set(propValues);
      } else moveThumb(x);
    })
    .onTouchesUp(() => hasTouchEnded.set(true))
    .onFinalize(({ state }) => {
      if (!activeThumb.get()) return;
      activeThumb.set(null);
      // A tap fails as a pan gesture, but still has to set the value. On iOS, a touch that stops a scrolling page fails
      // too, but before the touch ends, so it doesn't set a value.
      if (state === State.END) scheduleOnRN(reportChange, values.get());
      else if (state === State.FAILED && hasTouchEnded.get()) scheduleOnRN(reportTap, values.get());
      else values.set(propValues);
    });

  const lowThumbStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: toThumbOffset(values.get().low, range) }],
  }));
  const highThumbStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: toThumbOffset(values.get().high, range) }],
  }));
  const selectedRangeStyle = useAnimatedStyle(() => {
    const start = isRange ? toThumbOffset(values.get().low, range) : 0;
    const end = toThumbOffset(values.get()[isRange ? 'high' : 'low'], range);
    return { transform: [{ translateX: (start + end - range.length) / 2 }, { scaleX: (end - start) / range.length }] };
  });
  const disabledStyle = disabled && styles.disabled;
  const getAccessibilityProps = (thumb: Thumb, name: string) => ({
    accessible: true,
    role: 'slider' as const,
    'aria-label': name,
    'aria-disabled': disabled,
    'aria-valuemin': min,
    'aria-valuemax': max,
    'aria-valuenow': propValues[thumb],
    // By default, iOS announces a percentage. On Android, React Native stops announcing changes if there is a text.
    'aria-valuetext': isIos ? formatValue(propValues[thumb]) : undefined,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
      const value = propValues[thumb] + (actionName === 'increment' ? step : -step);
      const [from, to] = thumb === 'low' ? [min, propValues.high] : [propValues.low, max];
      if (disabled || value < from || value > to) return;
      reportChange({ ...propValues, [thumb]: value });
      if (isAndroid) announce(formatValue(value)); // iOS announces it automatically
    },
  });
  return (
    <GestureDetector gesture={panGesture}>
      <View
        onTouchStart={() => {
          isTouchCanceled = false;
        }}
        onTouchCancel={() => {
          isTouchCanceled = true;
        }}
        style={[styles.track, { width }]}
      >
        <View style={styles.rail}>
          <ThemedView
            backgroundColorRef={disabled ? 'surfaceDisable' : 'transparentInverseSurfaceLow'}
            style={[StyleSheet.absoluteFill, disabledStyle]}
          />
          <Animated.View style={[StyleSheet.absoluteFill, selectedRangeStyle]}>
            <ThemedView backgroundColorRef={disabled ? 'onDisable' : 'primary'} style={[styles.fill, disabledStyle]} />
          </Animated.View>
        </View>
        <Animated.View
          {...getAccessibilityProps('low', isRange ? `${label}, ${translate('gallery.overview.from')}` : label)}
          style={[styles.thumb, lowThumbStyle]}
        >
          <SliderThumb disabled={disabled} />
        </Animated.View>
        {isRange && (
          <Animated.View
            {...getAccessibilityProps('high', `${label}, ${translate('gallery.overview.to')}`)}
            style={[styles.thumb, highThumbStyle]}
          >
            <SliderThumb disabled={disabled} />
          </Animated.View>
        )}
        <ActiveThumbLabel range={range} values={values} activeThumb={activeThumb} formatValue={formatValue} low={low} />
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  track: { height: THUMB_CONTAINER_HEIGHT, justifyContent: 'center' },
  rail: {
    borderRadius: BORDER_RADIUS.halfCircle,
    height: RAIL_HEIGHT,
    marginHorizontal: THUMB_CONTAINER_WIDTH / 2,
    overflow: 'hidden',
  },
  fill: { flex: 1 },
  disabled: { opacity: DISABLED_OPACITY },
  thumb: { left: 0, position: 'absolute' },
  floatingLabel: {
    alignItems: 'center',
    bottom: THUMB_CONTAINER_HEIGHT,
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    width: THUMB_CONTAINER_WIDTH,
  },
});
