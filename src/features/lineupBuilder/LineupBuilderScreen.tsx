import { useFocusEffect } from '@react-navigation/native';
import { GameweekHeader } from '@/components/gameweeks/GameweekHeader';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useThemeColor } from '@/hooks/useThemeColor';
import { MainContainer } from '@/kit/lists/MainContainer';
import { selectGameweekByOffset } from '@/store/lineupBuilder/actions';
import {
  selectLineupBuilderDraftsForGameweek,
  selectHasLineupBuilderFailed,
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

/** Shows the user's drafts for the selected gameweek. */
export const LineupBuilderScreen = () => {
  const isFootball = useAppSelector(selectIsLineupBuilderFootball);
  const dispatch = useAppDispatch();
  useNavigationBar(useThemeColor('surfaceContainer'));
  const unsavedLineupId = useAppSelector((state) => selectUnsavedLineup(state)?.id);
  useFocusEffect(() => {
    if (unsavedLineupId) dispatch(openUnsavedLineup());
  });
  const gameweekId = useAppSelector(selectLineupBuilderSelectedGameweekId);
  const hasDrafts = useAppSelector((state) => selectLineupBuilderDraftsForGameweek(state).length > 0);
  const shouldRetry = useAppSelector(selectHasLineupBuilderFailed) && !!gameweekId && !hasDrafts;
  useAutoRefresh(() => dispatch(updateDrafts()), ONE_MINUTE_AS_MS, { enabled: shouldRetry, isFetched: true });
  return (
    <MainContainer>
      <LineupBuilderHeader />
      {isFootball ? <DraftsListFootball /> : <DraftsList />}
    </MainContainer>
  );
};

/** Header with the sport and gameweek selectors. */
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
      onStep={(offset) => dispatch(selectGameweekByOffset(offset))}
    />
  );
};
