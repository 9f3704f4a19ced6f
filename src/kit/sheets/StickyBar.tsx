import { useEffect, useReducer } from 'react';
import { Animated, StyleSheet, type ViewProps } from 'react-native';

interface StickyBarProps extends ViewProps {
  /** Distance that the user has scrolled. */
  scrollAnimatedValue: Animated.Value;
}

/**
 * Keeps the first child of a scroll view at the top. React Native's own component doesn't tell React where the child is
 * after scrolling. React would then look for its buttons in the wrong place, and ignore a tap as soon as the finger
 * moves.
 */
export const StickyBar = ({ scrollAnimatedValue, onLayout, children }: StickyBarProps) => {
  'use no memo'; // each render tells React the current position
  const [, render] = useReducer((count: number) => count + 1, 0);
  // Renders once the position hasn't changed for a moment, even if it wasn't the user who scrolled.
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const listenerId = scrollAnimatedValue.addListener(() => {
      clearTimeout(timer);
      timer = setTimeout(render, 50);
    });
    return () => {
      clearTimeout(timer);
      scrollAnimatedValue.removeListener(listenerId);
    };
  }, [scrollAnimatedValue]);
  return (
    <Animated.View onLayout={onLayout} style={[styles.bar, { transform: [{ translateY: scrollAnimatedValue }] }]}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ bar: { zIndex: 10 } });
