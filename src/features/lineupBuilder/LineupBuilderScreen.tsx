import { useFocusEffect } from '@react-navigation/native';
import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useThemeColor } from '@/hooks/useThemeColor';
import { MainContainer } from '@/kit/lists/MainContainer';
import { selectUnsavedLineup } from '@/store/lineupBuilder/selectedLineup';
import { selectIsLineupBuilderFootball } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { DraftsList } from './drafts/DraftsList';
import { DraftsListFootball } from './drafts/DraftsListFootball';
import { LineupBuilderHeader } from './LineupBuilderHeader';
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
