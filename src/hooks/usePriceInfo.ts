import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { updatePriceInfo } from '@/store/utils/operations';
import { useFresh } from './useFresh';

/**
 * Keeps the rates fresh while a manager is signed in and looks at the app. A question that finds them younger than ten
 * minutes ends at once, so they are renewed about every twenty.
 */
export const usePriceInfo = () => {
  const dispatch = useAppDispatch();
  useFresh(() => dispatch(updatePriceInfo()), 10 * ONE_MINUTE_AS_MS, { when: useAppSelector(selectIsConnected) });
};
