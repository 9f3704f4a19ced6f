import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useGoBack } from '@/hooks/useGoBack';
import { selectDraftById, selectLineupChange } from '@/store/lineupBuilder/draftSelectors';
import { selectLineupBuilderSelectedLineupId } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { showMessage } from '@/store/utils/messages';

/** Whether the open lineup or its draft was deleted on another device. False while the lineup has changes. */
const selectIsLineupDeleted = (state: RootState) => {
  const lineupId = selectLineupBuilderSelectedLineupId(state);
  const savedLineup = state.lineups.entities[lineupId];
  return (
    !!lineupId && !selectLineupChange(state, lineupId) && !selectDraftById(state, savedLineup?.draftUniqueId ?? '')
  );
};

/**
 * Closes the screen when the open lineup is deleted. If another screen covers it, waits until that screen is closed.
 */
export const useCloseWhenLineupDeleted = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const isFocused = useIsFocused();
  const isDeleted = useAppSelector(selectIsLineupDeleted);
  useEffect(() => {
    if (!isDeleted || !isFocused) return;
    dispatch(showMessage('app.gone'));
    goBack();
  }, [dispatch, goBack, isDeleted, isFocused]);
};
