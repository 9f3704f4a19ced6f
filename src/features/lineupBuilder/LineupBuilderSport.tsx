import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { getUniqueSports } from '@/i18n/sportOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { changeLineupBuilderSport } from '@/store/lineupBuilder/actions';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

export const LineupBuilderSport = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('sports.sport'))}
      items={getUniqueSports()}
      selectedItemSelector={selectLineupBuilderSport}
      onPressItem={(sport) => void dispatch(changeLineupBuilderSport(sport))}
      onClose={() => goBack('LineupBuilderSport')}
    />
  );
};
