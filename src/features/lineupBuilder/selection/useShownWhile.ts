import { useEffect, useState } from 'react';
import { LINEUP_BUILDER_ANIMATION_DURATION } from '@/constants/lineupBuilder';

/** True as long as something is wanted, and while it fades away afterwards. */
export const useShownWhile = (isWanted: boolean) => {
  const [isKept, setIsKept] = useState(isWanted);
  if (isWanted && !isKept) setIsKept(true);
  useEffect(() => {
    if (isWanted) return;
    const timer = setTimeout(() => setIsKept(false), LINEUP_BUILDER_ANIMATION_DURATION);
    return () => clearTimeout(timer);
  }, [isWanted]);
  return isKept;
};
