import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingContainer } from '@/kit/lists/KeyboardAvoidingContainer';
import { SLOW_DOUBLE_TAP } from '@/kit/TapShield';
import { SimpleThemedPressable } from '@/kit/themed/SimpleThemedPressable';
import { ThemedView } from '@/kit/themed/ThemedView';
import { getTimeWithoutKeyboard } from '@/platform/keyboardHeight';
import { SheetFocus } from '@/platform/SheetFocus';
import { layout, BORDER_RADIUS, BOTTOM_SHEET_MAX_HEIGHT, FULL_HANDLE_HEIGHT } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

export interface SwipeableBottomModalProps {
  children: ReactNode;
  goBack: () => void;
  backgroundColorRef?: ColorRef;
  /** Only its own buttons close it. */
  disabledBackdrop?: boolean;
  /** Told how much of the screen stays free above, whenever that changes. */
  setModalMarginTop?: (margin: number) => void;
}

/**
 * A panel at the foot of the screen or on the keyboard, as tall as what it holds. For routes that are shown as a `modal` or
 * `notice`.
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
      {/* Screen readers close it by its buttons. */}
      <SimpleThemedPressable
        aria-hidden
        backgroundColorRef="transparent"
        pressedBackgroundColorRef="transparent"
        disabled={disabledBackdrop}
        // Whoever presses a button where it stood on the keyboard means that, and would lose what was typed.
        onPress={() => getTimeWithoutKeyboard() > SLOW_DOUBLE_TAP && goBack()}
        viewStyle={StyleSheet.absoluteFill}
      />
      <ThemedView
        backgroundColorRef={backgroundColorRef}
        onLayout={({ nativeEvent }) => setModalMarginTop?.(layout.height - nativeEvent.layout.height)}
        style={styles.panel}
      >
        <SheetFocus onEscape={disabledBackdrop ? undefined : goBack} />
        {children}
      </ThemedView>
    </View>
  </KeyboardAvoidingContainer>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'flex-end',
    // On the keyboard a tall panel reaches up to the phone's clock: only its handle may lie behind that.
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
