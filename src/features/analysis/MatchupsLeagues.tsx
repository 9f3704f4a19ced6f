import { useListRequest } from '@/components/filters/useListRequest';
import { useWrite } from '@/hooks/useWrite';
import { getEligibleCompetitionsForFilter } from '@/i18n/competitionOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import {
  toggleMatchupSelectAllEligibleCompetitions,
  updateMatchupEligibleCompetitions,
} from '@/store/analysis/choices';
import {
  selectMatchupAllEligibleCompetitionsEnabled,
  selectMatchupSelectedEligibleCompetitions,
} from '@/store/analysis/matchupsSelectors';
import { selectGameweekCenterEligibleCompetitions } from '@/store/leagues/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Whose games the match-ups are of. */
export const MatchupsLeagues = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const competitions = useAppSelector(selectGameweekCenterEligibleCompetitions);
  const items = getEligibleCompetitionsForFilter(
    competitions,
    () => dispatch(toggleMatchupSelectAllEligibleCompetitions()),
    selectMatchupAllEligibleCompetitionsEnabled,
  );
  return (
    <BottomSheetListSelectorInModal
      multiChoice
      title={write('filters.eligibleCompetitions')}
      items={items}
      request={useListRequest('eligibleCompetitions', competitions)}
      selectedItemSelector={selectMatchupSelectedEligibleCompetitions}
      onPressItem={(competition) => dispatch(updateMatchupEligibleCompetitions(competition))}
    />
  );
};
