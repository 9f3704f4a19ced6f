import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { cardsRewardsFilters } from '@/store/gameweekRewards/choices';
import { useWatchlistsFilter } from './useWatchlistsFilter';

/** Filters the rewarded cards by the watchlists of their players. */
export const CardsRewardsFiltersBottomSheet = () => {
  const { title, items, selectorFunction, onPressItem, request } = useWatchlistsFilter(cardsRewardsFilters);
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
