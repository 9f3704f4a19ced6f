import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { LIVE_TRANSACTION_CARD_HEIGHT, MARKET_PAGE_SEPARATOR_HEIGHT } from '@/theme/marketSizes';

export const TransactionCardsLoading = () => (
  <SkeletonColumn count={5} height={LIVE_TRANSACTION_CARD_HEIGHT} gap={MARKET_PAGE_SEPARATOR_HEIGHT} />
);
