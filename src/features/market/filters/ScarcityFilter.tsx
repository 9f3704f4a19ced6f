import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import type { FilterProps } from './filteredList';

export const ScarcityFilter = ({ list: { select, change } }: FilterProps) => {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(select.scarcities);
  return (
    <BottomSheetScarcitySelector
      multiChoice
      selectedItemsSelector={select.scarcities}
      onPressItem={(scarcity) => dispatch(change.update({ scarcities: getNewValuesOnPressItem(chosen, scarcity) }))}
    />
  );
};
