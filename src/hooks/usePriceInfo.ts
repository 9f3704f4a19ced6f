import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { updatePriceInfo } from '@/store/utils/operations';
import { selectPriceInfo } from '@/store/utils/selectors';
import { useFresh } from './useFresh';

/**
 * Keeps the rates fresh while a manager is signed in and looks at the app. A question that finds them younger than ten
 * minutes ends at once, so they are renewed about every twenty. As long as there are none, it asks each minute.
 */
export const usePriceInfo = () => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const hasRates = useAppSelector(selectPriceInfo) !== null;
  const interval = (hasRates ? 10 : 1) * ONE_MINUTE_AS_MS;
  useFresh(() => dispatch(updatePriceInfo()), interval, { when: isConnected });
};
