import { useT } from '@/hooks/useT';
import type { ExtendedListOption, OnPressItem, SelectedItemsSelector } from '@/i18n/listItems';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';

interface BottomSheetPositionFilterProps<Position> {
  positions: readonly ExtendedListOption<Position>[];
  selectorFunction: SelectedItemsSelector<Position>;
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
  ...listProps
}: BottomSheetPositionFilterProps<Position>) => {
  const t = useT();
  return (
    <BottomSheetEmbeddedList
      {...listProps}
      multiChoice={multiChoice}
      items={positions}
      selectedItemsSelector={selectorFunction}
      label={noLabel ? undefined : t('filters.position')}
    />
  );
};
