import type { GameFilters } from '@/store/filters/gameFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { BottomSheetScarcitySelector } from './BottomSheetScarcitySelector';

export const ScarcityFilter = ({ list: { select, change } }: { list: GameFilters<{ scarcities: string[] }> }) => {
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
