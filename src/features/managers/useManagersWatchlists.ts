import { useEffect } from 'react';
import { getManagersWatchlists } from '@/store/results/managersOperations';
import { selectUserHasManagersWatchlists } from '@/store/results/managersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Whether there are watchlists to choose from, as `Answer` takes it. They are asked for once a run, and again after a failure. */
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
