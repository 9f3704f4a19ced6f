import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Sports } from '@/constants/sports';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import type { ScreenProps } from '@/navigation/routeParameters';
import { leaveSummary } from '@/store/lineupBuilder/lineupOperations';
import { resetLineupSummary } from '@/store/lineupBuilder/lineupSummarySlice';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FootballLineupSummary } from './FootballLineupSummary';

/** The lineup that the manager has built or opened, whole: the last look before it is entered. */
export const LineupSummary = ({ route: { params } }: ScreenProps<'LineupSummary'>) => {
  const editMode = !!params.editMode;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const sport = useAppSelector(selectLineupBuilderSport);
  // Below a lineup that is being filled, its changes wait for more.
  const isAlone = editMode || !!params.isRefused;
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        dispatch(resetLineupSummary());
        // Whoever goes on to edit it takes his changes along.
        if (isAlone && action.type !== 'NAVIGATE') dispatch(leaveSummary());
      }),
    [dispatch, isAlone, navigation],
  );
  return (
    <>
      <CustomStatusbar />
      {sport === Sports.VexaloFootball && <FootballLineupSummary editMode={editMode} />}
    </>
  );
};
