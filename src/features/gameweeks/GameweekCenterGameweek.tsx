import { useFormatGameweekForPicker } from '@/hooks/useFormatGameweekForPicker';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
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
import { upperFirst } from '@/utils/upperFirst';

export const GameweekCenterGameweek = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const items = useFormatGameweekForPicker({
    gameweeks: useAppSelector(selectGameweeksSorted),
    currentGameweekNumber: useAppSelector(selectCurrentGameweekNumber),
    nextGameweekNumber: useAppSelector(selectNextGameweekNumber),
    previousGameweekNumber: useAppSelector(selectPreviousGameweekNumber),
    selectedGameweekNumber: useAppSelector(selectGameweekCenterSelectedGameweekNumber),
  });
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('filters.selectGW'))}
      items={items}
      selectedItemSelector={selectGameweekCenterSelectedGameweekNumber}
      onPressItem={(number) => dispatch(changeGameweekByNumber(number))}
      onClose={() => goBack('GameweekCenterGameweek')}
    />
  );
};
