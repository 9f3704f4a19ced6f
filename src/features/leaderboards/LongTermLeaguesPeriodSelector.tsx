import { monthAndYearLong } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateLongTermLeaderboardsSelectedPeriod } from '@/store/results/longTermLeaderboardsOperations';
import {
  selectLongTermLeaderboardsLeaguePeriods,
  selectLongTermLeaderboardsSelectedPeriodSlug,
} from '@/store/results/longTermLeaderboardsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getFirstDayOfPeriod } from '@/utils/leaderboards';
import { sortedBy } from '@/utils/sorting';
import { upperFirst } from '@/utils/upperFirst';

/** The month whose leagues are shown. */
export const LongTermLeaguesPeriodSelector = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const getLocalizedDate = useGetLocalizedDate();
  const periods = sortedBy(
    useAppSelector(selectLongTermLeaderboardsLeaguePeriods),
    ({ year, month }) => 12 * year + month,
  );
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('gwCenter.filters.selectPeriod'))}
      items={periods.map((period) => ({
        name: getLocalizedDate(getFirstDayOfPeriod(period), monthAndYearLong),
        value: period.slug,
      }))}
      selectedItemSelector={selectLongTermLeaderboardsSelectedPeriodSlug}
      onPressItem={(slug) => dispatch(updateLongTermLeaderboardsSelectedPeriod(slug))}
      onClose={() => goBack('LongTermLeaguesPeriodSelector')}
    />
  );
};
