import { useWrite } from '@/hooks/useWrite';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { selectIsOutOfSeason, selectLineupBuilderHasFailed } from '@/store/lineupBuilder/draftSelectors';
import { refreshDrafts } from '@/store/lineupBuilder/openDrafts';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { layout } from '@/theme/sizes';

/** In place of lineups: none are there, they are awaited, or they could not be loaded. */
export const NoDrafts = ({ isKnown }: { isKnown: boolean }) => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const hasFailed = useAppSelector(selectLineupBuilderHasFailed);
  const isOutOfSeason = useAppSelector(selectIsOutOfSeason);
  if (isOutOfSeason) return <SmallEmptyState icon="vexaloCard" text={write('gwCenter.emptyStates.dataPending')} />;
  if (isKnown) return <SmallEmptyState icon="vexaloCard" text={write('lineupBuilder.noLineup')} />;
  return hasFailed ? <RequestFailure onRetry={() => dispatch(refreshDrafts())} /> : <DraftsListSkeleton />;
};

/** While drafts load. */
const DraftsListSkeleton = () => <ContainerSkeleton width="100%" height={layout.height} />;
