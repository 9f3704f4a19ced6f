import { useFilterOptionsRequest } from '@/components/filters/useFilterOptionsRequest';
import { useT } from '@/hooks/useT';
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

/** Lets the user select the competitions whose matchups are listed. */
export const MatchupsLeagues = () => {
  const t = useT();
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
      title={t('filters.eligibleCompetitions')}
      items={items}
      request={useFilterOptionsRequest('eligibleCompetitions', competitions)}
      selectedItemSelector={selectMatchupSelectedEligibleCompetitions}
      onPressItem={(competition) => dispatch(updateMatchupEligibleCompetitions(competition))}
    />
  );
};
