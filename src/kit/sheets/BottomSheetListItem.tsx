import { OptionRow, type OptionRowBaseProps } from './OptionRow';

export interface BottomSheetListItemProps<Value> extends Omit<
  OptionRowBaseProps<Value>,
  'forceRadioIcons' | 'disabled'
> {
  /** Called after the user has selected the option, unless `multiChoice` is set. */
  closeBottomSheet?: () => void;
}

/** Option in a bottom sheet's list or menu. */
export const BottomSheetListItem = <Value,>({ closeBottomSheet, ...rowProps }: BottomSheetListItemProps<Value>) => (
  <OptionRow {...rowProps} onSelected={closeBottomSheet} />
);
