import { useState } from 'react';
import { useCloseWhen } from '@/hooks/useCloseWhen';
import { selectLineupBuilderSelectedGameweekId } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';

/**
 * Closes a draft's or lineup's modal when the page below it switches to another gameweek, for example after a deadline.
 * The new gameweek's drafts and lineups may have the same names, so the user could confuse them with the one in the
 * modal.
 */
export const useCloseWhenGameweekChanges = (isEnabled = true) => {
  const gameweekId = useAppSelector(selectLineupBuilderSelectedGameweekId);
  const [initialGameweekId] = useState(gameweekId);
  useCloseWhen(isEnabled && gameweekId !== initialGameweekId);
};
