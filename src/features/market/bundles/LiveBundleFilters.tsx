import { PriceFilters } from '@/components/filters/PriceFilters';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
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
import { upperFirst } from '@/utils/upperFirst';

const PRICES = [['filters.filterByCurrentPrice', 'bundlePrice', 'bundlePriceRange']] as const;

const LiveBundlesFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const translate = useTranslate();
  return (
    <ScrollViewInDynamicList>
      <PriceFilters list={bundlesSheet} prices={PRICES} />
      <SubModalButton
        title={upperFirst(translate('filters.eligibleCompetitions'))}
        subtitleSelector={bundlesSheet.select.competitionsLabel}
        onPress={() => openList({ listIndex: 1 })}
      />
      <SubModalButton
        title={upperFirst(translate('filters.league'))}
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
  const translate = useTranslate();
  const goBack = useGoBack();
  const { leagues, competitions } = useFilterLists(bundlesSheet);
  return (
    <DynamicBottomSheetList
      mainTitle={upperFirst(translate('market.bundleFilters'))}
      MainComponent={LiveBundlesFiltersMainComponent}
      lists={[{ ...leagues, onPressItem: (slug: string) => dispatch(updateLiveBundleLeagues(slug)) }, competitions]}
      resultsSelector={selectLiveBundlesTotalNumber}
      resultsLoadingSelector={selectMarketPageLiveBundlesLoading}
      onReset={() => dispatch(resetLiveBundlesFilters())}
      onClose={() => goBack('LiveBundleFilters')}
    />
  );
};
