import { useT } from '@/hooks/useT';
import { getUniqueSports } from '@/i18n/sportOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { changeLineupBuilderSport } from '@/store/lineupBuilder/actions';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch } from '@/store/store';

export const LineupBuilderSport = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={t('sports.sport')}
      items={getUniqueSports()}
      selectedItemSelector={selectLineupBuilderSport}
      onPressItem={(sport) => void dispatch(changeLineupBuilderSport(sport))}
    />
  );
};
