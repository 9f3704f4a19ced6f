import { hideLineup, unHideLineup } from '@/store/results/lineupsOperations';
import { useAppDispatch } from '@/store/store';

/**
 * Returns functions that hide a lineup in the user's results and show it again. Both resolve to `false` if the server
 * rejects the change.
 */
export const useHideLineup = (lineupId: string, onUnhide?: () => void) => {
  const dispatch = useAppDispatch();
  return {
    hideLineup: async () => hideLineup.fulfilled.match(await dispatch(hideLineup({ lineupId }))),
    unhideLineup: async () => {
      const isAccepted = unHideLineup.fulfilled.match(await dispatch(unHideLineup({ lineupId })));
      if (isAccepted) onUnhide?.();
      return isAccepted;
    },
  };
};
