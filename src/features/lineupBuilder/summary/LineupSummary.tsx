import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Sports } from '@/constants/sports';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import type { ScreenProps } from '@/navigation/routeParameters';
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
  useEffect(() => navigation.addListener('beforeRemove', () => dispatch(resetLineupSummary())), [dispatch, navigation]);
  return (
    <>
      <CustomStatusbar />
      {sport === Sports.VexaloFootball && <FootballLineupSummary editMode={editMode} />}
    </>
  );
};
