import { useFormatGameweekForPicker } from '@/hooks/useFormatGameweekForPicker';
import { useT } from '@/hooks/useT';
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
  const t = useT();
  const dispatch = useAppDispatch();
  const gameweekOptions = useFormatGameweekForPicker({
    gameweeks: useAppSelector(selectLineupBuilderGameweeksSorted),
    currentGameweekNumber: useAppSelector(selectLineupBuilderCurrentGameweekNumber),
    nextGameweekNumber: useAppSelector(selectLineupBuilderNextGameweekNumber),
    previousGameweekNumber: useAppSelector(selectLineupBuilderPreviousGameweekNumber),
    selectedGameweekNumber: useAppSelector(selectLineupBuilderSelectedGameweekNumber),
  });
  return (
    <BottomSheetListSelectorInModal
      title={t('filters.selectGW')}
      items={gameweekOptions}
      selectedItemSelector={selectLineupBuilderSelectedGameweekNumber}
      onPressItem={(gameweekNumber) => dispatch(changeLineupBuilderGameweekByNumber(gameweekNumber))}
    />
  );
};
