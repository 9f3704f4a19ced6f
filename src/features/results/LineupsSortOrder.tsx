import type { LineupsSortOrders } from '@/constants/sortOrders';
import { useWrite } from '@/hooks/useWrite';
import { getFootballLineupsSortOrders } from '@/i18n/lineupsSortOrders';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import { setFootballLineupsSortOrder } from '@/store/results/footballLineupsResultsScreenSlice';
import { selectFootballLineupsSortOrder } from '@/store/results/lineupsSelectors';
import { useAppDispatch } from '@/store/store';

/** The order of the football results; it is kept for the next start. */
export const LineupsSortOrder = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const choose = (order: LineupsSortOrders) => {
    dispatch(setFootballLineupsSortOrder(order));
    void setAsyncStorageKey(AsyncStorageKeys.FootballLineupsSortOrder, order);
  };
  return (
    <BottomSheetListSelectorInModal
      title={write('gwCenter.lineups.rankSortOrders.title')}
      items={getFootballLineupsSortOrders()}
      selectedItemSelector={selectFootballLineupsSortOrder}
      onPressItem={choose}
    />
  );
};
