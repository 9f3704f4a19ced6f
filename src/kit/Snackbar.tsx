import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useT } from '@/hooks/useT';
import { announceWithPriority } from '@/platform/announce';
import { useKeyboardHeight } from '@/platform/keyboardHeight';
import { setSnackbarRenderer, type SnackbarRequest } from '@/platform/snackbar';
import { layout, MAIN_CONTAINER_PADDING, BORDER_RADIUS, ELEVATIONS, HIT_SLOP_PLUS_TEN, SPACING } from '@/theme/sizes';
import { Body } from './text/Body';
import { Label } from './text/Label';
import { ThemedPressableAnimatedOpacity } from './themed/ThemedPressableAnimatedOpacity';
import { ThemedView } from './themed/ThemedView';

const DURATION_MS = 2750;
/** Keeps the snackbar from covering the tab bar and the buttons at the bottom of bottom sheets. */
const MIN_BOTTOM_OFFSET = layout.bottomInset + 68;

/**
 * Shows the messages from `useBottomSnackbar` above all screens, bottom sheets and the keyboard. Not mounted until the
 * user has signed in and accepted the terms.
 */
export const Snackbar = () => {
  const t = useT();
  const bottom = Math.max(MIN_BOTTOM_OFFSET, useKeyboardHeight() + SPACING.m);
  const [request, setRequest] = useState<SnackbarRequest>();
  const [touchedRequest, setTouchedRequest] = useState<SnackbarRequest>();
  useEffect(() => setSnackbarRenderer(setRequest), []);
  useEffect(() => {
    if (request) announceWithPriority(request.text); // announces a repeated message again
  }, [request]);
  useEffect(() => {
    // Keep the snackbar while the undo button is being touched, so that the tap still has an effect.
    if (!request || request === touchedRequest) return;
    const timer = setTimeout(() => setRequest(undefined), DURATION_MS);
    return () => clearTimeout(timer);
  }, [touchedRequest, request]);

  if (!request) return null;
  const { text, undoAction, forceDark } = request;
  const hideAndUndo = () => {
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
            onPressIn={() => setTouchedRequest(request)}
            onPressOut={() => setTouchedRequest(undefined)}
            onPress={hideAndUndo}
          >
            <Label size="large" colorRef="inversePrimary" forceDark={forceDark}>
              {t('gwCenter.lineups.undo')}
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
