import { useState } from 'react';
import { useCloseWhen } from '@/hooks/useCloseWhen';
import { selectLineupBuilderSelectedGameweekId } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';

/**
 * Closes the modal of a draft or lineup when the page below switches to another gameweek, for example after a deadline.
 * The drafts and lineups of that gameweek have the same names, so the user could confuse them with those in the modal.
 */
export const useCloseWhenGameweekChanges = (isEnabled = true) => {
  const gameweekId = useAppSelector(selectLineupBuilderSelectedGameweekId);
  const [initialGameweekId] = useState(gameweekId);
  useCloseWhen(isEnabled && gameweekId !== initialGameweekId);
};
