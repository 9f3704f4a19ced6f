import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useGoBack } from '@/hooks/useGoBack';
import { selectLineupBuilderSelectedLineup } from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderSelectedLineupId } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { tell } from '@/store/utils/tell';

/** Closes a screen of the open lineup when another phone has deleted that, or as soon as nothing lies above it any more. */
export const useLeaveDeletedLineup = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const isSeen = useIsFocused();
  const isDeleted = useAppSelector(
    (state) => !!selectLineupBuilderSelectedLineupId(state) && !selectLineupBuilderSelectedLineup(state),
  );
  useEffect(() => {
    if (!isDeleted || !isSeen) return;
    dispatch(tell('app.gone'));
    goBack();
  }, [dispatch, goBack, isDeleted, isSeen]);
};
