import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { LIVE_MARKET_AUTO_REFRESH_INTERVAL } from '@/constants/market';
import { useIsAppActive } from '@/hooks/useIsAppActive';

/**
 * Keeps a list of the market fresh while the manager looks at it. Under another screen or in the background it grows old,
 * and is asked for once when he comes back. `refetch` must stay the same function.
 */
export const useMarketRefresh = (refetch: () => void) => {
  const isActive = useIsAppActive();
  const isSeen = useIsFocused() && isActive;
  const now = useRef({ isSeen, isStale: false });
  useEffect(() => {
    now.current.isSeen = isSeen;
    if (!isSeen || !now.current.isStale) return;
    now.current.isStale = false;
    refetch();
  }, [isSeen, refetch]);
  useEffect(() => {
    const grow = () => {
      if (now.current.isSeen) refetch();
      else now.current.isStale = true;
    };
    const timer = setInterval(grow, LIVE_MARKET_AUTO_REFRESH_INTERVAL);
    return () => clearInterval(timer);
  }, [refetch]);
};
