import { useFormatGameweekForPicker } from '@/hooks/useFormatGameweekForPicker';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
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
import { upperFirst } from '@/utils/upperFirst';

export const LineupBuilderGameweek = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const items = useFormatGameweekForPicker({
    gameweeks: useAppSelector(selectLineupBuilderGameweeksSorted),
    currentGameweekNumber: useAppSelector(selectLineupBuilderCurrentGameweekNumber),
    nextGameweekNumber: useAppSelector(selectLineupBuilderNextGameweekNumber),
    previousGameweekNumber: useAppSelector(selectLineupBuilderPreviousGameweekNumber),
    selectedGameweekNumber: useAppSelector(selectLineupBuilderSelectedGameweekNumber),
  });
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('filters.selectGW'))}
      items={items}
      selectedItemSelector={selectLineupBuilderSelectedGameweekNumber}
      onPressItem={(number) => dispatch(changeLineupBuilderGameweekByNumber(number))}
      onClose={() => goBack('LineupBuilderGameweek')}
    />
  );
};
