import { useEffect, useEffectEvent, useRef } from 'react';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { updatePriceInfo } from '@/store/utils/operations';
import { useIsAppActive } from './useIsAppActive';

/**
 * Keeps the rates fresh while a manager is signed in and looks at the app. A tick that finds them younger than ten
 * minutes asks nothing, so they are renewed about every twenty.
 */
export const usePriceInfo = () => {
  const dispatch = useAppDispatch();
  const isActive = useIsAppActive();
  const isConnected = useAppSelector(selectIsConnected);
  const isDue = useRef(true);

  const refresh = useEffectEvent(() => {
    if (!isDue.current || !isActive || !isConnected) return;
    isDue.current = false;
    void dispatch(updatePriceInfo());
  });
  useEffect(() => refresh(), [isActive, isConnected]);

  useEffect(() => {
    const timer = setInterval(() => {
      isDue.current = true;
      refresh();
    }, 10 * ONE_MINUTE_AS_MS);
    return () => clearInterval(timer);
  }, []);
};
