import { useAppSelector } from '@/store/store';
import { selectDateLocaleKey } from '@/store/user/selectors';
import { getDistanceToNowStrict } from '@/utils/dates';

/**
 * Writes how far a date is from now: "5 hours ago". The text moves on when the component is drawn again; the function
 * is a new one each time, so that nothing keeps an old text.
 */
export const useFormatDistanceToNowStrict = () => getDistanceToNowStrict(useAppSelector(selectDateLocaleKey));
