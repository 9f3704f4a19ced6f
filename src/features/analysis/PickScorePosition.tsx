import { useT } from '@/hooks/useT';
import { getFootballPositionsForFilter } from '@/i18n/pickScoreOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { reloadPickScores } from '@/store/analysis/choices';
import { toggleFootballPosition } from '@/store/analysis/pickScorePrefSlice';
import { selectPickScoresPositionsFilters } from '@/store/analysis/pickScoresSelectors';
import { useAppDispatch } from '@/store/store';

export const PickScorePosition = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      multiChoice
      title={t('filters.position')}
      items={getFootballPositionsForFilter()}
      selectedItemSelector={selectPickScoresPositionsFilters}
      onPressItem={(position) => {
        dispatch(toggleFootballPosition(position));
        dispatch(reloadPickScores());
      }}
    />
  );
};
