import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useFresh } from '@/hooks/useFresh';
import { fetchDraft, fetchDraftLineups } from '@/store/lineupBuilder/draftOperations';
import { selectDraftOfUnchangedLineup } from '@/store/lineupBuilder/selectedLineup';
import { selectIsLineupBuilderFootball } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Whoever changed a lineup as it was would take back what another phone has changed. */
export const useFreshDraft = (draftUniqueId = '', options: { when: boolean; isAsked?: boolean }) => {
  const dispatch = useAppDispatch();
  const isFootball = useAppSelector(selectIsLineupBuilderFootball);
  const ask = () =>
    isFootball ? dispatch(fetchDraftLineups({ draftUniqueId })) : dispatch(fetchDraft({ draftUniqueId }));
  useFresh(ask, ONE_MINUTE_AS_MS, options);
};

/** The same for the open lineup, while the manager has changed nothing in it. */
export const useFreshLineup = () => {
  const draftUniqueId = useAppSelector(selectDraftOfUnchangedLineup);
  useFreshDraft(draftUniqueId, { when: !!draftUniqueId, isAsked: true });
};
