import { useWrite } from '@/hooks/useWrite';
import type { ExtendedListOption, OnPressItem, SelectedItems } from '@/i18n/listItems';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';

interface BottomSheetPositionFilterProps<Position> {
  positions: readonly ExtendedListOption<Position>[];
  selectorFunction: SelectedItems<Position>;
  onPressItem: OnPressItem<Position>;
  multiChoice?: boolean;
  disabled?: boolean;
  noLabel?: boolean;
}

export const BottomSheetPositionFilter = <Position,>({
  positions,
  selectorFunction,
  noLabel = false,
  multiChoice = true,
  ...list
}: BottomSheetPositionFilterProps<Position>) => {
  const write = useWrite();
  return (
    <BottomSheetEmbeddedList
      {...list}
      multiChoice={multiChoice}
      items={positions}
      selectedItemsSelector={selectorFunction}
      label={noLabel ? undefined : write('filters.position')}
    />
  );
};
