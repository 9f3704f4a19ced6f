import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { WATCHLISTS_CARD_HEIGHT, WATCHLISTS_SEPARATOR_HEIGHT } from './watchlistSizes';

export const WatchlistsSkeleton = () => (
  <SkeletonColumn count={6} height={WATCHLISTS_CARD_HEIGHT} gap={WATCHLISTS_SEPARATOR_HEIGHT} />
);
