import { useT } from '@/hooks/useT';
import { getUniqueSports } from '@/i18n/sportOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { changeGameweekCenterSport } from '@/store/gameweeks/selection';
import { useAppDispatch } from '@/store/store';

export const GameweekCenterSport = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={t('sports.sport')}
      items={getUniqueSports()}
      selectedItemSelector={selectGameweekCenterSport}
      onPressItem={(sport) => void dispatch(changeGameweekCenterSport(sport))}
    />
  );
};
