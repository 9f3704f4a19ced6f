import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useThemeColor } from '@/hooks/useThemeColor';
import { MainContainer } from '@/kit/lists/MainContainer';
import { selectIsLineupBuilderFootball } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { DraftsList } from './drafts/DraftsList';
import { DraftsListFootball } from './drafts/DraftsListFootball';
import { LineupBuilderHeader } from './LineupBuilderHeader';

/** What the manager prepares for a gameweek. */
export const LineupBuilderScreen = () => {
  const isFootball = useAppSelector(selectIsLineupBuilderFootball);
  useNavigationBar(useThemeColor('surfaceContainer'));
  return (
    <MainContainer>
      <LineupBuilderHeader />
      {isFootball ? <DraftsListFootball /> : <DraftsList />}
    </MainContainer>
  );
};
