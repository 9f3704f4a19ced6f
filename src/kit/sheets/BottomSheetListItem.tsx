import { OptionRow, type OptionRowProps } from './OptionRow';

export interface BottomSheetListItemProps<Value> extends Omit<OptionRowProps<Value>, 'forceRadioIcons' | 'disabled'> {
  /** Runs after the press of a single choice. */
  closeBottomSheet?: () => void;
}

/** An option in a list of its own, or alone a row of a menu. */
export const BottomSheetListItem = <Value,>({ closeBottomSheet, ...row }: BottomSheetListItemProps<Value>) => (
  <OptionRow {...row} onChosen={closeBottomSheet} />
);
