import { createContext, useCallback, useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** In milliseconds. The second of two quick taps comes within it; nobody aims at something new as fast as that. */
const DOUBLE_TAP = 300;
const SIZE = 64;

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
      {place && <View style={[styles.shield, place]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  // Nobody sees this colour. Without any, Android's gestures would go through to what lies below.
  shield: { backgroundColor: '#00000001', height: SIZE, position: 'absolute', width: SIZE },
});
