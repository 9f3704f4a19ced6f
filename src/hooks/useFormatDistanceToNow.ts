import { useAppSelector } from '@/store/store';
import { selectDateLocaleKey } from '@/store/user/selectors';
import { getDistanceToNow } from '@/utils/dates';

/** As `useFormatDistanceToNowStrict`, in rounder words: "about 5 hours ago". */
export const useFormatDistanceToNow = () => getDistanceToNow(useAppSelector(selectDateLocaleKey));
