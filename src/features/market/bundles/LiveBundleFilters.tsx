import { FilterRow } from '@/components/filters/FilterRow';
import { PriceFilters } from '@/components/filters/PriceFilters';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { useT } from '@/hooks/useT';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import {
  bundleFilters,
  resetLiveBundlesFilters,
  selectLiveBundlesTotalNumber,
  selectMarketPageLiveBundlesLoading,
  updateLiveBundleLeagues,
} from '@/store/market/bundles';
import { useAppDispatch } from '@/store/store';

const PRICE_FILTERS = [['filters.filterByCurrentPrice', 'bundlePrice', 'bundlePriceRange']] as const;

const LiveBundlesFiltersMainComponent = ({ openList }: MainComponentProps) => (
  <ScrollViewInDynamicList>
    <PriceFilters list={bundleFilters} prices={PRICE_FILTERS} />
    <FilterRow list={bundleFilters} name="competitions" open={() => openList({ listIndex: 1 })} />
    <FilterRow list={bundleFilters} name="leagues" open={() => openList({ listIndex: 0 })} />
    <ScarcityFilter list={bundleFilters} />
  </ScrollViewInDynamicList>
);

/** Filters for bundles. Changes apply while the sheet is still open. */
export const LiveBundleFilters = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  const { leagues, competitions } = useFilterLists(bundleFilters);
  return (
    <DynamicBottomSheetList
      mainTitle={t('market.bundleFilters')}
      MainComponent={LiveBundlesFiltersMainComponent}
      lists={[
        { ...leagues, onPressItem: (leagueSlug: string) => dispatch(updateLiveBundleLeagues(leagueSlug)) },
        competitions,
      ]}
      resultsSelector={selectLiveBundlesTotalNumber}
      resultsLoadingSelector={selectMarketPageLiveBundlesLoading}
      onReset={() => dispatch(resetLiveBundlesFilters())}
    />
  );
};
