import { format } from 'date-fns/format';
import type { DatePickerProps } from './datePickerProps';

const dayOf = (date: Date) => format(date, 'yyyy-MM-dd');

/** The browser's field for dates. */
export const DatePicker = ({ date, minDate, maxDate, isDark, onPick }: DatePickerProps) => (
  <input
    type="date"
    autoFocus
    defaultValue={dayOf(date)} // a value that comes back would end a year after its first figure
    min={dayOf(minDate ?? new Date(2000, 0))}
    max={maxDate && dayOf(maxDate)}
    onChange={({ target }) => {
      const [year, month, day] = target.value.split('-').map(Number);
      const picked = new Date(date);
      if (year && month && day && target.validity.valid) onPick(new Date(picked.setFullYear(year, month - 1, day)));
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
