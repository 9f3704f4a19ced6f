import { selectDateLocaleKey } from '@/store/user/selectors';
import { useAppSelector } from '@/store/store';
import { getLocalizedDate } from '@/utils/dates';

/** Writes dates in the manager's language. */
export const useGetLocalizedDate = () => getLocalizedDate(useAppSelector(selectDateLocaleKey));
