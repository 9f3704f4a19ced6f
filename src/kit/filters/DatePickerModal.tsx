import { useLayoutEffect } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useLocale } from '@/hooks/useLocale';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useWrite } from '@/hooks/useWrite';
import { useTapShield } from '@/kit/TapShield';
import { SimpleThemedPressable } from '@/kit/themed/SimpleThemedPressable';
import { ThemedView } from '@/kit/themed/ThemedView';
import { DatePicker } from '@/platform/datePicker';
import type { DatePickerProps } from '@/platform/datePickerProps';
import { isAndroid } from '@/platform/operatingSystem';
import { Themes } from '@/theme/themes';

/** Wide enough for a month, also on a phone that lies on its side. */
const WIDTH = 400;

/** Shows a calendar. Android's closes with a choice; in the others one can choose on, until a press beside it. */
export const DatePickerModal = (picker: Omit<DatePickerProps, 'isDark' | 'locale'>) => {
  const isDark = useSafeTheme() === Themes.dark;
  const locale = useLocale();
  const write = useWrite();
  // It is no route, and uncovers a sheet when it closes.
  const raiseShield = useTapShield();
  useLayoutEffect(() => raiseShield, [raiseShield]);
  if (isAndroid) return <DatePicker {...picker} isDark={isDark} />;
  return (
    <Modal transparent animationType="fade" onRequestClose={picker.onDismiss}>
      <View style={styles.screen}>
        {/* Screen readers have no other way out. */}
        <SimpleThemedPressable
          role="button"
          aria-label={write('app.close')}
          backgroundColorRef="black"
          pressedBackgroundColorRef="black"
          onPress={picker.onDismiss}
          onAccessibilityTap={picker.onDismiss} // VoiceOver would press its middle, where the calendar is
          viewStyle={[StyleSheet.absoluteFill, styles.backdrop]}
        />
        <ThemedView style={styles.calendar}>
          <DatePicker {...picker} isDark={isDark} locale={locale} />
        </ThemedView>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  screen: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  backdrop: { opacity: 0.7 },
  calendar: { maxWidth: WIDTH, width: '100%' },
});
