import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { updatePriceInfo } from '@/store/utils/operations';
import { selectPriceInfo } from '@/store/utils/selectors';
import { useAutoRefresh } from './useAutoRefresh';

/**
 * Keeps exchange rates up to date while the user is signed in and the app is in the foreground. Checks them every ten
 * minutes, but only refetches rates that are older than that, so they are updated about every twenty minutes. Until the
 * first rates arrive, they are requested every minute.
 */
export const usePriceInfo = () => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const hasExchangeRates = useAppSelector(selectPriceInfo) !== null;
  const checkIntervalMs = (hasExchangeRates ? 10 : 1) * ONE_MINUTE_AS_MS;
  useAutoRefresh(() => dispatch(updatePriceInfo()), checkIntervalMs, { enabled: isConnected });
};
