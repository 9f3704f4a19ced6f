import { OptionRow, type OptionRowBaseProps } from '@/kit/sheets/OptionRow';

/** Option of an embedded list. Selecting it doesn't close the bottom sheet automatically. */
export const BottomSheetEmbeddedListItem = <Value,>(rowProps: OptionRowBaseProps<Value>) => (
  <OptionRow embedded {...rowProps} />
);
