import { useWrite } from '@/hooks/useWrite';
import { getUniqueSports } from '@/i18n/sportOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { changeGameweekCenterSport } from '@/store/gameweeks/selection';
import { useAppDispatch } from '@/store/store';

export const GameweekCenterSport = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={write('sports.sport')}
      items={getUniqueSports()}
      selectedItemSelector={selectGameweekCenterSport}
      onPressItem={(sport) => void dispatch(changeGameweekCenterSport(sport))}
    />
  );
};
