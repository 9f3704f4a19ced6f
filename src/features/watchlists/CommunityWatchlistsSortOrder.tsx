import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { getCommunityWatchlistsSortOrders } from '@/i18n/watchlistOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { useAppDispatch } from '@/store/store';
import { updateCommunityWatchlistsSortOrder } from '@/store/watchlists/listOperations';
import { selectCommunityWatchlistsSortOrder } from '@/store/watchlists/tabSelectors';
import { upperFirst } from '@/utils/upperFirst';

export const CommunityWatchlistsSortOrder = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('filters.selectSortOrder'))}
      items={getCommunityWatchlistsSortOrders()}
      selectedItemSelector={selectCommunityWatchlistsSortOrder}
      onPressItem={(order) => void dispatch(updateCommunityWatchlistsSortOrder(order))}
      onClose={() => goBack('CommunityWatchlistsSortOrder')}
    />
  );
};
