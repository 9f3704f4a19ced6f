import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { getEligibleCompetitionsForPickScoreFilter } from '@/i18n/competitionOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updatePickScoreEligibleCompetitions } from '@/store/analysis/choices';
import { selectPickScoreSelectedEligibleCompetitions } from '@/store/analysis/pickScoresSelectors';
import { selectGameweekCenterEligibleCompetitions } from '@/store/leagues/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

export const PickScoreTournament = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('filters.eligibleCompetitions'))}
      items={getEligibleCompetitionsForPickScoreFilter(useAppSelector(selectGameweekCenterEligibleCompetitions))}
      selectedItemSelector={selectPickScoreSelectedEligibleCompetitions}
      onPressItem={(competition) => dispatch(updatePickScoreEligibleCompetitions(competition as string))}
      onClose={() => goBack('PickScoreTournament')}
    />
  );
};
