interface SheetFocusProps {
  /** None where only its own buttons close the sheet. */
  onEscape?: () => void;
}

/** Phones lead their screen readers into a sheet and out of it by themselves. */
export const SheetFocus = (_props: SheetFocusProps) => null;
