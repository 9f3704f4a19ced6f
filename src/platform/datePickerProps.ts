export interface DatePickerProps {
  date: Date;
  /** The first and the last day that can be chosen. */
  minDate?: Date;
  maxDate?: Date;
  isDark?: boolean;
  /** The language of an iPhone's calendar. Android's speaks the phone's. */
  locale?: string;
  onPick: (date: Date) => void;
  /** Android's calendar is a dialog, which opens at once. It tells when it is left without a choice. */
  onDismiss: () => void;
}
