import { useT } from '@/hooks/useT';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { selectIsOutOfSeason, selectLineupBuilderHasFailed } from '@/store/lineupBuilder/draftSelectors';
import { refreshDrafts } from '@/store/lineupBuilder/openDrafts';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { layout } from '@/theme/sizes';

/**
 * Shown instead of an empty list of drafts or lineups. Renders a message if the list has loaded, otherwise a skeleton
 * or a retry button.
 */
export const NoDrafts = ({ isLoaded }: { isLoaded: boolean }) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const hasFailed = useAppSelector(selectLineupBuilderHasFailed);
  const isOutOfSeason = useAppSelector(selectIsOutOfSeason);
  if (isOutOfSeason) return <SmallEmptyState icon="vexaloCard" text={t('gwCenter.emptyStates.dataPending')} />;
  if (isLoaded) return <SmallEmptyState icon="vexaloCard" text={t('lineupBuilder.noLineup')} />;
  return hasFailed ? <RequestFailure onRetry={() => dispatch(refreshDrafts())} /> : <DraftsListSkeleton />;
};

const DraftsListSkeleton = () => <ContainerSkeleton width="100%" height={layout.height} />;
