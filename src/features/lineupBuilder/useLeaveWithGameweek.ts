import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useGoBack } from '@/hooks/useGoBack';
import { selectLineupBuilderSelectedGameweekId } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';

/**
 * Closes what was opened for a draft or lineup once the page below shows another gameweek, such as after a deadline: the
 * same names stand there for other lineups. One that is covered goes once it is seen again.
 */
export const useLeaveWithGameweek = (when = true) => {
  const goBack = useGoBack();
  const shown = useAppSelector(selectLineupBuilderSelectedGameweekId);
  const [openedFor] = useState(shown);
  const isDue = useIsFocused() && when && shown !== openedFor;
  useEffect(() => {
    if (isDue) goBack();
  }, [goBack, isDue]);
};
