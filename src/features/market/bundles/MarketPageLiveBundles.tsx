import { LiveTransactionsList, type LiveList } from '@/features/market/LiveTransactionsList';
import type { BundleRecord } from '@/records/market';
import { getBundleId, liveBundles, selectLiveBundleActiveFilters } from '@/store/market/bundles';
import { SPACING } from '@/theme/sizes';
import { BundleCard } from './BundleCard';

const renderBundles = ({ item }: { item: BundleRecord }) => <BundleCard bundle={item} />;

const bundles: LiveList<BundleRecord> = {
  source: liveBundles,
  getId: getBundleId,
  selectActiveFilters: selectLiveBundleActiveFilters,
  emptyText: 'market.noBundlesExplanation',
  renderItem: renderBundles,
  gap: SPACING.m,
  filtersRoute: 'LiveBundleFilters',
};

export const MarketPageLiveBundles = () => <LiveTransactionsList list={bundles} />;
