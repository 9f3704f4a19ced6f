import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { getUniqueSports } from '@/i18n/sportOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { changeGameweekCenterSport } from '@/store/gameweeks/selection';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

export const GameweekCenterSport = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('sports.sport'))}
      items={getUniqueSports()}
      selectedItemSelector={selectGameweekCenterSport}
      onPressItem={(sport) => void dispatch(changeGameweekCenterSport(sport))}
      onClose={() => goBack('GameweekCenterSport')}
    />
  );
};
