import { useEffect } from 'react';
import { useIsAppActive } from '@/hooks/useIsAppActive';
import { navigationRef, type RouteName } from '@/platform/navigation';
import { lockPortrait } from '@/platform/orientation';

/** What can be seen lying down as well. */
const FREE: (RouteName | undefined)[] = ['PriceGraph', 'ScoutPlayers'];

/** Turns the app upright whenever it comes to the front. */
export const useOrientationLock = () => {
  const isActive = useIsAppActive();
  useEffect(() => {
    const route = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
    if (isActive && !FREE.includes(route)) lockPortrait();
  }, [isActive]);
};
