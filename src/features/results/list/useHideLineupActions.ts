import { hideLineup, unHideLineup } from '@/store/results/lineupsOperations';
import { useAppDispatch } from '@/store/store';

/**
 * Returns functions that hide a lineup in the user's results and show it again. Both resolve to `false` if the change
 * fails.
 */
export const useHideLineupActions = (lineupId: string, onUnhide?: () => void) => {
  const dispatch = useAppDispatch();
  return {
    hideLineup: async () => hideLineup.fulfilled.match(await dispatch(hideLineup({ lineupId }))),
    unhideLineup: async () => {
      const isUnhidden = unHideLineup.fulfilled.match(await dispatch(unHideLineup({ lineupId })));
      if (isUnhidden) onUnhide?.();
      return isUnhidden;
    },
  };
};
