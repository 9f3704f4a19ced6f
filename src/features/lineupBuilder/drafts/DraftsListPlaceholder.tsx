import { useT } from '@/hooks/useT';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { selectIsOutOfSeason, selectHasLineupBuilderFailed } from '@/store/lineupBuilder/draftSelectors';
import { refreshDrafts } from '@/store/lineupBuilder/openDrafts';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { layout } from '@/theme/sizes';

/** Shown instead of an empty list of drafts or lineups. Renders a message, a skeleton or a retry button. */
export const DraftsListPlaceholder = ({ isLoaded }: { isLoaded: boolean }) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const hasFailed = useAppSelector(selectHasLineupBuilderFailed);
  const isOutOfSeason = useAppSelector(selectIsOutOfSeason);
  if (isOutOfSeason) return <SmallEmptyState icon="vexaloCard" text={t('gwCenter.emptyStates.dataPending')} />;
  if (isLoaded) return <SmallEmptyState icon="vexaloCard" text={t('lineupBuilder.noLineup')} />;
  return hasFailed ? <RequestErrorMessage onRetry={() => dispatch(refreshDrafts())} /> : <DraftsListSkeleton />;
};

const DraftsListSkeleton = () => <ContainerSkeleton width="100%" height={layout.height} />;
