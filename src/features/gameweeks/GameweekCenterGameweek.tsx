import { useFormatGameweekForPicker } from '@/hooks/useFormatGameweekForPicker';
import { useT } from '@/hooks/useT';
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
  const t = useT();
  const dispatch = useAppDispatch();
  const gameweekOptions = useFormatGameweekForPicker({
    gameweeks: useAppSelector(selectGameweeksSorted),
    currentGameweekNumber: useAppSelector(selectCurrentGameweekNumber),
    nextGameweekNumber: useAppSelector(selectNextGameweekNumber),
    previousGameweekNumber: useAppSelector(selectPreviousGameweekNumber),
    selectedGameweekNumber: useAppSelector(selectGameweekCenterSelectedGameweekNumber),
  });
  return (
    <BottomSheetListSelectorInModal
      title={t('filters.selectGW')}
      items={gameweekOptions}
      selectedItemSelector={selectGameweekCenterSelectedGameweekNumber}
      onPressItem={(gameweekNumber) => dispatch(changeGameweekByNumber(gameweekNumber))}
    />
  );
};
