import { fetchMissingFilterOptions } from '@/store/leagues/operations';
import { toRequestState } from '@/store/requestStatus';
import { useAppDispatch, useAppSelector } from '@/store/store';

/**
 * Returns the request state of a list of leagues, seasons or competitions. `cachedItems` are the items that are already
 * in the store.
 */
export const useFilterOptionsRequest = (
  name: 'eligibleCompetitions' | 'leagues' | 'seasons',
  cachedItems?: readonly unknown[],
) => {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => state[name].status);
  return toRequestState(status, () => dispatch(fetchMissingFilterOptions()), cachedItems);
};
