export interface DatePickerProps {
  date: Date;
  /** The first and the last day that can be chosen. */
  minDate?: Date;
  maxDate?: Date;
  isDark?: boolean;
  onPick: (date: Date) => void;
  /** Android's calendar is a dialog, which opens at once. It tells when it is left without a choice. */
  onDismiss: () => void;
}
