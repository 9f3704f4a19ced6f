import { hideLineup, unHideLineup } from '@/store/results/lineupsOperations';
import { useAppDispatch } from '@/store/store';

/** Takes a lineup out of the manager's results, and brings it back. Both tell whether the server has agreed. */
export const useHideLineup = (lineupId: string, onUnhide?: () => void) => {
  const dispatch = useAppDispatch();
  return {
    hideLineup: async () => hideLineup.fulfilled.match(await dispatch(hideLineup({ lineupId }))),
    unhideLineup: async () => {
      const isDone = unHideLineup.fulfilled.match(await dispatch(unHideLineup({ lineupId })));
      if (isDone) onUnhide?.();
      return isDone;
    },
  };
};
