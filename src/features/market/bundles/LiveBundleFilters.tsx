import { FilterRow } from '@/components/filters/FilterRow';
import { PriceFilters } from '@/components/filters/PriceFilters';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { useWrite } from '@/hooks/useWrite';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import {
  bundlesSheet,
  resetLiveBundlesFilters,
  selectLiveBundlesTotalNumber,
  selectMarketPageLiveBundlesLoading,
  updateLiveBundleLeagues,
} from '@/store/market/bundles';
import { useAppDispatch } from '@/store/store';

const PRICES = [['filters.filterByCurrentPrice', 'bundlePrice', 'bundlePriceRange']] as const;

const LiveBundlesFiltersMainComponent = ({ openList }: MainComponentProps) => (
  <ScrollViewInDynamicList>
    <PriceFilters list={bundlesSheet} prices={PRICES} />
    <FilterRow list={bundlesSheet} name="competitions" open={() => openList({ listIndex: 1 })} />
    <FilterRow list={bundlesSheet} name="leagues" open={() => openList({ listIndex: 0 })} />
    <ScarcityFilter list={bundlesSheet} />
  </ScrollViewInDynamicList>
);

/** The filters of the bundles. Each change counts at once. */
export const LiveBundleFilters = () => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { leagues, competitions } = useFilterLists(bundlesSheet);
  return (
    <DynamicBottomSheetList
      mainTitle={write('market.bundleFilters')}
      MainComponent={LiveBundlesFiltersMainComponent}
      lists={[{ ...leagues, onPressItem: (slug: string) => dispatch(updateLiveBundleLeagues(slug)) }, competitions]}
      resultsSelector={selectLiveBundlesTotalNumber}
      resultsLoadingSelector={selectMarketPageLiveBundlesLoading}
      onReset={() => dispatch(resetLiveBundlesFilters())}
    />
  );
};
