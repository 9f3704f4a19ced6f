import { createContext, useCallback, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, {
  cancelAnimation,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

/** In milliseconds. The second of two quick taps comes within it; nobody aims at something new as fast as that. */
const DOUBLE_TAP = 300;
/**
 * A slow second tap comes within it. For where that would delete or replace what the manager has made, or press what lies
 * below a sheet. Who knows the question answers it soon after, and isn't to tap in vain.
 */
export const SLOW_DOUBLE_TAP = 600;
const SIZE = 64;
/** Outside of every screen. */
const FAR = 10_000;

interface Touch {
  place: { left: number; top: number };
  duration: number;
}

const RaiseContext = createContext<(duration?: number) => void>(() => {});

/**
 * For whatever puts something else under the finger. The function that it gives lets the second of two quick taps press
 * nothing; presses beside the first one count at once. Routes call it by themselves. A longer `duration` is for a button
 * that stays in sight after its press, with another one below: it holds for the route's own call as well.
 */
export const useTapShield = () => useContext(RaiseContext);

/** For what opens with a button that deletes or replaces at its first press: it can be read before. */
export const useTimeToRead = () => {
  const raiseShield = useTapShield();
  useLayoutEffect(() => raiseShield(SLOW_DOUBLE_TAP), [raiseShield]);
};

/**
 * Moves out of the way by itself: while a page is being filled, the app's own thread may come to its timers late, and the
 * cover would take presses that are meant.
 */
const Shield = ({ touch }: { touch: Touch }) => {
  const gone = useSharedValue(0);
  useLayoutEffect(() => {
    gone.set(0);
    const atOnce = withTiming(1, { duration: 0, reduceMotion: ReduceMotion.Never });
    gone.set(withDelay(touch.duration, atOnce, ReduceMotion.Never));
    return () => cancelAnimation(gone);
  }, [gone, touch]);
  const aside = useAnimatedStyle(() => ({ transform: [{ translateX: gone.get() * FAR }] }));
  return <Animated.View style={[styles.shield, touch.place, aside]} />;
};

/** Lies around the whole app: it remembers where the last touch began, and covers that place for a moment when asked to. */
export const TapShield = ({ children, ...rest }: ViewProps) => {
  const last = useRef<Touch>(undefined);
  const [touch, setTouch] = useState<Touch>();
  const raise = useCallback((duration = DOUBLE_TAP) => {
    if (!last.current) return;
    // Another object each time: its moment begins anew.
    last.current = { ...last.current, duration: Math.max(duration, last.current.duration) };
    setTouch(last.current);
  }, []);
  useEffect(() => {
    if (!touch) return;
    const timer = setTimeout(() => setTouch(undefined), touch.duration);
    return () => clearTimeout(timer);
  }, [touch]);
  return (
    <View
      {...rest}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) => {
        last.current = { place: { left: pageX - SIZE / 2, top: pageY - SIZE / 2 }, duration: 0 };
        return false;
      }}
    >
      <RaiseContext value={raise}>{children}</RaiseContext>
      {touch && <Shield touch={touch} />}
    </View>
  );
};

const styles = StyleSheet.create({
  // Nobody sees this colour. Without any, Android's gestures would go through to what lies below.
  shield: { backgroundColor: '#00000001', height: SIZE, position: 'absolute', width: SIZE },
});
