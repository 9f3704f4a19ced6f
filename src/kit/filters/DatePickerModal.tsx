import { useLayoutEffect } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useLocale } from '@/hooks/useLocale';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useT } from '@/hooks/useT';
import { useTapShield } from '@/kit/TapShield';
import { SimpleThemedPressable } from '@/kit/themed/SimpleThemedPressable';
import { ThemedView } from '@/kit/themed/ThemedView';
import { DatePicker } from '@/platform/datePicker';
import type { DatePickerProps } from '@/platform/datePickerProps';
import { isAndroid } from '@/platform/operatingSystem';
import { Themes } from '@/theme/themes';

/** Keeps the calendar from filling a wide screen. */
const MAX_CALENDAR_WIDTH = 400;

/**
 * Calendar dialog. On Android, it closes when the user confirms or cancels. On other platforms, it closes when they tap
 * outside.
 */
export const DatePickerModal = (pickerProps: Omit<DatePickerProps, 'isDark' | 'locale'>) => {
  const isDark = useSafeTheme() === Themes.dark;
  const locale = useLocale();
  const t = useT();
  // Blocks the second tap of a double tap when the modal closes, because it would hit the bottom sheet below. Routes do
  // this automatically, but the modal isn't a route.
  const blockNextTap = useTapShield();
  useLayoutEffect(() => blockNextTap, [blockNextTap]);
  if (isAndroid) return <DatePicker {...pickerProps} isDark={isDark} />;
  return (
    <Modal transparent animationType="fade" onRequestClose={pickerProps.onDismiss}>
      <View style={styles.screen}>
        {/* Without this button, screen reader users couldn't close the calendar. */}
        <SimpleThemedPressable
          role="button"
          aria-label={t('buttons.close')}
          backgroundColorRef="black"
          pressedBackgroundColorRef="black"
          onPress={pickerProps.onDismiss}
          onAccessibilityTap={pickerProps.onDismiss} // VoiceOver would tap the center, which the calendar covers
          viewStyle={[StyleSheet.absoluteFill, styles.backdrop]}
        />
        <ThemedView style={styles.calendar}>
          <DatePicker {...pickerProps} isDark={isDark} locale={locale} />
        </ThemedView>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  screen: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  backdrop: { opacity: 0.7 },
  calendar: { maxWidth: MAX_CALENDAR_WIDTH, width: '100%' },
});
