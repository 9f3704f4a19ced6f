import { useEffect, useEffectEvent } from 'react';
import { OPEN_AUCTION_REFRESH_INTERVAL } from '@/constants/market';
import { useHasEnded } from './useCountdown';
import { useFresh } from './useFresh';

interface Request {
  startedTimeStamp?: number;
  fulfilledTimeStamp?: number;
  refetch: () => unknown;
}

/**
 * Keeps an open auction as it is, bid by bid. It is asked for once more when the time is over: the last bids have come
 * since, and may have put the end off. What fails then is tried again.
 */
export const useFreshAuction = (request: Request, end: string | null = '') => {
  const { startedTimeStamp = 0, fulfilledTimeStamp = 0, refetch } = request;
  const isOver = useHasEnded(end);
  const isEndKnown = startedTimeStamp > Date.parse(end ?? '') && fulfilledTimeStamp >= startedTimeStamp;
  useFresh(refetch, OPEN_AUCTION_REFRESH_INTERVAL, { when: !isEndKnown, isAsked: true });
  const askNow = useEffectEvent(refetch);
  useEffect(() => {
    if (isOver) askNow();
  }, [isOver]);
};
