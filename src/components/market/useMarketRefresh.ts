import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { LIVE_MARKET_AUTO_REFRESH_INTERVAL } from '@/constants/market';
import { useIsAppActive } from '@/hooks/useIsAppActive';

/**
 * Keeps a list of the market fresh while the manager looks at it. Under another screen or in the background it grows old,
 * and is asked for once when he comes back. `refetch` must stay the same function.
 */
export const useMarketRefresh = (refetch: () => void) => {
  const [isStale, setIsStale] = useState(false);
  const isActive = useIsAppActive();
  const isSeen = useIsFocused() && isActive;
  useEffect(() => {
    const timer = setInterval(() => setIsStale(true), LIVE_MARKET_AUTO_REFRESH_INTERVAL);
    return () => clearInterval(timer);
  }, []);
  useEffect(() => {
    if (!isStale || !isSeen) return;
    setIsStale(false);
    refetch();
  }, [isStale, isSeen, refetch]);
};
