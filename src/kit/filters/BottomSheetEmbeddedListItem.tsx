import { OptionRow, type OptionRowProps } from '@/kit/sheets/OptionRow';

/** An option that stands on a page among other fields. A press never closes its sheet. */
export const BottomSheetEmbeddedListItem = <Value,>(row: OptionRowProps<Value>) => <OptionRow embedded {...row} />;
