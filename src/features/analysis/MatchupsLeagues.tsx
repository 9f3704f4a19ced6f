import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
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
import { upperFirst } from '@/utils/upperFirst';

/** Whose games the match-ups are of. */
export const MatchupsLeagues = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const items = getEligibleCompetitionsForFilter(
    useAppSelector(selectGameweekCenterEligibleCompetitions),
    () => dispatch(toggleMatchupSelectAllEligibleCompetitions()),
    selectMatchupAllEligibleCompetitionsEnabled,
  );
  return (
    <BottomSheetListSelectorInModal
      multiChoice
      title={upperFirst(translate('filters.eligibleCompetitions'))}
      items={items}
      selectedItemSelector={selectMatchupSelectedEligibleCompetitions}
      onPressItem={(competition) => dispatch(updateMatchupEligibleCompetitions(competition))}
      onClose={() => goBack('MatchupsLeagues')}
    />
  );
};
