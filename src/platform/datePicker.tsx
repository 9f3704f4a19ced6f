import DateTimePicker from '@react-native-community/datetimepicker';
import type { DatePickerProps } from './datePickerProps';
import { isIos } from './operatingSystem';

/** The phone's own calendar. */
export const DatePicker = ({ date, minDate, maxDate, isDark, locale, onPick, onDismiss }: DatePickerProps) => (
  <DateTimePicker
    mode="date"
    display={isIos ? 'inline' : 'default'}
    themeVariant={isDark ? 'dark' : 'light'}
    locale={locale}
    value={date}
    minimumDate={minDate}
    maximumDate={maxDate}
    onValueChange={(_, picked) => onPick(picked)}
    onDismiss={isIos ? undefined : onDismiss} // iPhones call it after an entry, and their calendar stays
    style={{ alignSelf: 'center' }} // an iPhone's has a width of its own
  />
);
