import { useEffect, useState } from 'react';
import { LINEUP_BUILDER_ANIMATION_DURATION } from '@/constants/lineupBuilder';

/** Keeps a component mounted until its fade-out animation has ended. Returns whether to render the component. */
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
