import { useEffect, useEffectEvent } from 'react';
import { OPEN_AUCTION_REFRESH_INTERVAL } from '@/constants/market';
import type { DateLike } from '@/utils/dates';
import { useHasEnded } from './useCountdown';
import { useFresh } from './useFresh';

/**
 * Keeps an open auction as it is, bid by bid. `ask` is heard once more when the time is over: the last bids have come
 * since, and may have put the end off.
 */
export const useFreshAuction = (ask: () => unknown, end: DateLike) => {
  const isOver = useHasEnded(end);
  useFresh(ask, OPEN_AUCTION_REFRESH_INTERVAL, { when: !isOver, isAsked: true });
  const askNow = useEffectEvent(ask);
  useEffect(() => {
    if (isOver) askNow();
  }, [isOver]);
};
