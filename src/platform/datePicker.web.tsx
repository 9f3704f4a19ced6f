import { format } from 'date-fns/format';
import type { DatePickerProps } from './datePickerProps';

const toInputValue = (date: Date) => format(date, 'yyyy-MM-dd');

/** The browser's date field. */
export const DatePicker = ({ date, minDate, maxDate, isDark, onPick }: DatePickerProps) => (
  <input
    type="date"
    autoFocus
    defaultValue={toInputValue(date)} // with a controlled value, the field would accept the year after its first digit
    min={toInputValue(minDate ?? new Date(2000, 0))}
    max={maxDate && toInputValue(maxDate)}
    onChange={({ target }) => {
      const [year, month, day] = target.value.split('-').map(Number);
      const pickedDate = new Date(date);
      if (year && month && day && target.validity.valid) onPick(new Date(pickedDate.setFullYear(year, month - 1, day)));
    }}
    style={{
      background: 'transparent',
      border: 0,
      color: 'inherit',
      colorScheme: isDark ? 'dark' : 'light',
      font: '20px sans-serif',
      padding: 24,
    }}
  />
);
