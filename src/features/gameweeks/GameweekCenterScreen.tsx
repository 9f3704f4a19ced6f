import { useEffect } from 'react';
import { Sports } from '@/constants/sports';
import { useAppReturn } from '@/hooks/useFresh';
import { useNavigationBar } from '@/hooks/useNavigationBar';
import { useThemeColor } from '@/hooks/useThemeColor';
import { MainContainer } from '@/kit/lists/MainContainer';
import {
  selectCurrentGameweek,
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
  selectNextGameweek,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { followCalendar, showCurrentGameweek } from '@/store/gameweeks/selection';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FootballLandingPage } from './FootballLandingPage';
import { GameweekCenterPages } from './GameweekCenterPages';

/** The first thing that a manager sees: the current gameweek, at first football's, once the calendar is known. */
export const GameweekCenterScreen = () => {
  const dispatch = useAppDispatch();
  const sport = useAppSelector(selectGameweekCenterSport);
  const hasCurrent = useAppSelector((state) => selectCurrentGameweek(state) !== undefined);
  const hasSelected = useAppSelector((state) => selectGameweekCenterSelectedGameWeek(state) !== null);
  const hasNext = useAppSelector((state) => selectNextGameweek(state)?.id !== selectCurrentGameweek(state)?.id);
  useNavigationBar(useThemeColor('surfaceContainer'));

  useEffect(() => {
    // Whoever signs in again after days still has the gameweek that he left selected. After some weeks the calendar on the
    // device ends before today, until the new one comes.
    if (hasCurrent) void dispatch(hasSelected ? followCalendar() : showCurrentGameweek());
  }, [dispatch, hasCurrent, hasSelected, hasNext]);

  useAppReturn((leftAt) => dispatch(followCalendar(leftAt)));

  return (
    <MainContainer>{sport === Sports.VexaloFootball ? <FootballLandingPage /> : <GameweekCenterPages />}</MainContainer>
  );
};
