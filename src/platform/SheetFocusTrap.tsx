interface SheetFocusTrapProps {
  /** Closes the sheet when the user presses Escape. */
  onEscape?: () => void;
}

/** Does nothing on native, where the system moves the screen reader's focus into and out of a sheet. */
export const SheetFocusTrap = (_props: SheetFocusTrapProps) => null;
