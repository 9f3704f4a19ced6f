import type { GameFilters } from '@/store/filters/gameFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { BottomSheetScarcitySelector } from './BottomSheetScarcitySelector';

interface ScarcityFilterProps {
  list: GameFilters<{ scarcities: string[] }>;
  /** With common cards and custom series. */
  allScarcities?: boolean;
}

export const ScarcityFilter = ({ list: { select, change }, allScarcities }: ScarcityFilterProps) => {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(select.scarcities);
  return (
    <BottomSheetScarcitySelector
      multiChoice
      allScarcities={allScarcities}
      selectedItemsSelector={select.scarcities}
      onPressItem={(scarcity) => dispatch(change.update({ scarcities: getNewValuesOnPressItem(chosen, scarcity) }))}
    />
  );
};
