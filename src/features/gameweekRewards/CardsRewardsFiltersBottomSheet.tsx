import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { cardRewardFilters } from '@/store/gameweekRewards/choices';
import { useWatchlistFilter } from './useWatchlistFilter';

/** Bottom sheet that filters the won cards by the watchlists that include their players. */
export const CardsRewardsFiltersBottomSheet = () => {
  const { title, items, selectorFunction, onPressItem, request } = useWatchlistFilter(cardRewardFilters);
  return (
    <BottomSheetListSelectorInModal
      multiChoice
      request={request}
      title={title}
      items={items}
      selectedItemSelector={selectorFunction}
      onPressItem={onPressItem}
    />
  );
};
