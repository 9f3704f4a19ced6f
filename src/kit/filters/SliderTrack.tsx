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
import { offsetOf, thumbFor, valueAt, type SliderRange, type Thumb } from './sliderValues';

const RAIL_HEIGHT = 4;
/** A finger that is this far above or below where it began, or this fast on its way there, means something else. */
const MAX_DISTANCE = 100;
const MAX_SPEED = 1000; // points a second

interface Values {
  low: number;
  high: number;
}

interface FollowerProps {
  range: SliderRange;
  values: SharedValue<Values>;
  held: SharedValue<Thumb | null>;
  write: (value: number) => string;
  /** Where the low thumb stands at first. */
  low: number;
}

/** Floats over the thumb that is held. It alone is drawn again when the value changes. */
const Follower = ({ range, values, held, write, low }: FollowerProps) => {
  const value = useDerivedValue(() => values.get()[held.get() ?? 'low']);
  const [shownValue, setShownValue] = useState(low);
  useAnimatedReaction(
    () => value.get(),
    (next, last) => {
      if (last !== null && next !== last) scheduleOnRN(setShownValue, next);
    },
  );
  const place = useAnimatedStyle(() => ({
    opacity: held.get() ? 1 : 0,
    transform: [{ translateX: offsetOf(value.get(), range) }],
  }));
  return (
    <Animated.View aria-hidden style={[styles.follower, place]}>
      <SliderFloatingLabel text={write(shownValue)} />
    </Animated.View>
  );
};

export interface SliderTrackProps {
  /** What screen readers call it. */
  label: string;
  min: number;
  max: number;
  step?: number;
  low: number;
  /** Without it there is one thumb. */
  high?: number;
  /** Told when the finger lifts, not while it moves. */
  onChange: (low: number, high: number) => void;
  width: number;
  disabled?: boolean;
  write?: (value: number) => string;
}

/** The track of a slider with its thumbs. While a finger moves one, nothing of it is laid out or drawn anew. */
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
  write = String,
}: SliderTrackProps) => {
  const translate = useTranslate();
  const isRange = high !== undefined;
  const range = { min, max, step, length: width - THUMB_CONTAINER_WIDTH };
  const given = { low, high: high ?? max };
  const values = useSharedValue<Values>(given);
  const held = useSharedValue<Thumb | null>(null);
  const start = useSharedValue({ ...given, y: 0 });
  const isLifted = useSharedValue(false);

  // After each touch as well: what the caller does not take over goes back.
  const [touches, setTouches] = useState(0);
  useEffect(() => values.set({ low, high: high ?? max }), [values, low, high, max, touches]);
  const report = (next: Values) => {
    onChange(next.low, next.high);
    setTouches((count) => count + 1);
  };

  const place = (x: number) => {
    'worklet';
    if (!held.get()) return;
    const value = valueAt(x - THUMB_CONTAINER_WIDTH / 2, range);
    const { low: from, high: to } = start.get();
    // Of two thumbs in one place, the finger moves the one on its way.
    if (isRange && offsetOf(from, range) === offsetOf(to, range)) held.set(value < from ? 'low' : 'high');
    if (held.get() === 'low') values.set({ low: Math.min(value, to), high: to });
    else values.set({ low: from, high: Math.max(value, from) });
  };
  const touch = Gesture.Pan()
    .enabled(!disabled)
    .minDistance(1) // before the sheet or the page moves along
    .maxPointers(1)
    .onBegin(({ x, absoluteY, numberOfPointers }) => {
      if (numberOfPointers > 1) return;
      const { low: from, high: to } = values.get();
      isLifted.set(false);
      held.set(isRange ? thumbFor(x - THUMB_CONTAINER_WIDTH / 2, from, to, range) : 'low');
      start.set({ low: from, high: to, y: absoluteY });
      place(x);
    })
    .onUpdate(({ x, absoluteY, velocityY }) => {
      const isLost = Math.abs(absoluteY - start.get().y) > MAX_DISTANCE || Math.abs(velocityY) > MAX_SPEED;
      if (isLost && held.get()) {
        held.set(null);
        values.set(given);
      } else place(x);
    })
    .onTouchesUp(() => isLifted.set(true))
    .onFinalize(({ state }) => {
      if (!held.get()) return;
      held.set(null);
      // A tap fails to become a drag, and counts all the same. On iPhones so does a touch that stops a scrolling page.
      if (state === State.END || (state === State.FAILED && isLifted.get())) scheduleOnRN(report, values.get());
      else values.set(given);
    });

  const lowStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offsetOf(values.get().low, range) }] }));
  const highStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offsetOf(values.get().high, range) }] }));
  const selectedStyle = useAnimatedStyle(() => {
    const start = isRange ? offsetOf(values.get().low, range) : 0;
    const end = offsetOf(values.get()[isRange ? 'high' : 'low'], range);
    return { transform: [{ translateX: (start + end - range.length) / 2 }, { scaleX: (end - start) / range.length }] };
  });
  const dimmed = disabled && styles.disabled;
  const spoken = (thumb: Thumb, name: string) => ({
    accessible: true,
    role: 'slider' as const,
    'aria-label': name,
    'aria-disabled': disabled,
    'aria-valuemin': min,
    'aria-valuemax': max,
    'aria-valuenow': given[thumb],
    'aria-valuetext': isIos ? write(given[thumb]) : undefined, // iPhones would make a percentage of it
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
      const value = given[thumb] + (actionName === 'increment' ? step : -step);
      const [from, to] = thumb === 'low' ? [min, given.high] : [given.low, max];
      if (disabled || value < from || value > to) return;
      report({ ...given, [thumb]: value });
      if (isAndroid) announce(write(value)); // iPhones say it by themselves
    },
  });
  return (
    <GestureDetector gesture={touch}>
      <View style={[styles.track, { width }]}>
        <View style={styles.rail}>
          <ThemedView
            backgroundColorRef={disabled ? 'surfaceDisable' : 'transparentInverseSurfaceLow'}
            style={[StyleSheet.absoluteFill, dimmed]}
          />
          <Animated.View style={[StyleSheet.absoluteFill, selectedStyle]}>
            <ThemedView backgroundColorRef={disabled ? 'onDisable' : 'primary'} style={[styles.fill, dimmed]} />
          </Animated.View>
        </View>
        <Animated.View
          {...spoken('low', isRange ? `${label}, ${translate('gallery.overview.from')}` : label)}
          style={[styles.thumb, lowStyle]}
        >
          <SliderThumb disabled={disabled} />
        </Animated.View>
        {isRange && (
          <Animated.View
            {...spoken('high', `${label}, ${translate('gallery.overview.to')}`)}
            style={[styles.thumb, highStyle]}
          >
            <SliderThumb disabled={disabled} />
          </Animated.View>
        )}
        <Follower range={range} values={values} held={held} write={write} low={low} />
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
  follower: {
    alignItems: 'center',
    bottom: THUMB_CONTAINER_HEIGHT,
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    width: THUMB_CONTAINER_WIDTH,
  },
});
