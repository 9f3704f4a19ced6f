import { useFocusEffect } from '@react-navigation/native';
import { GameweekHeader } from '@/components/gameweeks/GameweekHeader';
import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useThemeColor } from '@/hooks/useThemeColor';
import { MainContainer } from '@/kit/lists/MainContainer';
import { selectGameweekByOffset } from '@/store/lineupBuilder/actions';
import { selectUnsavedLineup } from '@/store/lineupBuilder/selectedLineup';
import {
  selectIsLineupBuilderFootball,
  selectLineupBuilderCurrentGameweekNumber,
  selectLineupBuilderNextGameweekNumber,
  selectLineupBuilderPreviousGameweekNumber,
  selectLineupBuilderSelectedGameweek,
  selectLineupBuilderSport,
} from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { DraftsList } from './drafts/DraftsList';
import { DraftsListFootball } from './drafts/DraftsListFootball';
import { openUnsavedLineup } from './openLineup';

/** What the manager prepares for a gameweek. */
export const LineupBuilderScreen = () => {
  const isFootball = useAppSelector(selectIsLineupBuilderFootball);
  const dispatch = useAppDispatch();
  useNavigationBar(useThemeColor('surfaceContainer'));
  const unsavedId = useAppSelector((state) => selectUnsavedLineup(state)?.id);
  useFocusEffect(() => {
    if (unsavedId) dispatch(openUnsavedLineup());
  });
  return (
    <MainContainer>
      <LineupBuilderHeader />
      {isFootball ? <DraftsListFootball /> : <DraftsList />}
    </MainContainer>
  );
};

/** What lineups are prepared for. */
const LineupBuilderHeader = () => {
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
