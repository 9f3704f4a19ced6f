import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useGoBack } from '@/hooks/useGoBack';
import { selectDraftById } from '@/store/lineupBuilder/draftSelectors';
import { selectLineupBuilderSelectedLineupId } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { tell } from '@/store/utils/tell';

/** Another phone has deleted the open lineup, or its draft. What the manager has changed himself stays. */
const selectIsLineupDeleted = (state: RootState) => {
  const id = selectLineupBuilderSelectedLineupId(state);
  const { edits, entities } = state.lineups;
  return !!id && !edits[id] && !selectDraftById(state, entities[id]?.draftUniqueId ?? '');
};

/** Closes a screen of the open lineup once that is deleted, or as soon as nothing lies above it any more. */
export const useLeaveDeletedLineup = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const isSeen = useIsFocused();
  const isDeleted = useAppSelector(selectIsLineupDeleted);
  useEffect(() => {
    if (!isDeleted || !isSeen) return;
    dispatch(tell('app.gone'));
    goBack();
  }, [dispatch, goBack, isDeleted, isSeen]);
};
