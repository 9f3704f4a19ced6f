import { GameweekHeader } from '@/components/gameweeks/GameweekHeader';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import {
  selectCurrentGameweekNumber,
  selectGameweekCenterSelectedGameWeek,
  selectNextGameweekNumber,
  selectPreviousGameweekNumber,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { selectGameweekByOffset } from '@/store/gameweeks/selection';
import { useAppDispatch } from '@/store/store';

/** Above football's landing page. */
export const NewGameweekCenterHeader = () => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  return (
    <GameweekHeader
      selectedGameweekSelector={selectGameweekCenterSelectedGameWeek}
      currentGameweekNumberSelector={selectCurrentGameweekNumber}
      nextGameweekNumberSelector={selectNextGameweekNumber}
      previousGameweekNumberSelector={selectPreviousGameweekNumber}
      openBottomSheet={() => push('GameweekCenterGameweek')}
      step={(offset) => dispatch(selectGameweekByOffset(offset))}
    />
  );
};
