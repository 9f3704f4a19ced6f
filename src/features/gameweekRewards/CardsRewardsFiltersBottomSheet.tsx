import { useFilterLists } from '@/components/filters/useFilterLists';
import { useGoBack } from '@/hooks/useGoBack';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { cardsRewardsFilters } from '@/store/gameweekRewards/choices';

/** Of which watchlists the cards' players must be. */
export const CardsRewardsFiltersBottomSheet = () => {
  const goBack = useGoBack();
  const { title, items, selectorFunction, onPressItem } = useFilterLists(cardsRewardsFilters).watchlists;
  return (
    <BottomSheetListSelectorInModal
      multiChoice
      title={title}
      items={items}
      selectedItemSelector={selectorFunction}
      onPressItem={onPressItem}
      onClose={() => goBack('CardsRewardsFilters')}
    />
  );
};
