import DateTimePicker from '@react-native-community/datetimepicker';
import type { DatePickerProps } from './datePickerProps';
import { isIos } from './operatingSystem';

/** The system's calendar. */
export const DatePicker = ({ date, minDate, maxDate, isDark, locale, onPick, onDismiss }: DatePickerProps) => (
  <DateTimePicker
    mode="date"
    display={isIos ? 'inline' : 'default'}
    themeVariant={isDark ? 'dark' : 'light'}
    locale={locale}
    value={date}
    minimumDate={minDate}
    maximumDate={maxDate}
    onValueChange={(_, pickedDate) => onPick(pickedDate)}
    onDismiss={isIos ? undefined : onDismiss} // iOS also calls it after a selection, but the calendar stays open
    style={{ alignSelf: 'center' }} // the iOS calendar has a fixed width and doesn't fill the modal
  />
);
