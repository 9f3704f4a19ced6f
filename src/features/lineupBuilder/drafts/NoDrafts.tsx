import { useTranslate } from '@/hooks/useTranslate';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { selectLineupBuilderHasFailed } from '@/store/lineupBuilder/draftSelectors';
import { refreshDrafts } from '@/store/lineupBuilder/openDrafts';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';
import { DraftsListSkeleton } from './DraftsListSkeleton';

/** In place of lineups: none are there, they are awaited, or they could not be loaded. */
export const NoDrafts = ({ isKnown }: { isKnown: boolean }) => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const hasFailed = useAppSelector(selectLineupBuilderHasFailed);
  if (isKnown) return <SmallEmptyState icon="vexaloCard" text={upperFirst(translate('lineupBuilder.noLineup'))} />;
  return hasFailed ? <RequestFailure onRetry={() => dispatch(refreshDrafts())} /> : <DraftsListSkeleton />;
};
