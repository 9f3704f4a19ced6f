import { OptionRow, type OptionRowProps } from '@/kit/sheets/OptionRow';

/** Option of a list that is shown between other fields. Selecting it never closes the bottom sheet. */
export const BottomSheetEmbeddedListItem = <Value,>(rowProps: OptionRowProps<Value>) => (
  <OptionRow embedded {...rowProps} />
);
