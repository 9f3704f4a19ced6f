import { LiveTransactionsList, type LiveListConfig } from '@/features/market/LiveTransactionsList';
import type { BundleRecord } from '@/records/market';
import { getBundleId, liveBundles, selectLiveBundleActiveFilters } from '@/store/market/bundles';
import { SPACING } from '@/theme/sizes';
import { BundleCard } from './BundleCard';

const renderBundles = ({ item }: { item: BundleRecord }) => <BundleCard bundle={item} />;

const bundleListConfig: LiveListConfig<BundleRecord> = {
  source: liveBundles,
  getId: getBundleId,
  selectActiveFilters: selectLiveBundleActiveFilters,
  emptyTextKey: 'market.noBundlesExplanation',
  renderItem: renderBundles,
  gap: SPACING.m,
  filtersRoute: 'LiveBundleFilters',
};

export const MarketPageLiveBundles = () => <LiveTransactionsList list={bundleListConfig} />;
