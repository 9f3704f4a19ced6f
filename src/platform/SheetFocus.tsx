interface SheetFocusProps {
  /** Closes the sheet when the user presses Escape. Missing if only the sheet's buttons may close it. */
  onEscape?: () => void;
}

/** Does nothing on native, where the system moves the screen reader's focus into and out of a sheet. */
export const SheetFocus = (_props: SheetFocusProps) => null;
