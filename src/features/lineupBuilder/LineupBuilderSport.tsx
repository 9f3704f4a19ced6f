import { useWrite } from '@/hooks/useWrite';
import { getUniqueSports } from '@/i18n/sportOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { changeLineupBuilderSport } from '@/store/lineupBuilder/actions';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch } from '@/store/store';

export const LineupBuilderSport = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={write('sports.sport')}
      items={getUniqueSports()}
      selectedItemSelector={selectLineupBuilderSport}
      onPressItem={(sport) => void dispatch(changeLineupBuilderSport(sport))}
    />
  );
};
