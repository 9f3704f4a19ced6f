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
const SIZE = 64;
/** Outside of every screen. */
const FAR = 10_000;

interface Place {
  left: number;
  top: number;
}

const RaiseContext = createContext(() => {});

/**
 * For whatever puts something else under the finger. The function that it gives lets the second of two quick taps press
 * nothing; presses beside the first one count at once. Routes call it by themselves.
 */
export const useTapShield = () => useContext(RaiseContext);

/**
 * Moves out of the way by itself: while a page is being filled, the app's own thread may come to its timers late, and the
 * cover would take presses that are meant.
 */
const Shield = ({ place }: { place: Place }) => {
  const gone = useSharedValue(0);
  useLayoutEffect(() => {
    gone.set(0);
    const atOnce = withTiming(1, { duration: 0, reduceMotion: ReduceMotion.Never });
    gone.set(withDelay(DOUBLE_TAP, atOnce, ReduceMotion.Never));
    return () => cancelAnimation(gone);
  }, [gone, place]);
  const aside = useAnimatedStyle(() => ({ transform: [{ translateX: gone.get() * FAR }] }));
  return <Animated.View style={[styles.shield, place, aside]} />;
};

/** Lies around the whole app: it remembers where the last touch began, and covers that place for a moment when asked to. */
export const TapShield = ({ children, ...rest }: ViewProps) => {
  const touched = useRef<Place>(undefined);
  const [place, setPlace] = useState<Place>();
  // Another object each time: its moment begins anew.
  const raise = useCallback(() => setPlace(touched.current && { ...touched.current }), []);
  useEffect(() => {
    if (!place) return;
    const timer = setTimeout(() => setPlace(undefined), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [place]);
  return (
    <View
      {...rest}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) => {
        touched.current = { left: pageX - SIZE / 2, top: pageY - SIZE / 2 };
        return false;
      }}
    >
      <RaiseContext value={raise}>{children}</RaiseContext>
      {place && <Shield place={place} />}
    </View>
  );
};

const styles = StyleSheet.create({
  // Nobody sees this colour. Without any, Android's gestures would go through to what lies below.
  shield: { backgroundColor: '#00000001', height: SIZE, position: 'absolute', width: SIZE },
});
