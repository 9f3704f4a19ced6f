import { useEffect, useState } from 'react';
import { LINEUP_BUILDER_ANIMATION_DURATION } from '@/constants/lineupBuilder';

/** Returns true while `isVisible` is true, and afterwards until the fade-out animation has ended. */
export const useDelayedUnmount = (isVisible: boolean) => {
  const [isMounted, setIsMounted] = useState(isVisible);
  if (isVisible && !isMounted) setIsMounted(true);
  useEffect(() => {
    if (isVisible) return;
    const timer = setTimeout(() => setIsMounted(false), LINEUP_BUILDER_ANIMATION_DURATION);
    return () => clearTimeout(timer);
  }, [isVisible]);
  return isMounted;
};
