import { monthAndYearLong } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateLongTermLeaderboardsSelectedPeriod } from '@/store/results/longTermLeaderboardsOperations';
import {
  selectLongTermLeaderboardsLeaguePeriods,
  selectLongTermLeaderboardsSelectedPeriodSlug,
} from '@/store/results/longTermLeaderboardsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getPeriodName } from '@/utils/leaderboards';
import { sortedBy } from '@/utils/sorting';

/** The month whose leagues are shown. */
export const LongTermLeaguesPeriodSelector = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const getLocalizedDate = useGetLocalizedDate();
  const periods = sortedBy(
    useAppSelector(selectLongTermLeaderboardsLeaguePeriods),
    ({ year, month }) => 12 * year + month,
  );
  return (
    <BottomSheetListSelectorInModal
      title={write('gwCenter.filters.selectPeriod')}
      items={periods.map((period) => ({
        name: getPeriodName(getLocalizedDate, period, monthAndYearLong),
        value: period.slug,
      }))}
      selectedItemSelector={selectLongTermLeaderboardsSelectedPeriodSlug}
      onPressItem={(slug) => dispatch(updateLongTermLeaderboardsSelectedPeriod(slug))}
    />
  );
};
