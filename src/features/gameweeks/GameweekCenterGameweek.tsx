import { useFormatGameweekForPicker } from '@/hooks/useFormatGameweekForPicker';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import {
  selectCurrentGameweekNumber,
  selectGameweekCenterSelectedGameweekNumber,
  selectGameweeksSorted,
  selectNextGameweekNumber,
  selectPreviousGameweekNumber,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { changeGameweekByNumber } from '@/store/gameweeks/selection';
import { useAppDispatch, useAppSelector } from '@/store/store';

export const GameweekCenterGameweek = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const items = useFormatGameweekForPicker({
    gameweeks: useAppSelector(selectGameweeksSorted),
    currentGameweekNumber: useAppSelector(selectCurrentGameweekNumber),
    nextGameweekNumber: useAppSelector(selectNextGameweekNumber),
    previousGameweekNumber: useAppSelector(selectPreviousGameweekNumber),
    selectedGameweekNumber: useAppSelector(selectGameweekCenterSelectedGameweekNumber),
  });
  return (
    <BottomSheetListSelectorInModal
      title={write('filters.selectGW')}
      items={items}
      selectedItemSelector={selectGameweekCenterSelectedGameweekNumber}
      onPressItem={(number) => dispatch(changeGameweekByNumber(number))}
    />
  );
};
