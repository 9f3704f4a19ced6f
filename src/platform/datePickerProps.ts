export interface DatePickerProps {
  date: Date;
  /** First selectable day. `maxDate` is the last one. */
  minDate?: Date;
  maxDate?: Date;
  isDark?: boolean;
  /** Language of the calendar on iOS. Android always uses the device's language. */
  locale?: string;
  onPick: (date: Date) => void;
  /**
   * Called when the user closes Android's calendar dialog without a selection. On other platforms, `DatePickerModal`
   * calls it.
   */
  onDismiss: () => void;
}
