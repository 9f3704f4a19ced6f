import { monthAndYearLong } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateLongTermLeaderboardsSelectedPeriod } from '@/store/results/longTermLeaderboardsOperations';
import {
  selectLongTermLeaderboardsLeaguePeriods,
  selectLongTermLeaderboardsSelectedPeriodSlug,
} from '@/store/results/longTermLeaderboardsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { formatLeaguePeriod } from '@/utils/leaderboards';
import { sortBy } from '@/utils/sorting';

/** Bottom sheet to select the month whose leagues are shown. */
export const LongTermLeaguesPeriodSelector = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const getLocalizedDate = useGetLocalizedDate();
  const periods = sortBy(
    useAppSelector(selectLongTermLeaderboardsLeaguePeriods),
    ({ year, month }) => 12 * year + month,
  );
  return (
    <BottomSheetListSelectorInModal
      title={t('gwCenter.filters.selectPeriod')}
      items={periods.map((period) => ({
        name: formatLeaguePeriod(getLocalizedDate, period, monthAndYearLong),
        value: period.slug,
      }))}
      selectedItemSelector={selectLongTermLeaderboardsSelectedPeriodSlug}
      onPressItem={(slug) => dispatch(updateLongTermLeaderboardsSelectedPeriod(slug))}
    />
  );
};
