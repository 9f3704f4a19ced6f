import { useEffect, useEffectEvent } from 'react';
import { OPEN_AUCTION_REFRESH_INTERVAL_MS } from '@/constants/market';
import { useAutoRefresh } from './useAutoRefresh';
import { useHasEnded } from './useCountdown';

/**
 * Refreshes an auction regularly until `isOver` is `true`. That value comes from the server, because the device's clock
 * may be ahead. Also refetches the auction at its scheduled `end`, because the last bids may have extended it. Failed
 * requests are retried.
 */
export const useAuctionAutoRefresh = (refetch: () => unknown, end: string | null = '', isOver = false) => {
  const hasEnded = useHasEnded(end);
  useAutoRefresh(refetch, OPEN_AUCTION_REFRESH_INTERVAL_MS, { enabled: !isOver, isFetched: true });
  const refetchNow = useEffectEvent(refetch);
  useEffect(() => {
    if (hasEnded) refetchNow();
  }, [hasEnded]);
};
