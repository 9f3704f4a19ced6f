import { useFocusEffect } from '@react-navigation/native';
import { GameweekHeader } from '@/components/gameweeks/GameweekHeader';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useFresh } from '@/hooks/useFresh';
import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useThemeColor } from '@/hooks/useThemeColor';
import { MainContainer } from '@/kit/lists/MainContainer';
import { selectGameweekByOffset } from '@/store/lineupBuilder/actions';
import {
  selectLineupBuilderDraftsForGameweek,
  selectLineupBuilderHasFailed,
} from '@/store/lineupBuilder/draftSelectors';
import { updateDrafts } from '@/store/lineupBuilder/openDrafts';
import { selectUnsavedLineup } from '@/store/lineupBuilder/selectedLineup';
import {
  selectIsLineupBuilderFootball,
  selectLineupBuilderCurrentGameweekNumber,
  selectLineupBuilderNextGameweekNumber,
  selectLineupBuilderPreviousGameweekNumber,
  selectLineupBuilderSelectedGameweek,
  selectLineupBuilderSelectedGameweekId,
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
  const gameweekId = useAppSelector(selectLineupBuilderSelectedGameweekId);
  const areDraftsHeld = useAppSelector((state) => selectLineupBuilderDraftsForGameweek(state).length > 0);
  const lacksDrafts = useAppSelector(selectLineupBuilderHasFailed) && !!gameweekId && !areDraftsHeld;
  useFresh(() => dispatch(updateDrafts()), ONE_MINUTE_AS_MS, { when: lacksDrafts, isAsked: true });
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
