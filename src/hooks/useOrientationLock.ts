import { useEffect } from 'react';
import { useIsAppActive } from '@/hooks/useIsAppActive';
import { navigationRef, type RouteName } from '@/platform/navigation';
import { lockPortrait } from '@/platform/orientation';

const LANDSCAPE_ROUTES: (RouteName | undefined)[] = ['PriceGraph', 'ScoutPlayers'];

/** Switches the app back to portrait whenever it comes to the foreground, except on screens that support landscape. */
export const useOrientationLock = () => {
  const isActive = useIsAppActive();
  useEffect(() => {
    const routeName = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
    if (isActive && !LANDSCAPE_ROUTES.includes(routeName)) lockPortrait();
  }, [isActive]);
};
