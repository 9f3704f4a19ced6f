import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { getFootballPositionsForFilter } from '@/i18n/pickScoreOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { reloadPickScores } from '@/store/analysis/choices';
import { toggleFootballPosition } from '@/store/analysis/pickScorePrefSlice';
import { selectPickScoresPositionsFilters } from '@/store/analysis/pickScoresSelectors';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

export const PickScorePosition = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      multiChoice
      title={upperFirst(translate('filters.position'))}
      items={getFootballPositionsForFilter()}
      selectedItemSelector={selectPickScoresPositionsFilters}
      onPressItem={(position) => {
        dispatch(toggleFootballPosition(position));
        dispatch(reloadPickScores());
      }}
      onClose={() => goBack('PickScorePosition')}
    />
  );
};
