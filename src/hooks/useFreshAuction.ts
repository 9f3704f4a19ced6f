import { useEffect, useEffectEvent } from 'react';
import { OPEN_AUCTION_REFRESH_INTERVAL } from '@/constants/market';
import { useHasEnded } from './useCountdown';
import { useFresh } from './useFresh';

/**
 * Keeps an open auction as it is, bid by bid, until the server says that it `isOver`: this phone's clock may be ahead. It
 * is asked for once more when the time is over: the last bids have come since, and may have put the end off. What fails
 * then is tried again.
 */
export const useFreshAuction = (refetch: () => unknown, end: string | null = '', isOver = false) => {
  const hasEnded = useHasEnded(end);
  useFresh(refetch, OPEN_AUCTION_REFRESH_INTERVAL, { when: !isOver, isAsked: true });
  const askNow = useEffectEvent(refetch);
  useEffect(() => {
    if (hasEnded) askNow();
  }, [hasEnded]);
};
