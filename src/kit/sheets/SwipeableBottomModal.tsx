import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingContainer } from '@/kit/lists/KeyboardAvoidingContainer';
import { SLOW_DOUBLE_TAP_MS } from '@/kit/TapShield';
import { SimpleThemedPressable } from '@/kit/themed/SimpleThemedPressable';
import { ThemedView } from '@/kit/themed/ThemedView';
import { getMsSinceKeyboardClosed } from '@/platform/keyboardHeight';
import { SheetFocusTrap } from '@/platform/SheetFocusTrap';
import { layout, BORDER_RADIUS, BOTTOM_SHEET_MAX_HEIGHT, FULL_HANDLE_HEIGHT } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

export interface SwipeableBottomModalProps {
  children: ReactNode;
  goBack: () => void;
  backgroundColorRef?: ColorRef;
  /** Ignores taps outside the modal and, on web, the Escape key. */
  disabledBackdrop?: boolean;
  /**
   * Called with the height of the space above the modal whenever it changes, calculated as if the keyboard were closed.
   */
  setModalMarginTop?: (margin: number) => void;
}

/**
 * Panel at the bottom of the screen, or above the keyboard while it is open. Its height adapts to its content. For
 * routes that are presented as a `modal` or `notice`.
 */
export const SwipeableBottomModal = ({
  children,
  goBack,
  backgroundColorRef = 'surfaceContainerHigh',
  disabledBackdrop = false,
  setModalMarginTop,
}: SwipeableBottomModalProps) => (
  <KeyboardAvoidingContainer>
    <View style={styles.screen}>
      {/* Hides the backdrop from screen readers, because their users close the modal with its buttons. */}
      <SimpleThemedPressable
        aria-hidden
        backgroundColorRef="transparent"
        pressedBackgroundColorRef="transparent"
        disabled={disabledBackdrop}
        // Buttons move down when the keyboard closes. A tap on their old position must not close the modal and discard
        // the input.
        onPress={() => getMsSinceKeyboardClosed() > SLOW_DOUBLE_TAP_MS && goBack()}
        viewStyle={StyleSheet.absoluteFill}
      />
      <ThemedView
        backgroundColorRef={backgroundColorRef}
        onLayout={({ nativeEvent }) => setModalMarginTop?.(layout.height - nativeEvent.layout.height)}
        style={styles.panel}
      >
        <SheetFocusTrap onEscape={disabledBackdrop ? undefined : goBack} />
        {children}
      </ThemedView>
    </View>
  </KeyboardAvoidingContainer>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'flex-end',
    // Keeps a tall panel below the status bar while the keyboard is open. Only the panel's handle may be behind the
    // status bar.
    paddingTop: Math.max(0, layout.topInset - FULL_HANDLE_HEIGHT),
  },
  panel: {
    borderTopLeftRadius: BORDER_RADIUS.medium,
    borderTopRightRadius: BORDER_RADIUS.medium,
    flexShrink: 1,
    maxHeight: BOTTOM_SHEET_MAX_HEIGHT,
    overflow: 'hidden',
    paddingBottom: layout.bottomInset,
  },
});
