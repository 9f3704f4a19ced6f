import { useState } from 'react';
import { useLeave } from '@/hooks/useLeave';
import { selectLineupBuilderSelectedGameweekId } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';

/**
 * Closes what was opened for a draft or lineup once the page below shows another gameweek, such as after a deadline: the
 * same names stand there for other lineups.
 */
export const useLeaveWithGameweek = (when = true) => {
  const shown = useAppSelector(selectLineupBuilderSelectedGameweekId);
  const [openedFor] = useState(shown);
  useLeave(when && shown !== openedFor);
};
