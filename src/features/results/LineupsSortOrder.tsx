import type { LineupsSortOrders } from '@/constants/sortOrders';
import { useT } from '@/hooks/useT';
import { getFootballLineupsSortOrders } from '@/i18n/lineupsSortOrders';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import { setFootballLineupsSortOrder } from '@/store/results/footballLineupsResultsScreenSlice';
import { selectFootballLineupsSortOrder } from '@/store/results/lineupsSelectors';
import { useAppDispatch } from '@/store/store';

/** Picker for the sort order of football lineups, which is stored for the next launch. */
export const LineupsSortOrder = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const selectSortOrder = (sortOrder: LineupsSortOrders) => {
    dispatch(setFootballLineupsSortOrder(sortOrder));
    void setAsyncStorageKey(AsyncStorageKeys.FootballLineupsSortOrder, sortOrder);
  };
  return (
    <BottomSheetListSelectorInModal
      title={t('gwCenter.lineups.rankSortOrders.title')}
      items={getFootballLineupsSortOrders()}
      selectedItemSelector={selectFootballLineupsSortOrder}
      onPressItem={selectSortOrder}
    />
  );
};
