import type { ListFilters } from '@/store/filters/listFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { BottomSheetScarcitySelector } from './BottomSheetScarcitySelector';

interface ScarcityFilterProps {
  list: ListFilters<{ scarcities: string[] }>;
  /** Also offers common cards and custom series. */
  allScarcities?: boolean;
}

export const ScarcityFilter = ({ list: { select, change }, allScarcities }: ScarcityFilterProps) => {
  const dispatch = useAppDispatch();
  const selectedScarcities = useAppSelector(select.scarcities);
  return (
    <BottomSheetScarcitySelector
      multiChoice
      allScarcities={allScarcities}
      selectedItemsSelector={select.scarcities}
      onPressItem={(scarcity) =>
        dispatch(change.update({ scarcities: getNewValuesOnPressItem(selectedScarcities, scarcity) }))
      }
    />
  );
};
