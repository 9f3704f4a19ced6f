import type { LineupsSortOrders } from '@/constants/sortOrders';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { getFootballLineupsSortOrders } from '@/i18n/lineupsSortOrders';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import { setFootballLineupsSortOrder } from '@/store/results/footballLineupsResultsScreenSlice';
import { selectFootballLineupsSortOrder } from '@/store/results/lineupsSelectors';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

/** The order of the football results; it is kept for the next start. */
export const LineupsSortOrder = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const choose = (order: LineupsSortOrders) => {
    dispatch(setFootballLineupsSortOrder(order));
    void setAsyncStorageKey(AsyncStorageKeys.FootballLineupsSortOrder, order);
  };
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('gwCenter.lineups.rankSortOrders.title'))}
      items={getFootballLineupsSortOrders()}
      selectedItemSelector={selectFootballLineupsSortOrder}
      onPressItem={choose}
      onClose={() => goBack('LineupsSortOrder')}
    />
  );
};
