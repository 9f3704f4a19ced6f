import { GameweekHeader } from '@/components/gameweeks/GameweekHeader';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { selectGameweekByOffset } from '@/store/lineupBuilder/actions';
import {
  selectLineupBuilderCurrentGameweekNumber,
  selectLineupBuilderNextGameweekNumber,
  selectLineupBuilderPreviousGameweekNumber,
  selectLineupBuilderSelectedGameweek,
  selectLineupBuilderSport,
} from '@/store/lineupBuilder/selectors';
import { useAppDispatch } from '@/store/store';

/** What lineups are prepared for. */
export const LineupBuilderHeader = () => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  return (
    <GameweekHeader
      sportSelector={selectLineupBuilderSport}
      route="LineupBuilderSport"
      selectedGameweekSelector={selectLineupBuilderSelectedGameweek}
      currentGameweekNumberSelector={selectLineupBuilderCurrentGameweekNumber}
      nextGameweekNumberSelector={selectLineupBuilderNextGameweekNumber}
      previousGameweekNumberSelector={selectLineupBuilderPreviousGameweekNumber}
      openBottomSheet={() => push('LineupBuilderGameweek')}
      step={(offset) => dispatch(selectGameweekByOffset(offset))}
    />
  );
};
