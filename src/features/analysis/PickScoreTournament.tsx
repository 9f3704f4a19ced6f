import { useFilterOptionsRequest } from '@/components/filters/useFilterOptionsRequest';
import { useT } from '@/hooks/useT';
import { getEligibleCompetitionsForPickScoreFilter } from '@/i18n/competitionOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updatePickScoreEligibleCompetitions } from '@/store/analysis/choices';
import { selectPickScoreSelectedEligibleCompetitions } from '@/store/analysis/pickScoresSelectors';
import { selectGameweekCenterEligibleCompetitions } from '@/store/leagues/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Bottom sheet for selecting the competition whose pick scores are listed. */
export const PickScoreTournament = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const competitions = useAppSelector(selectGameweekCenterEligibleCompetitions);
  return (
    <BottomSheetListSelectorInModal
      title={t('filters.eligibleCompetitions')}
      items={getEligibleCompetitionsForPickScoreFilter(competitions)}
      request={useFilterOptionsRequest('eligibleCompetitions', competitions)}
      selectedItemSelector={selectPickScoreSelectedEligibleCompetitions}
      onPressItem={(competition) => dispatch(updatePickScoreEligibleCompetitions(competition as string))}
    />
  );
};
