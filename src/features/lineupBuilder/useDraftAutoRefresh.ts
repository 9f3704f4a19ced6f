import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { fetchDraft, fetchDraftLineups } from '@/store/lineupBuilder/draftOperations';
import { selectDraftIdOfUnchangedLineup } from '@/store/lineupBuilder/selectedLineup';
import { selectIsLineupBuilderFootball } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Refetches a draft every minute, because editing an outdated lineup would overwrite changes from another device. */
export const useDraftAutoRefresh = (draftUniqueId = '', options: { enabled: boolean; isFetched?: boolean }) => {
  const dispatch = useAppDispatch();
  const isFootball = useAppSelector(selectIsLineupBuilderFootball);
  const refetch = () =>
    isFootball ? dispatch(fetchDraftLineups({ draftUniqueId })) : dispatch(fetchDraft({ draftUniqueId }));
  useAutoRefresh(refetch, ONE_MINUTE_AS_MS, options);
};

/** Refetches the open lineup every minute while it has no unsaved changes. */
export const useLineupAutoRefresh = () => {
  const draftUniqueId = useAppSelector(selectDraftIdOfUnchangedLineup);
  useDraftAutoRefresh(draftUniqueId, { enabled: !!draftUniqueId, isFetched: true });
};
