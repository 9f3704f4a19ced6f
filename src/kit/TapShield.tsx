import { createContext, useCallback, useContext, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, {
  cancelAnimation,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

/** Maximum time between the taps of a fast double tap. Users can't aim at a new target this quickly. */
const DOUBLE_TAP_MS = 300;
/**
 * Maximum time between the taps of a slow double tap. Use it where the second tap would delete or replace the user's
 * data, or hit something below a bottom sheet. It is short enough not to block users who know the dialog and respond
 * quickly.
 */
export const SLOW_DOUBLE_TAP_MS = 600;
const SHIELD_SIZE = 64;
const OFF_SCREEN_OFFSET = 10_000;

interface Touch {
  place: { left: number; top: number };
  /** How long taps near the touch are blocked, in milliseconds. */
  duration: number;
}

const BlockNextTapContext = createContext<(blockDuration?: number) => void>(() => {});

/**
 * Returns a function that blocks taps near the last touch for a moment, so that the second tap of a double tap doesn't
 * hit whatever appears there. Routes call the function automatically. Their call doesn't shorten a longer
 * `blockDuration`, such as `SLOW_DOUBLE_TAP_MS`.
 */
export const useTapShield = () => useContext(BlockNextTapContext);

/**
 * Blocks the second tap of a slow double tap after mounting. For components with a button that deletes or replaces
 * something immediately.
 */
export const useTapShieldOnMount = () => {
  const blockNextTap = useTapShield();
  useLayoutEffect(() => blockNextTap(SLOW_DOUBLE_TAP_MS), [blockNextTap]);
};

const isNear = (place: Touch['place'], other?: Touch['place']) =>
  !!other && Math.max(Math.abs(place.left - other.left), Math.abs(place.top - other.top)) < SHIELD_SIZE / 2;

/**
 * Invisible view that blocks taps. An animation moves it off the screen, because timers may run late while a page is
 * rendering, and the view would then block intended taps.
 */
const Shield = ({ touch }: { touch: Touch }) => {
  const progress = useSharedValue(0);
  useLayoutEffect(() => {
    progress.set(0);
    const offScreenAnimation = withTiming(1, { duration: 0, reduceMotion: ReduceMotion.Never });
    progress.set(withDelay(touch.duration, offScreenAnimation, ReduceMotion.Never));
    return () => cancelAnimation(progress);
  }, [progress, touch]);
  const animatedStyle = useAnimatedStyle(() => ({ transform: [{ translateX: progress.get() * OFF_SCREEN_OFFSET }] }));
  return <Animated.View style={[styles.shield, touch.place, animatedStyle]} />;
};

/** Wraps the whole app. Records where the last touch started, so that `useTapShield` can block taps there. */
export const TapShield = ({ children, ...rest }: ViewProps) => {
  const lastTouch = useRef<Touch>(undefined);
  const [touch, setTouch] = useState<Touch>();
  /**
   * Until when taps near the last touch are ignored, or `Infinity` until the effect of the last tap is visible. While the
   * app is busy, taps wait, and then press the button that was there when they were made.
   */
  const ignoredUntil = useRef(0);
  const blockNextTap = useCallback((blockDuration = DOUBLE_TAP_MS) => {
    if (!lastTouch.current) return;
    // A new object restarts both the timer and the animation.
    lastTouch.current = { ...lastTouch.current, duration: Math.max(blockDuration, lastTouch.current.duration) };
    setTouch(lastTouch.current);
  }, []);
  useLayoutEffect(() => {
    if (!touch) return;
    ignoredUntil.current = Date.now() + touch.duration;
    const timer = setTimeout(() => setTouch(undefined), touch.duration);
    return () => clearTimeout(timer);
  }, [touch]);
  return (
    <View
      {...rest}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) => {
        const place = { left: pageX - SHIELD_SIZE / 2, top: pageY - SHIELD_SIZE / 2 };
        if (Date.now() < ignoredUntil.current && isNear(place, lastTouch.current?.place)) return true;
        lastTouch.current = { place, duration: 0 };
        ignoredUntil.current = 0;
        return false;
      }}
      onTouchEnd={() => {
        if (ignoredUntil.current) return; // an ignored tap must not extend the time
        ignoredUntil.current = Infinity;
        // Runs after React has rendered. If another touch has started in the meantime, the value is 0.
        queueMicrotask(() => {
          if (ignoredUntil.current) ignoredUntil.current = Date.now() + (lastTouch.current?.duration ?? 0);
        });
      }}
    >
      <BlockNextTapContext value={blockNextTap}>{children}</BlockNextTapContext>
      {touch && <Shield touch={touch} />}
    </View>
  );
};

const styles = StyleSheet.create({
  // Almost transparent. Without any color, Android would pass gestures through to the views below.
  shield: { backgroundColor: '#00000001', height: SHIELD_SIZE, position: 'absolute', width: SHIELD_SIZE },
});
