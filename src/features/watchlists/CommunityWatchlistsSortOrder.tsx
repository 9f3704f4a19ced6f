import { useT } from '@/hooks/useT';
import { getCommunityWatchlistsSortOrders } from '@/i18n/watchlistOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { useAppDispatch } from '@/store/store';
import { updateCommunityWatchlistsSortOrder } from '@/store/watchlists/listOperations';
import { selectCommunityWatchlistsSortOrder } from '@/store/watchlists/tabSelectors';

export const CommunityWatchlistsSortOrder = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={t('filters.selectSortOrder')}
      items={getCommunityWatchlistsSortOrders()}
      selectedItemSelector={selectCommunityWatchlistsSortOrder}
      onPressItem={(order) => void dispatch(updateCommunityWatchlistsSortOrder(order))}
    />
  );
};
