import { useNavigation } from '@react-navigation/native';
import { useEffect, type ComponentType } from 'react';
import { Sports } from '@/constants/sports';
import { useFreshDraft } from '@/features/lineupBuilder/useFreshDraft';
import { useGoBack } from '@/hooks/useGoBack';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import type { ScreenProps } from '@/navigation/routeParameters';
import { leaveLineup } from '@/store/lineupBuilder/lineupOperations';
import { resetLineupSummary } from '@/store/lineupBuilder/lineupSummarySlice';
import { selectLineupBuilderSelectedLineup } from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { tell } from '@/store/utils/tell';
import { BaseballLineupSummary } from './BaseballLineupSummary';
import { BasketballLineupSummary } from './BasketballLineupSummary';
import { FootballLineupSummary } from './FootballLineupSummary';

const SUMMARIES: Partial<Record<Sports, ComponentType<{ editMode: boolean }>>> = {
  [Sports.VexaloFootball]: FootballLineupSummary,
  [Sports.VexaloBasketball]: BasketballLineupSummary,
  [Sports.VexaloBaseball]: BaseballLineupSummary,
};

/** The lineup that the manager has built or opened, whole: the last look before it is entered. */
export const LineupSummary = ({ route: { params } }: ScreenProps<'LineupSummary'>) => {
  const editMode = !!params.editMode;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const Summary = SUMMARIES[useAppSelector(selectLineupBuilderSport)];
  const lineup = useAppSelector(selectLineupBuilderSelectedLineup);
  useFreshDraft(lineup?.draftUniqueId, { when: editMode, isAsked: true });
  const goBack = useGoBack();
  // By another phone, unless the manager has left with his own deletion.
  const isDeleted = editMode && !lineup;
  useEffect(() => {
    if (!isDeleted || !navigation.isFocused()) return;
    dispatch(tell('app.gone'));
    goBack();
  }, [dispatch, goBack, isDeleted, navigation]);
  // Below a lineup that is being filled, its changes wait for more.
  const isAlone = editMode || !!params.isUnsaved;
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        dispatch(resetLineupSummary());
        // Whoever goes on to edit it takes his changes along.
        if (isAlone && action.type !== 'NAVIGATE') dispatch(leaveLineup());
      }),
    [dispatch, isAlone, navigation],
  );
  return (
    <>
      <CustomStatusbar />
      {Summary && <Summary editMode={editMode} />}
    </>
  );
};
