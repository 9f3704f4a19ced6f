import { useFormatGameweekForPicker } from '@/hooks/useFormatGameweekForPicker';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { changeLineupBuilderGameweekByNumber } from '@/store/lineupBuilder/actions';
import {
  selectLineupBuilderCurrentGameweekNumber,
  selectLineupBuilderGameweeksSorted,
  selectLineupBuilderNextGameweekNumber,
  selectLineupBuilderPreviousGameweekNumber,
  selectLineupBuilderSelectedGameweekNumber,
} from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

export const LineupBuilderGameweek = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const items = useFormatGameweekForPicker({
    gameweeks: useAppSelector(selectLineupBuilderGameweeksSorted),
    currentGameweekNumber: useAppSelector(selectLineupBuilderCurrentGameweekNumber),
    nextGameweekNumber: useAppSelector(selectLineupBuilderNextGameweekNumber),
    previousGameweekNumber: useAppSelector(selectLineupBuilderPreviousGameweekNumber),
    selectedGameweekNumber: useAppSelector(selectLineupBuilderSelectedGameweekNumber),
  });
  return (
    <BottomSheetListSelectorInModal
      title={write('filters.selectGW')}
      items={items}
      selectedItemSelector={selectLineupBuilderSelectedGameweekNumber}
      onPressItem={(number) => dispatch(changeLineupBuilderGameweekByNumber(number))}
    />
  );
};
