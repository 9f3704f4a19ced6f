import { useEffect } from 'react';
import { getManagersWatchlists } from '@/store/results/managersOperations';
import { selectUserHasManagersWatchlists } from '@/store/results/managersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/**
 * Fetches the user's manager watchlists, unless they have been fetched since the app started. Returns whether there are
 * any, together with the request's status for `RequestResult`.
 */
export const useManagersWatchlists = () => {
  const dispatch = useAppDispatch();
  const hasWatchlists = useAppSelector(selectUserHasManagersWatchlists);
  const isFetched = useAppSelector((state) => state.managers.areManagersWatchlistsFetched);
  const hasFailed = useAppSelector((state) => state.managers.haveManagersWatchlistsFailed);
  useEffect(() => {
    if (!isFetched) void dispatch(getManagersWatchlists());
  }, [dispatch, isFetched]);
  return {
    hasWatchlists,
    isError: hasFailed,
    isFetching: !isFetched && !hasFailed,
    refetch: () => dispatch(getManagersWatchlists()),
  };
};
