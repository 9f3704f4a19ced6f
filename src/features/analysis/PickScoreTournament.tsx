import { useListRequest } from '@/components/filters/useListRequest';
import { useWrite } from '@/hooks/useWrite';
import { getEligibleCompetitionsForPickScoreFilter } from '@/i18n/competitionOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updatePickScoreEligibleCompetitions } from '@/store/analysis/choices';
import { selectPickScoreSelectedEligibleCompetitions } from '@/store/analysis/pickScoresSelectors';
import { selectGameweekCenterEligibleCompetitions } from '@/store/leagues/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

export const PickScoreTournament = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const competitions = useAppSelector(selectGameweekCenterEligibleCompetitions);
  return (
    <BottomSheetListSelectorInModal
      title={write('filters.eligibleCompetitions')}
      items={getEligibleCompetitionsForPickScoreFilter(competitions)}
      request={useListRequest('eligibleCompetitions', competitions)}
      selectedItemSelector={selectPickScoreSelectedEligibleCompetitions}
      onPressItem={(competition) => dispatch(updatePickScoreEligibleCompetitions(competition as string))}
    />
  );
};
