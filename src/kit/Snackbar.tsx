import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useWrite } from '@/hooks/useWrite';
import { announceToTheEnd } from '@/platform/announce';
import { useKeyboardHeight } from '@/platform/keyboardHeight';
import { hostSnackbar, type SnackbarRequest } from '@/platform/snackbar';
import { layout, MAIN_CONTAINER_PADDING, BORDER_RADIUS, ELEVATIONS, HIT_SLOP_PLUS_TEN, SPACING } from '@/theme/sizes';
import { Body } from './text/Body';
import { Label } from './text/Label';
import { ThemedPressableAnimatedOpacity } from './themed/ThemedPressableAnimatedOpacity';
import { ThemedView } from './themed/ThemedView';

const DURATION = 2750;
/** Leaves the tabs, and the buttons at the foot of a sheet, within reach. */
const DISTANCE_FROM_BOTTOM = layout.bottomInset + 68;

/** Draws what `useBottomSnackbar` shows. It stands once, above every screen, sheet and keyboard of a signed-in manager. */
export const Snackbar = () => {
  const write = useWrite();
  const bottom = Math.max(DISTANCE_FROM_BOTTOM, useKeyboardHeight() + SPACING.m);
  const [request, setRequest] = useState<SnackbarRequest>();
  const [held, setHeld] = useState<SnackbarRequest>();
  useEffect(() => hostSnackbar(setRequest), []);
  useEffect(() => {
    if (request) announceToTheEnd(request.text); // again, where the same is told twice
  }, [request]);
  useEffect(() => {
    // It doesn't go from under a finger, which would undo nothing.
    if (!request || request === held) return;
    const timer = setTimeout(() => setRequest(undefined), DURATION);
    return () => clearTimeout(timer);
  }, [held, request]);

  if (!request) return null;
  const { text, undoAction, forceDark } = request;
  const undo = () => {
    setRequest(undefined);
    undoAction?.();
  };
  return (
    <Animated.View
      entering={FadeInDown.duration(200)}
      exiting={FadeOutDown.duration(200)}
      style={[styles.place, { bottom }]}
    >
      <ThemedView role="status" backgroundColorRef="inverseSurface" forceDark={forceDark} style={styles.snackbar}>
        <Body colorRef="inverseOnSurface" forceDark={forceDark} style={styles.text}>
          {text}
        </Body>
        {undoAction && (
          <ThemedPressableAnimatedOpacity
            role="button"
            hitSlop={HIT_SLOP_PLUS_TEN}
            onPressIn={() => setHeld(request)}
            onPressOut={() => setHeld(undefined)}
            onPress={undo}
          >
            <Label size="large" colorRef="inversePrimary" forceDark={forceDark}>
              {write('gwCenter.lineups.undo')}
            </Label>
          </ThemedPressableAnimatedOpacity>
        )}
      </ThemedView>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  place: {
    left: MAIN_CONTAINER_PADDING,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: MAIN_CONTAINER_PADDING,
  },
  snackbar: {
    ...ELEVATIONS.medium,
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    gap: SPACING.l,
    minHeight: 48,
    paddingHorizontal: SPACING.l,
    paddingVertical: SPACING.m,
  },
  text: { flex: 1 },
});
