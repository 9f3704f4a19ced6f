import { PriceFilters } from '@/components/filters/PriceFilters';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { useWrite } from '@/hooks/useWrite';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import {
  bundlesSheet,
  resetLiveBundlesFilters,
  selectLiveBundlesTotalNumber,
  selectMarketPageLiveBundlesLoading,
  updateLiveBundleLeagues,
} from '@/store/market/bundles';
import { useAppDispatch } from '@/store/store';

const PRICES = [['filters.filterByCurrentPrice', 'bundlePrice', 'bundlePriceRange']] as const;

const LiveBundlesFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const write = useWrite();
  return (
    <ScrollViewInDynamicList>
      <PriceFilters list={bundlesSheet} prices={PRICES} />
      <SubModalButton
        title={write('filters.eligibleCompetitions')}
        subtitleSelector={bundlesSheet.select.competitionsLabel}
        onPress={() => openList({ listIndex: 1 })}
      />
      <SubModalButton
        title={write('filters.league')}
        subtitleSelector={bundlesSheet.select.leaguesLabel}
        onPress={() => openList({ listIndex: 0 })}
      />
      <ScarcityFilter list={bundlesSheet} />
    </ScrollViewInDynamicList>
  );
};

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
